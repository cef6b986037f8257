/** Numbers with names, and names with numbers. */
export const PaymentAmountVariants = {
  MINIMUM_PAYMENT: 0,
  MINIMUM_PAYMENT_PLUS_MSI: 1,
  NO_INTEREST_BALANCE: 2,
  OTHER_AMOUNT: 3,
  TOTAL_PAYMENT: 4,
  0: "MINIMUM_PAYMENT",
  1: "MINIMUM_PAYMENT_PLUS_MSI",
  2: "NO_INTEREST_BALANCE",
  3: "OTHER_AMOUNT",
  4: "TOTAL_PAYMENT",
} as const;

/**
 * Just the numbers 0 to 4: Extract drops the names, which are values of the object too.
 */
export type PaymentAmountVariants = Extract<
  (typeof PaymentAmountVariants)[keyof typeof PaymentAmountVariants],
  number
>;
