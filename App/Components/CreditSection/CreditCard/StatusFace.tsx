/*
 * Frames a header and a body on white, with a border and, on request, a shadow. When the card is
 * covered only the body is put out of reach. The header stays outside that part, since pressing it
 * brings the card forward.
 */
import { tailwind } from "@lib/pure/tailwind";
import { outOfReach } from "@platform/focus";
import type { PropsWithChildren, ReactNode } from "react";
import { View } from "react-native";
import { cardShadow } from "./cardShadow";

type StatusFaceProps = PropsWithChildren<{ header: ReactNode; showShadow?: boolean; isCovered?: boolean }>;

/** The white face of a card that can't be used. */
export const StatusFace = ({ header, showShadow, isCovered = false, children }: StatusFaceProps) => (
  <View
    style={tailwind.style("min-h-[238px] rounded-lg border border-gray10 bg-white", showShadow && cardShadow)}
  >
    {header}
    <View {...outOfReach(isCovered)} style={tailwind`flex-1 px-6`}>
      {children}
    </View>
  </View>
);
