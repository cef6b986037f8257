/*
 * Derives the types of the shop API's documents from the shapes that check them at run time, so a
 * field is declared once, in `ocapiShapes`. Both imports are of types alone and leave nothing in
 * the running code.
 */
import type { Shaped } from "@lib/pure/shapes";
import type * as shapes from "./ocapiShapes";

export type { ShopCategory, ShopList } from "./ocapiShapes";

export type ShopAddress = Shaped<typeof shapes.shopAddress>;
export type CustomerAddress = Shaped<typeof shapes.customerAddress>;
export type ShopCustomer = Shaped<typeof shapes.shopCustomer>;
export type ShopPaymentInstrument = Shaped<typeof shapes.shopPaymentInstrument>;
export type CustomerPaymentInstrument = Shaped<typeof shapes.customerPaymentInstrument>;
export type ShopProductItem = Shaped<typeof shapes.shopProductItem>;
export type ShopShippingMethod = Shaped<typeof shapes.shopShippingMethod>;
export type ShopBasket = Shaped<typeof shapes.shopBasket>;
/**
 * `shipments` may be absent, so that case is taken off before the type of one element can be read.
 */
export type ShopShipment = NonNullable<ShopBasket["shipments"]>[number];
export type ShopOrder = Shaped<typeof shapes.shopOrder>;
export type ShopProduct = Shaped<typeof shapes.shopProduct>;
export type ShopStore = Shaped<typeof shapes.shopStore>;
