import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";

/** Refreshes when the shopper comes back to the screen, not when it first opens. */
export function useRefreshOnFocus(refetch: () => unknown) {
  const refresh = useRef(refetch);
  const isFirstFocus = useRef(true);

  useFocusEffect(
    useCallback(() => {
      if (!isFirstFocus.current) refresh.current();
      isFirstFocus.current = false;
    }, []),
  );
}
