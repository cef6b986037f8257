/*
 * Lays out the values of one attribute as a wrapping radio group and works out what each chip must
 * know. Availability and whether a value can be chosen are derived here from the variants and the
 * current choices; the chip draws them and passes its value back through onSelect. No choice is
 * stored here: it comes in through the props.
 */
import type {
  ProductVariant,
  SelectedValues,
  VariationAttribute,
  VariationValue,
} from "@domain/product/Product";
import { availabilityWith, canBeChosen, choiceWith } from "@domain/product/selection/choice";
import { hasMultiplePrices } from "@domain/product/stock";
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { View } from "react-native";
import { NonSwatchableSelectorItem } from "./NonSwatchableSelectorItem";

type NonSwatchableSelectorProps = {
  attribute: VariationAttribute;
  /** The code of the chosen value. */
  selectedValue?: string | null;
  onSelect?: (value: VariationValue) => void;
  selectedVariationAttributes: SelectedValues;
  variants?: readonly ProductVariant[] | null;
  testID?: string;
};

/** Sizes and the like, four in a row; at large type two, with their prices. */
export function NonSwatchableSelector(props: NonSwatchableSelectorProps) {
  const {
    attribute,
    selectedValue,
    onSelect,
    selectedVariationAttributes: chosen,
    variants,
    testID = "",
  } = props;
  const share = useLargeText() ? "w-1/2" : "w-1/4";
  // Handed to the choice helpers below, which need a string: a missing type becomes an empty one.
  const type = attribute.type ?? "";
  // Judged over all the variants at once, so every chip gets the same answer, and none shows a
  // price while this is false.
  const pricesDiffer = hasMultiplePrices(variants);
  return (
    <View
      role="radiogroup"
      aria-label={attribute.name ?? undefined}
      {...testProperties(testID && `${testID}_list`)}
      style={tailwind`max-w-[480px] flex-row flex-wrap gap-y-3`}
    >
      {attribute.values?.map((value) => (
        <View key={value.value} style={tailwind.style("pr-2", share)}>
          <NonSwatchableSelectorItem
            item={value}
            selectedValue={selectedValue}
            onSelect={onSelect}
            hasMultiplePrices={pricesDiffer}
            availability={availabilityWith(variants, choiceWith(variants, chosen, type, value))}
            canBeChosen={canBeChosen(variants, chosen, type, value)}
            testID={testID}
          />
        </View>
      ))}
    </View>
  );
}
