/** Opens a page of the system's settings. Rejects where the app can't do that. */
export type SettingsOpener = { open(): Promise<void> };
