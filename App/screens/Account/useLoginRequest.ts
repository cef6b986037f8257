import type { ScreenProps } from "@routes/routeParams";
import { useEffect, useEffectEvent } from "react";

/** Other screens send guests here to sign in: calls `onRequest` once for each arrival of that kind. */
export function useLoginRequest(
  { navigation, route }: ScreenProps<"Account" | "CreditAccount">,
  onRequest: () => void,
) {
  const isRequested = route.params?.showLoginModal ?? false;

  const answer = useEffectEvent(() => {
    onRequest();
    navigation.setParams({ showLoginModal: false }); // the next one may come before this screen is left
  });
  useEffect(() => {
    if (isRequested) answer();
  }, [isRequested]);
}
