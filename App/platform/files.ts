import { fetch } from "expo/fetch";
import { File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";
import type { Files } from "./files.types";

export const files: Files = {
  async download(url, name, { headers, timeLimit } = {}) {
    const late = new AbortController();
    const timer = timeLimit === undefined ? undefined : setTimeout(() => late.abort(), timeLimit);
    try {
      const response = await fetch(url, { headers, signal: late.signal });
      // Names are made from delivered texts: they mustn't lead to another folder.
      const file = new File(Paths.document, name.replace(/[/\\]/g, "-"));
      await file.write(await response.bytes());
      return { uri: file.uri, status: response.status, headers: Object.fromEntries(response.headers) };
    } finally {
      clearTimeout(timer);
    }
  },
  share: (uri, { name, type }) => shareAsync(uri, { mimeType: type, dialogTitle: name }),
  async remove(uri) {
    new File(uri).delete();
  },
};
