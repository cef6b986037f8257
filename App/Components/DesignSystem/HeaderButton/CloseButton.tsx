/*
 * Draws a small close icon inside the shared header pressable and hands its presses to the caller.
 * The icon has no text, so its translated label is what a screen reader says.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes";
import { useTranslation } from "react-i18next";
import type { ColorValue, PressableProps } from "react-native";
import { HeaderPressable } from "./HeaderPressable";

type CloseButtonProps = {
  onPress?: PressableProps["onPress"];
  /**
   * Left out or false, the mr-4 margin stays on the right; true drops it.
   */
  disableSpaceRight?: boolean;
  tintColor?: ColorValue;
  testId?: string;
};

export function CloseButton(props: CloseButtonProps) {
  const { onPress, disableSpaceRight = false, tintColor = "#181818", testId } = props;
  const { t } = useTranslation();
  return (
    <HeaderPressable
      accessibilityLabel={t("_close")}
      {...testProperties(testId)}
      onPress={onPress}
      style={tailwind.style(!disableSpaceRight && "mr-4")}
    >
      <Icons.CloseSmall color={tintColor} />
    </HeaderPressable>
  );
}
