import { openWork } from "@platform/openWork";
import { AsyncStorageKeys } from "@storage";
import { Platform } from "react-native";
import { clearQueryCache } from "../queryClient";
import { leaveSession } from "./storedSession";

const isSignedIn = (isGuest: string | null) => isGuest === "false";

function startAnew() {
  clearQueryCache(); // who leaves a page writes what it still knows
  location.reload();
}

/** When another page of the browser signs somebody in or out, all that this one shows and knows is the former user's. */
if (Platform.OS === "web") {
  window.addEventListener("storage", ({ key, oldValue, newValue }) => {
    if (!key?.endsWith(AsyncStorageKeys.isGuest) || isSignedIn(oldValue) === isSignedIn(newValue)) return;
    leaveSession(); // new tokens on their way to the former user would take the place of the next one's
    // A guest who signs in is still the same person. A customer's form or payment would go on as the next one's; only
    // of a charge under way the browser asks first.
    if (isSignedIn(oldValue)) startAnew();
    openWork.whenDone(startAnew);
  });
}
