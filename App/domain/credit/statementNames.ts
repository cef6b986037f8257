/*
 * Names a statement's PDF in the app's language and turns such a file name into a screen title.
 */
import { splitWords } from "@lib/pure/text/splitWords";
import i18n from "@locales/i18n";

/** `month` is "01" to "12". */
export function generatePDFStatementFileName(month: string, year: string) {
  // Date counts months from 0, so "09" becomes 8, which is September.
  const firstDay = new Date(2000, Number.parseInt(month, 10) - 1, 1);
  const monthName = firstDay.toLocaleDateString(i18n.language, { month: "long" });
  return i18n.t("credit.resume.cardStatementPdfFileName", { month: monthName, year });
}

export const getScreenNameFromPDFStatementFileName = (fileName: string) =>
  splitWords(fileName.replace(".pdf", ""))
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(" ");
