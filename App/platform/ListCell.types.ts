import type { ComponentRef, ComponentType, RefObject } from "react";
import type { View, ViewProps } from "react-native";

type ListCellProps = ViewProps & {
  ref: RefObject<ComponentRef<typeof View> | null>;
  /** The place of its item in the list. */
  index: number;
};

/** The frame of each item of a recycling list. */
export type ListCellComponent = ComponentType<ListCellProps> | undefined;
