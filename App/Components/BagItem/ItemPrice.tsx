import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { Text } from "../DesignSystem/Text/Text";
import { Price } from "../Product/Price";

type ItemPriceProps = {
  isGift: boolean;
  /** Of one piece, before anything is taken off. */
  unitPrice?: number | null;
  quantity: number;
  /** What the line costs in this bag. */
  total?: number;
};

export function ItemPrice({ isGift, unitPrice, quantity, total }: ItemPriceProps) {
  const { t } = useTranslation();
  if (isGift) {
    return (
      <Text
        fontWeight="medium"
        className="uppercase leading-7"
        {...testProperties(BagScreenIds.productFreeShippingValue)}
      >
        {t("bag.summary.freeShipping")}
      </Text>
    );
  }
  if (!unitPrice) return null;
  return (
    <Price
      vertical
      // In whole cents: 3 x 99.90 is a trifle more than 299.70, and would show as a discount.
      amount={Math.round(unitPrice * quantity * 100) / 100}
      discount={total}
      containerClassName="shrink items-end"
      testID={BagScreenIds.productEstimatedPriceValue}
    />
  );
}
