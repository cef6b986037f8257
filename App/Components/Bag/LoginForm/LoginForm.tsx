/*
 * Formik keeps the two values, checks them against the schema and calls submit only when no rule
 * is broken. Each input gets the form's props and its own name, by which it finds its value and
 * message. The button starts the submit, and the caller can lay props of its own over it.
 */
import { Colors } from "@themes/Colors";
import { Fonts } from "@themes/Fonts";
import { Formik } from "formik";
import type { ComponentProps } from "react";
import { Keyboard, StyleSheet, Text, View } from "react-native";
import { object, string } from "yup";
import { Button } from "../../DesignSystem/Legacy/Button";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { LegacyPasswordInput } from "../../DesignSystem/Legacy/LegacyPasswordInput";
import { Pressable } from "../../DesignSystem/Pressable/Pressable";

export type LoginValues = { email: string; password: string };

type LoginFormProps = {
  onSubmit: (values: LoginValues) => void;
  onForgotPassword?: () => void;
  /** Laid over the button's own. */
  buttonSubmitProps?: ComponentProps<typeof Button>;
};

/**
 * Also the measure for `dirty`: typing something and erasing it again brings the form back to
 * untouched values and disables the button.
 */
const initialValues: LoginValues = { email: "", password: "" };

/**
 * An empty field breaks just the "required" rule, so it gets that message and not the one about a
 * valid email. Nothing is trimmed: a password of one space passes.
 */
const validationSchema = object({
  email: string().email("Email must be a valid email").required("Email is required"),
  password: string().required("Password is required"),
});

/** Asks for an e-mail address and a password; what they are good for is the caller's to find out. */
export function LoginForm({ onSubmit, onForgotPassword, buttonSubmitProps }: LoginFormProps) {
  // The values go out before the keyboard is dismissed. Nothing is returned, so Formik does not
  // wait for work that onSubmit starts.
  const submit = (values: LoginValues) => {
    onSubmit(values);
    Keyboard.dismiss();
  };

  // Before the first change no rule has been checked and isValid is true, so it is `dirty` that
  // keeps the button disabled. The caller's props come last: with `disabled: false` an empty form
  // can be submitted, which brings up the messages instead of calling onSubmit.
  return (
    <Formik initialValues={initialValues} validationSchema={validationSchema} onSubmit={submit}>
      {(formProps) => (
        <View>
          <LegacyInput
            formProps={formProps}
            name="email"
            label="Email"
            required
            placeholder="Enter email"
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            containerStyle={styles.email}
            inputContainerStyle={styles.box}
          />
          <LegacyPasswordInput
            formProps={formProps}
            name="password"
            label="Password"
            required
            placeholder="Enter password"
            autoComplete="current-password"
            containerStyle={styles.password}
            inputContainerStyle={styles.box}
          />
          <Pressable testID="forgot-pass-button" onPress={onForgotPassword} style={styles.forgot}>
            <Text style={styles.forgotText}>Forgot Password?</Text>
          </Pressable>
          <Button
            title="LOGIN"
            testID="login-bag-button"
            onPress={() => formProps.submitForm()}
            disabled={!formProps.isValid || !formProps.dirty}
            {...buttonSubmitProps}
          />
        </View>
      )}
    </Formik>
  );
}

/**
 * alignSelf keeps the pressable area of the forgotten password as narrow as its text.
 */
const styles = StyleSheet.create({
  email: { marginBottom: 10 },
  password: { marginBottom: 0 },
  box: { height: 51, borderWidth: 1 },
  forgot: { alignSelf: "flex-start", marginTop: 10, marginBottom: 40 },
  forgotText: { fontFamily: Fonts.type.gothamMedium, fontSize: 15, color: Colors.pink },
});
