/*
 * Draws the total and the checkout button, one above the other or, when useOnItsSide says so, side
 * by side to save height. The amount, the disabled and loading states and the checkout itself all
 * come from the caller; nothing is computed here but the format.
 */
import { useOnItsSide } from "@hooks/useOnItsSide";
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Button } from "../DesignSystem/Button/Button";
import { Text } from "../DesignSystem/Text/Text";

type CartLevelActionsProps = {
  /**
   * Left out, it counts as 0, so the bar shows a zero amount and not a gap.
   */
  estimatedTotal?: number;
  onCheckoutPress?: () => void;
  isCheckoutDisable?: boolean;
  loading?: boolean;
  containerClassName?: ClassInput;
};

/** The bar under the bag: what it comes to, and the way to pay it. */
export function CartLevelActions({
  estimatedTotal = 0,
  onCheckoutPress,
  isCheckoutDisable,
  loading,
  containerClassName,
}: CartLevelActionsProps) {
  const { t } = useTranslation();
  const isLow = useOnItsSide();
  // The classes for the low layout follow the others, so that pt-2 replaces pt-3 and gap-6
  // replaces gap-3; otherwise `false` adds nothing. In the row, the button's flex-1 gives it the
  // width that the total leaves.
  return (
    <View style={tailwind.style("border-t border-border bg-white", containerClassName)}>
      <View
        style={tailwind.style("column gap-3 px-4 pb-4 pt-3", isLow && "flex-row items-center gap-6 pt-2")}
      >
        <View style={tailwind`flex-row justify-between gap-4`}>
          <Text fontWeight="medium">{t("bag.summary.estimatedTotal")}</Text>
          <Text fontWeight="medium" {...testProperties(BagScreenIds.cartLevelEstimationTotalValue)}>
            {formatCurrency(estimatedTotal, "$", 2)}
          </Text>
        </View>
        <Button
          title={t("bag.button.checkout")}
          variant="secondary"
          onPress={onCheckoutPress}
          disabled={isCheckoutDisable}
          loading={loading}
          containerClassName={isLow && "flex-1"}
          testID={BagScreenIds.cartLevelCheckoutButton}
        />
      </View>
    </View>
  );
}
