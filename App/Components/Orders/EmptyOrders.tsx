/*
 * Shows a centred text and a button for an order list with nothing in it. Where the button leads
 * is left to the caller, and both texts come from the translations.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Button } from "../DesignSystem/Button/Button";
import { Text } from "../DesignSystem/Text/Text";

export function EmptyOrders({ onPressStartShopping }: { onPressStartShopping: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`grow justify-center gap-8 px-4 pb-24`}>
      {/* Its line break fits one width only. */}
      <Text className="text-center">{t("account.orders.emptyOrders").replace("\n", " ")}</Text>
      <Button title={t("account.orders.emptyOrders.startShopping")} onPress={onPressStartShopping} />
    </View>
  );
}
