import type { MarvosaCard } from "./MarvosaCard";

type Amounts = "minimumPayment" | "minimumPaymentWithMsi" | "noInterestPaymentAmount";

/** A store card that can be paid, with amounts to count with. */
export type PayableCard = Omit<MarvosaCard, Amounts> & Record<Amounts, number>;

export type PaymentAmountSelection = {
  /** Minimum, minimum with instalments, without interest, free, total. */
  selectedId: 0 | 1 | 2 | 3 | 4;
  label: string;
  value: string;
  isOtherValue: boolean;
};

type Expiry = { expirationMonth: string; expirationYear: string };

export type NewDebitCard = Expiry & {
  cardNumber: string;
  securityCode: string;
  /** The shopper wants the server to keep the card. */
  storeCard: boolean;
};

export type SavedDebitCard = Expiry & {
  cardToken: string;
  maskedCardNumber: string;
  cardBrand: string;
  securityCode: string;
};

export type DebitCardSelection =
  | { isNewCard: true; newDebitCard: NewDebitCard; savedDebitCard?: undefined }
  | { isNewCard: false; savedDebitCard: SavedDebitCard; newDebitCard?: undefined };

export type PaymentReceipt = {
  amount: string;
  amountLabel: string;
  card: { cardDescription: string; cardMaskedNumber: string };
  debitCard: { cardBrand: string; cardNumber: string };
  confirmationNumber: string;
  /** Milliseconds since 1970. */
  confirmationTime: number;
};
