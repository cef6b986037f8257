import type { PropsWithChildren, ReactNode } from "react";

/** Around all screens: here the second of two quick taps ends when the first has done what both were meant for. */
export type TapGuardComponent = (props: PropsWithChildren) => ReactNode;
