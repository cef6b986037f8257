/*
 * Draws one chosen variation of a product as a row, with the attribute's name on the left and the
 * chosen value on the right.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Text } from "../DesignSystem/Text/Text";
import { Swatch } from "../Product/Swatch";

type BagVariationItemProps = {
  name?: string | null;
  /**
   * When this is missing the row still shows the attribute's name, with nothing beside it.
   */
  variationAttributeValue?: { name?: string | null; imageSwatch?: string | null } | null;
  isSwatchable?: boolean | null;
  containerClassName?: ClassInput;
};

/** What was chosen: "Color" and a sample of it, "Talla" and "M". */
export function BagVariationItem({
  name,
  variationAttributeValue,
  isSwatchable,
  containerClassName,
}: BagVariationItemProps) {
  // Both are needed: the attribute must be swatchable and the value must have an image. The sample
  // is hidden from screen readers because the text beside it already names the value.
  const swatch = isSwatchable && variationAttributeValue?.imageSwatch;
  return (
    <View style={tailwind.style("mb-3 flex-row items-center justify-between gap-4", containerClassName)}>
      <Text className="text-sm text-gray15">{name}</Text>
      <View style={tailwind`shrink flex-row items-center`}>
        {swatch && (
          <View aria-hidden>
            <Swatch swatch={swatch} size={14} />
          </View>
        )}
        <Text className="shrink text-sm">{variationAttributeValue?.name}</Text>
      </View>
    </View>
  );
}
