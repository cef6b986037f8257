import type { ComponentRef } from "react";
import type { View } from "react-native";

/** Leads the keyboard, or the screen reader, into a layer that has opened over the screen. */
export type FocusOn = (layer: ComponentRef<typeof View> | null) => void;

/** Notes where the focus is; the answer brings it back there. */
export type KeepFocus = () => () => void;

/** Whether the focus comes by the Tab key, on its way through the screen: that alone must not open anything. */
export type ComesByTab = () => boolean;

/** Properties of a view that lies under another one: keyboard and screen reader pass it by. */
export type OutOfReach = (is: boolean) => object;
