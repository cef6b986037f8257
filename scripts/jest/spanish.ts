import i18n from "@locales/i18n";

// The app as most shoppers have it, from the first line of a test on.
void i18n.changeLanguage("es");
