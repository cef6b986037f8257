import AppConfig from "@config/appConfig";
import { delay } from "@lib/pure/promises";
import { anything, json, record, tableOf, text } from "@lib/pure/shapes";
import i18n from "@locales/i18n";
import { localTranslations } from "@locales/localTranslations";
import { AsyncStorageKeys, getAsyncStorageItem, setAsyncStorageItem } from "@storage";
import { Platform } from "react-native";
import { remote } from "../clients/remote";

const texts = record({ resources: tableOf(tableOf(text)) });

const KEPT = "remote-texts";
/** A first start goes on with the app's own texts then. */
const LONGEST_WAIT = 2000;

/**
 * Installs the texts of the last start, and the content server's when they come. The app's own are there anyway,
 * wherever these have none. `onFinished` hears when the screens can be drawn.
 */
export async function updateRemoteLocales({ onFinished }: { onFinished?: () => void }) {
  const answer = loadTexts().catch(() => undefined);
  const patience = delay(LONGEST_WAIT);
  const kept = getAsyncStorageItem(KEPT);
  const isKnown = Boolean(kept) && install(kept);

  const update = answer.then((delivered) => {
    if (isKnown && delivered === kept) return;
    if (install(delivered)) setAsyncStorageItem(KEPT, delivered ?? "");
    else if (!isKnown) setLanguages(localTranslations.resources);
  });
  if (!isKnown) await Promise.race([update, patience]);
  onFinished?.();
  await update;
}

/** False for what can't be read. */
function install(answer: string | null | undefined) {
  const content = json(anything)(answer === "" ? "{}" : answer);
  if (content === undefined) return false;
  const { resources = {} } = texts(content) ?? {};
  for (const language of setLanguages(resources)) {
    // A flat table of our own: merging it in depth, and a copy before, would cost more than reading it.
    i18n.addResourceBundle(language, "translation", resources[language], false, true, { skipCopy: true });
  }
  return true;
}

function setLanguages(resources: object) {
  const languages = Object.keys(resources).filter((name) => !name.includes("key"));
  setAsyncStorageItem(AsyncStorageKeys.supportedLanguages, languages);
  return languages;
}

async function loadTexts() {
  if (AppConfig.useLocalTranslation) return undefined;
  const { config } = await remote.getScreen({
    name: "Localization",
    version: AppConfig.getEnvironmentValues().remote.screens.Localization,
    platform: Platform.OS,
  });
  const field = config?.Localization;
  return field && (field.value || "");
}
