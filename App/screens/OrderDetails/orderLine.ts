/*
 * Flattens an order line into the values its row displays, looking up the order's bonus offers to
 * tell a gift.
 */
import type { ShopOrder, ShopProductItem } from "@domain/clients/ocapi.types";
import { getOrderedProductVariants } from "@domain/orders/getOrderedProductVariants";

/** What a line of an order shows. */
export function orderLine(line: ShopProductItem, { bonus_discount_line_items: offers = [] }: ShopOrder) {
  const { price, c_originalPrice = 0, bonus_discount_line_item_id: offerId } = line;
  const variants = getOrderedProductVariants(line.c_variantInfo);
  const colour = line.c_colorDetail?.[0];
  // An original price of 1200 against 900 is kept; 900 against 2700 is dropped. An empty offer id
  // is ruled out first, since it could match an offer without one.
  return {
    productId: line.product_id ?? "",
    brand: line.c_brandName ?? "",
    title: line.product_name,
    size: variants.size || variants.talla,
    color: colour?.selectedName,
    colorUrl: colour?.url,
    imageUrl: line.c_images?.productmain?.large?.link,
    quantity: line.quantity,
    isBonusProduct: Boolean(offerId) && offers.some(({ id }) => id === offerId),
    regularPrice: price !== undefined && c_originalPrice > price ? c_originalPrice : undefined,
    totalPrice: price,
  };
}
