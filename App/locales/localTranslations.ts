import en from "./en.json";
import es from "./es.json";

/** The app's own texts: each shows where the content server has none. A language loads when it is first read. */
export const localTranslations = {
  resources: {
    get en() {
      return en;
    },
    get es() {
      return es;
    },
  },
};
