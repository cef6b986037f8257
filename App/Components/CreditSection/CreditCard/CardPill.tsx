/*
 * Draws a short text in a rounded capsule. The caller gives the capsule its colours, and may leave
 * the text's colour at its default.
 */
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { FaceText } from "./FaceText";

type CardPillProps = { text: string; className: string; textClassName?: string };

export const CardPill = ({ text, className, textClassName }: CardPillProps) => (
  <View style={tailwind.style("rounded-full px-3 py-1", className)}>
    <FaceText className={["text-xs capitalize", textClassName]}>{text}</FaceText>
  </View>
);
