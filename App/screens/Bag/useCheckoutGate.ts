import { useBag } from "@domain/bag";
import { tellFailure } from "@domain/clients/tellFailure";
import { noop } from "@lib/pure/noop";
import { hideError } from "@lib/ToastHelper";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";

/**
 * A shopper who asks to pay is let through by the bag as it is now, not as it was shown: it is asked for again
 * first. While something in it stands in the way, the wish waits, and is met as soon as the way is free.
 */
export function useCheckoutGate(isBlocked: boolean, onPass: () => void) {
  const { isEmpty, isLoading, isSuccess, refreshBag } = useBag();
  const isInFront = useIsFocused();
  const [request, setRequest] = useState<"refreshing" | "refreshed">();

  const requestCheckout = async () => {
    hideError();
    setRequest("refreshing");
    await refreshBag().catch(noop); // Told below, from what the bag knows by then.
    setRequest((current) => current && "refreshed");
  };

  useEffect(() => {
    if (request !== "refreshed" || isLoading) return;
    if (!isSuccess) {
      setRequest(undefined);
      tellFailure();
    } else if (isEmpty) {
      setRequest(undefined);
    } else if (!isBlocked && isInFront) {
      setRequest(undefined);
      onPass();
    }
  });

  return { isCheckoutPending: request !== undefined, requestCheckout };
}
