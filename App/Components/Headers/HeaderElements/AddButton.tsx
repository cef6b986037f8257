/*
 * Draws a plus sign inside a header action and passes the caller's other props on. The translated
 * name follows the spread.
 */
import { Icons } from "@themes";
import { useTranslation } from "react-i18next";
import { HeaderAction, type HeaderActionProps } from "../../DesignSystem/HeaderButton/HeaderAction";

export function AddButton({ tintColor, ...props }: HeaderActionProps) {
  const { t } = useTranslation();
  return (
    <HeaderAction {...props} name={t("header.add")}>
      <Icons.Plus width={26} height={26} color={tintColor} />
    </HeaderAction>
  );
}
