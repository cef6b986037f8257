import { decodeEscapes } from "@lib/pure/text/decodeEscapes";
import { Linking } from "react-native";

/** Opens it in the app that it belongs to, or else where its writer wants it then. Fails when neither is there. */
export async function openAddress(url: string) {
  const { address, fallback } = readIntent(url);
  try {
    return await Linking.openURL(address);
  } catch (error) {
    if (!fallback) throw error;
    return Linking.openURL(fallback);
  }
}

/** Banks and chats write their links so for Android's browsers. The system itself knows the app's own form alone. */
function readIntent(url: string): { address: string; fallback?: string } {
  const [, target, fields = ""] = /^intent:(.*?)#Intent(;.*)$/i.exec(url) ?? [];
  const field = (name: string) => fields.split(`;${name}=`)[1]?.split(";")[0];
  const scheme = field("scheme");
  const fallback = decodeEscapes(field("S.browser_fallback_url") ?? "");
  return {
    address: scheme ? `${scheme}:${target}` : url,
    fallback: /^https?:/i.test(fallback) ? fallback : undefined,
  };
}
