/*
 * Shows the name of the route it is mounted under, read with useRoute, so one component can serve
 * several routes and still tell them apart. It has to be rendered by a navigator.
 */
import { Text } from "@components/DesignSystem";
import { tailwind } from "@lib/pure/tailwind";
import { useRoute } from "@react-navigation/native";
import { View } from "react-native";

/** Stands for a screen and shows its name. */
export function PlaceholderScreen() {
  const { name } = useRoute();
  return (
    <View style={tailwind`flex-1 items-center justify-center bg-white`}>
      <Text className="text-sm text-gray15">{name}</Text>
    </View>
  );
}
