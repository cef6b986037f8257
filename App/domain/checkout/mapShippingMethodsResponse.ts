/*
 * Gives the shop's applicable shipping methods as the app's delivery methods, cut down to four
 * fields each, with the id of the default one beside them.
 */
import { renameFields } from "@lib/pure/renameFields";
import type { ShopShippingMethod } from "../clients/ocapi.types";

type ShippingMethods = {
  applicable_shipping_methods?: ShopShippingMethod[];
  default_shipping_method_id?: string;
};

export function mapShippingMethodsResponse(body: ShippingMethods | undefined) {
  return renameFields(body, {
    deliveryMethods: [
      "applicable_shipping_methods",
      { id: "id", description: "description", name: "name", price: "price" },
    ],
    defaultDeliveryMethod: "default_shipping_method_id",
  });
}
