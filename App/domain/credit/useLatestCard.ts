import type { MarvosaCard } from "./MarvosaCard";
import { useCreditCards } from "./useCreditCards";
import { useFreshCards } from "./useFreshCards";

/** A card as it is now: a screen that stays open would go on showing what it was opened with. */
export function useLatestCard(card: MarvosaCard) {
  const { data, ...query } = useCreditCards();
  useFreshCards();
  return { ...query, card: data.cardsList.find(({ id }) => id === card.id) ?? card };
}
