/*
 * Sets the title and the options for environments; value, onSave and the ref pass through to
 * ChoiceSheet as they came.
 */
import { useTranslation } from "react-i18next";
import { type ChoiceProps, ChoiceSheet } from "./ChoiceSheet";

type EnvironmentSheetProps = ChoiceProps & { environments: readonly string[] };

export function EnvironmentSheet({ environments, ...choice }: EnvironmentSheetProps) {
  const { t } = useTranslation();
  return <ChoiceSheet {...choice} title={t("devMenu.cmsEnvironment")} options={environments} />;
}
