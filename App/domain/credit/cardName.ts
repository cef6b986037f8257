import type { PayableCard } from "./payment.types";

/** "VANTA - *4417" */
export const cardName = ({
  cardDescription,
  maskedCardNumber,
}: Pick<PayableCard, "cardDescription" | "maskedCardNumber">) =>
  [cardDescription, `*${maskedCardNumber}`].filter(Boolean).join(" - ");
