/*
 * Builds the payment part of an order, from the instruments in the basket or from the method and
 * digits that the buyer sent, completed with a matching instrument saved by the customer.
 */
import { fullName } from "./documents.ts";
import type { Basket, Orders, World } from "./types.ts";

export type Payment = Parameters<Orders["place"]>[1];
type Instrument = Partial<Basket["paymentInstruments"][number]>;

/** How an order was paid: the basket's own instruments when the payment is among them, else one made from it. */
export function paymentDocuments(world: World, basket: Basket, payment: Payment) {
  // Without last digits the method alone decides.
  const isPaid = (instrument: Instrument) =>
    instrument.payment_method_id === payment.method &&
    (!payment.lastDigits || instrument.payment_card?.number_last_digits === payment.lastDigits);
  if (basket.paymentInstruments.some(isPaid)) return basket.paymentInstruments.map(withType);

  const saved = world.people.all.get(basket.customerId)?.paymentInstruments.find(isPaid);
  const card = payment.lastDigits && {
    number_last_digits: payment.lastDigits,
    masked_number: `************${payment.lastDigits}`,
    holder: fullName(basket.billingAddress ?? {}),
  };
  // The saved instrument is spread first, so the order's own id, method and amount replace what
  // was stored with it.
  return [
    {
      ...withType(saved ?? {}),
      payment_instrument_id: `${basket.id}-1`,
      payment_method_id: payment.method,
      payment_card: saved?.payment_card ?? (card || undefined),
      amount: world.baskets.totals(basket).total,
    },
  ];
}

const withType = (instrument: Instrument) => ({
  ...instrument,
  c_paymentType: instrument.payment_card?.card_type,
});
