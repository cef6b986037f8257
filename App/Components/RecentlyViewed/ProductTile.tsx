/*
 * Shows one product as a tile: picture with badge, brand, name, price, promotion and a hint at
 * more colours. The product goes through useProductDetails, whose result decides what the price,
 * the promotion and the heart show. The tile keeps no state of the wishlist: it gets the favourite
 * flag and reports presses to its parent.
 */
import type { AllProductFieldsFragment } from "@domain/graphql/operations.generated";
import { useProductDetails } from "@domain/product/useProductDetails";
import { useLineLimit } from "@hooks/useLineLimit";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { Heart } from "../Product/Heart";
import { ImageWithLogoPlaceholder } from "../Product/ImageWithLogoPlaceholder";
import { ProductPrice } from "../Product/ProductPrice";
import { tileWidth } from "../Product/ProductsRow";

/**
 * The tile has a fixed width, that of the row it is laid out in.
 */
type ProductTileProps = {
  product: AllProductFieldsFragment;
  isFavorite?: boolean;
  onPress?: () => void;
  /**
   * Kept apart from onPress, so that the heart can change the wishlist without opening the
   * product.
   */
  onFavoritePress?: () => void;
  testID?: string;
};

export function ProductTile({
  product,
  isFavorite,
  onPress,
  onFavoritePress,
  testID = "",
}: ProductTileProps) {
  const { t } = useTranslation();
  const lines = useLineLimit(2);
  // The picture, promotion, colours and wishlist availability are read from here; badge, brand and
  // name come straight from the product.
  const details = useProductDetails(product);
  // Badge and brand are turned into booleans before they decide on an element, because an empty
  // string left directly in a View is an error in React Native.
  const { badge, brandName, name } = product;
  // Names the parts after the tile: with the test id "recentlyViewed0" the brand becomes
  // "recentlyViewed0_brand".
  const id = (part: string) => testProperties(`${testID}_${part}`);

  // The heart stands beside the touchable area, not inside it, and comes after it so that it lies
  // on top of the picture's corner.
  return (
    <View style={{ width: tileWidth }} {...testProperties(testID)}>
      <TouchableOpacity accessibilityRole="link" activeOpacity={0.8} onPress={onPress} {...id("pressable")}>
        <View style={tailwind`mb-2 h-[210px] bg-background`} {...id("productImage")}>
          <ImageWithLogoPlaceholder source={details.mainImage} resizeMode="cover" />
          {!!badge && (
            <View
              style={tailwind`absolute bottom-4 left-0 max-w-full border border-border bg-white px-2 py-1`}
            >
              <Text numberOfLines={2} className="text-xxs uppercase">
                {badge}
              </Text>
            </View>
          )}
        </View>
        {!!brandName && (
          <Text fontWeight="semibold" numberOfLines={2} {...id("brand")}>
            {brandName}
          </Text>
        )}
        <Text numberOfLines={lines} className="mb-2" {...id("productName")}>
          {name}
        </Text>
        <ProductPrice details={details} vertical testID={`rv-price-${testID}`} />
        {details.promotion && (
          <Text numberOfLines={3} className="text-service-error">
            {details.promotion.calloutMsg}
          </Text>
        )}
        {details.hasMoreColors && (
          <Text className="text-xs" {...id("more-colors")}>
            {t("plp.moreColors")}
          </Text>
        )}
      </TouchableOpacity>
      {details.isAvailableForWishlist && (
        <Heart
          active={isFavorite}
          onPress={onFavoritePress}
          containerClassName="absolute top-0 right-0"
          testID={`${testID}_favorite`}
        />
      )}
    </View>
  );
}
