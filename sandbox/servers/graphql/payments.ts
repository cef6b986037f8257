/*
 * Plays the debit card side of paying a store card, in two steps. An authenticate mutation checks
 * the debit card and stores a payment under a random token, with a bank page for the customer
 * unless the card skips the challenge. applyDebitCardPayment then takes that token, requires an
 * approved challenge and makes the payment. Refusals are thrown as GraphQL errors, while failures
 * are returned as ordinary answers.
 */
import { randomInt, randomUUID } from "node:crypto";
import type { DebitCard, World } from "../../store/types.ts";
import { challengePage } from "../bank.ts";
import { cardRefusal, failure, masked, refusal, success } from "./answers.ts";
import type { Input, SignedIn } from "./context.ts";

type Authentication = { paymentAmount: string; correlationId: string };
type NewCard = {
  cardNumber: string;
  expirationMonth: string;
  expirationYear: string;
  storeCard: boolean;
};
type Payment = {
  authenticatedPaymentToken: string;
  correlationId: string;
  currency: string;
  expirationMonth: string;
  expirationYear: string;
  marvosaCardNumber: string;
  securityCode: string;
};

/**
 * By the first digit of the number. Any other digit falls back to MASTERCARD where this is read.
 */
const brands: Record<string, DebitCard["brand"]> = { 3: "AMEX", 4: "VISA", 6: "DISCOVER" };

export const paymentQueries = (world: World) => ({
  getDebitCards: (_: unknown, _args: unknown, { session }: SignedIn) => ({
    cards: world.cards.debitCardsOf(session.customerId).map((card) => ({
      maskedCardNumber: masked(card.number),
      brand: card.brand,
      token: card.token,
      expirationMonth: card.month,
      expirationYear: card.year,
    })),
    ...success,
  }),
});

/**
 * The last three digits of a typed card number, of the debit card as of the store card, choose the answer:
 * 001 to 010 that error, 999 a failure without one. A debit card ending in 500 needs no challenge.
 */
export const paymentMutations = (world: World) => ({
  removeDebitCard(_: unknown, { input }: Input<{ cardToken: string }>, { session }: SignedIn) {
    const removed = world.cards.removeDebitCard(session.customerId, input.cardToken);
    if (!removed) throw refusal("NOT_FOUND", "No encontramos esa tarjeta.");
    return success;
  },

  authenticatePaymentWithNewDebitCard(
    _: unknown,
    { input }: Input<Authentication & NewCard>,
    { session }: SignedIn,
  ) {
    const { cardNumber: number, expirationMonth: month, expirationYear: year } = input;
    // The shape is checked first, so an ending only counts on a number of 15 or 16 digits.
    if (!/^\d{15,16}$/.test(number)) throw cardRefusal("PAY_ERR_007", "Faltan datos de la tarjeta.");
    refuseByEnding(number);
    if (number.endsWith("999")) return failure("No pudimos autorizar el pago.");
    const card = { number, month, year, brand: brands[number.charAt(0)] ?? "MASTERCARD" };
    // Runs before the card is saved: it throws for a bad amount or an expired card, and such a
    // card must not be kept. The challenge may still be pending when the card is saved.
    const answer = authenticate(world, session.customerId, card, input);
    if (input.storeCard) world.cards.saveDebitCard(session.customerId, card);
    return answer;
  },

  authenticatePaymentWithExistingDebitCard(
    _: unknown,
    { input }: Input<Authentication & { cardToken: string }>,
    { session }: SignedIn,
  ) {
    const saved = world.cards.debitCardsOf(session.customerId);
    // Searched among the customer's own cards, so another customer's token counts as not found.
    const card = saved.find(({ token }) => token === input.cardToken);
    if (!card) throw cardRefusal("PAY_ERR_007", "No encontramos esa tarjeta de débito.");
    return authenticate(world, session.customerId, card, input);
  },

  applyDebitCardPayment(_: unknown, { input }: Input<Payment>, { session }: SignedIn) {
    const payment = world.cards.payments.get(input.authenticatedPaymentToken);
    // For an unknown token payment is undefined, so its customerId differs from the session's and
    // the same refusal covers it. The correlationId has to be the one sent when authenticating.
    if (payment?.customerId !== session.customerId || payment.correlationId !== input.correlationId) {
      throw cardRefusal("PAY_ERR_008", "Primero autoriza el pago con tu banco.");
    }
    // The payment stays stored, so the client can try again with the same token once the bank has
    // its answer.
    if (payment.challenge === "pending")
      throw cardRefusal("PAY_ERR_004", "Falta que autorices el pago con tu banco.");
    if (payment.challenge === "declined") throw cardRefusal("PAY_ERR_010", "Tu banco no autorizó el pago.");
    if (input.currency !== "MXN" || !/^\d{16}$/.test(input.marvosaCardNumber)) {
      throw refusal("BAD_REQUEST", "Faltan datos del pago.");
    }
    // Compared as text, joined as authenticate joins it: "08" and "27" give "0827", and "8" with
    // "27" wouldn't match.
    const expiration = input.expirationMonth + input.expirationYear;
    if (expiration !== payment.expiration || !/^\d{3,4}$/.test(input.securityCode)) {
      throw cardRefusal("PAY_ERR_002", "No pudimos validar la tarjeta.");
    }
    const card = world.cards.byNumber(input.marvosaCardNumber);
    // Endings only matter for numbers that belong to no store card here; a known card is paid
    // whatever its ending.
    if (!card) refuseByEnding(input.marvosaCardNumber);
    if (!card && input.marvosaCardNumber.endsWith("999")) return failure("No se pudo hacer el pago.");

    // A token pays once. It is removed only after all the checks, so a refusal or failure above
    // leaves it usable.
    world.cards.payments.delete(payment.token);
    const reference = card && world.cards.pay(card, payment.amount).reference;
    // An unknown store card has nothing to pay into, so its answer carries a random number of
    // eight digits as the reference.
    return { transaction: reference ?? String(randomInt(10_000_000, 99_999_999)), ...success };
  },
});

function refuseByEnding(number: string) {
  const ending = number.slice(-3);
  // Matches 001 to 010, but not 000 or 011. A number ending in 004 is refused with PAY_ERR_004.
  if (/^0(0[1-9]|10)$/.test(ending)) throw cardRefusal(`PAY_ERR_${ending}`, "No se aceptó el pago.");
}

function authenticate(
  world: World,
  customerId: string,
  card: Omit<DebitCard, "token">,
  { paymentAmount, correlationId }: Authentication,
) {
  const amount = Number(paymentAmount);
  // Written as a negation so that NaN, from a text that is no number, is refused too; amount <= 0
  // would let it pass.
  if (!(amount > 0)) throw refusal("BAD_REQUEST", "El importe debe ser mayor que cero.");
  // Date.UTC counts months from 0, so the card's own month gives the start of the month after it:
  // "08" and "27" give 1 September 2027, and the card works through August. Month 12 rolls over
  // into January.
  const expires = Date.UTC(2000 + Number(card.year), Number(card.month));
  // Measured by the sandbox's clock, so shifting that can make a card expire.
  if (!(expires > world.clock.now().getTime())) {
    throw cardRefusal("PAY_ERR_002", "No pudimos validar la tarjeta.");
  }
  const skip3ds = card.number.endsWith("500");
  const payment = {
    token: randomUUID(),
    customerId,
    correlationId,
    amount,
    expiration: card.month + card.year,
    challengeId: randomUUID(),
    challenge: skip3ds ? ("approved" as const) : ("pending" as const),
  };
  world.cards.payments.set(payment.token, payment);
  const html = skip3ds ? null : challengePage(world.origin, payment, card.number.slice(-4));
  return { token: payment.token, html, skip3ds, ...success };
}
