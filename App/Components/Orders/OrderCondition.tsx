/*
 * Shows an order's condition as white text on a coloured label, followed by an info icon.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

/**
 * Keys must match the condition to the letter, capitals and hyphen included.
 */
const colors = new Map([
  ["Processing", Colors.orange],
  ["In-Transit", Colors.skyBlue],
  ["Completed", Colors.green],
]);

/**
 * A missing or unlisted condition gets purple, so a new one still shows, with its text as it came.
 */
export const whichColor = (orderCondition?: string) => colors.get(orderCondition ?? "") ?? Colors.purple;

/** How far an order is, on a colour that tells the same. */
export function OrderCondition({ orderCondtion }: { orderCondtion?: string }) {
  return (
    <View style={tailwind`flex-row`}>
      <View
        style={[
          tailwind`mr-2.5 items-center self-center px-2.5 py-1`,
          { backgroundColor: whichColor(orderCondtion) },
        ]}
      >
        <Text fontWeight="medium" className="text-xxs text-white">
          {orderCondtion}
        </Text>
      </View>
      <Icons.CircleMoreInfo />
    </View>
  );
}
