/*
 * Says that the order was received and offers two ways on. It keeps no state and doesn't navigate:
 * both presses go to the callbacks of its parent. The note has the alert role, so that screen
 * readers can announce it without the shopper moving to it.
 */
import { Button } from "@components/DesignSystem/Button/Button";
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

type OrderReceivedProps = { onSeeOrders: () => void; onContinue: () => void };

/** In place of a confirmation page that got lost on its way. */
export function OrderReceived({ onSeeOrders, onContinue }: OrderReceivedProps) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`grow justify-center gap-4 px-4 pb-24`}>
      <Text role="heading" fontWeight="medium" className="text-center text-xl">
        {t("checkout.ordered")}
      </Text>
      <Text role="alert" className="mb-4 text-center">
        {t("checkout.ordered.note")}
      </Text>
      <Button title={t("checkout.seeOrders")} onPress={onSeeOrders} />
      <Button title={t("bag.button.continue").trim()} variant="tertiary" onPress={onContinue} />
    </View>
  );
}
