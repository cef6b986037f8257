/*
 * Lays out a sheet's header as a row: a button back, the title and an empty box. It closes nothing
 * itself; a press only runs `onGoBack`.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Pressable } from "../DesignSystem/Pressable/Pressable";
import { Text } from "../DesignSystem/Text/Text";

type HeaderCardProps = { title: string; onGoBack: () => void };

export function HeaderCard({ title, onGoBack }: HeaderCardProps) {
  const { t } = useTranslation();
  // The empty box is 24 wide, as is the chevron. With the space shared out between the three, that
  // keeps the title in the middle.
  return (
    <View style={tailwind`mt-[30px] mb-5 flex-row items-center justify-between px-[15px]`}>
      <Pressable aria-label={t("credit.header.back")} onPress={onGoBack}>
        <Icons.ChevronLeft width={24} height={24} color={Colors.grey} />
      </Pressable>
      <Text role="heading" fontWeight="medium">
        {title}
      </Text>
      <View style={tailwind`w-6`} />
    </View>
  );
}
