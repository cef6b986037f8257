/*
 * Draws one product of an order: a header with picture, brand and title that leads to the product,
 * then colour, size, SKU, quantity and price. The caller passes plain values and gets the
 * product's id back on a press. The price takes one of three forms: the word for free, the total
 * alone, or the total in the error colour beside the former price.
 */
import { formatPrice } from "@lib/pure/amounts/formatPrice";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Picture } from "@platform/Picture";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import { MatchKeyValueComponent } from "../../DesignSystem/MatchKeyValueComponent/MatchKeyValueComponent";
import { Text } from "../../DesignSystem/Text/Text";
import { FormerPrice } from "../../Product/FormerPrice";
import { ImageWithLogoPlaceholder } from "../../Product/ImageWithLogoPlaceholder";

export type OrderProductItemProps = {
  /**
   * Serves both as the SKU on show and as the value a press passes on. An empty one disables the
   * header, and so does a missing picture.
   */
  productId: string;
  title?: string;
  brand: string;
  imageUrl?: string;
  color?: string;
  /** A picture of the colour. */
  colorUrl?: string;
  size?: string;
  quantity: number;
  /**
   * Wins over the prices: a bonus product reads as free even where regularPrice or totalPrice is
   * set.
   */
  isBonusProduct: boolean;
  /** What the line cost before its discounts, if there were any. */
  regularPrice?: number;
  /**
   * An undefined total reaches the formatter as null, not as 0. With a regularPrice of 100 and a
   * total of 80 both are shown; with a regularPrice of 0 or none, the total stands alone in the
   * usual colour.
   */
  totalPrice?: number;
  onProductPress: (productId: string) => void;
};

/** One line of an order. */
export function OrderProductItem({
  productId,
  title,
  brand,
  imageUrl,
  color,
  colorUrl,
  size,
  quantity,
  isBonusProduct,
  regularPrice,
  totalPrice,
  onProductPress,
}: OrderProductItemProps) {
  const { t } = useTranslation();
  // A function and not an element, since the row below takes a renderer. It is passed only when
  // there is a colorUrl, so a colour without a picture gets no empty circle.
  const colorSample = () => (
    <View style={tailwind`mr-2 h-6 w-6 overflow-hidden rounded-full border-0.5 border-border`}>
      <Picture source={colorUrl} fit="cover" />
    </View>
  );

  // The group is labelled with the title alone, the link inside with brand and title, as in
  // "Brand, Coat". Where one of the two is missing, the filter leaves no stray comma.
  return (
    <View role="group" aria-label={title} style={tailwind`bg-white p-4`}>
      <TouchableOpacity
        accessibilityRole="link"
        aria-label={[brand, title].filter(Boolean).join(", ")}
        activeOpacity={0.8}
        disabled={!imageUrl || !productId}
        onPress={() => onProductPress(productId)}
        style={tailwind`flex-row items-center gap-4`}
      >
        <View style={styles.picture} {...testProperties("order-order-section-image-container")}>
          <ImageWithLogoPlaceholder source={imageUrl} resizeMode="cover" testId="order-order-section-image" />
        </View>
        <View style={tailwind`flex-1`}>
          <Text fontWeight="medium">{brand}</Text>
          <Text>{title}</Text>
        </View>
      </TouchableOpacity>
      <View style={tailwind`my-4 h-px bg-border`} />
      <MatchKeyValueComponent
        variant="between"
        label={t("account.orderDetails.product.color")}
        value={color}
        renderExtraRight={colorUrl ? colorSample : undefined}
      />
      <MatchKeyValueComponent variant="between" label={t("account.orderDetails.product.size")} value={size} />
      <MatchKeyValueComponent
        variant="between"
        label={t("account.orderDetails.product.sku")}
        value={productId}
      />
      <View style={tailwind`flex-row justify-between`}>
        <Text className="min-w-[120px] text-gray15">
          {t("account.orderDetails.product.qty", { quantity })}
        </Text>
        {isBonusProduct ? (
          <Text fontWeight="medium">{t("account.orderDetails.free")}</Text>
        ) : (
          <View style={tailwind`shrink flex-row flex-wrap justify-end gap-x-2`}>
            {!!regularPrice && <FormerPrice className="text-gray15">{formatPrice(regularPrice)}</FormerPrice>}
            <Text fontWeight="medium" className={!!regularPrice && "text-service-error"}>
              {formatPrice(totalPrice ?? null)}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * A fixed size keeps the picture's box the same before and after the picture loads.
 */
const styles = { picture: { width: 100, height: 130 } };
