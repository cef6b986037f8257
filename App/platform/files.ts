import { fetch } from "expo/fetch";
import { File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";
import { Platform, Share } from "react-native";
import type { Files } from "./files.types";
import { inTime } from "./inTime";

export const files: Files = {
  download: (url, name, { headers, timeLimit }) =>
    inTime(timeLimit, async (signal) => {
      const response = await fetch(url, { headers, signal });
      const body = await response.bytes();
      // Names are made from delivered texts: they mustn't lead to another folder.
      const file = new File(Paths.cache, name.replace(/[/\\]/g, "-"));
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
    // Earlier versions of the app left theirs in the documents, for good.
    for (const entry of [Paths.cache, Paths.document].flatMap((folder) => folder.list())) {
      if (entry instanceof File && entry.extension === ".pdf") entry.delete();
    }
  },
};
