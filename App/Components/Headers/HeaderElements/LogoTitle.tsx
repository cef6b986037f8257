/*
 * Shows the logo in a header, as a button if the caller gives a press handler and as a plain
 * picture if not.
 */
import { Icons } from "@themes";
import type { PressableProps } from "react-native";
import { View } from "react-native";
import { HeaderPressable } from "../../DesignSystem/HeaderButton/HeaderPressable";

const logo = <Icons.LogoMonogram width={40} height={30} color="#181818" />;

export function LogoTitle({ onClick }: { onClick?: PressableProps["onPress"] }) {
  // Without a handler a screen reader should hear an image, not a button.
  if (!onClick) {
    return (
      <View role="img" accessibilityLabel="Marvosa">
        {logo}
      </View>
    );
  }
  return (
    <HeaderPressable accessibilityLabel="Marvosa" onPress={onClick}>
      {logo}
    </HeaderPressable>
  );
}
