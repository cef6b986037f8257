/*
 * Reads the kept debit cards and removes single ones. The list and the check on a removal use the
 * same loader and the same rule for repeats, so they agree on which cards exist.
 */
import { useMutation, useQuery } from "@tanstack/react-query";
import { sendChange } from "../clients/sendChange";
import { apolloClient } from "../graphql/client";
import { GetDebitCardsDocument, RemoveDebitCardDocument } from "../graphql/documents.generated";
import type { GetDebitCardsQuery } from "../graphql/operations.generated";
import { queryClient } from "../queryClient";
import { doneAnswer, lookTwice } from "./loadCards";
import type { DebitCard } from "./payment.types";

export const debitCardsKey = ["getDebitCards"];
/**
 * One shared array, so that renders without data get the same reference.
 */
const none: DebitCard[] = [];

/** The debit cards that the server keeps for payments. */
export function useGetDebitCards() {
  const query = useQuery({ queryKey: debitCardsKey, queryFn: loadDebitCards, select: cardsIn });
  return { ...query, data: query.data ?? none };
}

async function loadDebitCards() {
  const { data } = await apolloClient.query({ query: GetDebitCardsDocument, fetchPolicy: "no-cache" });
  const { status, cards, message } = data?.getDebitCards ?? {};
  // A failure that still brings cards counts as an answer; without them it becomes an error of the
  // query.
  if (status === "FAILED" && !cards?.length) throw new Error(message ?? "The cards could not be read");
  return data ?? null;
}

/** The server may list one twice. */
function cardsIn(answer: GetDebitCardsQuery | null) {
  const cards = answer?.getDebitCards?.cards ?? none;
  // Keeps the first card of each token.
  return cards.filter(({ token }, index) => cards.findIndex((card) => card.token === token) === index);
}

/** Deletes a debit card; done when the list is there without it. */
export const useRemoveDebitCard = () =>
  useMutation({
    mutationFn: (cardToken: string) =>
      sendChange(
        () => removeCard(cardToken),
        () => findRemoved(cardToken),
      ),
    // The promise is returned, so the mutation stays pending until the refetch has ended.
    onSuccess: () => queryClient.refetchQueries({ queryKey: debitCardsKey }),
  });

async function removeCard(cardToken: string) {
  const { data } = await apolloClient.mutate({
    mutation: RemoveDebitCardDocument,
    variables: { input: { cardToken } },
    fetchPolicy: "no-cache",
  });
  const answer = data?.removeDebitCard;
  // A missing answer isn't a refusal: it is passed on as undefined.
  if (answer?.status === "FAILED") throw new Error("The card wasn't removed");
  return answer;
}

async function findRemoved(cardToken: string) {
  const answer = await lookTwice(loadDebitCards);
  // An answer without a list proves nothing, so the card counts as still there; an empty list does
  // prove the removal.
  const isThere = !answer?.getDebitCards || cardsIn(answer).some(({ token }) => token === cardToken);
  return isThere ? undefined : doneAnswer;
}
