/*
 * Header icon for sharing, with a default test id. It has no action of its own: what is shared is
 * up to onClick.
 */
import { useTranslation } from "react-i18next";
import type { PressableProps } from "react-native";
import { HeaderIcon, type HeaderIconProps } from "./HeaderIcon";

type ShareIconProps = HeaderIconProps & { onClick?: PressableProps["onPress"] };

export function ShareIcon({ onClick, testID = "header_share", ...props }: ShareIconProps) {
  const { t } = useTranslation();
  return (
    <HeaderIcon {...props} iconName="Share" name={t("header.share")} testID={testID} onPress={onClick} />
  );
}
