import { useSignedInCustomer } from "@domain/clients/asker";
import { useGetRemoteScreenQuery } from "@domain/content";
import { useLogoutMutation, useUserInfo } from "@domain/session";
import { isForCardHolders, isPaying, screenInFront } from "@routes/session/cardScreens";
import { isSignedInToCard, LIMITS_SCREEN } from "@routes/session/cardSignIn";
import {
  useSessionActivityEmitter,
  useSessionActivityTimeoutRef,
} from "@routes/session/SessionActivityContext";
import { useEffect, useEffectEvent, useState } from "react";
import { AppState } from "react-native";
import { createCardClock } from "./cardClock";
import { replaceWithLogin } from "./replaceWithLogin";
import { useRootState } from "./useRootState";

/** By its argument the compiler knows that each screen is judged anew. */
const judge = (screen?: string) => ({ screen, isOver: !isSignedInToCard() });

/** Leads to the card sign-in whoever reaches a card screen without a session, and hides that screen until then. */
export function useCardSession() {
  const state = useRootState();
  const isGuest = !useSignedInCustomer();
  const { isLoading } = useUserInfo();
  const { mutate: logout } = useLogoutMutation();
  useGetRemoteScreenQuery({ screenName: LIMITS_SCREEN }); // `sessionLimits` reads it while it is kept

  // What takes time to read stays when the session ends, until another screen comes to the front.
  const screen = screenInFront(state)?.key;
  const [front, setFront] = useState(() => judge(screen));
  if (front.screen !== screen) setFront(judge(screen));

  const route = state?.routes[state.index];
  const mustSignIn = (isGuest || front.isOver) && isForCardHolders(route?.name) && !isPaying(state);
  const leaving = mustSignIn && !isLoading ? route?.key : undefined;
  useEffect(() => (leaving ? replaceWithLogin(leaving) : undefined), [leaving]);

  const timer = useSessionActivityTimeoutRef();
  const [clock] = useState(() => createCardClock(timer, () => setFront((it) => ({ ...it, isOver: true }))));
  useEffect(() => {
    if (screen) clock.goOn();
  }, [clock, screen]);

  const eventEmitter = useSessionActivityEmitter();
  const signOut = useEffectEvent(() => void logout());
  useEffect(() => {
    const stops = [
      eventEmitter.on("stopTimer", clock.stop),
      eventEmitter.on("stopTimerAndLogout", () => {
        clock.stop();
        signOut();
      }),
    ];
    const returns = AppState.addEventListener("change", (state) => state === "active" && clock.look());
    return () => {
      for (const off of stops) off();
      returns.remove();
      clock.stop();
    };
  }, [clock, eventEmitter]);

  return { mustSignIn, touch: clock.touch };
}
