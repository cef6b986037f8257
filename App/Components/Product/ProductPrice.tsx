import type { useProductDetails } from "@domain/product/useProductDetails";
import type { ComponentProps } from "react";
import { Price } from "./Price";

type Details = ReturnType<typeof useProductDetails>;
type ProductPriceProps = ComponentProps<typeof Price> & { details: Details };

/** Where one size alone is reduced, the range says all. */
const isOnSale = ({ priceMax = 0, discountMax = 0 }: Details) => discountMax < priceMax;

/** Two ranges don't fit beside each other. */
export const needsLines = (details: Details) =>
  !details.hideRange &&
  isOnSale(details) &&
  (details.price !== details.priceMax || details.discount !== details.discountMax);

/** The price of a product, from what is known about it. */
export function ProductPrice({ details, discountPercentage, vertical, ...props }: ProductPriceProps) {
  const { price, priceMax = 0, discount, discountMax = 0, hideRange } = details;
  const isReducedBy = (percentage: number) =>
    [1 - (discount ?? 0) / (price ?? 0), 1 - discountMax / priceMax].every(
      (share) => Math.abs(share * 100 - percentage) < 1, // the shop tells a rounded one
    );
  return (
    <Price
      amount={isOnSale(details) ? price : undefined}
      maxAmount={details.priceMax}
      discount={discount}
      maxDiscount={details.discountMax}
      discountPercentage={discountPercentage && isReducedBy(discountPercentage) ? discountPercentage : 0}
      vertical={vertical || needsLines(details)}
      showFromLabel={details.showFromLabel}
      hideRange={hideRange}
      {...props}
    />
  );
}
