import { tailwind } from "@lib/tailwind";
import { testProperties } from "@lib/testProperties";
import { Metrics } from "@themes/Metrics";
import { Pressable, View } from "react-native";
import type { ClassInput } from "twrnc";
import type { RenderIcon } from "../Icon/RenderIcon";
import { PressMargin } from "../PressMargin/PressMargin";
import { Text } from "../Text/Text";

type LinkProps = {
  title?: string;
  onPress?: () => void;
  leftIcon?: RenderIcon;
  rightIcon?: RenderIcon;
  disabled?: boolean;
  size?: "default" | "big";
  containerClassName?: ClassInput;
  testID?: string;
};

const sizes = {
  default: { text: "text-xs", icon: 16, before: "mr-2", after: "ml-2" },
  big: { text: "text-sm", icon: 24, before: "mr-3", after: "ml-3" },
} as const;

function iconColour(disabled: boolean, pressed: boolean) {
  if (disabled) return "text-disabled-text";
  return pressed ? "text-gold" : "text-tabLabelSelectedText";
}

export function Link({
  title,
  onPress,
  leftIcon,
  rightIcon,
  disabled = false,
  size = "default",
  containerClassName,
  testID,
}: LinkProps) {
  const { text, icon, before, after } = sizes[size];
  return (
    <Pressable
      role="button"
      {...testProperties(testID)}
      disabled={disabled}
      hitSlop={Metrics.hitSlop}
      onPress={() => onPress?.()}
      style={tailwind.style("self-start", containerClassName)}
    >
      {({ pressed }) => {
        const held = pressed && !disabled;
        const iconStyle = { color: tailwind.color(iconColour(disabled, held)), width: icon, height: icon };
        return (
          <View style={tailwind`flex-row items-center`}>
            <PressMargin />
            {leftIcon && <View style={tailwind.style(before)}>{leftIcon(iconStyle)}</View>}
            <View
              style={tailwind.style("shrink border-b", held ? "border-gold" : "border-tabLabelSelectedText")}
            >
              <Text className={[text, disabled ? "text-disabled-text" : "text-tabLabelSelectedText"]}>
                {title}
              </Text>
            </View>
            {rightIcon && <View style={tailwind.style(after)}>{rightIcon(iconStyle)}</View>}
          </View>
        );
      }}
    </Pressable>
  );
}
