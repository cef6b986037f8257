import en from "./en.json";
import es from "./es.json";

/** The app's own texts, for a start without the content server. */
export const localTranslations = { resources: { en, es } };
