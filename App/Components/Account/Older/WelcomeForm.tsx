/*
 * Puts the greeting, a possible failure notice, the sign-in card and the login button into one
 * block, around a single form state. The owner does the signing in and reports back through
 * `loading` and `error`.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Images } from "@themes";
import { Image, View } from "react-native";
import { Button } from "../../DesignSystem/Legacy/Button";
import { Text } from "../../DesignSystem/Text/Text";
import { SignInCard, type SignInValues, useSignInForm } from "./SignInCard";
import { WelcomeHeader } from "./WelcomeHeader";

export type WelcomeFormProps = {
  onLogin: (values: SignInValues) => void;
  /**
   * Reached from two places: the link in the card and the one inside the failure notice.
   */
  onForgotPassword: () => void;
  /** The owner signs in. */
  loading?: boolean;
  /** Why the last sign-in failed. Only a text is shown. */
  error?: unknown;
};

export function WelcomeForm({ onLogin, onForgotPassword, loading, error }: WelcomeFormProps) {
  const { formProps, submitProps } = useSignInForm(onLogin);
  // An `Error` object or an empty text draws no notice. "Wrong password" reads "Wrong password or
  // try Forgot password?", where just the last two words can be pressed.
  return (
    <View style={tailwind`w-full gap-5`}>
      <WelcomeHeader />
      {typeof error === "string" && !!error && (
        <View role="alert" style={tailwind`flex-row items-center gap-3 rounded-[10px] bg-pink2 p-3`}>
          <Image source={Images.ic_warning} style={tailwind`h-6 w-6`} />
          <Text className="flex-1">
            {`${error} or try `}
            <Text className="text-darkBlue underline" onPress={onForgotPassword}>
              Forgot password?
            </Text>
          </Text>
        </View>
      )}
      <SignInCard
        formProps={formProps}
        onForgotPassword={onForgotPassword}
        style={tailwind`rounded-[10px]`}
      />
      <Button title="LOG IN" loading={loading} {...submitProps} />
    </View>
  );
}
