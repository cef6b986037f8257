/*
 * Draws the money summary of a bag: subtotal, discount, shipping and estimated total, each as a
 * label and value row. Amounts become text in one helper, and a second one builds the test
 * identifiers that the row hands to its value. The discount row appears only when there is a real
 * difference to show. Nothing is kept between renders.
 */
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Text, type TextProps } from "../DesignSystem/Text/Text";

type OrderSummaryProps = {
  subTotal?: number;
  /** By default what the total is less than subtotal and delivery, when both are known. */
  discount?: number;
  /** What the delivery adds to the total. */
  shipping?: number;
  /**
   * Also an input of the default discount, so leaving it out without giving a discount hides that
   * row.
   */
  estimatedTotal?: number;
  containerClassName?: ClassInput;
};

export function OrderSummary(props: OrderSummaryProps) {
  const { subTotal, discount, shipping, estimatedTotal, containerClassName } = props;
  const { t } = useTranslation();
  // With 100, shipping 10 and a total of 95 this gives 15, shown as minus 15. A missing subtotal
  // or total makes it NaN, which fails the comparison below, so no row is drawn. The 0.005 limit
  // drops differences under half a cent, such as rounding leftovers of the subtraction.
  const saved = discount ?? Number(subTotal) + (shipping ?? 0) - Number(estimatedTotal);
  return (
    <View style={tailwind.style("bg-white", containerClassName)}>
      <Text role="heading" className="mb-4 text-lg uppercase">
        {t("bag.summary.title")}
      </Text>
      <Row
        label={t("bag.summary.subtotal")}
        value={format(subTotal)}
        {...ids("subtotal", BagScreenIds.summarySubtotalValue)}
      />
      {Math.abs(saved) >= 0.005 && (
        <Row
          label={t("bag.summary.discount")}
          value={format(-Math.abs(saved))}
          {...ids("discount", BagScreenIds.summaryDiscountValue)}
        />
      )}
      <Row
        label={t("bag.summary.shipping")}
        value={format(shipping) || t("bag.summary.freeShipping").toUpperCase()}
        {...testProperties(BagScreenIds.summaryShippingValue)}
      />
      <View style={tailwind`mb-4 mt-1 h-px bg-border`} />
      <Row
        isTotal
        label={t("bag.summary.estimatedTotal")}
        value={format(estimatedTotal)}
        {...ids("estimatedTotal", BagScreenIds.summaryEstimationTotalValue)}
      />
      <Text className="text-xs text-gray15">{t("bag.summary.shippingStatement")}</Text>
    </View>
  );
}

/**
 * Zero gives an empty string just as a missing amount does, which is what lets the shipping row
 * fall through to its free-shipping words.
 */
const format = (amount?: number) => (amount ? formatCurrency(amount, "$", 2) : "");

/** Test tools on Android know these values by another name. */
const ids = (testID: string, androidName: string) => ({
  ...testProperties(androidName),
  testID: `bag.summary.${testID}`,
});

type RowProps = TextProps & { label: string; value?: string; isTotal?: boolean };

/**
 * Whatever is left in the props, such as test identifiers, goes to the value and not to the label.
 */
function Row({ label, value, isTotal = false, ...identity }: RowProps) {
  const fontWeight = isTotal ? "medium" : "regular";
  return (
    <View style={tailwind`mb-3 flex-row justify-between gap-4`}>
      <Text fontWeight={fontWeight} className={!isTotal && "text-gray15"}>
        {label}
      </Text>
      <Text fontWeight={fontWeight} {...identity}>
        {value}
      </Text>
    </View>
  );
}
