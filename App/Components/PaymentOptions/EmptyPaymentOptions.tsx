import { tailwind } from "@lib/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

export const EmptyPaymentOptions = () => (
  <View style={tailwind`grow items-center justify-center pb-24`}>
    <Icons.AddCard width={84} height={84} color={Colors.gray5} style={{ marginBottom: 50 }} />
    <Text className="text-center">You haven't add any payment</Text>
    <Text className="text-center">Start add your first payment method by</Text>
    <Text className="text-center">
      tap “
      <Text fontWeight="bold" className="text-pink">
        +
      </Text>
      ” above
    </Text>
  </View>
);
