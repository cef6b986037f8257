import { useLogoutMutation } from "@domain/session";
import { alert } from "@platform/alert";
import { navigationRef } from "@routes/RootNavigation";
import { isTimedScreen } from "@routes/session/cardScreens";
import {
  endCardSignIn,
  hasCardSignIn,
  isSignedInToCard,
  prolongCardSignIn,
} from "@routes/session/cardSignIn";
import {
  type Timer,
  useSessionActivityEmitter,
  useSessionActivityTimeoutRef,
} from "@routes/session/SessionActivityContext";
import { AsyncStorageKeys, storage } from "@storage";
import { useEffect, useEffectEvent, useRef } from "react";
import { useTranslation } from "react-i18next";
import { AppState } from "react-native";
import { navigateToLogin } from "./navigateToLogin";
import { useSessionDuration } from "./useSessionDuration";

const TOUCH_PAUSE = 2000;
/** Who pays may be away in their bank's app for longer than a session lasts. */
const LONGEST_PAYMENT = 15 * 60_000;

type Place = { isInSection: boolean; isOnTimedScreen: boolean; isPaying: boolean };

/** Ends the store-card session after a time without touches, and asks before. Returns what a touch does. */
export function useCardSession({ isInSection, isOnTimedScreen, isPaying }: Place) {
  const { t } = useTranslation();
  const { duration, warningLead } = useSessionDuration();
  const eventEmitter = useSessionActivityEmitter();
  const timeoutRef = useSessionActivityTimeoutRef();
  const warningRef = useRef<Timer>(undefined);
  const touchRef = useRef<Timer>(undefined);
  const wasWarnedRef = useRef(false);
  const lasts = isPaying ? Math.max(duration, LONGEST_PAYMENT) : duration;
  const { mutate: logout } = useLogoutMutation();

  const stop = () => {
    clearTimeout(timeoutRef.current);
    clearTimeout(warningRef.current);
    timeoutRef.current = undefined;
  };

  const start = () => {
    stop();
    if (!isSignedInToCard()) return;
    prolongCardSignIn(duration);
    const startedAt = Date.now();
    timeoutRef.current = setTimeout(expire, duration);

    const untilWarning = Math.max(0, duration - warningLead);
    // With a lead as long as the session, each touch would bring the next warning.
    if (untilWarning || !wasWarnedRef.current) {
      warningRef.current = setTimeout(() => warn(startedAt), untilWarning);
    }
  };

  const expire = () => {
    timeoutRef.current = undefined;
    end();
  };

  const end = () => {
    if (!isTimedScreenInFront() || !hasCardSignIn()) return;
    stop();
    endCardSignIn();
    navigateToLogin();
  };

  const warn = (startedAt: number) => {
    // A touch starts it again in a moment, and a device that has slept brings the warning after the end.
    if (touchRef.current || !isSignedInToCard()) return;
    wasWarnedRef.current = true;
    alert(t("credit_session_expiration_warning_line_one"), t("credit_session_expiration_warning_line_two"), [
      { text: t("alert_button_no"), onPress: end },
      { text: t("alert_button_yes"), style: "cancel", onPress: () => goOn(startedAt) },
    ]);
  };

  const goOn = (startedAt: number) => {
    if (Date.now() - startedAt >= duration) {
      endCardSignIn();
      alert(t("credit_session_expired_alert"));
    } else if (timeoutRef.current) start();
  };

  const touch = () => {
    if (touchRef.current) return;
    if (isInSection) prolongCardSignIn(lasts);
    touchRef.current = setTimeout(() => {
      touchRef.current = undefined;
      if (isTimedScreenInFront()) start();
    }, TOUCH_PAUSE);
  };

  const enter = useEffectEvent(() => {
    if (timeoutRef.current) return;
    prolongCardSignIn(duration);
    start();
  });
  const leave = useEffectEvent(() => {
    stop();
    wasWarnedRef.current = false;
  });
  const startAfresh = useEffectEvent(() => {
    leave();
    enter();
  });
  const stopAndLogout = useEffectEvent(() => {
    leave();
    void logout();
  });
  const wake = useEffectEvent(() => {
    if (timeoutRef.current && !isSignedInToCard()) expire();
  });

  const prolong = useEffectEvent(() => prolongCardSignIn(lasts));
  useEffect(() => {
    // The time begins with the sign-in, also with one made while shopping.
    const listener = storage.addOnValueChangedListener((key) => {
      if (key === AsyncStorageKeys.creditLoggedIn) prolong();
    });
    return () => listener.remove();
  }, []);

  const pay = useEffectEvent(() => {
    leave();
    prolong();
  });
  useEffect(() => {
    if (isPaying) pay();
  }, [isPaying]);

  useEffect(() => {
    if (isOnTimedScreen) enter();
  }, [isOnTimedScreen]);

  useEffect(() => {
    if (!isInSection) leave();
  }, [isInSection]);

  useEffect(() => {
    const stops = [
      eventEmitter.on("startTimer", () => startAfresh()),
      eventEmitter.on("stopTimer", () => leave()),
      eventEmitter.on("stopTimerAndLogout", () => stopAndLogout()),
    ];
    // Timers stand still while a phone sleeps.
    const subscription = AppState.addEventListener("change", (state) => state === "active" && wake());
    return () => {
      for (const off of stops) off();
      subscription.remove();
    };
  }, [eventEmitter]);

  useEffect(
    () => () => {
      leave();
      clearTimeout(touchRef.current);
    },
    [],
  );

  return touch;
}

const isTimedScreenInFront = () => navigationRef.isReady() && isTimedScreen(navigationRef.getRootState());
