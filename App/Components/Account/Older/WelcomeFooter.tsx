import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Text, type TextProps } from "../../DesignSystem/Text/Text";

type WelcomeFooterProps = { onRegister: TextProps["onPress"]; fontWeight?: TextProps["fontWeight"] };

/** The way to a new account, in white: it needs a dark ground. */
export const WelcomeFooter = ({ onRegister, fontWeight = "bold" }: WelcomeFooterProps) => (
  <View style={tailwind`flex-row flex-wrap items-center justify-center`}>
    <Text className="text-white">{"Don't have an account? "}</Text>
    <Text fontWeight={fontWeight} className="py-3 text-white" onPress={onRegister}>
      Register here
    </Text>
  </View>
);
