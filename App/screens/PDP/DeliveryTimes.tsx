import InfoBlock from "@components/DesignSystem/InfoBlock/InfoBlock";
import type { Product } from "@domain/product/Product";
import { useTranslation } from "react-i18next";

/** How soon a product is at the shopper's door, or in a store. */
export function DeliveryTimes({ times }: { times: Product["averageDeliveryTime"] }) {
  const { t } = useTranslation();
  return times?.map(({ type, text }, index) => (
    <InfoBlock
      key={type ?? index}
      // Of a kind that has no name the text alone is told.
      title={t(`pdp.${type?.toLowerCase()}`, { defaultValue: "" })}
      description={text ?? undefined}
      leftIcon="delivery-package"
      titleStyleOverride="uppercase"
      containerClassName="px-0 py-3"
      testID={`pdp-delivery-${type ?? index}`}
    />
  ));
}
