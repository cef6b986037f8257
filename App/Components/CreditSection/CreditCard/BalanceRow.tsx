import { tailwind } from "@lib/pure/tailwind";
import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { FaceText } from "./FaceText";

type BalanceRowProps = PropsWithChildren<{ label: string; ink: string; isHidden?: boolean }>;

/** What a balance is called and how much it is. A hidden row keeps its place. */
export const BalanceRow = ({ label, ink, isHidden = false, children }: BalanceRowProps) => (
  <View
    aria-hidden={isHidden}
    style={tailwind.style("flex-row items-center justify-between", isHidden && "opacity-0")}
  >
    <FaceText className={["mr-2 shrink text-xs", ink]}>{label}</FaceText>
    {children}
  </View>
);
