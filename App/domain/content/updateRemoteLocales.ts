import AppConfig from "@config/appConfig";
import { record, type Shaped, tableOf, text } from "@lib/shapes";
import i18n from "@locales/i18n";
import { localTranslations } from "@locales/localTranslations";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { Platform } from "react-native";
import { remote } from "../clients/remote";

const texts = record({ resources: tableOf(tableOf(text)) });
type Resources = Shaped<typeof texts>["resources"];

/** Installs the content server's texts. The app's own are there anyway, wherever these have none. */
export async function updateRemoteLocales({ onFinished }: { onFinished?: () => void }) {
  const delivered = AppConfig.useLocalTranslation ? undefined : await loadResources().catch(() => undefined);
  const languages = languagesOf(delivered ?? localTranslations.resources);
  setAsyncStorageItem(AsyncStorageKeys.supportedLanguages, languages);
  if (delivered) {
    for (const language of languages) {
      i18n.addResourceBundle(language, "translation", delivered[language], true, true);
    }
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
