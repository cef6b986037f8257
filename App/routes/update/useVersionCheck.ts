import { getRemoteConfigValue } from "@config/remoteConfig";
import { useUpdateNotificationScreenRemote } from "@domain/content";
import { ToastHelper } from "@lib/ToastHelper";
import { openWork } from "@platform/openWork";
import { type NavigationAction, StackActions } from "@react-navigation/native";
import { setAsyncStorageItem, TimeoutKeys } from "@storage";
import { useEffect, useEffectEvent, useRef } from "react";
import { Routes } from "../RootNavigation";
import { reasonNotToNotify } from "./reasonNotToNotify";
import { useNeedUpdate } from "./useNeedUpdate";

type Navigation = { dispatch(action: NavigationAction): void };

/** The check for a new version in the app store. Its notice covers what a link has opened, but no payment or form. */
export function useVersionCheck() {
  const { data: update, isPending: isLookingUp } = useNeedUpdate();
  const { configuration, isPending: isLoadingNotes } = useUpdateNotificationScreenRemote();
  const isLoading = isLookingUp || isLoadingNotes;
  const waiting = useRef<Navigation>(null);

  const check = (navigation: Navigation) => {
    if (isLoading) {
      waiting.current = navigation;
      return;
    }
    openWork.whenDone(() => {
      const reason = reasonNotToNotify(update, configuration);
      if (reason) {
        if (getRemoteConfigValue("SHOW_IN_APP_REVIEW_LOGS")) ToastHelper.debug(reason);
        return;
      }
      setAsyncStorageItem(TimeoutKeys.lastTimeUpdateNotificationShown, Date.now());
      navigation.dispatch(StackActions.push(Routes.UpdateNotification));
    });
  };

  // A check that came too early is made up for once, when everything is there.
  const checkAgain = useEffectEvent(check);
  useEffect(() => {
    if (isLoading || !waiting.current) return;
    checkAgain(waiting.current);
    waiting.current = null;
  }, [isLoading]);

  return check;
}
