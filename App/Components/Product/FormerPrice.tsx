import { useTranslation } from "react-i18next";
import { Platform } from "react-native";
import { Text, type TextProps } from "../DesignSystem/Text/Text";

type FormerPriceProps = Omit<TextProps, "children"> & { children?: string };

/** A price that no longer holds: crossed out for the eye, with "before" for the ear. */
export function FormerPrice({ className, children, ...props }: FormerPriceProps) {
  const { t } = useTranslation();
  const before = t("before");
  const isWeb = Platform.OS === "web";
  return (
    <Text
      accessibilityLabel={isWeb ? undefined : `${before} ${children}`}
      className={["line-through", ...[className].flat()]}
      {...props}
    >
      {/* Browsers pass over the label of a plain text. */}
      {isWeb && <Text className="absolute opacity-0">{before} </Text>}
      {children}
    </Text>
  );
}
