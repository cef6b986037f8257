/*
 * Answers queries about store cards and lets customers freeze, block, add and remove them. Cards
 * are looked up together with the session's customerId, so a card id alone isn't enough. Adding a
 * card takes two calls: the first checks the number and stores an enrolment, the second checks the
 * code and links the card. Cards and enrolments live in world.cards, and their amounts are turned
 * into text when an answer is built.
 */
import { randomUUID } from "node:crypto";
import { isValid, parse } from "date-fns";
import { firstDay, lastDay, statementMonths } from "../../store/cardStatements.ts";
import type { StoreCard, World } from "../../store/types.ts";
import { cardRefusal, failure, masked, refusal, success, switchRefusal } from "./answers.ts";
import type { Input, SignedIn } from "./context.ts";
import { personOf } from "./session.ts";

const DAY = 86_400_000;
const CODE_LIFE = 10 * 60_000;

/** The code that a real card system would send by text message. */
const ONE_TIME_CODE = "123456";
/**
 * Typing this code gives the expired answer at once, without waiting out CODE_LIFE. The one below
 * brings about a failure that isn't an error.
 */
const EXPIRED_CODE = "000000";
const FAILING_CODE = "999999";

export const storeCardQueries = (world: World) => ({
  // A reissued card is listed twice with identical entries, id included, so a client can't rely on
  // ids being unique in this list.
  getMarvosaCards: (_: unknown, _args: unknown, { session }: SignedIn) => ({
    cards: world.cards
      .of(session.customerId)
      .flatMap((card) => (card.reissued ? [summary(card), summary(card)] : [summary(card)])),
    ...success,
  }),

  getMarvosaCardDetails: (_: unknown, { input }: Input<{ cardToken: string }>, { session }: SignedIn) => ({
    cardDetails: details(ownCard(world, session.customerId, input.cardToken), world.clock.now()),
    ...success,
  }),

  getMarvosaCardTransactions(
    _: unknown,
    { input }: Input<{ cardToken: string; startDate: string; endDate: string; limit?: number | null }>,
    { session }: SignedIn,
  ) {
    const card = ownCard(world, session.customerId, input.cardToken);
    const start = localTime(input.startDate);
    const end = localTime(input.endDate);
    // The phone's time comes without its zone, so a window that ends today reaches to the newest movement.
    const open = world.clock.now().getTime() - end < DAY;
    // The start is included and the end is not. An end less than a day before now, or in the
    // future, leaves the window open: at 10:00, an end of noon yesterday is 22 hours old, so
    // movements after it are still included.
    const transactions = card.transactions.filter(({ date }) => {
      const time = Date.parse(date);
      return time >= start && (open || time < end);
    });
    // The input is echoed along with the result. A null limit becomes undefined, which makes slice
    // keep everything, while 0 gives an empty list. The cut is made after the dates are filtered.
    return {
      ...input,
      transactions: transactions
        .slice(0, input.limit ?? undefined)
        .map((transaction) => ({ ...transaction, currency: "MXN" })),
    };
  },
});

export const storeCardMutations = (world: World) => ({
  toggleCard(
    _: unknown,
    { input }: Input<{ cardToken: string; action: "BLOCK" | "UNBLOCK"; blockCode?: string | null }>,
    { session }: SignedIn,
  ) {
    const card = world.cards.get(input.cardToken, session.customerId);
    if (!card) throw switchRefusal("CARD_ERR_001", "No encontramos esa tarjeta.");
    // BLOCKED is final here: this check comes before the action is read, so UNBLOCK can't undo it.
    if (card.status === "BLOCKED") {
      throw switchRefusal("CARD_ERR_002", "Una tarjeta bloqueada sólo se repone en tienda.");
    }
    if (card.status === "EXPIRED" || card.status === "INACTIVE") return failure("La tarjeta no está en uso.");
    // Blocking without a code, or with DEFAULT, freezes the card, and UNBLOCK can make it active
    // again. Any other code sets BLOCKED, which the check above then refuses to change.
    if (input.action === "UNBLOCK") card.status = "ACTIVE";
    else card.status = input.blockCode && input.blockCode !== "DEFAULT" ? "BLOCKED" : "FROZEN";
    return success;
  },

  /** The last three digits of the number choose the answer: 001 to 013 that error, 999 a failure without one. */
  startAddMarvosaCard(
    _: unknown,
    { input }: Input<{ cardNumber: string; cardExpiration: string; cardCvv: string }>,
    { session }: SignedIn,
  ) {
    const { cardNumber: number, cardExpiration, cardCvv } = input;
    // Runs ahead of the card checks, so a guest is refused whatever number was typed.
    const { phone } = personOf(world, session);
    const now = world.clock.now();
    if (!/^\d{16}$/.test(number)) throw cardRefusal("ENR_ERR_001", "La tarjeta no es válida.");
    const ending = number.slice(-3);
    // Matches 001 to 009 and 010 to 013. The ending 013 gives ENR_ERR_013, while 000 and 014 go on
    // to the checks below. The format check comes first so that the ending is known to be three
    // digits.
    if (/^0(0[1-9]|1[0-3])$/.test(ending)) throw cardRefusal(`ENR_ERR_${ending}`, "No se aceptó la tarjeta.");
    if (ending === "999") return failure("No pudimos agregar la tarjeta.");
    if (!/^\d{3}$/.test(cardCvv)) throw cardRefusal("ENR_ERR_003", "El código de seguridad no es válido.");
    const expirationDate = endOfMonth(cardExpiration);
    // The added day keeps a card valid through its last day; without it, the card would lapse as
    // that day begins.
    if (!expirationDate || Date.parse(expirationDate) + DAY < now.getTime()) {
      throw cardRefusal("ENR_ERR_004", "La fecha de vencimiento no es válida.");
    }
    const known = world.cards.byNumber(number);
    // A known number is refused while its card can still be found under its customer. Otherwise
    // the number may be enrolled again.
    if (known && world.cards.get(known.id, known.customerId)) {
      throw cardRefusal("ENR_ERR_005", "La tarjeta ya está en otra cuenta.");
    }
    if (!phone) throw cardRefusal("ENR_ERR_002", "La tarjeta no tiene un teléfono registrado.");

    // Nothing is linked yet: the number and date wait under this id until the code arrives.
    // Starting again makes another enrolment and leaves earlier ones to run out.
    const otpId = randomUUID();
    world.cards.enrolments.set(otpId, {
      customerId: session.customerId,
      number,
      expirationDate,
      expiresAt: now.getTime() + CODE_LIFE,
    });
    return { otpId, phone: phone.replaceAll(" ", ""), ...success };
  },

  completeAddMarvosaCard(
    _: unknown,
    { input }: Input<{ otpId: string; otpCode: string }>,
    { session }: SignedIn,
  ) {
    const enrolment = world.cards.enrolments.get(input.otpId);
    // An unknown otpId gives undefined, which differs from the session's customerId, so it is
    // refused just like another customer's enrolment.
    if (enrolment?.customerId !== session.customerId) {
      throw cardRefusal("ENR_ERR_013", "La solicitud ya no es válida.");
    }
    // The limit itself counts as expired: a code requested at 10:00:00 is refused from 10:10:00
    // on.
    if (input.otpCode === EXPIRED_CODE || enrolment.expiresAt <= world.clock.now().getTime()) {
      throw cardRefusal("ENR_ERR_012", "El código ya venció.");
    }
    if (input.otpCode === FAILING_CODE) return failure("No pudimos agregar la tarjeta.");
    // A wrong code leaves the enrolment in place, so the customer can try again until it expires.
    if (input.otpCode !== ONE_TIME_CODE) throw cardRefusal("ENR_ERR_007", "El código no es correcto.");
    // Deleting the enrolment makes its otpId work once; a repeated call gets ENR_ERR_013 instead
    // of linking again.
    world.cards.enrolments.delete(input.otpId);
    const card = world.cards.link(session.customerId, enrolment.number, enrolment.expirationDate);
    // From here on, getCreditProfile returns this person's profile instead of null.
    personOf(world, session).cardholder = true;
    return { card: summary(card), ...success };
  },

  removeMarvosaCard(_: unknown, { input }: Input<{ cardToken: string }>, { session }: SignedIn) {
    const card = ownCard(world, session.customerId, input.cardToken);
    if (card.type === "CORPORATE") return failure("Sólo la empresa puede quitar sus tarjetas.");
    world.cards.unlink(card);
    return success;
  },
});

/**
 * An id that doesn't exist and a card of someone else get the same refusal.
 */
function ownCard(world: World, customerId: string, id: string) {
  const card = world.cards.get(id, customerId);
  if (!card) throw refusal("NOT_FOUND", "No encontramos esa tarjeta.");
  return card;
}

function localTime(text: string) {
  // The single s accepts seconds with one digit or two, as in "09:05:7". The text has no zone, so
  // it is read in the zone of the machine that runs the sandbox.
  const time = parse(text, "yyyy-MM-dd HH:mm:s", 0);
  if (!isValid(time)) throw refusal("BAD_REQUEST", "Dates are written as yyyy-MM-dd HH:mm:s.");
  return time.getTime();
}

/** The last day of a month that is written as MMyy. */
function endOfMonth(text: string) {
  // "1227" gives month 12 and year 2027, and Date.UTC counts months from 0, hence the minus 1.
  // Text that doesn't match, such as "1327", leaves month undefined, and that is what the caller
  // gets.
  const [, month, year] = /^(0[1-9]|1[0-2])(\d\d)$/.exec(text) ?? [];
  return month && lastDay(new Date(Date.UTC(2000 + Number(year), Number(month) - 1)), 0);
}

/** Amounts travel as decimal text; clients take exactly "0" for "nothing". */
const money = (amount: number) => (amount ? amount.toFixed(2) : "0");
/**
 * Ten points make one peso: 1,234 points become "123.40", and 0 points "0".
 */
const pesosOf = (points: number) => money(points / 10);

/**
 * A balance below zero is money in the customer's favour: with a limit of 1,000 and a balance of
 * -200, 1,200.00 is available and the total balance is "0". A balance above the limit gives "0"
 * available, not a negative amount.
 */
function summary(card: StoreCard) {
  return {
    cardDescription: card.description,
    cardNumber: card.number,
    cardStatus: card.status,
    cardType: card.type,
    creditAvailableAmount: money(Math.max(0, card.limit - card.balance)),
    creditLimitAmount: money(card.limit),
    expirationDate: card.expirationDate,
    id: card.id,
    maskedCardNumber: masked(card.number),
    minimumPayment: money(card.minimumPayment),
    minimumPaymentWithMsi: money(card.minimumPaymentWithMsi),
    noInterestPaymentAmount: money(card.noInterestPayment),
    parentId: card.parentId,
    paymentDate: card.paymentDate,
    pointsAmount: pesosOf(card.points),
    pointsTotal: String(card.points),
    reimbursementAmount: money(card.reimbursement.amount),
    reimbursementExpiration: card.reimbursement.expiration,
    reimbursementTotal: money(card.reimbursement.total),
    totalBalance: money(Math.max(0, card.balance)),
    ownerFirstName: card.ownerFirstName,
    ownerLastName: card.ownerLastName,
  };
}

function details(card: StoreCard, now: Date) {
  const balance = Math.max(0, card.balance);
  // Splits the balance into parts that add up to it again. For 1,000: insurance 89.90, promotions
  // 30% of 910.10 rounded to 273, and a principal of 637.10. A balance under 89.90 goes to
  // insurance entirely, leaving the other parts at "0".
  const insurance = Math.min(balance, 89.9);
  const promotions = Math.round((balance - insurance) * 0.3);
  const purchase = pointsOf(Math.round(card.points * 0.7));
  // The bonus is what remains after the rounded 70%, not a rounded 30%, so both kinds add up to
  // the card's points: 1,000 gives 700 and 300.
  const bonus = pointsOf(card.points - purchase.final);
  return {
    balance: money(balance),
    billingDate: lastDay(now, -1),
    dueBalance: money(card.minimumPayment),
    expiringPoints: String(bonus.expiring),
    expiringPointsDate: bonus.expiring ? lastDay(now, 1) : null,
    id: card.id,
    insuranceBalance: money(insurance),
    maskedCardNumber: masked(card.number),
    ownerFirstName: card.ownerFirstName,
    ownerLastName: card.ownerLastName,
    points: String(bonus.final),
    pointsAmount: pesosOf(bonus.final),
    pointsExpired: String(bonus.expired),
    pointsFinalBalance: String(bonus.final),
    pointsGenerated: String(bonus.generated),
    pointsInitialBalance: String(bonus.initial),
    pointsUsed: String(bonus.used),
    previousBillingDate: `${firstDay(now, -1)} - ${lastDay(now, -1)}`,
    principalBalance: money(balance - insurance - promotions),
    promoBalance: money(promotions),
    purchasePoints: String(purchase.final),
    purchasePointsAmount: pesosOf(purchase.final),
    purchasePointsExpired: String(purchase.expired),
    purchasePointsFinalBalance: String(purchase.final),
    purchasePointsGenerated: String(purchase.generated),
    purchasePointsInitialBalance: String(purchase.initial),
    purchasePointsUsed: String(purchase.used),
    reimbursementMissing: money(card.reimbursement.amount ? 3500 : 12_000),
    reimbursementPercentage: "3",
    statements: statementMonths(card, now),
    totalBalance: money(balance),
  };
}

/** How a month led to this many points. */
function pointsOf(final: number) {
  // Works backwards from the final figure so that the month adds up. For 300 points: 36 generated,
  // 15 used and 3 expired mean it began with 282, and 282 + 36 - 15 - 3 is 300. The initial value
  // uses the rounded figures, which keeps the sum exact. Expiring points, 24 here, are still part
  // of the final figure.
  const generated = Math.round(final * 0.12);
  const used = Math.round(final * 0.05);
  const expired = Math.round(final * 0.01);
  return {
    initial: final - generated + used + expired,
    generated,
    used,
    expired,
    final,
    expiring: Math.round(final * 0.08),
  };
}
