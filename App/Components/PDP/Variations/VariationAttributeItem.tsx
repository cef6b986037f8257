/*
 * Draws one row of the attribute sheet: a swatch where the attribute has them, the name, and at
 * the right the price and a stock note. Whether the row can be pressed follows canBeChosen, while
 * the note and the dimmed name follow availability; both are worked out by the sheet and judged
 * apart.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { Swatch } from "@components/Product/Swatch";
import type { VariationAttribute, VariationValue } from "@domain/product/Product";
import { ProductAvailabilityEnum } from "@domain/product/ProductAvailabilityEnum";
import { hasSwatches, type VariantAvailability } from "@domain/product/variations";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Colors } from "@themes/Colors";
import { useTranslation } from "react-i18next";
import { Pressable, View } from "react-native";
import { VariationPrice } from "./VariationPrice";

type VariationAttributeItemProps = {
  item: VariationValue;
  availability: VariantAvailability;
  /**
   * Counts from 0 and ends the test id.
   */
  index: number;
  attribute: VariationAttribute;
  hasMultiplePrices: boolean;
  canBeChosen: boolean;
  /** The code of the chosen value. */
  selectedValue?: string | null;
  onPress: () => void;
};

/**
 * The most characters shown of a name. Sixteen stay whole; seventeen are cut to sixteen and get
 * three dots.
 */
const LONGEST_NAME = 16;
const { OUT_OF_STOCK, LOW_STOCK } = ProductAvailabilityEnum;

/** One value in the sheet: whether it can be had, and what it costs. */
export function VariationAttributeItem(props: VariationAttributeItemProps) {
  const { item, availability, index, attribute, hasMultiplePrices, canBeChosen, selectedValue, onPress } =
    props;
  const { t } = useTranslation();
  // The border is there either way, transparent when not chosen, so a row keeps its size when the
  // selection moves.
  const isSelected = item.value === selectedValue;
  // Dims the name and calls for the note. The note's text is looked up by the availability type
  // itself, so a further type shown there needs its own productAvailability translation.
  const isOutOfStock = availability.type === OUT_OF_STOCK;
  const name = item.name ?? "";

  // The swatch is a mere picture here: without pointer events a touch on it goes to the row, and
  // being hidden from assistive technology it isn't announced as a second control.
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      disabled={!canBeChosen}
      {...testProperties(`variation_sheet_item_${index}`)}
      onPress={onPress}
      style={({ pressed }) => [
        tailwind`min-h-[56px] flex-row items-center border px-4 py-2`,
        { borderColor: isSelected ? Colors.black : "transparent" },
        pressed && tailwind`bg-background`,
      ]}
    >
      {hasSwatches(attribute) && (
        <View pointerEvents="none" aria-hidden style={tailwind`mr-2`}>
          <Swatch swatch={item.imageSwatch} orderable={item.orderable} size={32} />
        </View>
      )}
      <Text className={["shrink uppercase", isOutOfStock && "text-disabled-text"]}>
        {name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name}
      </Text>
      <View style={tailwind`ml-auto items-end pl-3`}>
        {hasMultiplePrices && <VariationPrice availability={availability} containerClassName="items-end" />}
        {(isOutOfStock || availability.type === LOW_STOCK) && (
          <Text className="text-sm text-disabled-text">{t(`productAvailability.${availability.type}`)}</Text>
        )}
      </View>
    </Pressable>
  );
}
