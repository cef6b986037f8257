import { fetch } from "expo/fetch";
import { File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";
import { Platform, Share } from "react-native";
import type { Files } from "./files.types";
import { inTime } from "./inTime";

/** Where each file came from. */
const sources = new Map<string, string>();

/** Two cards' statements for a month have one name, and whoever was given the first may read it after the second came. */
function placeFor(url: string, givenName: string) {
  const name = givenName.replace(/[/\\]/g, "-"); // made from delivered texts: it mustn't lead to another folder
  let place = name;
  for (let number = 2; (sources.get(place) ?? url) !== url; number++) {
    place = name.replace(/(\.\w+)?$/, `-${number}$1`);
  }
  sources.set(place, url);
  return new File(Paths.cache, place);
}

export const files: Files = {
  download: (url, name, { headers, timeLimit }) =>
    inTime(timeLimit, async (signal) => {
      const response = await fetch(url, { headers, signal });
      const body = await response.bytes();
      // A refusal may come later than the file that was asked for again, which somebody reads by then.
      const file = placeFor(url, response.status === 200 ? name : `refusal-${name}`);
      await file.write(body);
      return { uri: file.uri, status: response.status, headers: Object.fromEntries(response.headers) };
    }),
  async share(uri, { name, type }) {
    if (Platform.OS === "ios") {
      const { action } = await Share.share({ url: uri });
      return action === Share.dismissedAction ? "dismissed" : "shared";
    }
    // The other sheet shares texts only.
    await shareAsync(uri, { mimeType: type, dialogTitle: name });
    return "shared";
  },
  async remove(uri) {
    new File(uri).delete();
  },
  async clear() {
    sources.clear();
    // Earlier versions of the app left theirs in the documents, for good.
    for (const entry of [Paths.cache, Paths.document].flatMap((folder) => folder.list())) {
      if (entry instanceof File && entry.extension === ".pdf") entry.delete();
    }
  },
};
