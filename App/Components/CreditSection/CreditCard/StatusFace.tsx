import { tailwind } from "@lib/tailwind";
import type { PropsWithChildren, ReactNode } from "react";
import { View } from "react-native";
import { cardShadow } from "./cardShadow";

type StatusFaceProps = PropsWithChildren<{ header: ReactNode; showShadow?: boolean }>;

/** The white face of a card that can't be used. */
export const StatusFace = ({ header, showShadow, children }: StatusFaceProps) => (
  <View
    style={tailwind.style("min-h-[238px] rounded-lg border border-gray10 bg-white", showShadow && cardShadow)}
  >
    {header}
    <View style={tailwind`flex-1 px-6`}>{children}</View>
  </View>
);
