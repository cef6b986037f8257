/*
 * Checks file names and the titles made from them in Spanish and English, with the month's name as
 * each language writes it.
 */
import i18n from "@locales/i18n";
import { generatePDFStatementFileName, getScreenNameFromPDFStatementFileName } from "./statementNames";

test.each([
  ["es", "09", "2024", "estado-de-cuenta-septiembre-2024.pdf", "Estado De Cuenta Septiembre 2024"],
  ["es", "12", "2023", "estado-de-cuenta-diciembre-2023.pdf", "Estado De Cuenta Diciembre 2023"],
  ["en", "03", "2024", "statement-March-2024.pdf", "Statement March 2024"],
])("in %s the statement of %s/%s is %s", async (language, month, year, fileName, title) => {
  // Must finish first: the file name reads the current language when it is made.
  await i18n.changeLanguage(language);
  expect(generatePDFStatementFileName(month, year)).toBe(fileName);
  expect(getScreenNameFromPDFStatementFileName(fileName)).toBe(title);
});
