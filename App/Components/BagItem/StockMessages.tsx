import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { Text } from "../DesignSystem/Text/Text";

type StockMessagesProps = { isOutOfStock: boolean; isBeyondStock: boolean; isRemoved: boolean };

/** Why this line keeps the shopper from paying. */
export function StockMessages({ isOutOfStock, isBeyondStock, isRemoved }: StockMessagesProps) {
  if (isRemoved) return <Message text="removedProduct" testID="bag-product-is-removed-value" />;
  return (
    <>
      {isOutOfStock && (
        <Message text="productBecomeOutOfStock" testID="bag-product-become-out-of-stock-value" />
      )}
      {isBeyondStock && (
        <Message text="productQuantityExcessStock" testID="bag-product-quantity-excess-stock-value" />
      )}
    </>
  );
}

function Message({ text, testID }: { text: string; testID: string }) {
  const { t } = useTranslation();
  return (
    <Text fontWeight="medium" className="mb-3 text-xs text-service-error" {...testProperties(testID)}>
      {t(`bag.errors.${text}`)}
    </Text>
  );
}
