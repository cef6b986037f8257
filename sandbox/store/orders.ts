/*
 * Keeps the orders of the sandbox in memory and turns a basket into a new one. Reading and placing
 * share one map by order number, which is filled with the past orders on first use. Placing runs
 * its checks first, then takes the stock, and only then records the order, charges the store card
 * and drops the basket. A refusal is returned as a value and not thrown.
 */
import { orderDocument } from "./documents.ts";
import { pastOrders } from "./orderHistory.ts";
import { type Payment, paymentDocuments } from "./payments.ts";
import type { Basket, OrderDocument, Orders, Refusal, StoreCard, World } from "./types.ts";

type Entry = { customerId: string; document: OrderDocument };

export function createOrders(world: World): Orders {
  // Fixed when the store is created, so a clock that is shifted before the first read does not
  // move the dates of the past orders.
  const firstDay = world.clock.now();
  let entries: Map<string, Entry> | undefined;

  function all() {
    entries ??= new Map(pastOrders(world, firstDay).map((entry) => [entry.document.order_no, entry]));
    return entries;
  }

  function place(basket: Basket, payment: Payment): OrderDocument | Refusal {
    // Called before anything else so that the history is made while this purchase has not yet
    // touched the stock, and so that the new number counts it.
    const placed = all();
    if (!basket.lines.length) return refuse("La bolsa está vacía.");
    const saved = world.people.all.get(basket.customerId)?.addresses ?? [];
    // These defaults are written into the basket itself and stay there when the order is refused
    // further down.
    basket.shippingAddress ??= saved.find((address) => address.preferred) ?? saved[0];
    basket.billingAddress ??= basket.shippingAddress;
    if (!basket.shippingAddress) return refuse("Falta la dirección de entrega.");

    const { total } = world.baskets.totals(basket);
    const card = payment.method === "MARVOSA_CARD" ? storeCard(basket.customerId, payment) : undefined;
    if (payment.method === "MARVOSA_CARD") {
      if (card?.status !== "ACTIVE") return refuse("Tu tarjeta Marvosa no está activa.");
      // Credit is what the limit leaves above the balance: with 10000 and 9000, a total of 1000
      // still passes.
      if (card.limit - card.balance < total) return refuse("Tu tarjeta Marvosa no tiene crédito suficiente.");
    }
    // The last step that can refuse. Placed earlier, a refused card would leave pieces missing
    // from the stock.
    const short = takeStock(basket);
    if (short) return short;

    // The map only grows, so numbers do not repeat. With the 19 past orders in it, the first new
    // one is 30250000 + 133 = 30250133.
    const orderNo = String(30_250_000 + placed.size * 7);
    const document = orderDocument(world, basket, {
      order_no: orderNo,
      status: "new",
      creation_date: world.clock.now().toISOString(),
      payment_instruments: paymentDocuments(world, basket, payment),
    });
    placed.set(orderNo, { customerId: basket.customerId, document });
    if (card) world.cards.charge(card, total, "Marvosa en línea");
    world.baskets.drop(basket);
    return document;
  }

  // Without last digits no card matches, and `place` then answers that the card is not active.
  const storeCard = (customerId: string, payment: Payment): StoreCard | undefined =>
    world.cards.of(customerId).find((card) => payment.lastDigits && card.number.endsWith(payment.lastDigits));

  /** All lines or none. */
  function takeStock(basket: Basket): Refusal | undefined {
    const taken: Basket["lines"] = [];
    for (const line of basket.lines) {
      const found = world.catalogue.find(line.skuId);
      if (!found?.product.withdrawn && world.catalogue.takeStock(line.skuId, line.quantity)) {
        taken.push(line);
        continue;
      }
      // A negative quantity gives pieces back. If the first line took 2 and the second fails, the
      // first is called again with -2.
      for (const done of taken) world.catalogue.takeStock(done.skuId, -done.quantity);
      return {
        refused: "not-available",
        message: `Ya no hay suficientes piezas de «${found?.product.name}».`,
        productId: line.skuId,
        available: found?.sku?.stock ?? 0,
      };
    }
    return undefined;
  }

  return {
    // Newest first. ISO dates in UTC sort as text in the order of time.
    of: (customerId) =>
      [...all().values()]
        .filter((entry) => entry.customerId === customerId)
        .map((entry) => entry.document)
        .sort((one, other) => other.creation_date.localeCompare(one.creation_date)),
    get: (orderNo) => all().get(orderNo),
    place,
  };
}

const refuse = (message: string): Refusal => ({ refused: "bad-request", message });
