/*
 * Turns the general choice sheet into one for languages: only title and options are set here, the
 * other props pass through.
 */
import { useTranslation } from "react-i18next";
import { type ChoiceProps, ChoiceSheet } from "./ChoiceSheet";

type LanguageSheetProps = ChoiceProps & { languages: readonly string[] };

export function LanguageSheet({ languages, ...choice }: LanguageSheetProps) {
  const { t } = useTranslation();
  return <ChoiceSheet {...choice} title={t("devMenu.language")} options={languages} />;
}
