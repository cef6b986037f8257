import AppConfig from "@config/appConfig";
import { record, type Shaped, tableOf, text } from "@lib/shapes";
import i18n from "@locales/i18n";
import { localTranslations } from "@locales/localTranslations";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { Platform } from "react-native";
import { remote } from "../clients/remote";

const texts = record({ resources: tableOf(tableOf(text)) });
type Resources = Shaped<typeof texts>["resources"];

/** Read only when needed: the tables are large. */
const shipped = (): Resources => localTranslations.resources;

/** Installs the content server's texts, or the app's own where there are none. */
export async function updateRemoteLocales({ onFinished }: { onFinished?: () => void }) {
  const resources = AppConfig.useLocalTranslation ? shipped() : await loadResources().catch(shipped);
  const languages = languagesOf(resources);
  setAsyncStorageItem(AsyncStorageKeys.supportedLanguages, languages);

  // A server that has no texts must not leave the screens with their keys.
  const installed = languages.length > 0 ? resources : shipped();
  for (const language of languagesOf(installed)) {
    i18n.addResourceBundle(language, "translation", installed[language], true, true);
  }
  onFinished?.();
}

const languagesOf = (resources: Resources) => Object.keys(resources).filter((name) => !name.includes("key"));

async function loadResources(): Promise<Resources> {
  const { config } = await remote.getScreen({
    name: "Localization",
    version: AppConfig.getEnvironmentValues().remote.screens.Localization,
    platform: Platform.OS,
  });
  const field = config?.Localization;
  if (!field) throw new Error("The content server sent no texts.");
  return texts(JSON.parse(field.value || "{}"))?.resources ?? {};
}
