import { tailwind } from "@lib/tailwind";
import { View } from "react-native";

export const ItemSeparatorComponent = () => <View style={tailwind`h-px bg-gray15`} />;
