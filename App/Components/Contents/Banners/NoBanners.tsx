/*
 * Fills the free space with a logo, a message and a button; its press goes to `onRefresh`, so
 * fetching again is up to the caller.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

/** On a day without anything planned. */
export function NoBanners({ onRefresh }: { onRefresh: () => void }) {
  // `home.empty` and `_refresh` are translation keys: the wording is changed in the translations,
  // not here.
  const { t } = useTranslation();
  return (
    <View style={tailwind`flex-1 items-center justify-center p-8`}>
      <Icons.LogoMonogram width={56} height={42} color="#EBB349" />
      <Text className="my-6 text-center">{t("home.empty")}</Text>
      <Button title={t("_refresh")} variant="tertiary" containerClassName="px-8" onPress={onRefresh} />
    </View>
  );
}
