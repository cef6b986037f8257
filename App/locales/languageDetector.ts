import type { LanguageDetectorAsyncModule } from "i18next";

/** The shop speaks Spanish, whatever the phone's language. */
export const languageDetector = {
  type: "languageDetector",
  async: true,
  callbackApi: false,
  init() {},
  detect: () => Promise.resolve("es"),
  cacheUserLanguage() {},
} satisfies LanguageDetectorAsyncModule & { callbackApi: boolean };
