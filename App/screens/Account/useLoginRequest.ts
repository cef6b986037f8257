import type { ScreenProps } from "@navigation/routeParams";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useEffectEvent } from "react";

/** Other screens send guests here to sign in: calls `onRequest` once for each arrival of that kind. */
export function useLoginRequest(
  { navigation, route }: ScreenProps<"Account" | "CreditAccount">,
  onRequest: () => void,
) {
  const isRequested = route.params?.showLoginModal ?? false;

  const answer = useEffectEvent(onRequest);
  useEffect(() => {
    if (isRequested) answer();
  }, [isRequested]);

  useFocusEffect(
    useCallback(
      () => () => {
        if (isRequested) navigation.setParams({ showLoginModal: false });
      },
      [navigation, isRequested],
    ),
  );
}
