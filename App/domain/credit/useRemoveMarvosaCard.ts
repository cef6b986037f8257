/*
 * Unlinks a store card while keeping the cached list of cards in step. The card is taken out of
 * the cache before the request goes, the list from before is held for a failure, and the list is
 * read anew however it ends. sendChange gets two functions: one that sends the removal and one
 * that looks in the current cards for whether it has happened.
 */
import { useMutation } from "@tanstack/react-query";
import { sendChange } from "../clients/sendChange";
import { apolloClient } from "../graphql/client";
import { RemoveMarvosaCardDocument } from "../graphql/documents.generated";
import type { GetMarvosaCardsQuery, RemoveMarvosaCardInput } from "../graphql/operations.generated";
import { queryClient } from "../queryClient";
import { creditKeys, useCardsOwner } from "./creditKeys";
import { currentCards, doneAnswer } from "./loadCards";

type Cards = GetMarvosaCardsQuery | null;

/** Unlinks a card. It leaves the list at once and comes back when that fails; the answer's status tells. */
export function useRemoveMarvosaCard() {
  const { cardsKey } = useCardsOwner();
  return useMutation({
    mutationKey: creditKeys.credit,
    mutationFn: (input: RemoveMarvosaCardInput) =>
      sendChange(
        () => removeCard(input),
        () => findRemoved(input),
      ),
    async onMutate({ cardToken }) {
      // A read of the list that is still under way could otherwise finish after the card is taken
      // out and put it back.
      await queryClient.cancelQueries({ queryKey: cardsKey });
      const previousCards = queryClient.getQueryData<Cards>(cardsKey);
      queryClient.setQueryData<Cards>(cardsKey, (cards) => cards && without(cardToken, cards));
      // Reaches onError as its third argument, the list to restore.
      return { previousCards };
    },
    onError(_error, _input, held) {
      // After a sign-out there is no list any more, and it must not come back.
      queryClient.setQueryData<Cards>(cardsKey, (cards) => cards && held?.previousCards);
    },
    onSettled: () => void queryClient.invalidateQueries({ queryKey: cardsKey }),
  });
}

async function removeCard(input: RemoveMarvosaCardInput) {
  const { data } = await apolloClient.mutate({
    mutation: RemoveMarvosaCardDocument,
    variables: { input },
    fetchPolicy: "no-cache",
  });
  // Throwing makes an answer without a status a failure; one with any status is passed on as it
  // is.
  if (!data?.removeMarvosaCard?.status) throw new Error("The answer doesn't tell what became of the card");
  return data;
}

async function findRemoved({ cardToken }: RemoveMarvosaCardInput) {
  // A card that is no longer listed counts as unlinked; undefined says that it is still there.
  const isThere = (await currentCards()).some(({ id }) => id === cardToken);
  return isThere ? undefined : { removeMarvosaCard: doneAnswer };
}

function without(cardId: string, { getMarvosaCards }: GetMarvosaCardsQuery): GetMarvosaCardsQuery {
  if (!getMarvosaCards) return { getMarvosaCards };
  // A missing list stays null and doesn't turn into an empty one.
  const cards = getMarvosaCards.cards?.filter(({ id }) => id !== cardId) ?? null;
  return { getMarvosaCards: { ...getMarvosaCards, cards } };
}
