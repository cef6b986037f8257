import { tailwind } from "@lib/pure/tailwind";
import { Metrics } from "@themes/Metrics";
import { ScrollView, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { EmptyImage } from "./EmptyImage";
import { EmptyWarning } from "./EmptyWarning";

/** A book without addresses, and how the first one is added. */
export const EmptyState = () => (
  <ScrollView showsVerticalScrollIndicator={false}>
    <View style={[tailwind`items-center justify-center`, { minHeight: Metrics.screenHeight / 2 }]}>
      <EmptyImage />
      <Text fontWeight="medium" className="mb-2 mt-6 text-center text-base">
        You haven’t add any address
      </Text>
      <Text className="text-center">Start add your first address</Text>
      <Text className="text-center">
        by tap “<Text className="text-[13px] text-pink">+</Text>” above
      </Text>
    </View>
    <EmptyWarning />
  </ScrollView>
);
