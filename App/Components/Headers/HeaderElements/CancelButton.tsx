/*
 * Draws a cross with the word for cancel beside it. What a press does is left entirely to the
 * caller.
 */
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes";
import { useTranslation } from "react-i18next";
import type { PressableProps } from "react-native";
import { HeaderPressable } from "../../DesignSystem/HeaderButton/HeaderPressable";
import { Text } from "../../DesignSystem/Text/Text";

type CancelButtonProps = { onPress?: PressableProps["onPress"]; disableSpaceLeft?: boolean };

/**
 * The left margin is on by default; disableSpaceLeft takes it away.
 */
export function CancelButton({ onPress, disableSpaceLeft = false }: CancelButtonProps) {
  const { t } = useTranslation();
  // With large text the visible word is dropped and the cross stands alone; the accessibility
  // label still says it.
  const isLarge = useLargeText();
  return (
    <HeaderPressable
      accessibilityLabel={t("cancel")}
      onPress={onPress}
      style={tailwind.style("flex-row items-center", !disableSpaceLeft && "ml-4")}
    >
      <Icons.CloseSmall color="#181818" style={tailwind`mr-1`} />
      {!isLarge && <Text className="text-sm">{t("cancel")}</Text>}
    </HeaderPressable>
  );
}
