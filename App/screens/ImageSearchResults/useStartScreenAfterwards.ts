import { navigationRef, Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect } from "react";

/**
 * Whoever goes back from the results comes to the start of the visual search, and from there to where they began.
 * Those who go on to another place, or whose shop closes around them, aren't called back.
 */
export function useStartScreenAfterwards(
  navigation: ScreenProps<"ImageSearchResults">["navigation"],
  onLeave: () => void,
) {
  useEffect(
    () =>
      navigation.addListener("beforeRemove", ({ data: { action } }) => {
        onLeave();
        if (action.type === "NAVIGATE" || !navigation.isFocused()) return;
        const below = navigation.getState().routes.map(({ key }) => key);
        setTimeout(() => {
          const inFront = navigationRef.getCurrentRoute()?.key;
          if (inFront && below.includes(inFront)) navigationRef.navigate(Routes.ImageSearchOverlay);
        });
      }),
    [navigation, onLeave],
  );
}
