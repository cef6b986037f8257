/*
 * Opens the bag from a header and shows how much is in it. The count from the bag context feeds
 * both the badge and the spoken name.
 */
import { useBag } from "@domain/bag/BagContext";
import { useNavigation } from "@react-navigation/native";
import { openScreen } from "@routes/openScreen";
import { Routes } from "@routes/RootNavigation";
import { useTranslation } from "react-i18next";
import PulseBadge from "../../DesignSystem/PulseBadge/PulseBadge";
import { HeaderIcon, type HeaderIconProps } from "./HeaderIcon";

export function BagIcon({ testID = "header_bag", ...props }: HeaderIconProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { count, isEmpty } = useBag();
  const name = t("bag.header.title");
  // With two items a screen reader hears the title, a comma and the items text for 2; with none,
  // the title alone.
  return (
    <HeaderIcon
      {...props}
      iconName="Bag"
      name={isEmpty ? name : `${name}, ${t("items", { count })}`}
      testID={testID}
      badge={!isEmpty && <PulseBadge value={count} />}
      onPress={() => openScreen(navigation, Routes.Bag)}
    />
  );
}
