import { Text } from "@components/DesignSystem/Text/Text";
import { TouchableOpacityUnderline } from "@components/DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

/** In place of the figures that could not be loaded; the rest of the screen stays in use. */
export function DetailsFailure({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`column p-4`}>
      <View style={tailwind`flex-row items-center justify-between gap-4 bg-error-light p-4`}>
        <Text role="alert" className="shrink text-xs text-service-error">
          {t("generic_error")}
        </Text>
        <TouchableOpacityUnderline title={t("retry")} onPress={onRetry} />
      </View>
    </View>
  );
}
