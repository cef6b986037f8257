import { Loader } from "@components/DesignSystem/Loader/Loader";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { TouchableOpacityUnderline } from "@components/DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

type ProductUnavailableProps = {
  loading: boolean;
  /** Why the server could not be asked. None: there is no such product. */
  error?: Error;
  onRetry: () => void;
  onBack: () => void;
};

/** Stands in the place of a product that isn't there: not yet, not now, or not at all. */
export function ProductUnavailable({ loading, error, onRetry, onBack }: ProductUnavailableProps) {
  const { t } = useTranslation();
  return (
    <ScreenView containerClassName="bg-white">
      <View style={tailwind`flex-1 items-center justify-center gap-6 p-8`}>
        {loading ? (
          <Loader />
        ) : (
          <>
            {error ? (
              <LoadFailure onRetry={onRetry} style={tailwind`grow-0`} />
            ) : (
              <Text role="alert">{t("pdp.productNotFound")}</Text>
            )}
            <TouchableOpacityUnderline title={t("pdp.goBack")} onPress={onBack} textClassName="text-sm" />
          </>
        )}
      </View>
    </ScreenView>
  );
}
