/*
 * Turns the transactions of a store card into movements and gathers these into sections by month.
 * Conversion comes first, since it parses the date text that grouping then reads. Text that can't
 * be parsed becomes an invalid Date rather than an error.
 */
import { AppConstants } from "@lib/AppConstants";
import { formatPrice } from "@lib/pure/amounts/formatPrice";
import { format, isValid, parseISO } from "date-fns";
import { type GetMarvosaCardTransactionsQuery, TransactionType } from "../graphql/operations.generated";

type TransactionsPage = NonNullable<GetMarvosaCardTransactionsQuery["getMarvosaCardTransactions"]>;
export type MarvosaCardTransaction = NonNullable<TransactionsPage["transactions"]>[number];
export type Movement = ReturnType<typeof marvosaCardTransactionToMovement>;
export type MovementsOfMonth<Item = Movement> = { title: string; data: Item[] };

/** A transaction as lists show it. CREDIT is a payment to the card. */
export function marvosaCardTransactionToMovement(transaction: MarvosaCardTransaction) {
  const { reference, date, amount, type, status, store, financing, department } = transaction;
  const isPayment = type === TransactionType.Credit;
  // An amount of 0 gives "$0.00" and can take a sign; null gives "", and testing for that below
  // keeps a lone minus from being shown.
  const figure = formatPrice(amount) ?? "";
  return {
    id: reference,
    date: parseISO(date ?? ""),
    summary: isPayment && figure ? `-${figure}` : figure,
    cashFlow: isPayment ? ("outflow" as const) : ("inflow" as const),
    status,
    store,
    financing,
    department,
    transactionType: type,
  };
}

/** Months stand in the order in which they first come. Movements without a readable date have no title. */
export function groupMovementsByMonth<Item extends { date: Date }>(movements: readonly Item[]) {
  const months = new Map<string, Item[]>();
  for (const movement of movements) {
    const { date } = movement;
    // `format` throws on an invalid date, so validity is tested first.
    const title = isValid(date) ? format(date, AppConstants.DATE_FORMATS.LARGE_MONTH_YEAR) : "";
    // Setting a known title again keeps its place in the Map: May, April, May gives May with two
    // movements, then April.
    months.set(title, [...(months.get(title) ?? []), movement]);
  }
  return Array.from(months, ([title, data]): MovementsOfMonth<Item> => ({ title, data }));
}
