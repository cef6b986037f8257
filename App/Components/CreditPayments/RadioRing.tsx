/*
 * Draws a radio mark with nothing but a border: thick when selected, thin otherwise.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";

type RadioRingProps = { selected: boolean; disabled?: boolean };

/** Tells which row is chosen. */
export const RadioRing = ({ selected, disabled = false }: RadioRingProps) => (
  <View style={tailwind.style("h-5 w-5 rounded-full", ringLook(selected, disabled))} />
);

function ringLook(selected: boolean, disabled: boolean) {
  // Comes first, so a disabled row gets the grey ring even when selected.
  if (disabled) return "border border-gray10";
  return selected ? "border-4 border-black" : "border border-black";
}
