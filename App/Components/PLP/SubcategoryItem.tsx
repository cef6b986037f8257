/*
 * Draws one category as a square picture with its name below, and reports a press with an id and
 * the name. The id comes from the category's link where that has one, and otherwise from the
 * category itself.
 */
import type { MergedCategory } from "@domain/category/MergedCategory";
import { tailwind } from "@lib/pure/tailwind";
import { ucFirst } from "@lib/pure/text/ucFirst";
import { testProperties } from "@lib/testProperties";
import { useTextScale } from "@platform/textScale";
import { Pressable, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { ImageWithLogoPlaceholder } from "../Product/ImageWithLogoPlaceholder";

type SubcategoryItemProps = {
  data: MergedCategory;
  index: number;
  onPress?: (id: string, name: string) => void;
};

export function SubcategoryItem({ data, index, onPress }: SubcategoryItemProps) {
  const textScale = useTextScale();
  // A `url` with "plp/shoes?page=2" in it gives "shoes", as the match ends at a slash or question
  // mark.
  const { id = "", name = "", image, url } = data;
  // A category of the content server's own has no products: its link names the one that has them.
  const listedId = /plp\/([^/?]+)/.exec(url ?? "")?.[1] ?? id;
  // Grows with the type, so that no word breaks.
  const side = 80 * Math.max(1, textScale);
  // A text scale of 1.5 makes the side 120, while 0.8 leaves it at 80. Only the shown name is
  // recased: the press hands over `name` as it came.
  return (
    <Pressable role="button" onPress={() => onPress?.(listedId, name)} style={{ width: side }}>
      <View style={[tailwind`overflow-hidden rounded-lg bg-background`, { width: side, height: side }]}>
        <ImageWithLogoPlaceholder source={image} resizeMode="cover" />
      </View>
      <View {...testProperties(`wrapper${index}`, false)} style={tailwind`mt-1.5`}>
        <Text numberOfLines={2} className="text-center text-xs" {...testProperties(`imgFilter${index}`)}>
          {name === name.toUpperCase() ? ucFirst(name) : name}
        </Text>
      </View>
    </Pressable>
  );
}
