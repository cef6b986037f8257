import { Price } from "@components/Product/Price";
import { salePriceOf } from "@domain/product/productPrices";
import type { VariantAvailability } from "@domain/product/variations";
import type { ClassInput } from "twrnc";

type VariationPriceProps = { availability: VariantAvailability; containerClassName?: ClassInput };

/** What a product costs with one value; on sale the old price crossed above the new one. */
export function VariationPrice({ availability, containerClassName }: VariationPriceProps) {
  const price = availability.productPrice;
  if (!price) return null;
  return (
    <Price
      vertical
      amount={price}
      discount={salePriceOf(availability) || price}
      textClassName="text-xs"
      containerClassName={containerClassName}
    />
  );
}
