/*
 * Loads a card's details on demand: the query is disabled, so it runs when the returned function
 * refetches it.
 */
import { useQuery } from "@tanstack/react-query";
import { useCallback, useMemo, useState } from "react";
import { patchCreditCardObj } from "./patchCreditCardObj";
import { useCardDetailsQuery } from "./useCardDetailsQuery";

/** The details of one card, asked for when `getCardDetails` is called. */
export function useCreditCardDetailsLazyQuery(cardToken: string) {
  const { data, refetch } = useQuery({ ...useCardDetailsQuery(cardToken), enabled: false });
  const [askedFor, setAskedFor] = useState<string>();
  const getCardDetails = useCallback(() => {
    setAskedFor(cardToken);
    return refetch();
  }, [refetch, cardToken]);

  // Details already cached stay hidden until this card is asked for here; a changed `cardToken`
  // hides them again.
  const details = askedFor === cardToken ? data?.getMarvosaCardDetails?.cardDetails : undefined;
  const detailsInfo = useMemo(() => patchCreditCardObj(details), [details]);
  return { getCardDetails, detailsInfo };
}
