import { useCardsTurnedOffTimestamps } from "@storage";
import { useMutation } from "@tanstack/react-query";
import { sendChange } from "../clients/sendChange";
import { apolloClient } from "../graphql/client";
import { ToggleCardDocument } from "../graphql/documents.generated";
import type { ToggleCardInput } from "../graphql/operations.generated";
import { queryClient } from "../queryClient";
import { useCardsOwner } from "./creditKeys";
import { currentCards, doneAnswer } from "./loadCards";

/** Turns a card off and on again, or blocks it for good when given a block code. */
export function useToggleCard() {
  const { cardsKey } = useCardsOwner();
  const { updateCardTurnedOffTimestamp } = useCardsTurnedOffTimestamps();
  const mutation = useMutation({
    mutationFn: (input: ToggleCardInput) =>
      sendChange(
        () => toggleCard(input),
        () => findToggled(input),
      ),
    onSuccess(_answer, { action, cardToken }) {
      if (action === "BLOCK") updateCardTurnedOffTimestamp(cardToken);
    },
    // After a failure too: the card may have changed later than we looked.
    onSettled: () => void queryClient.invalidateQueries({ queryKey: cardsKey }),
  });
  return { ...mutation, isLoading: mutation.isPending }; // the name that delivered components know
}

async function toggleCard(input: ToggleCardInput) {
  const { data } = await apolloClient.mutate({
    mutation: ToggleCardDocument,
    variables: { input },
    fetchPolicy: "no-cache",
    context: { useTimeout: true },
  });
  const answer = data?.toggleCard;
  // A card that is thought to be off, and is not, can be spent from.
  if (!answer || answer.status === "FAILED") throw new Error(answer?.message ?? "The card wasn't changed");
  return answer;
}

async function findToggled({ cardToken, action, blockCode }: ToggleCardInput) {
  const wanted = action === "UNBLOCK" ? "ACTIVE" : blockCode ? "BLOCKED" : "FROZEN";
  const card = (await currentCards()).find(({ id }) => id === cardToken);
  return card?.cardStatus === wanted ? doneAnswer : undefined;
}
