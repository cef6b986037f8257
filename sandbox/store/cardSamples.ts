/*
 * Builds the store cards and debit cards that a world starts with, and the store card that a
 * customer adds by number. Each store card passes through one helper, which fills in whatever its
 * caller leaves out, and most take their history from the seeded movements. Dates are worked out
 * from the given time, so the statuses and the expiry dates keep matching whenever the samples are
 * built.
 */
import { randomUUID } from "node:crypto";
import { movements } from "./cardMovements.ts";
import type { DebitCard, StoreCard } from "./types.ts";

/** Enough cards for every look of the wallet: each status, type and tier, and each kind of amount due. */
export function sampleCards(now: Date): StoreCard[] {
  // Expiry years count from this one: in 2030 the expired card ends in 2029 and the inactive one
  // in 2035.
  const year = now.getUTCFullYear();
  // Spread first in each card, so that a later ownerFirstName or ownerLastName replaces Ana's. The
  // additional cards for Diego and Rosa María do that and still keep her customerId, which puts
  // them in her wallet.
  const ana = { customerId: "abAna0001", ownerFirstName: "Ana Lucía", ownerLastName: "Torres" };
  // Six cards share this one object. Replace a card's reimbursement rather than changing its
  // amounts in place, or the other five change with it.
  const noRefund = { amount: 0, total: 0, expiration: day(now, 90) };
  return [
    storeCard(now, {
      ...ana,
      id: "sc-vanta-4417",
      number: "6048310052764417",
      description: "VANTA",
      expirationDate: `${year + 4}-07-31`,
      limit: 120_000,
      balance: 18_450.75,
      minimumPayment: 1230,
      minimumPaymentWithMsi: 2980.4,
      noInterestPayment: 9875.2,
      points: 15_842,
      reimbursement: { amount: 150, total: 1260, expiration: day(now, 120) },
      transactions: movements(11, now),
    }),
    storeCard(now, {
      ...ana,
      id: "sc-vanta-4425",
      number: "6048310052764425",
      description: "VANTA",
      type: "ADDITIONAL",
      parentId: "sc-vanta-4417",
      ownerFirstName: "Diego",
      expirationDate: `${year + 4}-07-31`,
      limit: 30_000,
      balance: 3120.5,
      minimumPayment: 310,
      minimumPaymentWithMsi: 640,
      noInterestPayment: 1890.5,
      points: 1204,
      reimbursement: noRefund,
      transactions: movements(12, now),
      reissued: true,
    }),
    storeCard(now, {
      ...ana,
      id: "sc-vanta-4433",
      number: "6048310052764433",
      description: "VANTA",
      status: "FROZEN",
      type: "ADDITIONAL",
      parentId: "sc-vanta-4417",
      ownerFirstName: "Rosa María",
      ownerLastName: "Villaseñor",
      expirationDate: `${year + 4}-07-31`,
      limit: 15_000,
      points: 86,
      reimbursement: noRefund,
      transactions: movements(13, now).slice(6, 30),
    }),
    storeCard(now, {
      ...ana,
      id: "sc-orbel-2806",
      number: "6048220071152806",
      description: "ORBEL",
      status: "FROZEN",
      expirationDate: `${year + 2}-11-30`,
      limit: 65_000,
      balance: 7340,
      minimumPayment: 520,
      minimumPaymentWithMsi: 1175.9,
      noInterestPayment: 4210,
      points: 6310,
      reimbursement: noRefund,
      transactions: movements(14, now),
    }),
    storeCard(now, {
      ...ana,
      id: "sc-marvosa-9153",
      number: "6048110040389153",
      description: "MARVOSA",
      status: "BLOCKED",
      expirationDate: `${year + 1}-03-31`,
      limit: 25_000,
      balance: 980.4,
      minimumPayment: 200,
      minimumPaymentWithMsi: 200,
      noInterestPayment: 980.4,
      points: 415,
      reimbursement: { amount: 320, total: 320, expiration: day(now, -45) },
      transactions: movements(15, now).slice(9),
    }),
    storeCard(now, {
      ...ana,
      id: "sc-tellaro-6671",
      number: "6048440018256671",
      description: "TELLARO",
      status: "EXPIRED",
      type: "CORPORATE",
      expirationDate: `${year - 1}-10-31`,
      limit: 200_000,
      points: 2048,
      reimbursement: noRefund,
      transactions: movements(16, now).slice(70),
    }),
    storeCard(now, {
      ...ana,
      id: "sc-standard-3590",
      number: "6048000063713590",
      description: "STANDARD",
      status: "INACTIVE",
      type: "PROTECTED",
      expirationDate: `${year + 5}-01-31`,
      limit: 12_000,
      reimbursement: noRefund,
    }),
    storeCard(now, {
      ...ana,
      id: "sc-marvosa-7248",
      number: "6048110059037248",
      description: "MARVOSA",
      type: "ADDITIONAL",
      expirationDate: `${year + 3}-05-31`,
      limit: 18_000,
      balance: 2500,
      points: 932,
      reimbursement: noRefund,
      transactions: movements(17, now).slice(0, 40),
    }),
  ];
}

/**
 * The order matters: the remainder of the card number divided by four picks the place in this
 * list.
 */
const tiers = ["MARVOSA", "ORBEL", "VANTA", "STANDARD"] as const;

/** A card that its holder adds by number. Its tier follows from the number, so that all can be seen. */
export function addedCard(customerId: string, number: string, expirationDate: string, now: Date): StoreCard {
  // The last six digits seed both tier and movements, so the same number added on the same day
  // gets the same history. A number ending in 152806 leaves 2 when divided by 4 and becomes VANTA.
  // Letters among those digits give NaN, which finds no tier and falls back to MARVOSA.
  const seed = Number(number.slice(-6));
  // The owner's names stay empty here; link in cards.ts fills them in from the person.
  return storeCard(now, {
    id: `sc-${randomUUID()}`,
    customerId,
    number,
    description: tiers[seed % tiers.length] ?? "MARVOSA",
    expirationDate,
    limit: 40_000,
    balance: 4320.6,
    minimumPayment: 430,
    minimumPaymentWithMsi: 890.5,
    noInterestPayment: 2150.6,
    points: 1250,
    reimbursement: { amount: 0, total: 0, expiration: day(now, 90) },
    transactions: movements(seed, now),
  });
}

/** One token comes twice, as in the payment gateway's own lists. */
export function sampleDebitCards(now: Date): Record<string, DebitCard[]> {
  // Two digits, as on the card: in 2030, year(2) gives "32".
  const year = (ahead: number) => String(now.getUTCFullYear() + ahead).slice(-2);
  const visa: DebitCard = {
    token: "dc-ana-5520",
    number: "4152310000765520",
    brand: "VISA",
    month: "08",
    year: year(2),
  };
  const mastercard: DebitCard = {
    token: "dc-ana-8834",
    number: "5204160000128834",
    brand: "MASTERCARD",
    month: "03",
    year: year(4),
  };
  // The copy is an object of its own with the same token and number, so the list has three entries
  // but two tokens.
  return { abAna0001: [visa, mastercard, { ...visa }] };
}

/**
 * The picked fields have no sensible default, so leaving one out fails to compile. The rest may be
 * omitted.
 */
function storeCard(
  now: Date,
  fields: Partial<StoreCard> &
    Pick<
      StoreCard,
      "id" | "customerId" | "number" | "description" | "expirationDate" | "limit" | "reimbursement"
    >,
): StoreCard {
  // The fields come last so that they win over the defaults. The empty transactions list is made
  // anew on each call, which matters because booking adds to a card's list in place.
  return {
    status: "ACTIVE",
    type: "MAIN",
    balance: 0,
    minimumPayment: 0,
    minimumPaymentWithMsi: 0,
    noInterestPayment: 0,
    paymentDate: nextPaymentDate(now),
    points: 0,
    ownerFirstName: "",
    ownerLastName: "",
    transactions: [],
    ...fields,
  };
}

/** Statements close with the month and are due on the 20th. */
function nextPaymentDate(now: Date) {
  // The 20th itself still counts for this month. From 21 December the month becomes 12, which
  // Date.UTC turns into January of the next year.
  const month = now.getUTCMonth() + (now.getUTCDate() > 20 ? 1 : 0);
  return new Date(Date.UTC(now.getUTCFullYear(), month, 20)).toISOString().slice(0, 10);
}

/**
 * A negative count gives a past day, as for the refund that ran out 45 days ago.
 */
function day(now: Date, ahead: number) {
  return new Date(now.getTime() + ahead * 86_400_000).toISOString().slice(0, 10);
}
