import { useCallback, useMemo } from "react";
import { useGetMarvosaCardDetailsLazyQuery } from "../graphql/documents.generated";
import { patchCreditCardObj } from "./patchCreditCardObj";

/** The details of one card, asked for when `getCardDetails` is called. */
export function useCreditCardDetailsLazyQuery(cardToken: string) {
  const [start, { data, dataState, variables }] = useGetMarvosaCardDetailsLazyQuery();
  const getCardDetails = useCallback(
    () => start({ variables: { input: { cardToken } } }),
    [start, cardToken],
  );

  // Until it is asked for the new card, the query holds the answer for the last one.
  const isForThisCard = variables?.input?.cardToken === cardToken;
  const details =
    isForThisCard && dataState === "complete" ? data.getMarvosaCardDetails?.cardDetails : undefined;
  const detailsInfo = useMemo(() => patchCreditCardObj(details), [details]);
  return { getCardDetails, detailsInfo };
}
