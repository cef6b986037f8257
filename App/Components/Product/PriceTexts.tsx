/*
 * Draws the separate texts that make up a price: the old one, the sale price and the percentage
 * saved. Price chooses among them and hands each the same look, while asText and formatAmounts
 * turn the amounts into the string shown. A range needs both ends and a highest above the lowest:
 * 500 and 900 give a range, 500 and 500 a single amount. Zero counts as no amount.
 */
import { formatCurrency, formatPriceRangeCurrency } from "@lib/pure/amounts/formatCurrency";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import type { StyleProp, TextStyle } from "react-native";
import type { ClassInput } from "twrnc";
import { Text, type TextProps } from "../DesignSystem/Text/Text";
import { FormerPrice } from "./FormerPrice";

export type PriceLook = { testID?: string; textClassName?: ClassInput; textStyle?: StyleProp<TextStyle> };

type Amounts = { amount?: number | null; maxAmount?: number | null; currency?: string };

type PriceTextProps = Omit<TextProps, "children" | "className"> & PriceLook & Amounts;

/** One amount, or the range up to the highest. Nothing for no amount. */
export const formatAmounts = ({ amount, maxAmount, currency }: Amounts) =>
  amount && maxAmount && maxAmount > amount
    ? formatPriceRangeCurrency(amount, maxAmount, currency, 2)
    : (formatCurrency(amount || "", currency, 2) ?? "");

/**
 * The test id and class are taken out of the props first: asText passes on what it doesn't use,
 * and its result is spread last.
 */
export const CrossedPriceText = ({ testID, textClassName, ...props }: PriceTextProps) => (
  <FormerPrice
    className={["text-disabled-text", textClassName]}
    {...testProperties(testID && `${testID}_price`)}
    {...asText(props)}
  />
);

export const DiscountPriceText = ({ testID, textClassName, ...props }: PriceTextProps) => (
  <Text
    fontWeight="medium"
    className={["text-service-error", textClassName]}
    {...testProperties(testID && `${testID}_discount`)}
    {...asText(props)}
  />
);

/**
 * The amounts end here, as children, and don't reach the text component as props. The style of the
 * single text comes after the shared textStyle, so the margin set by Price is applied last.
 */
const asText = ({ amount, maxAmount, currency, textStyle, style, ...props }: PriceTextProps) => ({
  ...props,
  style: [textStyle, style],
  children: formatAmounts({ amount, maxAmount, currency }),
});

type PercentageProps = Omit<TextProps, "children" | "className"> &
  PriceLook & { discountPercentage?: number | null };

export function DiscountPercentageText(props: PercentageProps) {
  const { discountPercentage, testID, textClassName, textStyle, style, ...textProps } = props;
  const { t } = useTranslation();
  // Zero counts as none: ProductPrice passes 0 when the percentage doesn't hold for both ends of
  // the range. The hook above has to run before this return, to keep the order of hooks.
  if (!discountPercentage) return null;
  return (
    <Text
      className={["text-disabled-text", textClassName]}
      style={[textStyle, style]}
      {...textProps}
      {...testProperties(testID && `${testID}_discountPercentage`)}
    >
      {t("pdp.promo.message", { discountPercentage })}
    </Text>
  );
}
