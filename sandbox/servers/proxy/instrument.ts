/*
 * Turns loosely typed request bodies into payment instruments, or into a Rejected value with a
 * fault type and a message for the shopper. The payment method picks the branch; a new card also
 * passes the checks of number, holder and expiry before its masked form is built. The world is
 * only read here, for its clock, the store cards and the saved cards. Failures are returned and
 * not thrown, so a caller has to look for "fault" before using a result.
 */
import { randomUUID } from "node:crypto";
import type { PaymentInstrument, World } from "../../store/types.ts";
import { asRecord, asText, type Body } from "./fault.ts";

export type Rejected = { fault: string; message: string };

const invalid = (message: string): Rejected => ({ fault: "InvalidPaymentMethodIdException", message });

/** The value of each gift card that the sandbox accepts. */
const giftCards: Record<string, number> = { "REGALO-0500": 500, "REGALO-1500": 1500 };

export const giftCard = (code: unknown) => {
  // Case and outer spaces do not matter: " regalo-0500 " finds 500 and is shown as ******0500. A
  // code that is no string finds nothing.
  const name = asText(code).toUpperCase();
  const amount = giftCards[name];
  return amount ? { amount, masked: `******${name.slice(-4)}` } : undefined;
};

/** What the shop keeps of a card: never its whole number, never its security code. */
export function readCard(world: World, value: unknown): PaymentInstrument["payment_card"] | Rejected {
  const card = asRecord(value);
  // Spaces and dashes are dropped before the check. A number sent as a JSON number instead of a
  // string is refused.
  const number = asText(card.number).replace(/\D/g, "");
  const month = Number(card.expiration_month);
  const year = Number(card.expiration_year);
  if (!isCardNumber(number)) return invalid("El número de tarjeta no es válido.");
  if (!asText(card.holder)) return invalid("Falta el nombre del titular.");
  if (!(month >= 1 && month <= 12 && year >= 2000)) return invalid("La fecha de vencimiento no es válida.");
  // Date.UTC counts months from 0, so the month from 1 to 12 points at the start of the following
  // one: a card for 12/2030 holds until 1 January 2031, UTC.
  if (world.clock.now().getTime() >= Date.UTC(year, month, 1)) return invalid("La tarjeta está vencida.");
  const lastDigits = number.slice(-4);
  return {
    card_type: asText(card.card_type) || brandOf(number),
    number_last_digits: lastDigits,
    masked_number: lastDigits.padStart(number.length, "*"),
    holder: asText(card.holder),
    expiration_month: month,
    expiration_year: year,
    credit_card_expired: false,
  };
}

/** A payment for a basket or an order, from a new card, a saved one, a gift card or another account. */
export function readPayment(
  world: World,
  customerId: string,
  body: Body,
): (PaymentInstrument & { amount?: number; masked_gift_certificate_code?: string }) | Rejected {
  const method = asText(body.payment_method_id);
  const amount = typeof body.amount === "number" ? body.amount : undefined;
  // An amount may be missing and then stays undefined; a number has to be above zero.
  if (amount !== undefined && !(amount > 0)) return invalid("El importe debe ser mayor que cero.");
  const custom = Object.fromEntries(Object.entries(body).filter(([name]) => name.startsWith("c_")));
  const base = { ...custom, payment_instrument_id: randomUUID(), payment_method_id: method, amount };

  switch (method) {
    case "PayPal":
      return base;
    case "GIFT_CERTIFICATE": {
      const gift = giftCard(body.gift_certificate_code);
      if (!gift) return invalid("La tarjeta de regalo no existe.");
      // Compared only when an amount came: a card of 500 covers 500 but not 501.
      if (amount && amount > gift.amount) return invalid("La tarjeta de regalo no tiene saldo suficiente.");
      return { ...base, masked_gift_certificate_code: gift.masked };
    }
    case "MARVOSA_CARD": {
      const digits = asText(asRecord(body.payment_card).number).slice(-4);
      // The length test matters because endsWith("") is true for every string: without it, a
      // request with no digits would pick the customer's first card.
      const card = world.cards
        .of(customerId)
        .find((own) => digits.length === 4 && own.number.endsWith(digits));
      if (!card) return invalid("La tarjeta Marvosa no está en tu cuenta.");
      return { ...base, payment_card: storeCardDocument(card) };
    }
    case "CREDIT_CARD": {
      const savedId = body.customer_payment_instrument_id;
      if (savedId !== undefined) {
        const saved = world.people.all
          .get(customerId)
          ?.paymentInstruments.find((instrument) => instrument.payment_instrument_id === savedId);
        // base is spread last, so the payment gets a new id and its own amount, while payment_card
        // comes from the saved instrument.
        return saved ? { ...saved, ...base } : invalid("La tarjeta guardada no existe.");
      }
      const card = readCard(world, body.payment_card);
      return card && "fault" in card ? card : { ...base, payment_card: card };
    }
    default:
      return invalid(`La forma de pago «${method}» no existe.`);
  }
}

function storeCardDocument(card: {
  number: string;
  ownerFirstName: string;
  ownerLastName: string;
  expirationDate: string;
}) {
  // "2027-09" gives 2027 and 9; a part that is missing becomes 0.
  const [year = 0, month = 0] = card.expirationDate.split("-").map(Number);
  return {
    card_type: "",
    number_last_digits: card.number.slice(-4),
    masked_number: card.number.slice(-4).padStart(card.number.length, "*"),
    holder: `${card.ownerFirstName} ${card.ownerLastName}`,
    expiration_month: month,
    expiration_year: year,
    credit_card_expired: false,
  };
}

/** Length and check digit (Luhn). */
function isCardNumber(number: string) {
  // Counted from the right, every second digit is doubled, and a result over 9 loses 9: 8 becomes
  // 16, then 7. The test for sum > 0 keeps out a row of zeros, which the modulo alone would
  // accept.
  const sum = [...number].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return /^\d{13,19}$/.test(number) && sum > 0 && sum % 10 === 0;
}

/**
 * The fallback for a request that names no card type; what starts with neither 4, 34 nor 37 counts
 * as Master Card.
 */
function brandOf(number: string) {
  if (number.startsWith("4")) return "Visa";
  return /^3[47]/.test(number) ? "Amex" : "Master Card";
}
