import { getRemoteConfigValue } from "@config/remoteConfig";
import { useUpdateNotificationScreenRemote } from "@domain/content";
import { ToastHelper } from "@lib/ToastHelper";
import { type NavigationAction, StackActions } from "@react-navigation/native";
import { setAsyncStorageItem, TimeoutKeys } from "@storage";
import { useEffect, useEffectEvent, useRef } from "react";
import { Routes } from "../RootNavigation";
import { reasonNotToNotify } from "./reasonNotToNotify";
import { useNeedUpdate } from "./useNeedUpdate";

type Navigation = { dispatch(action: NavigationAction): void };
type Opening = (name: string) => NavigationAction;

/** The check for a new version in the app store: shows the notice in place of the screen in front. */
export function useVersionCheck() {
  const { data: update, isPending: isLookingUp } = useNeedUpdate();
  const { configuration, isPending: isLoadingNotes } = useUpdateNotificationScreenRemote();
  const isLoading = isLookingUp || isLoadingNotes;
  const waiting = useRef<Navigation>(null);

  const check = (navigation: Navigation, open: Opening = StackActions.replace) => {
    if (isLoading) {
      waiting.current = navigation;
      return;
    }
    const reason = reasonNotToNotify(update, configuration);
    if (reason) {
      if (getRemoteConfigValue("SHOW_IN_APP_REVIEW_LOGS")) ToastHelper.debug(reason);
      return;
    }
    setAsyncStorageItem(TimeoutKeys.lastTimeUpdateNotificationShown, Date.now());
    navigation.dispatch(open(Routes.UpdateNotification));
  };

  // A check that came too early is made up for once, when everything is there. By then the user may be in the middle
  // of something, a payment even: the notice lies over it.
  const checkAgain = useEffectEvent((navigation: Navigation) => check(navigation, StackActions.push));
  useEffect(() => {
    if (isLoading || !waiting.current) return;
    checkAgain(waiting.current);
    waiting.current = null;
  }, [isLoading]);

  return check;
}
