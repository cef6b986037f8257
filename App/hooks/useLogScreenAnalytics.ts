import { useAnalytics } from "@analytics";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";

/** Logs a screen view each time the screen comes into focus, and when its name changes meanwhile. */
export function useLogScreenAnalytics(screenName?: string | null) {
  const analytics = useAnalytics();

  useFocusEffect(
    useCallback(() => {
      if (screenName) analytics?.logScreenView({ screenName });
    }, [analytics, screenName]),
  );
}
