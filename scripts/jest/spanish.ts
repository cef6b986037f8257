import i18n from "@locales/i18n";
import { localTranslations } from "@locales/localTranslations";

// The app as most shoppers have it: with all its texts, in Spanish.
i18n.addResourceBundle("es", "translation", localTranslations.resources.es);
void i18n.changeLanguage("es");
