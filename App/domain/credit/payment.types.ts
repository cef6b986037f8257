import type { GetDebitCardsQuery } from "../graphql/operations.generated";
import type { MarvosaCard } from "./MarvosaCard";
import type { PaymentAmountVariants } from "./PaymentAmountVariants";

type Amounts = "minimumPayment" | "minimumPaymentWithMsi" | "noInterestPaymentAmount";

/** A store card that can be paid, with amounts to count with: NaN where the card system tells none. */
export type PayableCard = Omit<MarvosaCard, Amounts> & Record<Amounts, number>;

export type PaymentAmountSelection = {
  selectedId: PaymentAmountVariants;
  label: string;
  /** Decimal text without "$" and commas. */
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

type DebitCardsAnswer = NonNullable<GetDebitCardsQuery["getDebitCards"]>;

/** A debit card that the server keeps. */
export type DebitCard = NonNullable<DebitCardsAnswer["cards"]>[number];

/** The kept card that pays, with the code typed for it. */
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
