/*
 * Header icon that opens the search, or runs the caller's onClick in its place.
 */
import { useNavigation } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { RootParams } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { HeaderIcon, type HeaderIconProps } from "./HeaderIcon";

type SearchIconProps = HeaderIconProps & { onClick?: () => void };

export function SearchIcon({ onClick, testID = "header_search", ...props }: SearchIconProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<StackNavigationProp<RootParams>>();
  // Push adds a new Search screen even when one is in front, so going back returns to the earlier
  // results. The navigation is typed as a stack's because only stacks have push.
  const search = () => navigation.push(Routes.Search, { initFocus: true });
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
