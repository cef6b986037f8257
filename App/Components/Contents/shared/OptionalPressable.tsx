import type { ReactNode } from "react";
import { Pressable, type StyleProp, View, type ViewStyle } from "react-native";

type OptionalPressableProps = {
  onPress?: () => void;
  /** A button inside does the same: keyboards and screen readers stop at that one alone. */
  hasButton?: boolean;
  "aria-label"?: string;
  /** While pressed. */
  opacity?: number;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A box that can be pressed when there is something to do. */
export function OptionalPressable({
  onPress,
  hasButton,
  opacity = 0.95,
  style,
  ...props
}: OptionalPressableProps) {
  if (!onPress) return <View {...props} style={style} />;
  return (
    <Pressable
      {...props}
      {...(hasButton ? { accessible: false, tabIndex: -1 } : { role: "button" })}
      onPress={() => onPress()}
      style={({ pressed }) => [style, pressed && { opacity }]}
    />
  );
}
