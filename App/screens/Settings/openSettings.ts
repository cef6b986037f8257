import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import type { SettingsOpener } from "@platform/settingsOpeners.types";

/** Opens them, or says where to look. */
export async function openSettings(opener: SettingsOpener) {
  try {
    await opener.open();
  } catch {
    ToastHelper.info(i18n.t("settings.elsewhere"));
  }
}
