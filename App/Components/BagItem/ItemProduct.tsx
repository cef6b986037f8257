/*
 * Shows a product's picture, brand and name, with one pressable link among them. For an ordinary
 * product the whole row is the link; for a gift the row is a plain view and the brand takes over
 * the press.
 */
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { TouchableOpacity, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { ImageWithLogoPlaceholder } from "../Product/ImageWithLogoPlaceholder";

type ItemProductProps = {
  picture?: string | null;
  brandName?: string | null;
  productName?: string;
  /** A gift's product opens from its brand alone. */
  isGift: boolean;
  onPress: () => void;
};

export function ItemProduct({ picture, brandName, productName, isGift, onPress }: ItemProductProps) {
  // These two choices mirror each other: changing one alone would nest one touchable in another or
  // leave nothing to press.
  const Row = isGift ? View : TouchableOpacity;
  const Brand = isGift ? TouchableOpacity : View;
  // Spread on whichever of the two is touchable. The row also gets a spoken label, joined from the
  // parts that exist: without a brand it is the product name alone, with no stray comma.
  const link = { role: "link", activeOpacity: 0.8, onPress } as const;
  return (
    <Row
      {...(!isGift && { ...link, "aria-label": [brandName, productName].filter(Boolean).join(", ") })}
      {...testProperties(BagScreenIds.productWrapperAction)}
      style={tailwind`flex-row`}
    >
      <View style={tailwind`h-32 w-24`}>
        <ImageWithLogoPlaceholder source={picture} testId={BagScreenIds.productImageValue} />
      </View>
      <View style={tailwind`ml-4 flex-1 justify-center`}>
        <Brand {...(isGift && link)} {...testProperties(BagScreenIds.productBrandNameAction)}>
          <Text fontWeight="medium" numberOfLines={2} {...testProperties(BagScreenIds.productBrandNameValue)}>
            {brandName}
          </Text>
        </Brand>
        <Text numberOfLines={2} {...testProperties(BagScreenIds.productNameValue)}>
          {productName}
        </Text>
      </View>
    </Row>
  );
}
