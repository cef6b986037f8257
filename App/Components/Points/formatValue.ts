import { formatCurrency } from "@lib/pure/amounts/formatCurrency";

type Value = number | string | null | undefined;

/** Points of a statement: 1,250.00, or a bare 0 for none. */
export const formatValue = (value: Value) => (Number(value) ? formatCurrency(value, "", 2) : "0");

/** Points that were taken away. */
export const formatDeduction = (value: Value) => (Number(value) > 0 ? `-${formatValue(value)}` : "0");
