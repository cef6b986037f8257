import { queryOptions } from "@tanstack/react-query";
import { apolloClient } from "../graphql/client";
import { GetMarvosaCardDetailsDocument } from "../graphql/documents.generated";
import { useCardsOwner } from "./creditKeys";

/** Stands under the key of the card list: what makes that one old makes the details old, too. */
export function useCardDetailsQuery(cardToken: string) {
  const { cardsKey, isGuest } = useCardsOwner();
  return queryOptions({
    queryKey: [...cardsKey, "details", cardToken],
    queryFn: () => (isGuest ? null : loadDetails(cardToken)),
  });
}

async function loadDetails(cardToken: string) {
  const { data } = await apolloClient.query({
    query: GetMarvosaCardDetailsDocument,
    variables: { input: { cardToken } },
    fetchPolicy: "no-cache",
  });
  return data ?? null;
}
