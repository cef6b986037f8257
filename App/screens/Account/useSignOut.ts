/*
 * Returns a handler that asks for confirmation and ends the session after a yes. In the store-card
 * section it emits an event on the session's emitter; elsewhere it runs the logout mutation
 * directly.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { useLogoutMutation } from "@domain/session";
import { alert } from "@platform/alert";
import { useSessionActivityEmitter } from "@routes/session/SessionActivityContext";
import { AsyncStorageKeys, getAsyncStorageItemBoolean } from "@storage";
import { useTranslation } from "react-i18next";

/** Ends the session, when the user really wants that. */
export function useSignOut() {
  const { t } = useTranslation();
  const { mutate: logout } = useLogoutMutation();
  const cardSession = useSessionActivityEmitter();

  // Reads the section from storage at this moment, so a change since the last render counts.
  const signOut = () => {
    analyticsEvents.logInteraction("cerrar sesion", AnalyticsScreenNames.Account);
    // The card section has timers of its own to stop.
    if (getAsyncStorageItemBoolean(AsyncStorageKeys.isCredit)) cardSession.emit("stopTimerAndLogout");
    else void logout();
  };

  // Cancelling has no handler, so it changes and logs nothing.
  return () =>
    alert(t("signout_confirmation_line_one"), t("signout_confirmation_line_two"), [
      { text: t("_signOut"), style: "destructive", onPress: signOut },
      { text: t("_ignore"), style: "cancel" },
    ]);
}
