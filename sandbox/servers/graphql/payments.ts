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
    if (!removed) throw refusal("NOT_FOUND", "There is no such card.");
    return success;
  },

  authenticatePaymentWithNewDebitCard(
    _: unknown,
    { input }: Input<Authentication & NewCard>,
    { session }: SignedIn,
  ) {
    const { cardNumber: number, expirationMonth: month, expirationYear: year } = input;
    if (!/^\d{15,16}$/.test(number)) throw cardRefusal("PAY_ERR_007", "Card data is missing");
    refuseByEnding(number);
    if (number.endsWith("999")) return failure("Authentication failed");
    const card = { number, month, year, brand: brands[number.charAt(0)] ?? "MASTERCARD" };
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
    const card = saved.find(({ token }) => token === input.cardToken);
    if (!card) throw cardRefusal("PAY_ERR_007", "There is no such debit card");
    return authenticate(world, session.customerId, card, input);
  },

  applyDebitCardPayment(_: unknown, { input }: Input<Payment>, { session }: SignedIn) {
    const payment = world.cards.payments.get(input.authenticatedPaymentToken);
    if (payment?.customerId !== session.customerId || payment.correlationId !== input.correlationId) {
      throw cardRefusal("PAY_ERR_008", "Payment token is not present, authenticate first");
    }
    if (payment.challenge === "pending") throw cardRefusal("PAY_ERR_004", "3DS Challenge not done yet");
    if (payment.challenge === "declined") throw cardRefusal("PAY_ERR_010", "Payment not approved");
    if (input.currency !== "MXN" || !/^\d{16}$/.test(input.marvosaCardNumber)) {
      throw refusal("BAD_REQUEST", "A payment needs a store card's number and pesos.");
    }
    const expiration = input.expirationMonth + input.expirationYear;
    if (expiration !== payment.expiration || !/^\d{3,4}$/.test(input.securityCode)) {
      throw cardRefusal("PAY_ERR_002", "Not possible to validate the card");
    }
    const card = world.cards.byNumber(input.marvosaCardNumber);
    if (!card) refuseByEnding(input.marvosaCardNumber);
    if (!card && input.marvosaCardNumber.endsWith("999")) return failure("Payment failed");

    world.cards.payments.delete(payment.token);
    const reference = card && world.cards.pay(card, payment.amount).reference;
    return { transaction: reference ?? String(randomInt(10_000_000, 99_999_999)), ...success };
  },
});

function refuseByEnding(number: string) {
  const ending = number.slice(-3);
  if (/^0(0[1-9]|10)$/.test(ending)) throw cardRefusal(`PAY_ERR_${ending}`, "Payment refused");
}

function authenticate(
  world: World,
  customerId: string,
  card: Omit<DebitCard, "token">,
  { paymentAmount, correlationId }: Authentication,
) {
  const amount = Number(paymentAmount);
  if (!(amount > 0)) throw refusal("BAD_REQUEST", "The amount must be above zero.");
  const expires = Date.UTC(2000 + Number(card.year), Number(card.month));
  if (!(expires > world.clock.now().getTime())) {
    throw cardRefusal("PAY_ERR_002", "Not possible to validate the card");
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
