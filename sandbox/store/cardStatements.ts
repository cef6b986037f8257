import type { CardTransaction, StoreCard } from "./types.ts";

const MONTHS = 24;

export type Statement = {
  /** As MM-yyyy. */
  month: string;
  from: string;
  to: string;
  transactions: CardTransaction[];
  purchases: number;
  payments: number;
  refunds: number;
};

/** The months that have a statement, newest first: each closed calendar month of a card that was ever in use. */
export function statementMonths(card: StoreCard, now: Date): string[] {
  if (card.status === "INACTIVE") return [];
  return Array.from({ length: MONTHS }, (_, index) => {
    const [year, month] = firstDay(now, -1 - index).split("-");
    return `${month}-${year}`;
  });
}

export function statementOf(card: StoreCard, month: string): Statement {
  const [monthNumber, year] = month.split("-").map(Number) as [number, number];
  const from = isoDay(Date.UTC(year, monthNumber - 1, 1));
  const to = isoDay(Date.UTC(year, monthNumber, 0));
  const transactions = card.transactions.filter(({ date }) => date.startsWith(from.slice(0, 7)));
  const sum = (type: CardTransaction["type"]) =>
    transactions.reduce((total, one) => (one.type === type ? total + one.amount : total), 0);
  return {
    month,
    from,
    to,
    transactions,
    purchases: sum("DEBIT"),
    payments: sum("CREDIT"),
    refunds: sum("REIMBURSEMENT"),
  };
}

/** The first day of the month that lies `months` after that of `now`. */
export const firstDay = (now: Date, months: number) =>
  isoDay(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + months, 1));

export const lastDay = (now: Date, months: number) =>
  isoDay(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + months + 1, 0));

const isoDay = (time: number) => new Date(time).toISOString().slice(0, 10);
