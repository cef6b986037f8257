import i18n from "@locales/i18n";
import { alert } from "@platform/alert";
import { navigationRef } from "@routes/RootNavigation";
import { isInCardSection, isPaying, isTimedScreen } from "@routes/session/cardScreens";
import {
  cardSignInLeft,
  endCardSignIn,
  isSignedInToCard,
  prolongCardSignIn,
  sessionLimits,
} from "@routes/session/cardSignIn";
import type { Timer } from "@routes/session/SessionActivityContext";

const TOUCH_PAUSE = 2000;

const inFront = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** Asks before the store-card session ends, and calls `expire` when it has ended on a screen that ends with it. */
export function createCardClock(timer: { current: Timer | undefined }, expire: () => void) {
  let touched: Timer | undefined;
  let hasWarned = false;

  /** Goes by the stored end: timers stand still while a phone sleeps, and another page may have prolonged it. */
  function look() {
    clearTimeout(timer.current);
    timer.current = undefined;
    const state = inFront();
    const left = cardSignInLeft();
    const untilWarning = left - sessionLimits().warningLead;
    if (!left) {
      endCardSignIn();
      if (isTimedScreen(state)) expire();
    } else if (isInCardSection(state) && !isPaying(state)) {
      timer.current = setTimeout(look, untilWarning > 0 ? untilWarning : left);
    }
    const mustWarn = !!timer.current && untilWarning <= 0;
    // With a lead as long as the session, each touch would bring the next warning.
    if (mustWarn && !hasWarned) warn();
    hasWarned = mustWarn;
  }

  /** A touch, another screen or a yes. */
  function goOn() {
    const state = inFront();
    if (isInCardSection(state)) prolongCardSignIn(isPaying(state));
    look();
  }

  function warn() {
    const { t } = i18n;
    const end = () => {
      endCardSignIn();
      look();
    };
    const answerYes = () => (isSignedInToCard() ? goOn() : alert(t("credit_session_expired_alert")));
    alert(t("credit_session_expiration_warning_line_one"), t("credit_session_expiration_warning_line_two"), [
      { text: t("alert_button_no"), onPress: end },
      { text: t("alert_button_yes"), style: "cancel", onPress: answerYes },
    ]);
  }

  return {
    look,
    goOn,
    /** A burst of touches counts as one. */
    touch() {
      if (touched) return;
      goOn();
      touched = setTimeout(() => {
        touched = undefined;
        goOn();
      }, TOUCH_PAUSE);
    },
    stop() {
      for (const each of [timer.current, touched]) clearTimeout(each);
      timer.current = undefined;
      touched = undefined;
    },
  };
}
