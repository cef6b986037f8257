import { StackActions, useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { useTranslation } from "react-i18next";
import { HeaderIcon, type HeaderIconProps } from "./HeaderIcon";

type SearchIconProps = HeaderIconProps & { onClick?: () => void };

export function SearchIcon({ onClick, testID = "header_search", ...props }: SearchIconProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const search = () => navigation.dispatch(StackActions.push(Routes.Search, { initFocus: true }));
  return (
    <HeaderIcon
      {...props}
      iconName="Search"
      name={t("search")}
      testID={testID}
      onPress={() => (onClick ?? search)()}
    />
  );
}
