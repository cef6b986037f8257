/*
 * Shows an amount with its currency symbol, optionally led by a label and by a crossed-out former
 * price. Both amounts go through the same formatter with the same symbol, and the caller's styles
 * come after the built-in ones, so they can override them.
 */
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { tailwind } from "@lib/pure/tailwind";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { FormerPrice } from "../Product/FormerPrice";

type PriceProps = {
  amount?: number;
  /** Before the discount: crossed out beside the amount, where the two differ. */
  originalPrice?: number;
  symbol?: string;
  /** Says "Item price" before the amounts. */
  label?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  originalPriceStyle?: StyleProp<TextStyle>;
  /**
   * Applies with or without a discount; the discounted style is laid over it, so it wins where
   * both set the same property.
   */
  priceStyle?: StyleProp<TextStyle>;
  /** Of the amount beside a crossed price. */
  discountedPriceStyle?: StyleProp<TextStyle>;
};

const ink = "text-[#2A3540]";

/** What an ordered item costs. */
export function Price({ amount, originalPrice, symbol = "$", label = false, ...styles }: PriceProps) {
  // An amount of 20 with an original price of 25 shows both. An original price that is missing,
  // zero or equal to the amount leaves the amount alone.
  const isDiscounted = !!originalPrice && originalPrice !== amount;
  return (
    <View style={[tailwind`flex-row items-center justify-between`, styles.containerStyle]}>
      {label && (
        <Text className={["text-xs", ink]} style={styles.labelStyle}>
          Item price
        </Text>
      )}
      <View style={[tailwind`shrink flex-row flex-wrap items-center gap-x-[10px]`, styles.rowStyle]}>
        {isDiscounted && (
          <FormerPrice className="text-[15px] text-dark3" style={styles.originalPriceStyle}>
            {formatCurrency(originalPrice, symbol)}
          </FormerPrice>
        )}
        <Text
          className={["text-[15px]", ink]}
          style={[styles.priceStyle, isDiscounted && styles.discountedPriceStyle]}
        >
          {formatCurrency(amount, symbol)}
        </Text>
      </View>
    </View>
  );
}
