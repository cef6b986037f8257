/*
 * Defines the card actions once, both by name and as a list. `satisfies` checks each entry against
 * CardAction, while `as const` keeps the ids and icon names as literals.
 */
import type { IconName } from "@themes/Icons";

/** `title` is a text's key. */
export type CardAction = { id: string; iconName: IconName; title: string; disabled?: boolean };

/** What a holder can do with a card. */
export const CardActions = {
  Transactions: { id: "Transactions", iconName: "CardInfo", title: "credit.resume.cardDetailsButton" },
  CreditStatement: { id: "CreditStatement", iconName: "ResumeCard", title: "credit.resume.cardStatements" },
  GoToPayments: { id: "GoToPayments", iconName: "Payments", title: "credit.resume.payYourCard" },
  GoToPoints: { id: "GoToPoints", iconName: "MarvosaPoints", title: "credit.resume.marvosaPoints" },
  SecondaryCards: { id: "SecondaryCards", iconName: "CreditCardType", title: "credit.resume.secondaryCards" },
  More: { id: "More", iconName: "Other", title: "credit.tab.more" },
  BlockCard: { id: "BlockCard", iconName: "CardBlock", title: "credit.moreOption.blockCard" },
} as const satisfies Record<string, CardAction>;

/**
 * Follows the order in which the entries are written above; the wider type lets readers ask for
 * `disabled`, which no entry sets.
 */
export const AllCardActions: CardAction[] = Object.values(CardActions);
