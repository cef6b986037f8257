/*
 * Shows a fixed English notice in red, which takes no part in translation, with optional classes
 * for text and container.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

/** Both are classes, added to its own. */
type OutOfStockProps = { textStyle?: string; containerStyle?: string };

export const OutOfStock = ({ textStyle, containerStyle }: OutOfStockProps) => (
  <View style={tailwind.style(containerStyle)}>
    <Text className={["mb-0 text-red", textStyle]}>Out Of Stock</Text>
  </View>
);
