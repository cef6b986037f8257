import { Button } from "@components/DesignSystem/Button/Button";
import { Text } from "@components/DesignSystem/Text/Text";
import { signedInCustomer } from "@domain/clients/asker";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

type CheckoutEndProps = {
  /** "gone": the basket is no longer there, and nobody can tell whether it was ordered. */
  outcome: "ordered" | "gone";
  onSeeOrders: () => void;
  onContinue: () => void;
};

/** In place of a confirmation page that got lost on its way. */
export function CheckoutEnd({ outcome, onSeeOrders, onContinue }: CheckoutEndProps) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`column grow justify-center gap-4 px-4 pb-24`}>
      <Text role="heading" fontWeight="medium" className="text-center text-xl">
        {t(`checkout.${outcome}`)}
      </Text>
      <Text role="alert" className="mb-4 text-center">
        {t(`checkout.${outcome}.note`)}
      </Text>
      {signedInCustomer() && <Button title={t("checkout.seeOrders")} onPress={onSeeOrders} />}
      <Button title={t("bag.button.continue").trim()} variant="tertiary" onPress={onContinue} />
    </View>
  );
}
