/*
 * Draws one product as a tile: a picture with buttons laid over it, then badge, names, price,
 * promotion and a hint at more colours. useProductDetails derives stock, prices, promotion and
 * picture from the raw product, and the tile and ProductPrice read that same result. Taps on the
 * picture or the names go through open, which logs the click and goes to the product's page; the
 * heart and the similar-products button hand the product back to the caller. The export is
 * memoised, so it skips a redraw only when every prop keeps its identity.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { development } from "@config/development";
import { useRemoteConfig } from "@config/remoteConfig";
import type { DisplayTemplate } from "@domain/content";
import { type ProductRecord, useProductDetails } from "@domain/product/useProductDetails";
import { useLineLimit } from "@hooks/useLineLimit";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { Metrics } from "@themes/Metrics";
import { memo } from "react";
import { useTranslation } from "react-i18next";
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from "react-native";
import { useSnapshot } from "valtio";
import { FavoriteButton } from "../DesignSystem/FavoriteButton/FavoriteButton";
import { Icon } from "../DesignSystem/Icon/Icon";
import { Pressable } from "../DesignSystem/Pressable/Pressable";
import { Text } from "../DesignSystem/Text/Text";
import { ImageWithLogoPlaceholder } from "./ImageWithLogoPlaceholder";
import { ProductPrice } from "./ProductPrice";

/** A search hit, or a visual-search offer, which has the same shape. */
export type ListedProduct = ProductRecord & {
  productId: string;
  /**
   * The names and the badge may be missing. Brand, line and badge then take no room, while the
   * element for the product name stays.
   */
  productName?: string | null;
  brandName?: string | null;
  lineName?: string | null;
  badge?: string | null;
  /**
   * Takes precedence over the badge's amber class; without it the class decides.
   */
  badgeColor?: string | null;
};

/**
 * Generic so that the callbacks get back the caller's own product type, with whatever fields it
 * adds.
 */
type ProductListItemProps<Product extends ListedProduct> = {
  product: Product;
  /** Its place in the list. */
  index?: number;
  /** It is in the shopper's wishlist. */
  selected?: boolean;
  /** Without it there is no heart. */
  onFavoritePress?: (product: Product) => void;
  /**
   * Gets the address of the picture on the tile as well, which may be the fallback and not the
   * main image.
   */
  onSearchPress?: (product: Product, picture: string) => void;
  /** No button for similar products. */
  hideSearch?: boolean;
  /**
   * Applied to the outermost view, after its own "grow". ProductsList uses it for the tile's width
   * or margins.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Logged with the click, to tell which list it came from.
   */
  screenName?: string;
  template?: DisplayTemplate;
  /** What tiles beside it show below their price: it leaves the same room, so that prices stand in line. */
  besidePromotion?: boolean;
  /**
   * The same for the hint at more colours, whose blank line is in the smaller type of the hint
   * itself.
   */
  besideMoreColors?: boolean;
};

function Tile<Product extends ListedProduct>({
  product,
  index,
  selected = false,
  onFavoritePress,
  onSearchPress,
  hideSearch = false,
  style,
  screenName = AnalyticsScreenNames.PLP,
  template,
  besidePromotion,
  besideMoreColors,
}: ProductListItemProps<Product>) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const lines = useLineLimit(2);
  const details = useProductDetails(product);
  const { isOutOfStock, promotion, discount, price } = details;
  const { productName, brandName, lineName, badge, badgeColor } = product;
  // Without a main image the first one listed stands in: of "/big.png" and "/small.png", neither
  // marked as main, the tile shows "/big.png". With no images it stays undefined, which also
  // removes the similar-products button.
  const picture = details.mainImage ?? product.images?.[0]?.link;
  // Extra classes for each part of the tile, from the content template. Each use allows for there
  // being none.
  const look = template?.plp;
  // Test ids count from 0: at index 2 the name is "productName2". Outside a list there is no
  // index, and the id is the bare "productName".
  const id = (part: string) => testProperties(`${part}${index ?? ""}`);

  // The picture calls this even when the product is sold out. The texts get it through "opening",
  // which is undefined then, so a tap on them does nothing.
  const open = () => {
    // Not awaited: the page opens without waiting for the log.
    void analyticsEvents.logProductClick(product, screenName, promotion, discount, price);
    navigation.navigate(Routes.PDP, { productId: product.productId });
  };
  // The picture is the one link that keyboards and screen readers stop at.
  const opening = isOutOfStock
    ? undefined
    : { onPress: open, accessibilityRole: undefined, tabIndex: -1 as const };

  // Takes both a product that can be wished for and a caller that handles the press.
  const hasHeart = details.isAvailableForWishlist && onFavoritePress;
  // Read on a line of its own, because a hook inside the condition below would be skipped on some
  // renders.
  const canSearch = useRemoteConfig("ENABLE_IMAGE_SEARCH");
  // The picture is part of the condition because the press hands it to onSearchPress.
  const hasSearch = !hideSearch && picture && canSearch;

  // The buttons are siblings of the picture's link and not inside it, so pressing one doesn't open
  // the product. Their container is "box-none", which lets taps between them reach the picture.
  // Further down, "mt-auto" pushes the price to the bottom of the tile; the blank lines after it
  // make up for a promotion or hint that only a neighbour has, or this price would sit lower than
  // the others.
  return (
    <View style={[tailwind`grow`, style]}>
      <TouchableOpacity
        accessibilityRole="link"
        aria-label={[brandName, productName, isOutOfStock && t("productAvailability.outofstock")]
          .filter(Boolean)
          .join(", ")}
        activeOpacity={0.8}
        onPress={open}
        style={tailwind`h-64`}
      >
        <ImageWithLogoPlaceholder
          source={picture}
          resizeMode="cover"
          containerClassName={`bg-background ${look?.productImageBackground ?? ""}`}
          testId={`thumbnail${index ?? ""}`}
        />
        {isOutOfStock && <SoldOutVeil />}
      </TouchableOpacity>
      {(hasHeart || hasSearch) && (
        <View style={tailwind`absolute top-2 right-2 gap-5`} pointerEvents="box-none">
          {hasHeart && (
            <FavoriteButton
              isFavorite={selected}
              onFavoritePress={() => onFavoritePress(product)}
              testID={`favorite${index ?? ""}`}
            />
          )}
          {hasSearch && (
            <Pressable
              aria-label={t("pdp.similiarProduct")}
              onPress={() => onSearchPress?.(product, picture)}
              hitSlop={belowHeart}
              {...id("similarProducts")}
            >
              <Icon iconName="SimilarProducts" width={24} height={24} />
            </Pressable>
          )}
        </View>
      )}
      <PositionMark index={index} />

      <View style={tailwind`m-2 grow`}>
        {badge && (
          <Text
            fontWeight="medium"
            className={[look?.lineName, "text-amber-510"]}
            style={badgeColor ? { color: badgeColor } : undefined}
            {...id("pdp_badge")}
          >
            {badge}
          </Text>
        )}
        {brandName && (
          <Text
            fontWeight="semibold"
            numberOfLines={2}
            className={look?.brandName}
            {...opening}
            {...id("brandName")}
          >
            {brandName}
          </Text>
        )}
        {lineName && (
          <Text
            fontWeight="semibold"
            numberOfLines={2}
            className={look?.lineName}
            {...opening}
            {...id("lineName")}
          >
            {lineName}
          </Text>
        )}
        <Text numberOfLines={lines} className={look?.productName} {...opening} {...id("productName")}>
          {productName}
        </Text>
        <ProductPrice
          details={details}
          vertical
          containerClassName="mt-auto pt-4"
          textClassName={look?.price}
          testID={`price${index ?? ""}`}
        />
        {promotion && (
          <Text numberOfLines={2} className={[look?.price, "text-service-error"]}>
            {promotion.calloutMsg}
          </Text>
        )}
        {details.hasMoreColors && (
          <Text className={[look?.price, "text-xs"]} {...opening}>
            {t("plp.moreColors")}
          </Text>
        )}
        {besidePromotion && !promotion && <Text> </Text>}
        {besideMoreColors && !details.hasMoreColors && <Text className="text-xs"> </Text>}
      </View>
    </View>
  );
}

/** The heart above needs the room between them: over it there is only the list's edge. */
const belowHeart = { ...Metrics.hitSlop, top: 4 };

/** One product of a list: a tap opens it. */
export const ProductListItem = memo(Tile) as typeof Tile;

function SoldOutVeil() {
  const { t } = useTranslation();
  // Both views are positioned against the link around the picture, so the veil covers the picture
  // and leaves the texts below it clear.
  return (
    <>
      <View style={tailwind`absolute inset-0 bg-white6/50`} />
      <View style={tailwind`absolute bottom-7 left-0 border border-border bg-white px-2 py-1`}>
        <Text className="text-xxs uppercase">{t("productAvailability.outofstock")}</Text>
      </View>
    </>
  );
}

/** For developers: where the tile stands in its list. */
function PositionMark({ index }: { index?: number }) {
  // The snapshot subscribes to the setting, so switching it redraws tiles already on screen.
  const { showProductListItemOverlay } = useSnapshot(development);
  // Compared with undefined because index 0 is a place like any other, and a plain truth test
  // would drop the first tile's mark.
  if (!showProductListItemOverlay || index === undefined) return null;
  // Counts from 1, unlike the test ids: the tile with "productName0" is marked 1. It ignores
  // touches, so the picture beneath still opens.
  return (
    <View
      pointerEvents="none"
      style={tailwind`absolute top-2 left-2 h-7 min-w-7 items-center justify-center rounded-full bg-fader`}
    >
      <Text className="text-xs text-white">{index + 1}</Text>
    </View>
  );
}
