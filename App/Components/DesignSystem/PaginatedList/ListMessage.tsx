/*
 * Draws a centred title in capitals, with an optional grey subtitle below it, and serves both
 * empty lists and the last page.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Text } from "../Text/Text";

export const ListMessage = ({ title, subtitle }: { title: string; subtitle?: string }) => (
  <View style={tailwind`px-5 py-[60px]`}>
    <Text className="text-center text-sm uppercase">{title}</Text>
    {subtitle && <Text className="mt-6 text-center text-sm leading-[22px] text-gray15">{subtitle}</Text>}
  </View>
);
