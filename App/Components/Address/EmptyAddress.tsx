/*
 * Centres a translated line and the link for adding an address in the height that the parent
 * leaves, as the box grows; what a press does is left to the caller.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { AddAddressLink } from "./AddAddressLink";

/** A book without addresses, and the way to the first one. */
export function EmptyAddress({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`grow justify-center gap-8 px-4 py-12`}>
      <Text className="text-center">{t("addressBook.empty.content")}</Text>
      <AddAddressLink onPress={onPress} containerClassName="self-center" />
    </View>
  );
}
