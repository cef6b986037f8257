import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";

/** Greets who signs in, in white: it needs a dark ground. */
export const WelcomeHeader = () => (
  <View style={tailwind`items-center gap-3`}>
    <Text role="heading" fontWeight="bold" className="text-2xl text-white">
      WELCOME BACK
    </Text>
    <Text className="text-center text-white">
      {"Please Log in to see more previlages such as\nvouchers discounts and free shipping"}
    </Text>
  </View>
);
