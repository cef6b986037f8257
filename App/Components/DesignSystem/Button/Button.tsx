import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useState } from "react";
import { Pressable, Text, View } from "react-native";
import type { ClassInput } from "twrnc";
import type { RenderIcon } from "../Icon/RenderIcon";
import { Loader } from "../Loader/Loader";
import { type ButtonVariant, looks } from "./looks";

export type { ButtonVariant };

export type ButtonProps = {
  title?: string;
  variant?: ButtonVariant;
  onPress?: () => void;
  leftIcon?: RenderIcon;
  rightIcon?: RenderIcon;
  disabled?: boolean;
  /** Shows the loader in place of the title, and takes no presses. */
  loading?: boolean;
  containerClassName?: ClassInput;
  titleClassName?: ClassInput;
  /** For a button that shows and hides something. */
  "aria-expanded"?: boolean;
  testID?: string;
};

function lookOf(variant: ButtonVariant, { disabled, loading, pressed }: Record<string, boolean>) {
  // The gold loader would not be seen on a gold button.
  if (loading) return looks[variant === "secondary" ? "primary" : variant].rest;
  const { rest, pressed: held, disabledBox } = looks[variant];
  if (disabled) return { box: disabledBox, title: "text-disabled-text" };
  return pressed ? held : rest;
}

export function Button({
  title,
  variant = "primary",
  onPress,
  leftIcon,
  rightIcon,
  disabled = false,
  loading = false,
  containerClassName,
  titleClassName,
  "aria-expanded": isExpanded,
  testID,
}: ButtonProps) {
  const [pressed, setPressed] = useState(false);
  const look = lookOf(variant, { disabled, loading, pressed });
  const { height, ...box } = tailwind.style(
    "h-12 flex-row items-center justify-center px-2 py-1",
    look.box,
    containerClassName,
  );
  const iconStyle = { color: tailwind.color(look.title) };

  return (
    <Pressable
      role="button"
      aria-busy={loading}
      aria-expanded={isExpanded}
      accessibilityLabel={title}
      {...testProperties(testID, true)}
      disabled={disabled || loading}
      onPress={() => onPress?.()}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      // Long titles and large system type need room to grow.
      style={{ minHeight: height as number, ...box }}
    >
      {loading ? (
        <Loader />
      ) : (
        <>
          {leftIcon && <View style={tailwind`mr-2`}>{leftIcon(iconStyle)}</View>}
          <Text
            style={tailwind.style(
              "shrink font-gotham-book text-sm uppercase",
              // Two lines are as wide as the button: centred, they would stand far from an icon.
              leftIcon ? "text-left" : "text-center",
              look.title,
              titleClassName,
            )}
          >
            {title}
          </Text>
          {rightIcon && <View style={tailwind`ml-2`}>{rightIcon(iconStyle)}</View>}
        </>
      )}
    </Pressable>
  );
}
