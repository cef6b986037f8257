/*
 * Shows the ordered products as a strip of pictures that scrolls sideways, one tile per line in
 * the order given. `pictureOf` picks each image, and the product name is what a screen reader says
 * for it. No items give an empty strip.
 */
import { tailwind } from "@lib/pure/tailwind";
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { Img } from "../../BagItem/Img";
import type { LineItem } from "./Item";
import { pictureOf } from "./pictureOf";

type ItemCarouselProps = {
  items?: readonly LineItem[];
  /** Of the strip's content. */
  style?: StyleProp<ViewStyle>;
};

export const ItemCarousel = ({ items = [], style }: ItemCarouselProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={[tailwind`grow`, style]}
  >
    {items.map(({ itemId, productName, details }) => (
      <View key={itemId} role="img" aria-label={productName} style={tailwind`mr-[10px] h-[150px] w-[100px]`}>
        <Img src={pictureOf(details)} />
      </View>
    ))}
  </ScrollView>
);
