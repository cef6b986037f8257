import { tailwind } from "@lib/pure/tailwind";
import { type StyleProp, View, type ViewStyle } from "react-native";

/** The grip of a sheet. */
export const DragHandler = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[tailwind`h-[5px] w-[25px] rounded-[5px] bg-lightGray`, style]} />
);
