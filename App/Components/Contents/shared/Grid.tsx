import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Fragment, type ReactNode } from "react";
import { View } from "react-native";
import type { ClassInput } from "twrnc";

type GridProps<Item> = {
  data?: readonly Item[] | null;
  columns: number;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Stands above the first row. */
  header?: ReactNode;
  className?: ClassInput;
  testID?: string;
};

/** All items at once, row by row; a last row that isn't full keeps its items at the start. */
export function Grid<Item>({ data, columns, renderItem, header, className, testID }: GridProps<Item>) {
  const items = data ?? [];
  const rows = Array.from({ length: Math.ceil(items.length / columns) }, (_, row) => row * columns);
  return (
    <View style={tailwind.style(className)} {...testProperties(testID)}>
      {header}
      {rows.map((start) => (
        <View key={start} style={tailwind`flex-row gap-0.5`}>
          {items.slice(start, start + columns).map((item, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: an item is nothing but its place
            <Fragment key={column}>{renderItem(item, start + column)}</Fragment>
          ))}
        </View>
      ))}
    </View>
  );
}
