import { tailwind } from "@lib/tailwind";
import type { NavigationState, PartialState } from "@react-navigation/native";
import { navigationRef } from "@routes/RootNavigation";
import { type PropsWithChildren, useEffect, useState } from "react";
import { BackHandler, Platform, View } from "react-native";

type State = NavigationState | PartialState<NavigationState>;

const DOUBLE_TAP_MS = 250;

const holds = ({ routes }: State, key: string): boolean =>
  routes.some((route) => route.key === key || (!!route.state && holds(route.state, key)));

/**
 * On phones the screen below is there at once, with a back button where the last one was: the second of two quick
 * presses was meant for the screen that is gone. It ends here, a finger's as well as one of Android's back key. (In a
 * browser `useCalmTaps` sees to it.)
 */
export function BackShield({ children }: PropsWithChildren) {
  const [shield] = useState(createShield);
  useEffect(() => (Platform.OS === "web" ? undefined : shield.raise()), [shield]);
  return (
    <View style={tailwind`flex-1`} onStartShouldSetResponderCapture={shield.takesTouch}>
      {children}
    </View>
  );
}

function createShield() {
  let front: string | undefined;
  let leftAt = Number.NEGATIVE_INFINITY;
  let timer: ReturnType<typeof setTimeout>;
  let backKey: { remove(): void } | undefined;

  const holdBackKey = () => {
    letGo();
    // Those who came last are asked first.
    backKey = BackHandler.addEventListener("hardwareBackPress", () => true);
    timer = setTimeout(letGo, DOUBLE_TAP_MS);
  };
  const letGo = () => {
    clearTimeout(timer);
    backKey?.remove();
    backKey = undefined;
  };
  const follow = () => {
    const state = navigationRef.getRootState();
    if (front && state && !holds(state, front)) {
      leftAt = Date.now();
      holdBackKey();
    }
    front = navigationRef.getCurrentRoute()?.key;
  };

  return {
    raise() {
      const stops = [navigationRef.addListener("ready", follow), navigationRef.addListener("state", follow)];
      return () => {
        for (const stop of stops) stop();
        letGo();
      };
    },
    takesTouch: () => Date.now() - leftAt < DOUBLE_TAP_MS,
  };
}
