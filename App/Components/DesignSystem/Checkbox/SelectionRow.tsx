/*
 * Draws one pressable row for a checkbox or a radio button: a box with its mark, the label as
 * children and a message below. It keeps no state of its own; the caller passes checked and gets
 * the presses. The role is announced to assistive technology and also decides whether the box is
 * round.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useTextScale } from "@platform/textScale";
import type { ReactNode } from "react";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Pressable } from "../Pressable/Pressable";
import { Text } from "../Text/Text";

export type SelectionProps = {
  testID?: string;
  /** A function draws the label itself. */
  label?: string | (() => ReactNode);
  /** For a control whose words stand beside it. */
  "aria-label"?: string;
  /**
   * An empty string draws nothing, the same as no message.
   */
  message?: string;
  error?: boolean;
  required?: boolean;
  containerClassName?: ClassInput;
};

/**
 * Label and required are left out because the control turns them into children before the row is
 * drawn.
 */
type SelectionRowProps = Omit<SelectionProps, "label" | "required"> & {
  role: "checkbox" | "radio";
  checked: boolean;
  onPress: () => void;
  mark: ReactNode;
  children: ReactNode;
};

/**
 * Error outranks checked for the ground, yet a checked box still shows its mark on it.
 */
function boxLook(checked: boolean, error?: boolean) {
  if (error) return "bg-error";
  return checked ? "bg-black" : "border bg-white";
}

/** What a checkbox and a radio button have in common: a box, a label, a message, pressed as one. */
export function SelectionRow(props: SelectionRowProps) {
  const { role, checked, onPress, mark, children, testID, message, error, containerClassName } = props;
  // Larger system type moves the middle of the label's first line down, and the box follows: at a
  // scale of 1.5 by 10 * 0.5 = 5, at 1 by nothing.
  const textScale = useTextScale();
  return (
    <Pressable
      activeOpacity={1}
      accessibilityRole={role}
      aria-label={props["aria-label"]}
      aria-checked={checked}
      {...(error && { "aria-invalid": true })}
      {...testProperties(testID)}
      hitSlop={{ top: 12, bottom: 12 }}
      onPress={onPress}
      style={tailwind.style("flex-row", containerClassName)}
    >
      <View
        {...testProperties(testID && `${testID}-check-container`)}
        style={[
          tailwind.style(
            "mr-3 h-5 w-5 items-center justify-center",
            role === "radio" && "rounded-full",
            boxLook(checked, error),
          ),
          { marginTop: 10 * (textScale - 1) }, // level with the label's first line
        ]}
      >
        {checked && mark}
      </View>
      <View style={tailwind`flex-1`}>
        {children}
        {message ? (
          <Text testID={testID && `${testID}-message`} className={["py-1 text-xs", error && "text-error"]}>
            {message}
          </Text>
        ) : null}
      </View>
    </Pressable>
  );
}
