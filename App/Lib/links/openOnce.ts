import { Linking } from "react-native";

const DOUBLE_TAP_MS = 400;

let last = { url: "", time: 0 };

/** Opens it outside the app. Of two quick presses the second is for the app that the first has opened. */
export async function openOnce(url: string) {
  const time = Date.now();
  const isRepeated = url === last.url && time - last.time < DOUBLE_TAP_MS;
  last = { url, time };
  if (!isRepeated) await Linking.openURL(url);
}
