/*
 * Replaces the browser's object URLs and fetch, so that a list shows when a download is released.
 */
import { clearStoredData } from "@domain/session";
import { files } from "@platform/files";
import { forgetDownloads } from "./forgetDownloads";

test("a statement goes with the session of its reader", async () => {
  const removed: string[] = [];
  URL.createObjectURL = () => "blob:statement";
  URL.revokeObjectURL = (uri) => removed.push(uri);
  globalThis.fetch = async () => new Response("%PDF");
  forgetDownloads();
  await files.download("https://shop.example/junio", "junio.pdf", { timeLimit: 1000 });
  // Neither the clearing at the start nor the download itself has released this file.
  expect(removed).toEqual([]);
  await clearStoredData();
  expect(removed).toEqual(["blob:statement"]);
});
