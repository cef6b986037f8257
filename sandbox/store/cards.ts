/*
 * Keeps the store cards and debit cards of one world in memory and gives out the operations on
 * them. The closures share the card list, the set of unlinked cards, the debit cards by customer
 * and a booking counter. Charges and payments change the card object itself, so whoever holds that
 * card sees the new balance and movements at once.
 */
import { randomUUID } from "node:crypto";
import { addedCard, sampleCards, sampleDebitCards } from "./cardSamples.ts";
import type { Cards, DebitCard, StoreCard, World } from "./types.ts";

export function createCards(world: World): Cards {
  const cards = sampleCards(world.clock.now());
  // Unlinked cards stay in the list above and are only hidden from their customer. That is why
  // byNumber still finds them and link can bring one back with its balance and history.
  const unlinked = new Set<StoreCard>();
  const debitCards = new Map<string, DebitCard[]>(Object.entries(sampleDebitCards(world.clock.now())));
  let bookings = 0;

  const of = (customerId: string) =>
    cards.filter((card) => card.customerId === customerId && !unlinked.has(card));

  /** Owing less also lowers what is due; more than owed stays as credit. */
  function settle(card: StoreCard, amount: number) {
    // Paying 2000 on a balance of 18450.75 with 1230, 2980.4 and 9875.2 due leaves 16450.75 and 0,
    // 980.4 and 7875.2. The amounts due stop at zero, while the balance may go below it.
    const lower = (due: number) => Math.max(0, cents(due - amount));
    card.balance = cents(card.balance - amount);
    card.minimumPayment = lower(card.minimumPayment);
    card.minimumPaymentWithMsi = lower(card.minimumPaymentWithMsi);
    card.noInterestPayment = lower(card.noInterestPayment);
  }

  function book(card: StoreCard, movement: Omit<StoreCard["transactions"][number], "reference" | "date">) {
    bookings += 1;
    const transaction = {
      ...movement,
      reference: String(90_000_000 + bookings),
      date: world.clock.now().toISOString(),
    };
    // Goes to the front because the list runs newest first, and the generated movements end
    // yesterday at the latest.
    card.transactions.unshift(transaction);
    return transaction;
  }

  return {
    of,
    get: (id, customerId) => of(customerId).find((card) => card.id === id),
    byNumber: (number) => cards.find((card) => card.number === number),
    charge(card, amount, store) {
      card.balance = cents(card.balance + amount);
      book(card, {
        store,
        department: "Compra en línea",
        financing: "Crédito revolvente",
        amount,
        type: "DEBIT",
        status: "IN_PROGRESS",
      });
    },
    pay(card, amount) {
      settle(card, amount);
      return book(card, {
        store: "App",
        department: "Pago a tu tarjeta",
        financing: "Tarjeta de débito",
        amount,
        type: "CREDIT",
        status: "COMPLETED",
      });
    },
    link(customerId, number, expirationDate) {
      const known = cards.find((card) => card.number === number);
      // A known card moves to this customer as it stands, keeping its id, balance and movements; a
      // second entry with the same number would be out of reach of byNumber.
      if (known) {
        known.customerId = customerId;
        unlinked.delete(known);
        return known;
      }
      const person = world.people.all.get(customerId);
      const card = addedCard(customerId, number, expirationDate, world.clock.now());
      card.ownerFirstName = person?.firstName ?? "";
      card.ownerLastName = person?.lastName ?? "";
      cards.push(card);
      return card;
    },
    unlink(card) {
      // Unlinking sc-vanta-4417 also hides 4425 and 4433, whose parentId names it, while unlinking
      // 4425 hides that one alone. The loop runs over a filtered copy, so adding to the set
      // meanwhile skips nothing.
      for (const other of of(card.customerId)) {
        if (other === card || other.parentId === card.id) unlinked.add(other);
      }
    },
    debitCardsOf: (customerId) => debitCards.get(customerId) ?? [],
    saveDebitCard(customerId, card) {
      const saved = debitCards.get(customerId) ?? [];
      const before = saved.find((one) => one.number === card.number);
      // A number saved before keeps its token, so references to it stay valid, and the entry moves
      // to the end of the list.
      const entry = { ...card, token: before?.token ?? randomUUID() };
      debitCards.set(customerId, [...saved.filter((one) => one !== before), entry]);
      return entry;
    },
    removeDebitCard(customerId, token) {
      const saved = debitCards.get(customerId) ?? [];
      // Drops each entry with the token, so the sample that comes twice goes in one call. An
      // unknown token leaves the length unchanged and gives false.
      const left = saved.filter((card) => card.token !== token);
      debitCards.set(customerId, left);
      return left.length < saved.length;
    },
    enrolments: new Map(),
    payments: new Map(),
  };
}

/**
 * Takes off the binary remainder of sums, so that 0.1 + 0.2 is kept as 0.3.
 */
const cents = (amount: number) => Math.round(amount * 100) / 100;
