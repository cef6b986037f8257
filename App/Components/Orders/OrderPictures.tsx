/*
 * Shows a row of up to four places with the pictures of an order's products, and nothing at all
 * for an order without lines. If the products do not fit, the last place turns into a button with
 * the number left out.
 */
import type { ShopProductItem } from "@domain/clients/ocapi.types";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Metrics } from "@themes/Metrics";
import { COLUMN_WIDTH } from "@themes/tailwind";
import { Pressable, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { ImageWithLogoPlaceholder } from "../Product/ImageWithLogoPlaceholder";

const PLACES = 4;
/**
 * Worked out once on import, from the narrower of screen and column: at 390 it is (390 - 70) / 4 =
 * 80. A later change of the screen width does not reach it.
 */
const place = [tailwind`shrink`, { width: (Math.min(Metrics.screenWidth, COLUMN_WIDTH) - 70) / PLACES }];

type OrderPicturesProps = { lines: readonly ShopProductItem[]; onPressMore: () => void };

/** The first things of an order. When there are more, the last place counts them. */
export function OrderPictures({ lines, onPressMore }: OrderPicturesProps) {
  if (lines.length === 0) return null;
  // Four lines give four pictures and no count; five give three pictures and "+2". The count takes
  // a picture's place, so it is never "+1".
  const shown = lines.slice(0, lines.length > PLACES ? PLACES - 1 : PLACES);
  const more = lines.length - shown.length;
  return (
    <View style={tailwind`mb-4 h-[110px] flex-row gap-0.5`}>
      {shown.map(({ item_id, c_images }, index) => (
        <View
          key={item_id ?? index}
          style={place}
          {...testProperties("orders-list-order-section-image-container")}
        >
          <ImageWithLogoPlaceholder source={c_images?.productmain?.large?.link} resizeMode="cover" />
        </View>
      ))}
      {more > 0 && (
        <Pressable
          role="button"
          onPress={onPressMore}
          style={tailwind`flex-1 items-center justify-center bg-background`}
          {...testProperties("orders-list-order-section-image")}
        >
          <Text fontWeight="medium">{`+${more}`}</Text>
        </Pressable>
      )}
    </View>
  );
}
