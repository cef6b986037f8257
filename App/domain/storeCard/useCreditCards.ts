import { useQuery } from "@tanstack/react-query";
import { apolloClient } from "../graphql/client";
import { GetMarvosaCardsDocument } from "../graphql/operations.generated";
import { useCardsOwner } from "./creditKeys";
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

async function loadCards() {
  const { data } = await apolloClient.query({
    query: GetMarvosaCardsDocument,
    fetchPolicy: "no-cache",
    context: { fetchOptions: { cache: "no-store" } }, // else the system may keep the answer on the device
  });
  const { status, cards, message } = data?.getMarvosaCards ?? {};
  if (status === "FAILED" && !cards?.length) throw new Error(message ?? "The cards could not be read");
  return data ?? null;
}
