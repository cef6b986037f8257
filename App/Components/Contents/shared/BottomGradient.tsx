import { testProperties } from "@lib/testProperties";
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

const shade = ["rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 0.8)"] as const;

/** Darkens a picture towards its lower edge, where white texts stand. */
export const BottomGradient = ({ testID }: { testID?: string }) => (
  <LinearGradient
    colors={shade}
    pointerEvents="none"
    style={StyleSheet.absoluteFill}
    {...testProperties(testID)}
  />
);
