import { useQuery } from "@tanstack/react-query";
import { useCardsOwner } from "./creditKeys";
import { loadCards } from "./loadCards";
import { shapeCards } from "./shapeCards";

const noCards = shapeCards(null);

/** The cards of whoever is signed in. `data` is always there: without an answer it holds no cards. */
export function useCreditCards() {
  const { cardsKey, isGuest } = useCardsOwner();
  const query = useQuery({
    queryKey: cardsKey,
    queryFn: () => (isGuest ? null : loadCards()),
    select: shapeCards,
  });
  return { ...query, data: query.data ?? noCards };
}
