import type { Files } from "./files.types";
import { inTime } from "./inTime";
import { DOUBLE_TAP_MS } from "./secondTap";

/** The browser keeps downloads for us until the page closes or they are removed. */
const kept = new Set<string>();

export const files: Files = {
  download: (url, _name, { headers, timeLimit }) =>
    inTime(timeLimit, async (signal) => {
      const response = await fetch(url, { headers, signal });
      const uri = URL.createObjectURL(await response.blob());
      kept.add(uri);
      return { uri, status: response.status, headers: Object.fromEntries(response.headers) };
    }),
  async share(uri, { name, type }) {
    const file = new File([await (await fetch(uri)).blob()], name, { type });
    if (!navigator.canShare?.({ files: [file] })) {
      save(file);
      // No sheet covers the button, and the second of two quick taps may have begun before this was done.
      await new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP_MS));
      return "shared";
    }
    try {
      await navigator.share({ files: [file] });
      return "shared";
    } catch (error) {
      if ((error as Error).name === "AbortError") return "dismissed";
      throw error;
    }
  },
  async remove(uri) {
    URL.revokeObjectURL(uri);
    kept.delete(uri);
  },
  async clear() {
    for (const uri of kept) URL.revokeObjectURL(uri);
    kept.clear();
  },
};

function save(file: File) {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  // The browser reads it after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
