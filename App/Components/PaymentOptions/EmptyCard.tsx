/*
 * Renders a short centred hint in three lines, the last of which points to the plus sign. The
 * colour can be chosen by the caller, to suit the background it stands on.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { type ColorValue, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

/** Tells how the first way to pay is added. */
export function EmptyCard({ color = Colors.whiteGray }: { color?: ColorValue }) {
  // Shared by the three lines; the plus sign nested in the last one asks for its own pink.
  const line = [{ color }, tailwind`text-center`];
  return (
    <View style={tailwind`grow items-center justify-center`}>
      <View style={tailwind`mt-[50px]`}>
        <Text className="mb-5 text-[15px]" style={line}>
          You haven't add any payment
        </Text>
        <Text className="text-[13px]" style={line}>
          Start add your first payment method by
        </Text>
        <Text className="text-[13px]" style={line}>
          tap “
          <Text fontWeight="bold" className="text-[13px] text-pink">
            +
          </Text>
          ” above
        </Text>
      </View>
    </View>
  );
}
