/*
 * Shows the whole sign-in screen for a customer without a session: a greeting, the card, a login
 * button, a guest button and the way to register. Values typed into the card stay in the form
 * state until the login button submits them, and reach `onLogin` once the rules pass. The guest
 * button and the register link bypass the form and call their owner directly.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors, Images } from "@themes";
import { Image, ScrollView, type TouchableOpacityProps } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { Button } from "../../DesignSystem/Legacy/Button";
import { Text, type TextProps } from "../../DesignSystem/Text/Text";
import { SignInCard, type SignInValues, useSignInForm } from "./SignInCard";
import { WelcomeFooter } from "./WelcomeFooter";

type UnauthenticatedAccountProps = {
  onLogin: (values: SignInValues) => void;
  onGuestLogin: TouchableOpacityProps["onPress"];
  onRegister: TextProps["onPress"];
};

/**
 * The column centres its children, which would otherwise shrink them to their content.
 */
const fullWidth = tailwind`w-full`;

/** Signs in, leads to a new account, or lets who has none go on as a guest. */
export function UnauthenticatedAccount({ onLogin, onGuestLogin, onRegister }: UnauthenticatedAccountProps) {
  // Held here because the card and the button are siblings that share one form.
  const { formProps, submitProps } = useSignInForm(onLogin);
  // With taps set to "handled", a press on a button counts at once while the keyboard is open,
  // instead of just closing it.
  return (
    <SafeAreaView style={tailwind`flex-1 bg-dark3`}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={tailwind`grow items-center gap-4 p-5`}
      >
        <Text role="heading" fontWeight="bold" className="text-center text-2xl text-white">
          WELCOME BACK
        </Text>
        <Image
          source={Images.img_login_illustration}
          resizeMode="contain"
          style={{ width: 220, height: 136 }}
        />
        <Text className="text-center text-white">
          {"Please Log in to see more privileges such as vouchers, discounts and free shipping. "}
        </Text>
        <SignInCard formProps={formProps} style={tailwind`rounded-xl`} />
        <Button title="LOG IN" containerStyle={fullWidth} {...submitProps} />
        <Text className="text-center text-white">Or</Text>
        <Button
          title="CHECKOUT AS GUEST"
          containerStyle={fullWidth}
          buttonStyle={{ backgroundColor: Colors.white }}
          titleStyle={{ color: Colors.black }}
          onPress={onGuestLogin}
        />
        <WelcomeFooter fontWeight="semibold" onRegister={onRegister} />
      </ScrollView>
    </SafeAreaView>
  );
}
