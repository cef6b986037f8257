import { tailwind } from "@lib/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { Metrics } from "@themes/Metrics";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import { PressMargin } from "../DesignSystem/PressMargin/PressMargin";
import { Text } from "../DesignSystem/Text/Text";

type HeaderCardProps = { title: string; onGoBack: () => void };

export function HeaderCard({ title, onGoBack }: HeaderCardProps) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`mt-[30px] mb-5 flex-row items-center justify-between px-[15px]`}>
      <TouchableOpacity
        role="button"
        aria-label={t("credit.header.back")}
        hitSlop={Metrics.hitSlop}
        onPress={onGoBack}
      >
        <PressMargin />
        <Icons.ChevronLeft width={24} height={24} color={Colors.grey} />
      </TouchableOpacity>
      <Text role="heading" fontWeight="medium">
        {title}
      </Text>
      <View style={tailwind`w-6`} />
    </View>
  );
}
