import { tailwind } from "@lib/pure/tailwind";
import { Images } from "@themes/Images";
import { Image, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";
import { locationNotice } from "./locationNotice";

/** Why the shop asks for the location, on a light ground. */
export const EmptyWarning = () => (
  <View style={tailwind`flex-row items-center gap-3 rounded-lg bg-goldAlternative p-4`}>
    <Image source={Images.ic_warning_triangle} style={tailwind`h-6 w-6`} />
    <Text className="flex-1 text-xs">{locationNotice}</Text>
  </View>
);
