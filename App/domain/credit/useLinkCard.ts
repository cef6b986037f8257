import { useMutation } from "@tanstack/react-query";
import { sendChange } from "../clients/sendChange";
import { apolloClient } from "../graphql/client";
import { CompleteAddMarvosaCardDocument } from "../graphql/documents.generated";
import type { CompleteAddMarvosaCardInput } from "../graphql/operations.generated";
import { queryClient } from "../queryClient";
import { useCardsOwner } from "./creditKeys";
import { currentCards } from "./loadCards";

/** The code that was sent for a card, and the card's number. */
type Linking = CompleteAddMarvosaCardInput & { cardNumber: string };

/** Links a card with the code that its phone got, and gives the card. */
export function useLinkCard() {
  const { cardsKey } = useCardsOwner();
  return useMutation({
    mutationFn: ({ cardNumber, ...input }: Linking) =>
      sendChange(
        () => linkCard(input),
        () => findLinkedCard(cardNumber),
      ),
    onSettled: () => void queryClient.invalidateQueries({ queryKey: cardsKey }),
  });
}

async function linkCard(input: CompleteAddMarvosaCardInput) {
  const { data } = await apolloClient.mutate({
    mutation: CompleteAddMarvosaCardDocument,
    variables: { input },
    fetchPolicy: "no-cache",
  });
  const { status, card } = data?.completeAddMarvosaCard ?? {};
  if (status !== "SUCCESS") throw new Error("The card wasn't linked");
  return card ?? null;
}

/** The card of this number, when it is among those of whoever is signed in. */
export async function findLinkedCard(number: string) {
  const cards = await currentCards();
  return cards.find(({ cardNumber }) => cardNumber?.replace(/\D/g, "") === number);
}
