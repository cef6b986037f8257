/*
 * Reads the preview preferences from one JSON entry in local storage.
 */
import type { ReadPreviewPreferences } from "./previewPreferences.types";

export const readPreviewPreferences: ReadPreviewPreferences = async () =>
  JSON.parse(localStorage.getItem("prefs.db") ?? "{}");
