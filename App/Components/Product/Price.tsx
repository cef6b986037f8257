import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { Platform, View } from "react-native";
import type { ClassInput } from "twrnc";
import { Text } from "../DesignSystem/Text/Text";
import {
  CrossedPriceText,
  DiscountPercentageText,
  DiscountPriceText,
  formatAmounts,
  type PriceLook,
} from "./PriceTexts";

type PriceProps = PriceLook & {
  /** What it costs by the list, from the lowest to the highest. */
  amount?: number | null;
  maxAmount?: number | null;
  /** What it costs on sale. */
  discount?: number | null;
  maxDiscount?: number | null;
  discountPercentage?: number | null;
  vertical?: boolean;
  /** Say "from" before the price. */
  showFromLabel?: boolean;
  /** The lowest price alone. Prices on sale in the vertical layout show their range all the same. */
  hideRange?: boolean;
  currency?: string;
  containerClassName?: ClassInput;
};

/** What a product costs: the price or its range; on sale the old price crossed beside the new one. */
export function Price({
  amount,
  maxAmount,
  discount,
  maxDiscount,
  discountPercentage,
  vertical,
  showFromLabel,
  hideRange = false,
  currency = "$",
  containerClassName,
  ...look
}: PriceProps) {
  const { t } = useTranslation();
  const { testID, textClassName, textStyle } = look;
  const from = showFromLabel ? `${t("from")} ` : "";

  if (!discount || !amount || discount >= amount) {
    const price = formatAmounts({
      amount: discount ?? amount,
      maxAmount: hideRange ? undefined : (maxDiscount ?? maxAmount),
      currency,
    });
    return (
      <View style={tailwind.style(containerClassName)}>
        <Text
          {...fitted}
          className={textClassName}
          style={textStyle}
          {...testProperties(testID && `${testID}_amount`)}
        >
          {price && from + price}
        </Text>
      </View>
    );
  }

  const fromLabel = showFromLabel && (
    <Text className={textClassName} style={textStyle} {...testProperties(testID && `${testID}_fromLabel`)}>
      {from}
    </Text>
  );

  if (vertical) {
    const crossedPrices = (
      <CrossedPriceText {...look} amount={amount} maxAmount={maxAmount} currency={currency} />
    );
    return (
      <View style={tailwind.style(containerClassName)}>
        {fromLabel ? (
          <View style={tailwind`flex-row flex-wrap`}>
            {fromLabel}
            {crossedPrices}
          </View>
        ) : (
          crossedPrices
        )}
        <DiscountPriceText
          {...look}
          {...fitted}
          amount={discount}
          maxAmount={maxDiscount}
          currency={currency}
        />
        <DiscountPercentageText {...look} {...fitted} discountPercentage={discountPercentage} />
      </View>
    );
  }

  const crossedPrice = <CrossedPriceText {...look} amount={amount} currency={currency} style={apart} />;
  const salePrice = <DiscountPriceText {...look} amount={discount} currency={currency} style={apart} />;
  const percentage = (
    <DiscountPercentageText {...look} discountPercentage={discountPercentage} style={apart} />
  );
  if (fromLabel) {
    return (
      <View style={tailwind.style("mb-2", containerClassName)}>
        <View style={tailwind`flex-row flex-wrap`}>
          {fromLabel}
          {crossedPrice}
        </View>
        {salePrice}
        {percentage}
      </View>
    );
  }
  return (
    <View style={tailwind.style("mb-2 flex-row flex-wrap", containerClassName)}>
      {salePrice}
      {crossedPrice}
      {percentage}
    </View>
  );
}

const apart = tailwind`mr-4`;

/** The browser can't shrink a text to its line: there it takes a second one, rather than lose digits. */
const fitted = Platform.OS === "web" ? undefined : { numberOfLines: 1, adjustsFontSizeToFit: true };
