import { Metrics } from "@themes";
import type { ReactNode } from "react";
import { Pressable, type PressableProps } from "react-native";
import { PressMargin } from "../PressMargin/PressMargin";

type HeaderPressableProps = Omit<PressableProps, "children"> & { children: ReactNode };

/** A small control of a header: it answers to presses beside its drawing too. */
export function HeaderPressable({ children, ...props }: HeaderPressableProps) {
  return (
    <Pressable role="button" hitSlop={Metrics.hitSlop} {...props}>
      <PressMargin />
      {children}
    </Pressable>
  );
}
