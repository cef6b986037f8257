/*
 * Decides whether a shopper may be asked for a store review, and asks. Both halves share the
 * stored time of the last prompt: requestReview writes it, and canRequestReview measures the wait
 * from it. requestReview checks nothing itself, so callers have to ask canRequestReview first.
 */
import { analyticsEvents } from "@analytics";
import { getRemoteConfigValue } from "@config/remoteConfig";
import { ToastHelper } from "@lib/ToastHelper";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { AsyncStorageKeys, getAsyncStorageNumber, setAsyncStorageItem } from "@storage";
import { formatISO } from "date-fns";
import { isAvailableAsync, requestReview } from "expo-store-review";

type Toast = "warning" | "success";

/** For those who try it out: shoppers don't see why they are asked for a review, or not. */
function explain(text: string, toast: Toast = "warning") {
  if (getRemoteConfigValue("SHOW_IN_APP_REVIEW_LOGS")) ToastHelper[toast](text);
}

/** The system's own prompt for a review in the app store. */
export const inAppReview = {
  async canRequestReview() {
    if (!getRemoteConfigValue("ENABLE_IN_APP_REVIEW")) {
      explain("In app review is disabled in remote config");
      return false;
    }
    // A failed check counts as no prompt on this device, so it can't reject the caller's promise.
    if (!(await isAvailableAsync().catch(() => false))) {
      explain("In app review is not available in device");
      return false;
    }
    const lastTime = getAsyncStorageNumber(AsyncStorageKeys.lastTimeReviewRequestShown);
    if (!lastTime) return true;

    const seconds = getRemoteConfigValue("SECONDS_TO_WAIT_BEFORE_NEXT_REVIEW_REQUEST") ?? 0;
    // Stored times are in milliseconds, the setting in seconds: a prompt at 1,000,000 with a wait
    // of 60 allows the next from 1,060,000 on, that moment included.
    const nextTime = lastTime + seconds * 1000;
    if (nextTime <= Date.now()) return true;
    explain(
      `Can't request review until ${formatISO(nextTime)}.
Last time review request shown was ${formatISO(lastTime)}.
Seconds to wait before next review request is ${seconds}`,
    );
    return false;
  },

  /** Never fails: what follows it matters more. */
  async requestReview() {
    explain("Requesting in app review", "success");
    try {
      // The time is stored only once this resolves, so a failed prompt starts no new wait.
      await requestReview();
      setAsyncStorageItem(AsyncStorageKeys.lastTimeReviewRequestShown, Date.now());
      void analyticsEvents.logInAppReviewSuccess();
    } catch (error) {
      notifyCrashMonitor(error);
      void analyticsEvents.logInAppReviewError(error);
    }
  },
};
