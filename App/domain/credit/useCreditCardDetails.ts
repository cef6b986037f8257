import { useQuery } from "@tanstack/react-query";
import { useMemo } from "react";
import { patchCreditCardObj } from "./patchCreditCardObj";
import { useCardDetailsQuery } from "./useCardDetailsQuery";

/** The details of one card. Screens that show the same card share one answer. */
export function useCreditCardDetails(cardToken: string) {
  const query = useQuery(useCardDetailsQuery(cardToken));
  const details = query.data?.getMarvosaCardDetails?.cardDetails;
  const cardDetails = useMemo(() => patchCreditCardObj(details), [details]);
  return { ...query, cardDetails, loading: query.isLoading }; // the name that delivered components know
}
