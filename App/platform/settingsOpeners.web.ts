import type { SettingsOpener } from "./settingsOpeners.types";

/** A page can't open the browser's settings. */
async function refuse() {
  throw new Error("The browser's settings can't be opened");
}

export const AppSettingsOpener: SettingsOpener = { open: refuse };

export const NotificationSettingsOpener: SettingsOpener = {
  /** As long as the user hasn't decided, the browser itself asks. */
  async open() {
    if (typeof Notification === "undefined" || Notification.permission !== "default") return refuse();
    await Notification.requestPermission();
  },
};
