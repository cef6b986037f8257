/*
 * Draws a text field with a label, an underline, an optional icon and notes below. The caller owns
 * the text; the field itself remembers only whether it has the focus. Text and focus together
 * decide whether the label floats above the line or lies where the text would be, and with large
 * type the label moves out of the field altogether. What is typed into the platform's input is
 * tidied by `typedText` before it reaches `onChange`, while an input given by the caller reports
 * its text as it is.
 */
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import { typedText } from "@lib/pure/text/typedText";
import { platformOS } from "@lib/utils/platformOS";
import { textField } from "@platform/textField";
import { useTextScale } from "@platform/textScale";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { TailwindColors } from "@themes/tailwind";
import { type ElementType, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from "react";
import { TextInput as PlatformTextInput, type TextInputInstance, View } from "react-native";
import type { MaskInputProps } from "react-native-mask-input";
import Animated from "react-native-reanimated";
import type { ClassInput } from "twrnc";
import { Text } from "../Text/Text";
import { FieldNotes } from "./FieldNotes";
import { underline } from "./underline";
import { useFieldNames } from "./useFieldNames";
import { useFloatingLabel } from "./useFloatingLabel";
import { useLateFocus } from "./useLateFocus";

export type TextInputProps = {
  ref?: Ref<TextInputInstance>;
  /**
   * Without a text the label comes down as soon as the focus leaves, so a caller that ignores
   * `onChange` never sees it stay up.
   */
  value?: string;
  label?: string;
  helperText?: string;
  /**
   * An empty string counts as no error. In a disabled field the message is still shown below, but
   * label and underline keep their disabled colours.
   */
  error?: string;
  disabled?: boolean;
  /** Shows a dot behind the label. */
  required?: boolean;
  /** In place of the platform's input: a masked one, for example. */
  inputComponent?: ElementType;
  /** For the input itself. They win over what the field sets. */
  inputProps?: MaskInputProps;
  containerClassName?: ClassInput;
  /**
   * Goes to the box around the input, not to the input itself, whose own look comes from
   * `inputProps.style`.
   */
  inputClassName?: ClassInput;
  /** Opens the keyboard in capitals. */
  caps?: boolean;
  /**
   * Gets the text's colour, grey when disabled. With an icon both label and input leave room on
   * the right, so that long texts don't run under it.
   */
  rightIcon?: (style: { color: string }) => ReactNode;
  /** Called with all that the input reports: a masked one adds the text without its mask. */
  onChange?: (text: string, unmasked: string, obfuscated: string) => void;
  /**
   * Also called just before `onChange` when text arrives without the focus, so it may run before
   * the parent holds the new text.
   */
  onBlur?: () => void;
  onSubmitEditing?: MaskInputProps["onSubmitEditing"];
};

export function TextInput({
  ref,
  value,
  label,
  helperText,
  error,
  disabled = false,
  required = false,
  inputComponent: Input = PlatformTextInput,
  inputProps = {},
  containerClassName,
  inputClassName,
  caps = false,
  rightIcon,
  onChange,
  onBlur,
  onSubmitEditing,
}: TextInputProps) {
  // What remains in `ownInputProps` is spread last on the input. An `onFocus` or `onBlur` in there
  // replaces the field's own, and then `focused` no longer follows; a `style` replaces the whole
  // look. `autoFocus` is taken out so that the input doesn't grab the focus on mounting, ahead of
  // `useLateFocus`.
  const { autoFocus = false, secureTextEntry = false, autoComplete = "off", ...ownInputProps } = inputProps;
  const [focused, setFocused] = useState(false);
  // Heights grow with the type: at scale 1 the box is at least 8 + 32 = 40 high and the input 22 +
  // 22 = 44, at scale 1.5 they are 56 and 55.
  const textScale = useTextScale();
  // Chooses between two places for the label, above the box or floating in it. Both use the same
  // id, which is sound only because they are never drawn together.
  const isLarge = useLargeText();
  // The focus lifts the label even over an empty field, as the cursor and the placeholder need its
  // place.
  const isLifted = !!value || focused;
  const labelStyle = useFloatingLabel(isLifted, textScale);
  const { ids, inputNames } = useFieldNames({ label, helperText, error, disabled, required });

  const input = useRef<TextInputInstance>(null);
  // The caller's ref gets the input itself, so `focus()` and the like work directly. An
  // `inputComponent` must pass its ref on, or both this and the late focus find null.
  useImperativeHandle(ref, () => input.current as TextInputInstance);
  useLateFocus(input, autoFocus, 100);

  const color = TailwindColors[disabled ? "disabled-text" : "black"];
  // Disabled goes before error here, as it does in `underline`.
  const labelColor = error && !disabled ? TailwindColors["service-error"] : color;

  // Made once for the two places of the label, and drawn in one of them.
  const requiredDot = required && (
    <View style={tailwind`pt-0.5`}>
      <Icons.RequiredDot color={disabled ? color : Colors.accent} />
    </View>
  );

  return (
    <View style={tailwind.style(containerClassName)}>
      {isLarge && !!label && (
        // In the field there is only one line for it.
        <View style={tailwind`flex-row`}>
          <Text id={ids.label} className="mr-0.5 shrink text-xs" style={{ color: labelColor }}>
            {label}
          </Text>
          {requiredDot}
        </View>
      )}
      <View
        style={[
          tailwind.style("h-10 justify-end", inputClassName),
          isLarge ? styles.grown : { minHeight: 8 + 32 * textScale },
        ]}
      >
        {!isLarge && (
          <Animated.View
            {...textField.floatingLabel}
            style={[
              tailwind.style(
                "absolute bottom-[9px] left-0 z-10 flex-row",
                rightIcon ? "right-10" : "right-0",
              ),
              styles.untouchable,
              labelStyle.place,
            ]}
          >
            <Animated.Text
              id={ids.label}
              numberOfLines={isLifted ? 1 : 2}
              style={[tailwind`mr-0.5 shrink font-gotham-book`, { color: labelColor }, labelStyle.size]}
            >
              {label}
            </Animated.Text>
            {requiredDot}
          </Animated.View>
        )}
        <View
          style={tailwind.style("border-b", underline({ disabled, error, focused }), rightIcon && "pr-10")}
        >
          <Input
            ref={input}
            value={value}
            autoCapitalize={caps ? "characters" : "none"}
            autoComplete={textField.autoComplete(autoComplete)}
            autoCorrect={false}
            editable={!disabled}
            selectionColor={Colors.black}
            // The label stands there until the field has the focus.
            placeholderTextColor={
              label && !focused && !isLarge ? Colors.transparent : TailwindColors["disabled-text"]
            }
            secureTextEntry={secureTextEntry}
            onChangeText={(text: string, ...unmasked: [string, string]) => {
              // Filled in by the system, which never leaves the field.
              if (!focused) onBlur?.();
              // An input of its own knows what it takes.
              onChange?.(Input === PlatformTextInput ? typedText(text, inputProps) : text, ...unmasked);
            }}
            onFocus={() => setFocused(true)}
            onBlur={() => {
              // The label may come down from here on; it stays up if there is text.
              setFocused(false);
              onBlur?.();
            }}
            {...(onSubmitEditing && { onSubmitEditing })}
            {...inputNames}
            style={[
              styles.input,
              // The system's own type has better dots than the shop's.
              !secureTextEntry && styles.face,
              platformOS.isAndroid && styles.androidLine,
              { color, height: 22 + 22 * textScale },
            ]}
            {...ownInputProps}
          />
          {rightIcon && (
            <View testID="right-icon" accessible={false} style={tailwind`absolute bottom-[9px] right-0`}>
              {rightIcon({ color })}
            </View>
          )}
        </View>
      </View>
      <FieldNotes ids={ids} error={error} helperText={helperText} disabled={disabled} />
    </View>
  );
}

/**
 * The paddings of the input, 14 + 8, make up the fixed 22 of its height, and the rest is one line
 * of text at the current scale. Change them together. The font size of 14 is also the one the
 * resting label has. The label lets touches through, because it lies over the input and would
 * otherwise keep a tap from it.
 */
const styles = {
  untouchable: { pointerEvents: "none" },
  grown: { height: "auto" },
  // The room above and below the line of text belongs to the input, so that a finger finds it.
  input: {
    fontSize: 14,
    paddingTop: 14,
    paddingBottom: 8,
    paddingHorizontal: 0,
    outlineWidth: 0,
    outlineStyle: "solid",
  },
  face: { fontFamily: "GothamBook" },
  androidLine: { lineHeight: 22 },
} as const;
