/*
 * Draws a recommended product from plain values, so that callers with differently shaped products
 * can share it. The picture and the text below are two press areas with the same action, and the
 * heart lies between them as a third with its own. Prices may come as text or numbers and are
 * turned into numbers before they reach Price.
 */
import { useLineLimit } from "@hooks/useLineLimit";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { Pressable, TouchableOpacity, View } from "react-native";
import { FavoriteButton } from "../DesignSystem/FavoriteButton/FavoriteButton";
import { Text } from "../DesignSystem/Text/Text";
import { ImageWithLogoPlaceholder } from "../Product/ImageWithLogoPlaceholder";
import { Price } from "../Product/Price";
import { tileWidth } from "../Product/ProductsRow";

type ProductTileProps = {
  title?: string;
  brand?: string;
  /**
   * The text "undefined" counts as no badge, just like an empty or missing one.
   */
  badge?: string;
  imageLink?: string;
  /** The list price and the sale price. */
  amount?: string | number;
  /**
   * Both prices are read alike: "80.00" becomes 80, while an empty text, 0, a missing value or
   * text that is no number becomes undefined.
   */
  discount?: string | number;
  /**
   * Null, undefined and an empty text all leave the line out.
   */
  promotion?: string | null;
  isMoreColors?: boolean;
  /** It is in the wishlist. */
  selected?: boolean;
  /**
   * When false the heart isn't rendered at all, whatever the wishlist holds.
   */
  showFavorite?: boolean;
  handleFavoritePress?: () => void;
  /**
   * Given to the picture and to the text below it, so a press on either does the same.
   */
  onPress?: () => void;
  /**
   * Used as a prefix for the parts, and handed to Price as it is.
   */
  testID?: string;
};

/** A recommended product, whichever service recommends it. */
export function ProductTile({
  title,
  brand,
  badge,
  imageLink,
  amount,
  discount,
  promotion,
  isMoreColors,
  selected,
  showFavorite,
  handleFavoritePress,
  onPress,
  testID = "",
}: ProductTileProps) {
  const { t } = useTranslation();
  const lines = useLineLimit(2);
  // With the test id "recomendationProduct_0" the title becomes "recomendationProduct_0_title";
  // the carousel's tests find the tiles by these names.
  const id = (part: string) => testProperties(`${testID}_${part}`);

  // The link's spoken name joins brand and title and skips what is missing: without a brand it is
  // the title alone, with no stray comma. As the text area is hidden from screen readers, this
  // name has to carry both.
  return (
    <View style={{ width: tileWidth }}>
      <TouchableOpacity
        accessibilityRole="link"
        aria-label={[brand, title].filter(Boolean).join(", ")}
        activeOpacity={0.8}
        onPress={onPress}
        style={tailwind`h-52 bg-background`}
        {...id("pressable-image")}
      >
        <ImageWithLogoPlaceholder source={imageLink} resizeMode="cover" />
        {!!badge && badge !== NO_BADGE && (
          <View style={tailwind`absolute inset-x-3 bottom-5 items-center bg-white px-2 py-1 shadow-sm`}>
            <Text className="text-center text-xxs uppercase">{badge}</Text>
          </View>
        )}
      </TouchableOpacity>
      {showFavorite && (
        <FavoriteButton
          isFavorite={selected}
          onFavoritePress={handleFavoritePress}
          containerClassName="absolute top-2 right-2"
          testID={`${testID}_favorite`}
        />
      )}
      {/* The picture is the one link that keyboards and screen readers stop at. */}
      <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={tailwind`pt-2`}>
        {!!brand && (
          <Text fontWeight="semibold" numberOfLines={2} {...id("brand")}>
            {brand}
          </Text>
        )}
        <Text numberOfLines={lines} className="mb-2" {...id("title")}>
          {title}
        </Text>
        <View {...id("price")}>
          <Price vertical amount={read(amount)} discount={read(discount)} testID={testID} />
        </View>
        {!!promotion && (
          <Text numberOfLines={2} className="text-service-error" {...id("promo")}>
            {promotion}
          </Text>
        )}
        {isMoreColors && (
          <Text className="text-xs" {...id("more-colors")}>
            {t("plp.moreColors")}
          </Text>
        )}
      </Pressable>
    </View>
  );
}

/** A product that isn't on sale may come without a sale price, or with an empty one. */
const read = (price?: string | number) => Number(price) || undefined;

/** What the recommendations say in place of a badge. */
const NO_BADGE = "undefined";
