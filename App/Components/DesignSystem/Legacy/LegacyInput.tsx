import { typedText } from "@lib/pure/text/typedText";
import { textField } from "@platform/textField";
import { Colors } from "@themes";
import { type ComponentRef, type ReactNode, type Ref, useEffect, useEffectEvent, useState } from "react";
import {
  type StyleProp,
  Text,
  TextInput,
  type TextInputProps,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { inputStyles as styles } from "./inputStyles";

/** The part of a form's state that a field needs. */
export type FormProps = {
  values: object;
  errors: object;
  touched: object;
  setFieldTouched: (name: string) => unknown;
  setFieldValue: (name: string, value: unknown) => unknown;
};

export type LegacyInputProps = Omit<TextInputProps, "value" | "defaultValue"> & {
  ref?: Ref<ComponentRef<typeof TextInput>>;
  formProps: FormProps;
  /** The field's key in the form. */
  name: string;
  /** Shown in place of the form's value, which typing still changes. */
  value?: string;
  label?: string;
  required?: boolean;
  /** Shown under the field while it has no error. */
  info?: string;
  type?: string;
  phoneCode?: string;
  /** A value chosen elsewhere: the field takes it over whenever it changes. */
  valueState?: unknown;
  /** Keeps the error's room while there is none. */
  errorSpaceVisible?: boolean;
  rightIcon?: ReactNode;
  rightIconContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  errorProps?: TextProps;
};

const read = (record: object, name: string) => String((record as Record<string, unknown>)[name] ?? "");

/** The field's value in the form. */
export const textOf = ({ values }: FormProps, name: string) => read(values, name);

/** Empty as long as the field wasn't left. */
export const errorOf = ({ touched, errors }: FormProps, name: string) =>
  (touched as Record<string, unknown>)[name] ? read(errors, name) : "";

const PhonePrefix = ({ code }: { code: string }) => (
  <View style={styles.phone}>
    <View style={styles.phoneCode}>
      <Text style={styles.face}>{code}</Text>
    </View>
    <View style={styles.phoneLine} />
  </View>
);

const Label = ({ text, required }: { text: string; required: boolean }) => (
  <View style={styles.labelRow}>
    <Text style={styles.label}>
      {text}
      {required && <Text style={styles.required}> *</Text>}
    </Text>
  </View>
);

/** A field of older forms, bound to the form by its name. New screens take the design system's own. */
export function LegacyInput({
  formProps,
  name,
  value,
  label,
  required = false,
  info,
  type = "default",
  phoneCode,
  valueState,
  onChangeText,
  onFocus,
  onBlur,
  errorSpaceVisible = false,
  rightIcon,
  rightIconContainerStyle,
  containerStyle,
  inputContainerStyle,
  inputStyle,
  errorProps,
  testID,
  style,
  autoComplete,
  ...input
}: LegacyInputProps) {
  const { setFieldTouched, setFieldValue } = formProps;
  const [isFocused, setIsFocused] = useState(false);
  const error = errorOf(formProps, name);
  const state = error ? styles.rowWithError : isFocused && styles.rowFocused;

  const takeOver = useEffectEvent((value: unknown) => void setFieldValue(name, value));
  useEffect(() => {
    if (valueState !== undefined) takeOver(valueState);
  }, [valueState]);

  return (
    <View style={[styles.container, containerStyle]}>
      {!!label && <Label text={label} required={required} />}
      <View style={[styles.row, inputContainerStyle, state]}>
        {type === "phone" && <PhonePrefix code={phoneCode || "+1"} />}
        <TextInput
          accessibilityLabel={label}
          aria-required={required}
          aria-invalid={!!error}
          placeholderTextColor={Colors.grey}
          {...input}
          autoComplete={textField.autoComplete(autoComplete)}
          testID={testID}
          value={value ?? textOf(formProps, name)}
          onChangeText={(reported) => {
            const text = typedText(reported, input);
            // Filled in by the system, which never leaves the field.
            if (!isFocused) setFieldTouched(name);
            setFieldValue(name, text);
            onChangeText?.(text);
          }}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            setFieldTouched(name);
            onBlur?.(event);
          }}
          style={[styles.input, !input.secureTextEntry && styles.face, inputStyle, style]}
        />
        {!!rightIcon && <View style={[styles.rightIcon, rightIconContainerStyle]}>{rightIcon}</View>}
      </View>
      {(!!error || errorSpaceVisible) && (
        <Text
          role={error ? "alert" : undefined}
          testID={testID && `${testID}-error-message`}
          {...errorProps}
          style={[styles.error, errorProps?.style]}
        >
          {error}
        </Text>
      )}
      {!!info && !error && <Text style={styles.info}>{info}</Text>}
    </View>
  );
}
