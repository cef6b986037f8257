/*
 * Fills the room it is given and centres its children both ways on a pale background.
 */
import { tailwind } from "@lib/pure/tailwind";
import type { PropsWithChildren } from "react";
import { View } from "react-native";

export function CenterView({ children }: PropsWithChildren) {
  return <View style={tailwind`flex-1 items-center justify-center bg-[#F5FCFF]`}>{children}</View>;
}
