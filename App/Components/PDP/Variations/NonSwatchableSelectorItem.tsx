/*
 * Draws one value as a bordered radio chip, with a low-stock line and a price beneath it where
 * they apply. Whether it can be pressed follows canBeChosen, while the disabled text colour
 * follows the value's own orderable flag, so the two can differ. The chip holds no state: a press
 * hands the whole value to onSelect, and the selection comes back as selectedValue.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import type { VariationValue } from "@domain/product/Product";
import type { VariantAvailability } from "@domain/product/variations";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useTextScale } from "@platform/textScale";
import { Colors } from "@themes/Colors";
import { useTranslation } from "react-i18next";
import { Pressable, StyleSheet, View } from "react-native";
import { Line, Svg } from "react-native-svg";
import { spokenName } from "./spokenName";
import { VariationPrice } from "./VariationPrice";

type NonSwatchableSelectorItemProps = {
  item: VariationValue;
  /** The code of the chosen value. */
  selectedValue?: string | null;
  onSelect?: (value: VariationValue) => void;
  hasMultiplePrices: boolean;
  availability: VariantAvailability;
  /** Also while it isn't to be had with the other choices: these give way. */
  canBeChosen: boolean;
  testID?: string;
};

/** One size: whether it can be had, and what it costs when not every size costs the same. */
export function NonSwatchableSelectorItem(props: NonSwatchableSelectorItemProps) {
  const { item, selectedValue, onSelect, hasMultiplePrices, availability, canBeChosen, testID = "" } = props;
  const { t } = useTranslation();
  // Compared by code and not by object, so a refreshed product with new value objects keeps its
  // mark.
  const isSelected = item.value === selectedValue;
  // Blocks the press and draws the stroke. A value that clashes with other choices but may
  // displace them isn't unavailable in this sense.
  const isUnavailable = !canBeChosen;
  // Ends the test id of the name. Selected wins over unavailable: a chosen value that can't be
  // had, under the testID va_list_size, gives va_list_sizeItemSelected.
  const state = isSelected ? "Selected" : isUnavailable ? "Unavailable" : "";
  const select = () => onSelect?.(item);

  // The width grows with the text scale but never falls below 80: a scale of 1.5 gives 120, one of
  // 0.8 still 80. The price needs a discount above zero as well as differing prices.
  return (
    <View style={[tailwind`max-w-full items-center`, { width: 80 * Math.max(1, useTextScale()) }]}>
      <Pressable
        role="radio"
        aria-checked={isSelected}
        aria-label={spokenName({ ...item, orderable: canBeChosen }, t)}
        disabled={isUnavailable}
        onPress={select}
        style={({ pressed }) => [
          tailwind`min-h-[48px] w-full items-center justify-center border p-1`,
          { borderColor: isSelected ? Colors.black : Colors.gray10 },
          pressed && tailwind`bg-background`,
        ]}
      >
        <Text
          fontWeight={isSelected ? "medium" : "regular"}
          className={["w-full text-center uppercase", item.orderable === false && "text-disabled-text"]}
          {...testProperties(`${testID}Item${state}`)}
        >
          {item.name}
        </Text>
        {isUnavailable && <Stroke />}
      </Pressable>
      {item.isLowStock && (
        <Text className="mt-1 text-center text-xxs text-error">{t("productAvailability.lowstock")}</Text>
      )}
      {hasMultiplePrices && !!availability.productDiscount && availability.productDiscount > 0 && (
        <VariationPrice availability={availability} containerClassName="mt-1 items-center" />
      )}
    </View>
  );
}

/** From corner to corner, whatever the chip's size. */
const Stroke = () => (
  <View style={StyleSheet.absoluteFill} pointerEvents="none">
    <Svg width="100%" height="100%" aria-hidden>
      <Line x1="0" y1="100%" x2="100%" y2="0" stroke={Colors.gray10} />
    </Svg>
  </View>
);
