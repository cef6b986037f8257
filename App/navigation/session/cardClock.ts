import i18n from "@locales/i18n";
import { alert } from "@platform/alert";
import { navigationRef } from "@routes/RootNavigation";
import { isInCardSection, isPaying, isTimedScreen } from "@routes/session/cardScreens";
import {
  endCardSignIn,
  hasCardSignIn,
  isSignedInToCard,
  prolongCardSignIn,
} from "@routes/session/cardSignIn";
import type { Timer } from "@routes/session/SessionActivityContext";
import { navigateToLogin } from "./navigateToLogin";

const TOUCH_PAUSE = 2000;
/** Who pays may be away in their bank's app for longer than a session lasts. */
const LONGEST_PAYMENT = 15 * 60_000;

const inFront = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** Ends the store-card session after a time without touches, and asks before. `end` holds its timer while it runs. */
export function createCardClock(end: { current: Timer | undefined }) {
  let limits = { duration: 0, warningLead: 0 };
  let warning: Timer | undefined;
  let touched: Timer | undefined;
  let hasWarned = false;

  function halt() {
    clearTimeout(end.current);
    clearTimeout(warning);
    end.current = undefined;
  }

  function run() {
    halt();
    if (!isSignedInToCard()) return;
    const { duration, warningLead } = limits;
    prolongCardSignIn(duration);
    const endsAt = Date.now() + duration;
    end.current = setTimeout(expire, duration);

    const untilWarning = Math.max(0, duration - warningLead);
    // With a lead as long as the session, each touch would bring the next warning.
    if (untilWarning || !hasWarned) warning = setTimeout(() => warn(endsAt), untilWarning);
  }

  function expire() {
    end.current = undefined;
    endSession();
  }

  function endSession() {
    if (!isTimedScreen(inFront()) || !hasCardSignIn()) return;
    halt();
    endCardSignIn();
    navigateToLogin();
  }

  function warn(endsAt: number) {
    // A touch starts it again in a moment, and a device that has slept brings the warning after the end.
    if (touched || !isSignedInToCard()) return;
    hasWarned = true;
    const { t } = i18n;
    const goOn = () => {
      if (Date.now() >= endsAt) {
        endCardSignIn();
        alert(t("credit_session_expired_alert"));
      } else if (end.current) run();
    };
    alert(t("credit_session_expiration_warning_line_one"), t("credit_session_expiration_warning_line_two"), [
      { text: t("alert_button_no"), onPress: endSession },
      { text: t("alert_button_yes"), style: "cancel", onPress: goOn },
    ]);
  }

  const clock = {
    /** For the next time it starts. */
    setLimits(next: typeof limits) {
      limits = next;
    },
    /** The sign-in lasts as long from now on as without another touch. */
    prolong() {
      prolongCardSignIn(isPaying(inFront()) ? Math.max(limits.duration, LONGEST_PAYMENT) : limits.duration);
    },
    start() {
      if (end.current) return;
      prolongCardSignIn(limits.duration);
      run();
    },
    stop() {
      halt();
      hasWarned = false;
    },
    touch() {
      if (touched) return;
      const state = inFront();
      // Whoever finds the bank's question after the end doesn't bring the session back by their touch.
      if (isInCardSection(state) && (!isPaying(state) || isSignedInToCard())) clock.prolong();
      touched = setTimeout(() => {
        touched = undefined;
        if (isTimedScreen(inFront())) run();
      }, TOUCH_PAUSE);
    },
    /** Timers stand still while a phone sleeps. */
    wake() {
      if (end.current && !isSignedInToCard()) expire();
    },
    forgetTouch() {
      clearTimeout(touched);
      touched = undefined;
    },
  };
  return clock;
}
