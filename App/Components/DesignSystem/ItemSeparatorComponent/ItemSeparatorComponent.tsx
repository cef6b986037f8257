/*
 * Draws a grey line, one unit high, across its parent's width.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";

export const ItemSeparatorComponent = () => <View style={tailwind`h-px bg-gray15`} />;
