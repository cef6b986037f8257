/*
 * Draws a heart inside a header action with a right margin. Name and margin follow the spread, so
 * they override the caller's.
 */
import { Icons } from "@themes";
import { useTranslation } from "react-i18next";
import { HeaderAction, type HeaderActionProps } from "../../DesignSystem/HeaderButton/HeaderAction";

export function FavouriteButton({ tintColor, ...props }: HeaderActionProps) {
  const { t } = useTranslation();
  return (
    <HeaderAction {...props} name={t("favorites")} className="mr-4">
      <Icons.Heart width={26} height={26} color={tintColor} />
    </HeaderAction>
  );
}
