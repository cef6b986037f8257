import { useLayoutEffect } from "react";
import { View } from "react-native";
import type { ListCellComponent } from "./ListCell.types";

/** The list uses its cells again for items further on: the Tab key is told to go by the items. */
export const ListCell: ListCellComponent = ({ ref, index, ...props }) => {
  useLayoutEffect(() => {
    const cell: unknown = ref.current;
    if (!(cell instanceof HTMLElement)) return;
    cell.style.setProperty("reading-order", String(index));
    cell.parentElement?.style.setProperty("reading-flow", "source-order");
  }, [ref, index]);
  return <View ref={ref} {...props} />;
};
