import { tailwind } from "@lib/pure/tailwind";
import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";

/** What can be done with the address stands at the right. */
export const AddressHeading = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={tailwind`min-h-11 flex-row items-center justify-between`}>
    <Text role="heading" fontWeight="medium" className="shrink text-lg">
      {title}
    </Text>
    {children}
  </View>
);
