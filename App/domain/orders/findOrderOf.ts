import { signedInCustomer } from "../clients/asker";
import { loadOrders } from "./loadOrders";
import { orderDate } from "./orderDate";

type OrderedBasket = { creationDate?: string; productItems?: { productId?: string }[] };

/** The order that was made of a basket. Only a customer's orders can be looked up. */
export async function findOrderOf({ creationDate = "", productItems = [] }: OrderedBasket) {
  const customerId = signedInCustomer();
  const orders = customerId ? await loadOrders(customerId) : [];
  const products = new Set(productItems.map(({ productId }) => productId));
  return orders.find(
    (order) =>
      (orderDate(order) ?? 0) >= new Date(creationDate) &&
      order.product_items?.some(({ product_id }) => products.has(String(product_id))),
  );
}
