import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import type { CardStatus, CardType } from "@domain/graphql/operations.generated";

/** By card id: 0 is the card farthest back. */
export type CardPositions = Record<string, number>;

type OrderedCard = Pick<MarvosaCard, "id" | "cardStatus" | "cardType">;

/** The heaviest card stands in front. An additional card that works goes behind one that waits for its activation. */
const statusWeights: Record<CardStatus, number> = {
  BLOCKED: 0,
  EXPIRED: 1,
  FROZEN: 2,
  INACTIVE: 3,
  ACTIVE: 5,
};
const typeWeights: Record<CardType, number> = { ADDITIONAL: 0, CORPORATE: 1, PROTECTED: 2, MAIN: 3 };

const weigh = ({ cardStatus, cardType }: OrderedCard) =>
  (cardStatus ? statusWeights[cardStatus] : Number.NaN) + (cardType ? typeWeights[cardType] : Number.NaN);

/** Sorts the list itself, from the back of the stack to its front. */
export const sortCardsByStatus = <Cards extends OrderedCard[] | null | undefined>(cards: Cards) =>
  // One without a weight counts as equal to every other.
  cards?.sort((one, other) => weigh(one) - weigh(other) || 0) as Cards;

export const listToObject = (cards: readonly Pick<OrderedCard, "id">[]): CardPositions =>
  Object.fromEntries(cards.map(({ id }, index) => [id, index]));

/** The selected card comes to the front, all others go back to where they belong. */
export function updateOrderWithSelectedCard(
  cards: readonly OrderedCard[],
  _currentPositions: CardPositions,
  selectedId: string,
): CardPositions {
  const others = cards.filter(({ id }) => id !== selectedId);
  return { ...listToObject(sortCardsByStatus(others)), [selectedId]: cards.length - 1 };
}
