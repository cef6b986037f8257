import { retryPromise } from "@lib/pure/promises";
import { onlineManager } from "@tanstack/react-query";
import { apolloClient } from "../graphql/client";
import { GetMarvosaCardsDocument } from "../graphql/documents.generated";
import { shapeCards } from "./shapeCards";

export async function loadCards() {
  const { data } = await apolloClient.query({
    query: GetMarvosaCardsDocument,
    fetchPolicy: "no-cache",
    context: {
      fetchOptions: { cache: "no-store" }, // else the system may keep the answer on the device
      queryDeduplication: false, // an answer that was asked for before a payment doesn't know of it
    },
  });
  const { status, cards, message } = data?.getMarvosaCards ?? {};
  if (status === "FAILED" && !cards?.length) throw new Error(message ?? "The cards could not be read");
  return data ?? null;
}

/** What the server says of a change that it has made. */
export const doneAnswer = { __typename: "CreditAnswer", status: "SUCCESS", message: null } as const;

/** A line that has just broken off may fail a look at what became of a change, and be back in a moment. */
export const lookTwice = <Answer>(look: () => Promise<Answer>) =>
  retryPromise(look, onlineManager.isOnline() ? 1 : 0, 2000);

/** What the server has now, to find out what became of a change. Without an answer nobody knows. */
export async function currentCards() {
  const answer = await lookTwice(loadCards);
  if (!answer?.getMarvosaCards) throw new Error("The cards could not be read");
  return shapeCards(answer).cardsList;
}
