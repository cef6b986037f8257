import { noop } from "@lib/pure/noop";
import { hideError } from "@lib/ToastHelper";
import { signedInCustomer } from "../clients/asker";
import { apolloCache } from "../graphql/cache";
import { apolloClient } from "../graphql/client";
import {
  GetUserInfoDocument,
  useApplyDebitCardPaymentMutation,
  useAuthenticatePaymentWithExistingDebitCardMutation,
  useAuthenticatePaymentWithNewDebitCardMutation,
} from "../graphql/documents.generated";
import type {
  ApplyDebitCardPaymentInput,
  AuthenticatePaymentWithExistingDebitCardInput,
  AuthenticatePaymentWithNewDebitCardInput,
} from "../graphql/operations.generated";
import { queryClient } from "../queryClient";
import { getCardErrorCode } from "./cardErrorCodes";
import { creditKeys } from "./creditKeys";
import { debitCardsKey } from "./useGetDebitCards";

type Authentication =
  AuthenticatePaymentWithNewDebitCardInput | AuthenticatePaymentWithExistingDebitCardInput;

const inMemoryOnly = { fetchPolicy: "no-cache" } as const;
/** Nobody can leave a charge that is under way. */
const longestWait = { useTimeout: true, customTimeout: 120_000 };
const shortWait = { useTimeout: true, customTimeout: 10_000 };

/**
 * Pays a store card with a debit card. A refusal that has a code rejects with it as the message; any other
 * failure resolves to nothing, which never means that the card is paid.
 */
export function usePayMarvosaCard() {
  const [authenticateNew, newCard] = useAuthenticatePaymentWithNewDebitCardMutation(inMemoryOnly);
  const [authenticateSaved, savedCard] = useAuthenticatePaymentWithExistingDebitCardMutation(inMemoryOnly);
  const [apply, payment] = useApplyDebitCardPaymentMutation({ ...inMemoryOnly, context: longestWait });

  const authenticatePayment = async (input: Authentication) => {
    hideError();
    if ("cardToken" in input) {
      const data = await answerOf(authenticateSaved({ variables: { input } }));
      return data?.authenticatePaymentWithExistingDebitCard ?? undefined;
    }
    const data = await answerOf(authenticateNew({ variables: { input } }));
    void queryClient.invalidateQueries({ queryKey: debitCardsKey }); // an answer that is lost may have saved it too
    return data?.authenticatePaymentWithNewDebitCard ?? undefined;
  };

  const applyPayment = async (input: ApplyDebitCardPaymentInput) => {
    const data = await answerOf(apply({ variables: { input } })).finally(forgetDetails);
    return data?.applyDebitCardPayment ?? undefined;
  };

  const isLoading = newCard.loading || savedCard.loading || payment.loading;
  return { authenticatePayment, applyPayment, isLoading };
}

/**
 * Whether the payer is still signed in, by the server's word. Asked before a charge: that one's own refusal proves
 * nothing, since browsers and phones send a request again by themselves when its connection breaks.
 */
export async function holdsSession() {
  const payer = signedInCustomer();
  await apolloClient
    .query({ query: GetUserInfoDocument, fetchPolicy: "no-cache", context: shortWait })
    .catch(noop);
  return payer !== null && payer === signedInCustomer();
}

/** After a charge they may be others, whatever the answer was. Delivered components read them by the client's cache. */
function forgetDetails() {
  apolloCache.evict({ id: "ROOT_QUERY", fieldName: "getMarvosaCardDetails" });
  void queryClient.invalidateQueries({ queryKey: creditKeys.credit });
}

async function answerOf<Data>(request: Promise<{ data?: Data }>) {
  try {
    return (await request).data;
  } catch (error) {
    const code = getCardErrorCode(error);
    if (code) throw new Error(code);
  }
}
