import type { useProductDetails } from "@domain/product/useProductDetails";
import type { ComponentProps } from "react";
import { Price } from "./Price";

type ProductPriceProps = ComponentProps<typeof Price> & { details: ReturnType<typeof useProductDetails> };

/** The price of a product, from what is known about it. */
export const ProductPrice = ({ details, ...props }: ProductPriceProps) => (
  <Price
    amount={details.price}
    maxAmount={details.priceMax}
    discount={details.discount}
    maxDiscount={details.discountMax}
    showFromLabel={details.showFromLabel}
    hideRange={details.hideRange}
    {...props}
  />
);
