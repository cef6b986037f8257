import { useBag } from "@domain/bag/BagContext";
import { CommonActions, useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { useTranslation } from "react-i18next";
import PulseBadge from "../../DesignSystem/PulseBadge/PulseBadge";
import { HeaderIcon, type HeaderIconProps } from "./HeaderIcon";

export function BagIcon({ testID = "header_bag", ...props }: HeaderIconProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { count, isEmpty } = useBag();
  const name = t("bag.header.title");
  return (
    <HeaderIcon
      {...props}
      iconName="Bag"
      name={isEmpty ? name : `${name}, ${t("items", { count })}`}
      testID={testID}
      badge={!isEmpty && <PulseBadge value={count} />}
      // By way of the tabs: a screen above them finds none of its own.
      onPress={() =>
        navigation.dispatch(
          CommonActions.navigate(Routes.Main, {
            screen: Routes.BagNavigation,
            params: { screen: Routes.Bag },
          }),
        )
      }
    />
  );
}
