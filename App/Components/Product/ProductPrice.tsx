import type { useProductDetails } from "@domain/product/useProductDetails";
import type { ComponentProps } from "react";
import { Price } from "./Price";

type ProductPriceProps = ComponentProps<typeof Price> & { details: ReturnType<typeof useProductDetails> };

/** The price of a product, from what is known about it. */
export function ProductPrice({ details, discountPercentage, vertical, ...props }: ProductPriceProps) {
  const { price, priceMax = 0, discount, discountMax = 0, hideRange } = details;
  // Where one size alone is reduced, the range says all.
  const isOnSale = discountMax < priceMax;
  const isRange = price !== details.priceMax || discount !== details.discountMax;
  const isReducedBy = (percentage: number) =>
    [1 - (discount ?? 0) / (price ?? 0), 1 - discountMax / priceMax].every(
      (share) => Math.abs(share * 100 - percentage) < 1, // the shop tells a rounded one
    );
  return (
    <Price
      amount={isOnSale ? price : undefined}
      maxAmount={details.priceMax}
      discount={discount}
      maxDiscount={details.discountMax}
      discountPercentage={discountPercentage && isReducedBy(discountPercentage) ? discountPercentage : 0}
      vertical={vertical || (isRange && !hideRange)}
      showFromLabel={details.showFromLabel}
      hideRange={hideRange}
      {...props}
    />
  );
}
