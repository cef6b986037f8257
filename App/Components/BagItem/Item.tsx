/*
 * Draws a bag line from two sources: the line itself, which is always there, and the product's
 * details, which may come later or not at all. Promotion, gift callouts, stock messages and
 * availability wait until the details are fetched. A few flags worked out on each render decide
 * which actions are offered. Changes leave through the callbacks gathered in "on", and a product
 * that is still sold is removed only after a confirmation sheet.
 */
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import type { BasketLine, BasketProduct } from "@domain/bag/Basket";
import { useProductDetails } from "@domain/product/useProductDetails";
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import InfoBlock from "../DesignSystem/InfoBlock/InfoBlock";
import { QuantityField } from "../DesignSystem/QuantityField/QuantityField";
import { Text } from "../DesignSystem/Text/Text";
import { Availability } from "../Product/Availability";
import { ShadowInventory } from "../Product/ShadowInventory";
import { BagVariationItem } from "./BagVariationItem";
import { GiftAddedCallout } from "./GiftAddedCallout";
import { ItemActions } from "./ItemActions";
import { ItemPrice } from "./ItemPrice";
import { ItemProduct } from "./ItemProduct";
import { RemoveProductSheet } from "./RemoveProductSheet";
import { SelectGiftCallout } from "./SelectGiftCallout";
import { StockMessages } from "./StockMessages";

export type ItemProps = {
  /**
   * Gives the name, id, quantity and amount to pay, so the line can be read before any details
   * arrive.
   */
  bagItem: BasketLine;
  /** The quantity that the shop hasn't confirmed yet. */
  chosenQuantity?: number;
  /**
   * Missing means two things: still loading while isFetchedProductDetails is false, and gone from
   * the catalogue once it is true.
   */
  productDetails?: Partial<BasketProduct> | null;
  /** The gift offer that this line's product has earned. */
  bonusDiscountLineItem?: { id?: string } | null;
  /** The gifts that are already chosen from that offer. */
  appliedBonusProducts?: string[];
  favorited?: boolean;
  /**
   * Set it only when the request has finished, or a line that is still loading would be shown as
   * withdrawn.
   */
  isFetchedProductDetails?: boolean;
  /** The bag is changing: one change at a time. */
  disableActions?: boolean;
  containerClassName?: ClassInput;
  onItemPress?: (productId: string) => void;
  /**
   * Called after the confirmation, or directly for a gift or a withdrawn product.
   */
  onRemove?: (itemId: string, productId: string) => void;
  /**
   * Leaving this out removes the favourite action altogether instead of disabling it.
   */
  onFavoritePress?: (productId: string) => void;
  onQuantityChange?: (itemId: string, quantity: number) => void;
  onSelectGiftPress?: (bonusDiscountLineItemId: string) => void;
  /**
   * Also gets the gifts chosen so far, so the screen can start from them.
   */
  onEditGiftPress?: (bonusDiscountLineItemId: string, appliedBonusProducts: string[]) => void;
};

/** One line of the bag. It changes nothing itself: the screen does. */
export function Item({
  bagItem,
  chosenQuantity,
  productDetails,
  bonusDiscountLineItem,
  appliedBonusProducts = [],
  favorited = false,
  isFetchedProductDetails = false,
  disableActions = false,
  containerClassName,
  ...on
}: ItemProps) {
  const { t } = useTranslation();
  // Opened by the remove action below. The sheet is drawn only for lines that can be removed, as
  // is the button that opens it.
  const removeSheet = useRef<PageSheetHandle>(null);
  const details = useProductDetails(productDetails);
  // This is the confirmed quantity. With 3 confirmed and 5 just chosen, the field shows 5, while
  // the price and the stock check still use 3. The stock check compares it with the inventory, so
  // 2 in stock against 3 wanted counts as beyond stock; a missing count is taken as 0, and a
  // missing inventory gives no message.
  const { itemId, productId, quantity } = bagItem;
  // A gift's quantity can't be changed, even when the gift can be removed. It also gets no
  // availability text and no favourite action.
  const isGift = Boolean(bagItem.bonusProductLineItem);
  /** A gift that comes by itself can't be taken out, nor can what the shop gives no id. */
  const isFixed = (isGift && !bagItem.bonusDiscountLineItemId) || !itemId;
  // Without an id the gift callouts are still drawn, but pressing them does nothing.
  const offerId = bonusDiscountLineItem?.id;
  // Used twice: as text for products that aren't gifts once the details are fetched, and for the
  // stock count near the end, which needs a count other than zero.
  const availability = productDetails?.availability;
  /** The catalogue may know nothing of it any more. */
  const isRemoved = isFetchedProductDetails && (!productDetails || Boolean(details.isRemoved));

  // Shared by the sheet's confirm button and by the direct removal of gifts and withdrawn
  // products, so both report the same ids.
  const remove = () => on.onRemove?.(itemId, productId);

  return (
    <View
      role="group"
      aria-label={bagItem.productName}
      style={tailwind.style("bg-white p-4", containerClassName)}
    >
      {isGift && (
        <Text fontWeight="medium" numberOfLines={2} className="mb-3">
          {t("bag.gift.giftWithPurchase")}
        </Text>
      )}
      <ItemProduct
        picture={details.mainImage}
        brandName={productDetails?.brandName}
        productName={bagItem.productName}
        isGift={isGift}
        onPress={() => productId && on.onItemPress?.(productId)}
      />
      <Divider />

      {productDetails?.productType?.variant &&
        productDetails.variationAttributes?.map(({ id, name, isSwatchable, values }) => {
          // An attribute with no selected value gets no row.
          const chosen = values?.find(({ isSelected }) => isSelected);
          return (
            chosen && (
              <BagVariationItem
                key={id ?? name}
                name={name}
                variationAttributeValue={chosen}
                isSwatchable={isSwatchable}
              />
            )
          );
        })}
      <View style={tailwind`mb-3 flex-row justify-between gap-4`}>
        <Text className="text-sm text-gray15">{t("sku")}</Text>
        <Text selectable className="shrink text-sm" {...testProperties(BagScreenIds.productIdValue)}>
          {productId}
        </Text>
      </View>

      {isFetchedProductDetails && (
        <>
          {details.promotion && (
            <InfoBlock
              description={details.promotion.calloutMsg ?? undefined}
              containerClassName="mb-3 bg-goldAlternative px-4 py-3"
              descriptionStyleOverride="text-gray15"
            />
          )}
          {bonusDiscountLineItem &&
            (appliedBonusProducts.length ? (
              <GiftAddedCallout
                disabled={disableActions}
                onEditPress={() => offerId && on.onEditGiftPress?.(offerId, appliedBonusProducts)}
                containerClassName="mb-3"
              />
            ) : (
              <SelectGiftCallout
                disabled={disableActions}
                onPress={() => offerId && on.onSelectGiftPress?.(offerId)}
                containerClassName="mb-3"
              />
            ))}
          <StockMessages
            isOutOfStock={details.isOutOfStock}
            isRemoved={isRemoved}
            isBeyondStock={Boolean(
              productDetails?.inventory && (productDetails.inventory.ats ?? 0) < quantity,
            )}
          />
          {!isGift && <Availability data={availability} textClassName="mb-3 text-xs" />}
        </>
      )}

      <View style={tailwind`-mb-2 flex-row items-center justify-between gap-4`}>
        <QuantityField
          quantity={chosenQuantity ?? quantity}
          disabled={isGift || isFixed || disableActions}
          onQuantityChange={(chosen) => on.onQuantityChange?.(itemId, chosen)}
        />
        <ItemPrice
          isGift={isGift}
          unitPrice={details.price || details.discount}
          quantity={quantity}
          total={bagItem.priceAfterOrderDiscount}
        />
      </View>
      {availability?.isVSE && !!availability.ats && <ShadowInventory count={availability.ats} />}

      {!isFixed && (
        <>
          <Divider />
          <ItemActions
            disabled={disableActions}
            onRemovePress={isGift || isRemoved ? remove : () => removeSheet.current?.open()}
            favorited={favorited}
            onFavoritePress={
              on.onFavoritePress && !isGift && productId && details.isAvailableForWishlist
                ? () => on.onFavoritePress?.(productId)
                : undefined
            }
          />
          <RemoveProductSheet ref={removeSheet} product={productDetails} onConfirmPress={remove} />
        </>
      )}
    </View>
  );
}

/**
 * Separates the product from its details, and the actions from the price when there are actions.
 */
const Divider = () => <View style={tailwind`my-3 h-px bg-border`} />;
