/*
 * Wraps the older form's input and keeps one piece of state: whether the password is shown. The
 * icon, the spoken label and the masking all follow from it, so they can't disagree.
 */
import { Icons } from "@themes/Icons";
import { useState } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";
import { LegacyInput, type LegacyInputProps } from "./LegacyInput";

/**
 * Both left-out props are worked out from the visibility state.
 */
type LegacyPasswordInputProps = Omit<LegacyInputProps, "secureTextEntry" | "rightIcon">;

/** A password of an older form, hidden until the eye at its end is pressed. */
export function LegacyPasswordInput(props: LegacyPasswordInputProps) {
  const [isVisible, setIsVisible] = useState(false);
  // The icon shows the present state while the label names the next action: a hidden password has
  // `EyeHidden` and "Show password".
  const Eye = isVisible ? Icons.Eye : Icons.EyeHidden;
  const name = (props.label || "password").toLowerCase();

  return (
    <LegacyInput
      autoCapitalize="none"
      {...props}
      secureTextEntry={!isVisible}
      rightIcon={
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${isVisible ? "Hide" : "Show"} ${name}`}
          onPress={() => setIsVisible(!isVisible)}
          style={styles.eye}
        >
          <Eye color="#737373" />
        </TouchableOpacity>
      }
    />
  );
}

const styles = StyleSheet.create({
  eye: { width: 44, height: 49, alignItems: "center", justifyContent: "center" },
});
