import { openWork } from "@platform/openWork";
import { AsyncStorageKeys } from "@storage";
import { Platform } from "react-native";
import { clearQueryCache } from "../queryClient";
import { leaveSession } from "./storedSession";

const isSignedIn = (isGuest: string | null) => isGuest === "false";

/** When another page of the browser signs somebody in or out, all that this one shows and knows is the former user's. */
if (Platform.OS === "web") {
  window.addEventListener("storage", ({ key, oldValue, newValue }) => {
    if (!key?.endsWith(AsyncStorageKeys.isGuest) || isSignedIn(oldValue) === isSignedIn(newValue)) return;
    leaveSession(); // new tokens that are on their way would bring the former user back
    openWork.whenDone(() => {
      clearQueryCache(); // who leaves a page writes what it still knows
      location.reload();
    });
  });
}
