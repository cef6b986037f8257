import { EmptyBag } from "@components/Bag/EmptyBag";
import { Button } from "@components/DesignSystem/Button/Button";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { Text } from "@components/DesignSystem/Text/Text";
import { useBag } from "@domain/bag";
import { useContinueShopping } from "@hooks/useContinueShopping";
import { tailwind } from "@lib/tailwind";
import { onlineManager } from "@tanstack/react-query";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

/** No lines to show doesn't mean that the bag is empty: they may be on their way, or out of reach. */
export function EmptyList({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  const { bag, isEmpty, isLoading, isSuccess } = useBag();
  const continueShopping = useContinueShopping();

  if (isLoading) return <Loader containerClassName="my-24" />;
  if (bag && isEmpty) {
    return <EmptyBag onGoShopping={continueShopping} containerClassName="grow justify-center px-4 pb-24" />;
  }
  if (isSuccess) return null;
  return (
    <View style={tailwind`grow items-center justify-center gap-6 p-8`}>
      <Text role="alert" className="text-center">
        {t(onlineManager.isOnline() ? "generic_internal_server_error" : "Network request failed")}
      </Text>
      <Button title={t("retry")} variant="tertiary" onPress={onRetry} containerClassName="px-8" />
    </View>
  );
}
