/*
 * Keeps the count of home presses in a ref, so that it lasts from one press to the next without a
 * render.
 */
import { getRemoteConfig } from "@config/remoteConfig";
import { ToastHelper } from "@lib/ToastHelper";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { useRef } from "react";

const SILENT = 8;
const ENOUGH = 15;

/** Many presses on the home tab, one after the other, open the developer menu where it is allowed. */
export function useDeveloperMenuTaps() {
  const taps = useRef(0);
  const navigation = useNavigation();

  return (tab: string, event: { preventDefault(): void }) => {
    if (!getRemoteConfig().SHOW_DEVELOPER_MENU) return;
    const before = taps.current;
    taps.current = tab === Routes.HomeNavigation ? before + 1 : 0;
    if (!taps.current) return;

    // Looks at the count before this press: the ninth press finds 8 and announces 7 more, the
    // fifteenth finds 14 and announces 1, and the sixteenth opens the menu.
    if (before >= SILENT) {
      ToastHelper.textOnly(`Click ${ENOUGH - before} more times to open developer menu`);
    }
    if (before >= ENOUGH) {
      // useTabPress returns on a prevented event, so this press doesn't also navigate to the home
      // tab.
      event.preventDefault();
      taps.current = 0;
      navigation.navigate(Routes.DeveloperMenu);
    }
  };
}
