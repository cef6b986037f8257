import { useMemo } from "react";
import { useGetMarvosaCardDetailsQuery } from "../graphql/documents.generated";
import { patchCreditCardObj } from "./patchCreditCardObj";

/** The details of one card. Screens that show the same card share one answer. */
export function useCreditCardDetails(cardToken: string) {
  const result = useGetMarvosaCardDetailsQuery({ variables: { input: { cardToken } } });
  const details =
    result.dataState === "complete" ? result.data.getMarvosaCardDetails?.cardDetails : undefined;
  const cardDetails = useMemo(() => patchCreditCardObj(details), [details]);
  return { ...result, cardDetails };
}
