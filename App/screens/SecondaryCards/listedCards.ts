import type { CreditCards } from "@domain/credit/shapeCards";

/** The chosen card or, without a choice, each that has secondary cards, then those that are one themselves. */
export function listedCards({ linkedCards, secondaryCardsByParentId }: CreditCards, chosenId?: string) {
  if (chosenId) return linkedCards.filter(({ id }) => id === chosenId);
  const isParent = ({ id }: { id: string }) => id in secondaryCardsByParentId;
  return [
    ...linkedCards.filter(isParent),
    ...linkedCards.filter((card) => !isParent(card) && card.cardType === "ADDITIONAL"),
  ];
}
