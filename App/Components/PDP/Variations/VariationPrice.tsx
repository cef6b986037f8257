import { Price } from "@components/Product/Price";
import type { VariantAvailability } from "@domain/product/variations";
import type { ClassInput } from "twrnc";

type VariationPriceProps = { availability: VariantAvailability; containerClassName?: ClassInput };

/** What a product costs with one value; on sale the old price crossed above the new one. */
export function VariationPrice({ availability, containerClassName }: VariationPriceProps) {
  const price = availability.productPrice ?? 0;
  const discount = price - (price * (availability.productDiscount ?? 0)) / 100;
  if (!price) return null;
  return (
    <Price
      vertical
      amount={price}
      discount={discount}
      textClassName="text-xs"
      containerClassName={containerClassName}
    />
  );
}
