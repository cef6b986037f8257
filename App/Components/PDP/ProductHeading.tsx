import type { DisplayTemplate } from "@domain/content";
import type { SeenProduct } from "@domain/product/findSeenProduct";
import type { Product } from "@domain/product/Product";
import { useProductDetails } from "@domain/product/useProductDetails";
import { testProperties } from "@lib/testProperties";
import { Text } from "../DesignSystem/Text/Text";
import { needsLines, ProductPrice } from "../Product/ProductPrice";
import { hasShownPrice } from "./hasShownPrice";

type ProductHeadingProps = {
  product: Product | SeenProduct;
  /** Makes the names a way to the product's own page. */
  onPress?: () => void;
  /** It stands on the page of a set. */
  isMember?: boolean;
  template?: DisplayTemplate;
};

/** What a product is, and what it costs. */
export function ProductHeading({ product, onPress, isMember = false, template }: ProductHeadingProps) {
  const details = useProductDetails(product);
  const whole = useProductDetails({ ...product, productType: { ...product.productType, master: true } });
  const { badge, badgeColor, brandName, lineName, name } = product;
  const look = template?.pdp;
  const prefix = isMember ? "set_" : "";

  return (
    <>
      {!!badge && (
        <Text
          fontWeight="medium"
          // A house that centres its texts centres the badge above them too.
          className={["mb-1", look?.lineName, "text-amber-510"]}
          style={badgeColor ? { color: badgeColor } : undefined}
          {...testProperties(`${prefix}pdp_badge`)}
        >
          {badge}
        </Text>
      )}
      {!!brandName && (
        <Text
          fontWeight="medium"
          onPress={onPress}
          className={["mb-1 text-base", look?.brandName]}
          {...testProperties(`${prefix}pdp_brand`)}
        >
          {brandName}
        </Text>
      )}
      {!!lineName && !isMember && (
        <Text className={["mb-1", look?.lineName]} {...testProperties("pdp_lineName")}>
          {lineName}
        </Text>
      )}
      <Text
        role={onPress ? undefined : "heading"}
        onPress={onPress}
        numberOfLines={isMember ? 3 : undefined}
        className={["mb-4 uppercase", look?.productName]}
        {...testProperties(isMember ? "set_product_name" : "pdp_product_name")}
      >
        {name}
      </Text>
      {hasShownPrice(product) && (
        <ProductPrice
          details={details}
          discountPercentage={product.prices?.productPriceDiscount}
          // A choice that made it one line would pull the sizes away from under the next tap.
          vertical={needsLines(whole)}
          containerClassName={`mb-4 ${look?.priceContainer ?? ""}`}
          textClassName={`text-base ${look?.price ?? ""}`}
          testID={`${prefix}pdp`}
        />
      )}
    </>
  );
}
