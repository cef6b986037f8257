/*
 * Renders the link for adding a new address, with its translated title and plus icon fixed here;
 * the owner supplies the press handler and any extra container classes.
 */
import { Icons } from "@themes/Icons";
import { useTranslation } from "react-i18next";
import type { ClassInput } from "twrnc";
import { Link } from "../DesignSystem/Link/Link";

type Props = { onPress: () => void; containerClassName?: ClassInput };

export function AddAddressLink({ onPress, containerClassName }: Props) {
  const { t } = useTranslation();
  return (
    <Link
      size="big"
      title={t("addressBook.addNew")}
      leftIcon={(style) => <Icons.CirclePlusSolid style={style} />}
      onPress={onPress}
      containerClassName={containerClassName}
    />
  );
}
