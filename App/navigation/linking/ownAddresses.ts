import { wayBack } from "@storage/wayBack";
import { Platform } from "react-native";

/** From the address of somebody who has left, a browser's "back" and its reload lead home. */
function skipFormer() {
  if ((history.state?.wayBack ?? wayBack()) !== wayBack()) history.replaceState(null, "", "/");
}

/** The navigation writes the history, and reads it when it starts and whenever the browser has moved in it. */
if (Platform.OS === "web") {
  for (const name of ["pushState", "replaceState"] as const) {
    const write = history[name].bind(history);
    history[name] = (state, ...address) => write(state && { ...state, wayBack: wayBack() }, ...address);
  }
  skipFormer();
  window.addEventListener("popstate", skipFormer);
}
