/*
 * Centres a large card icon above the hint on adding a payment, which is given black in place of
 * its default colour.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { View } from "react-native";
import { EmptyCard } from "./EmptyCard";

export const EmptyPaymentOptions = () => (
  <View style={tailwind`grow items-center justify-center pb-24`}>
    <Icons.AddCard width={84} height={84} color={Colors.gray5} />
    <View>
      <EmptyCard color={Colors.black} />
    </View>
  </View>
);
