import { Linking } from "react-native";

/** A push may have started the app long before: nobody who follows links has loaded yet, and the system tells once. */
let early: string | undefined;
const listening = Linking.addEventListener("url", ({ url }) => {
  early = url;
});

/** The link that opened the app. Whoever asks hears of later ones by themselves. */
export async function openingLink() {
  listening.remove();
  const link = early;
  early = undefined; // Android can open the app anew in the same run
  return link ?? Linking.getInitialURL();
}
