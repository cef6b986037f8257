/*
 * Turns the three flags of a bag line into translated error messages. With no flag set it renders
 * nothing visible, so the owner can place it unconditionally.
 */
import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { Text } from "../DesignSystem/Text/Text";

type StockMessagesProps = { isOutOfStock: boolean; isBeyondStock: boolean; isRemoved: boolean };

/** Why this line keeps the shopper from paying. */
export function StockMessages({ isOutOfStock, isBeyondStock, isRemoved }: StockMessagesProps) {
  // Removal outranks the stock flags: a removed line shows this message alone, even if it is out
  // of stock too. The other two are independent and can appear together.
  if (isRemoved) return <Message text="removedProduct" testID={BagScreenIds.productIsRemovedValue} />;
  return (
    <>
      {isOutOfStock && (
        <Message text="productBecomeOutOfStock" testID={BagScreenIds.productBecomeOutOfStockValue} />
      )}
      {isBeyondStock && (
        <Message text="productQuantityExcessStock" testID={BagScreenIds.productQuantityExcessStockValue} />
      )}
    </>
  );
}

/**
 * The text is the last part of a translation key: "removedProduct" is looked up as
 * "bag.errors.removedProduct".
 */
function Message({ text, testID }: { text: string; testID: string }) {
  const { t } = useTranslation();
  return (
    <Text fontWeight="medium" className="mb-3 text-xs text-service-error" {...testProperties(testID)}>
      {t(`bag.errors.${text}`)}
    </Text>
  );
}
