import { useLogoutMutation } from "@domain/session";
import {
  useSessionActivityEmitter,
  useSessionActivityTimeoutRef,
} from "@routes/session/SessionActivityContext";
import { AsyncStorageKeys, storage } from "@storage";
import { useEffect, useEffectEvent, useState } from "react";
import { AppState } from "react-native";
import { createCardClock } from "./cardClock";
import { useSessionDuration } from "./useSessionDuration";

type Place = { isInSection: boolean; isOnTimedScreen: boolean; isPaying: boolean };

/** Lets the clock of the store-card session run where it counts. Returns what a touch does. */
export function useCardSession({ isInSection, isOnTimedScreen, isPaying }: Place) {
  const timeoutRef = useSessionActivityTimeoutRef();
  const eventEmitter = useSessionActivityEmitter();
  const [clock] = useState(() => createCardClock(timeoutRef));
  const { duration, warningLead } = useSessionDuration();
  const { mutate: logout } = useLogoutMutation();

  useEffect(() => clock.setLimits({ duration, warningLead }), [clock, duration, warningLead]);

  useEffect(() => {
    if (!isPaying) return;
    clock.stop();
    clock.prolong();
  }, [clock, isPaying]);

  useEffect(() => {
    if (isOnTimedScreen) clock.start();
  }, [clock, isOnTimedScreen]);

  useEffect(() => {
    if (!isInSection) clock.stop();
  }, [clock, isInSection]);

  const signOut = useEffectEvent(() => void logout());
  useEffect(() => {
    const stops = [
      eventEmitter.on("startTimer", () => {
        clock.stop();
        clock.start();
      }),
      eventEmitter.on("stopTimer", clock.stop),
      eventEmitter.on("stopTimerAndLogout", () => {
        clock.stop();
        signOut();
      }),
    ];
    // The time begins with the sign-in, also with one made while shopping.
    const signIns = storage.addOnValueChangedListener((key) => {
      if (key === AsyncStorageKeys.creditLoggedIn) clock.prolong();
    });
    const returns = AppState.addEventListener("change", (state) => state === "active" && clock.wake());
    return () => {
      for (const off of stops) off();
      signIns.remove();
      returns.remove();
      clock.stop();
      clock.forgetTouch();
    };
  }, [clock, eventEmitter]);

  return clock.touch;
}
