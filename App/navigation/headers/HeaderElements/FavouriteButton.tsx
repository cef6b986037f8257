/*
 * Puts a heart in a `HeaderAction` and passes the other props on; `name` and `className` come
 * after them, so a caller can't replace either.
 */
import { HeaderAction, type HeaderActionProps } from "@components/DesignSystem/HeaderButton/HeaderAction";
import { Icons } from "@themes";
import { useTranslation } from "react-i18next";

export function FavouriteButton({ tintColor, ...props }: HeaderActionProps) {
  const { t } = useTranslation();
  return (
    <HeaderAction {...props} name={t("favorites")} className="mr-4">
      <Icons.Heart width={26} height={26} color={tintColor} />
    </HeaderAction>
  );
}
