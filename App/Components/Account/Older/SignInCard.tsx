/*
 * Draws the email and password fields of a sign-in and supplies the form state behind them, as two
 * separate pieces. A screen calls the hook with its own login callback, hands `formProps` to the
 * card and puts `submitProps` on a button that it draws itself. Card and button must get theirs
 * from one and the same hook call, or the button would judge values that nobody types.
 */
import { tailwind } from "@lib/pure/tailwind";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { object, string } from "yup";
import { type FormProps, LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { LegacyPasswordInput } from "../../DesignSystem/Legacy/LegacyPasswordInput";
import { Text } from "../../DesignSystem/Text/Text";
import { useAccountForm } from "./useAccountForm";

export type SignInValues = { email: string; password: string };

const initialValues: SignInValues = { email: "", password: "" };

/**
 * Nothing is trimmed, so a password of one space passes. The email "ana" breaks the format rule,
 * while an empty one is told as required.
 */
const rules = object({
  email: string().email("Please fill in a valid email address").required("Email is required"),
  password: string().required("Password is required"),
});

export const useSignInForm = (onLogin: (values: SignInValues) => void) =>
  useAccountForm({ initialValues, rules, onSubmit: onLogin });

type SignInCardProps = {
  formProps: FormProps;
  onForgotPassword?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The fields of `useSignInForm`. */
export const SignInCard = ({ formProps, onForgotPassword, style }: SignInCardProps) => (
  <View style={[tailwind`w-full bg-white px-4 pt-4`, style]}>
    <LegacyInput
      formProps={formProps}
      name="email"
      placeholder="Email"
      accessibilityLabel="Email"
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="email"
    />
    <LegacyPasswordInput
      formProps={formProps}
      name="password"
      placeholder="Password"
      accessibilityLabel="Password"
      autoComplete="current-password"
    />
    <Text className="self-start pb-4 pt-2 text-pink" onPress={onForgotPassword}>
      Forgot password?
    </Text>
  </View>
);
