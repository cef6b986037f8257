/*
 * Makes the file name of a statement, and from such a name the title of its screen.
 */
import i18n from "@locales/i18n";
import { splitWords } from "../text/splitWords";

const NAME_KEY = "credit.resume.cardStatementPdfFileName";

/** `month` is "01" to "12". */
export function generatePDFStatementFileName(month: string, year: string) {
  // Months count from 0 here: "05" becomes 4, May. Day 1 exists in every month.
  const firstDay = new Date(2000, Number.parseInt(month, 10) - 1, 1);
  const monthName = firstDay.toLocaleDateString(i18n.language, { month: "long" });
  if (i18n.exists(NAME_KEY)) return i18n.t(NAME_KEY, { month: monthName, year });
  return `estado-de-cuenta-${monthName}-${year}.pdf`;
}

export const getScreenNameFromPDFStatementFileName = (fileName: string) =>
  splitWords(fileName.replace(".pdf", ""))
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(" ");
