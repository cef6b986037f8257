import en from "./en.json";
import es from "./es.json";

/** The app's own texts: each shows where the content server has none. */
export const localTranslations = { resources: { en, es } };
