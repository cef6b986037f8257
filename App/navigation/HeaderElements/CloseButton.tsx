/*
 * Draws the close icon of a header as a pressable labelled with the translated `_close`. It closes
 * nothing itself: the press goes to the caller's `onPress`. The right margin is there unless
 * `disableSpaceRight` is set.
 */
import { tailwind } from "@lib/tailwind";
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes";
import { useTranslation } from "react-i18next";
import type { PressableProps } from "react-native";
import { HeaderPressable } from "./HeaderPressable";

type CloseButtonProps = {
  onPress?: PressableProps["onPress"];
  disableSpaceRight?: boolean;
  testId?: string;
};

export function CloseButton({ onPress, disableSpaceRight = false, testId }: CloseButtonProps) {
  const { t } = useTranslation();
  return (
    <HeaderPressable
      accessibilityLabel={t("_close")}
      {...testProperties(testId)}
      onPress={onPress}
      style={tailwind.style(!disableSpaceRight && "mr-4")}
    >
      <Icons.CloseSmall color="#181818" />
    </HeaderPressable>
  );
}
