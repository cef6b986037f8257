/*
 * Takes a basket through addresses, shipping and payment, turns it into an order and lets a card
 * order be paid. Changes to the basket run through `step`, which finds the shopper's own basket
 * and answers with its new state. Placing the order is refused while `missing` still reports
 * something. An order paid by card then stays "created" until the payment route gets the card with
 * its security code and sets it to "new". Every route runs behind `withSession`, and baskets and
 * orders are matched with the session's customer.
 */
import { randomUUID } from "node:crypto";
import { type Context, Hono } from "hono";
import { basketDocument, missing } from "../../store/documents.ts";
import { shippingMethods } from "../../store/pricing.ts";
import type { Address, Basket, OrderDocument, Refusal, World } from "../../store/types.ts";
import { addressFields, missingField } from "./address.ts";
import { basketNotFound, ownBasket } from "./bag.ts";
import { asRecord, asText, type Body, bodyOf, fault, type ProxyEnv, refused, withSession } from "./fault.ts";
import { readPayment } from "./instrument.ts";

export function checkoutService(world: World) {
  const app = new Hono<ProxyEnv>();
  app.use("*", withSession(world));

  /** Hands the shopper's own basket to a step; the answer is the basket unless the step refuses. */
  const step =
    (act: (basket: Basket, body: Body, c: Context<ProxyEnv>) => Response | undefined) =>
    async (c: Context<ProxyEnv>) => {
      // An act must do its checks before it writes, because nothing is rolled back when it returns
      // a refusal. `changedAt` is set after success alone, so a refused step does not count as a
      // change.
      const basket = ownBasket(world, c);
      if (!basket) return basketNotFound(c);
      const refusal = act(basket, await bodyOf(c), c);
      if (refusal) return refusal;
      basket.changedAt = world.clock.now().toISOString();
      return c.json(basketDocument(world, basket));
    };

  app.put(
    "/baskets/:basket/billing_address",
    step((basket, body, c) => {
      const address = sentAddress(world, basket, body, c);
      // `sentAddress` gives either an address or a finished error answer, and the class tells them
      // apart.
      if (address instanceof Response) return address;
      basket.billingAddress = address;
      if (c.req.query("use_as_shipping") === "true") basket.shippingAddress = address;
      return undefined;
    }),
  );
  app.put(
    "/baskets/:basket/shipments/me/shipping_address",
    step((basket, body, c) => {
      const address = sentAddress(world, basket, body, c);
      if (address instanceof Response) return address;
      basket.shippingAddress = address;
      // Looked up afresh with each shipping address: a store id that is unknown or left out gives
      // undefined, which also clears a store chosen earlier.
      basket.storeId = world.places.all.find((store) => store.id === body.c_fluentStoreLocatorStoreID)?.id;
      if (c.req.query("use_as_billing") === "true") basket.billingAddress = address;
      return undefined;
    }),
  );

  app.get("/baskets/:basket/shipments/me/shipping_methods", (c) => {
    const basket = ownBasket(world, c);
    if (!basket) return basketNotFound(c);
    return c.json({
      _v: "21.2",
      applicable_shipping_methods: shippingMethods,
      default_shipping_method_id: "standard",
    });
  });
  app.put(
    "/baskets/:basket/shipments/me/shipping_method",
    step((basket, body, c) => {
      // The id is matched against the fixed list and the basket keeps the listed one, so an
      // unknown method cannot get into it.
      const method = shippingMethods.find((candidate) => candidate.id === body.id);
      if (!method) {
        return fault(c, 400, "InvalidShippingMethodIdException", "La forma de envío no existe.");
      }
      basket.shippingMethodId = method.id;
      return undefined;
    }),
  );

  app.post(
    "/baskets/:basket/payment_instruments",
    step((basket, body, c) => {
      const payment = readPayment(world, basket.customerId, body);
      if ("fault" in payment) return fault(c, 400, payment.fault, payment.message);
      basket.paymentInstruments.push(payment);
      return undefined;
    }),
  );
  app.on(
    ["PATCH", "DELETE"],
    "/baskets/:basket/payment_instruments/:instrument",
    step((basket, body, c) => {
      const id = c.req.param("instrument") ?? "";
      const index = basket.paymentInstruments.findIndex((entry) => entry.payment_instrument_id === id);
      if (index < 0) return unknownInstrument(c);
      if (c.req.method === "DELETE") {
        basket.paymentInstruments.splice(index, 1);
        return undefined;
      }
      const payment = readPayment(world, basket.customerId, body);
      if ("fault" in payment) return fault(c, 400, payment.fault, payment.message);
      // The new payment takes the place and the id of the old one, so the id that the client holds
      // goes on working.
      basket.paymentInstruments[index] = { ...payment, payment_instrument_id: id };
      return undefined;
    }),
  );

  app.post("/orders", async (c) => {
    const basket = ownBasket(world, c, asText((await bodyOf(c)).basket_id));
    if (!basket) return basketNotFound(c);
    // Just the first lack is reported, and its type becomes the fault's name: without a shipping
    // address the client gets "ShippingAddressRequiredException".
    const [lack] = missing(basket);
    if (lack) return fault(c, 400, `${lack.type}Exception`, lack.message);
    // The instrument added last is the one that pays. With none at all the method is an empty text
    // and there are no digits.
    const paid = basket.paymentInstruments.at(-1);
    const order = world.orders.place(basket, {
      method: paid?.payment_method_id ?? "",
      lastDigits: paid?.payment_card?.number_last_digits,
    });
    if (isRefusal(order)) return refused(c, order);
    // A card is charged by the step that follows, which brings its security code.
    if (paid?.payment_method_id === "CREDIT_CARD") order.status = "created";
    return c.json(order);
  });

  const ownOrder = (c: Context<ProxyEnv>) => {
    // An unknown order and another customer's both give undefined, so the two get the same 404.
    // For an unknown one the comparison is between undefined and the session's id, which fails.
    const order = world.orders.get(c.req.param("order") ?? "");
    return order?.customerId === c.get("session").customerId ? order.document : undefined;
  };
  app.get("/orders/:order", (c) => {
    const order = ownOrder(c);
    return order ? c.json(order) : unknownOrder(c);
  });
  app.patch("/orders/:order/payment_instruments/:instrument", async (c) => {
    const order = ownOrder(c);
    if (!order) return unknownOrder(c);
    const instruments = order.payment_instruments as Body[];
    const index = instruments.findIndex((entry) => entry.payment_instrument_id === c.req.param("instrument"));
    if (index < 0) return unknownInstrument(c);
    // Checked before the body is read, so a second payment is turned down whatever it contains.
    if (order.status !== "created") {
      return fault(c, 400, "OrderAlreadyPaidException", "El pedido ya está pagado.");
    }
    const body = await bodyOf(c);
    // Three or four digits and nothing else: "123" passes, "12" and "12a" do not.
    if (!/^\d{3,4}$/.test(asText(asRecord(body.payment_card).security_code))) {
      return fault(c, 400, "InvalidSecurityCodeException", "El código de seguridad no es válido.");
    }
    // The method stands before the spread, so it is a default that the body may override; a client
    // may send just the card.
    const payment = readPayment(world, c.get("session").customerId, {
      payment_method_id: "CREDIT_CARD",
      ...body,
    });
    if ("fault" in payment) return fault(c, 400, payment.fault, payment.message);
    // The id is put back after the spread, since `readPayment` returns a payment of its own and
    // the order must keep the id used in the path.
    instruments[index] = {
      ...payment,
      payment_instrument_id: c.req.param("instrument"),
      c_paymentType: payment.payment_card?.card_type,
    };
    // This comes after the last check, so a refused card leaves the order "created" and open to
    // another try.
    order.status = "new";
    return c.json(order);
  });

  return app;
}

/** The address in the body, or the saved one that the query names. */
function sentAddress(world: World, basket: Basket, body: Body, c: Context): Partial<Address> | Response {
  // A saved address named in the query wins over the body, which is then not looked at. Guests
  // have no record in `people`, so naming one gives them a 404.
  const savedId = c.req.query("customer_address_id");
  if (savedId) {
    const saved = world.people.all
      .get(basket.customerId)
      ?.addresses.find((address) => address.address_id === savedId);
    return saved ?? fault(c, 404, "AddressNotFoundException", "La dirección no existe.");
  }
  const lacking = missingField(body);
  if (lacking) return fault(c, 400, "MissingAddressFieldException", `Falta el campo ${lacking}.`);
  // An address typed in at the checkout has no name of its own and gets a random id. It goes onto
  // the basket and is not added to the customer's saved ones.
  return { ...addressFields(body), address_id: randomUUID() };
}

/**
 * Tells the two results apart by the key `refused`, so an order document must not have a key of
 * that name.
 */
const isRefusal = (result: OrderDocument | Refusal): result is Refusal => "refused" in result;

const unknownOrder = (c: Context) =>
  fault(c, 404, "OrderNotFoundException", "El pedido no existe o es de otro cliente.");
const unknownInstrument = (c: Context) =>
  fault(c, 404, "PaymentInstrumentNotFoundException", "La forma de pago no existe.");
