import type { CardStatus } from "../graphql/operations.generated";

/** The translation key of each status. */
export const CreditCardStatusTranslation: Record<CardStatus, string> = {
  ACTIVE: "credit.cardStatus.active",
  BLOCKED: "credit.cardStatus.blocked",
  EXPIRED: "credit.cardStatus.expired",
  FROZEN: "credit.cardStatus.frozen",
  INACTIVE: "credit.cardStatus.inactive",
};
