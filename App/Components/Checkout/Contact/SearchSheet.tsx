import { tailwind } from "@lib/pure/tailwind";
import { type ReactNode, type Ref, useState } from "react";
import { TouchableOpacity, View } from "react-native";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { Text } from "../../DesignSystem/Text/Text";
import { ListSearch } from "../ListSearch";

/** What a list to choose from gets from its owner, who also closes its sheet. */
export type SearchSheetOwner = {
  ref?: Ref<PageSheetHandle>;
  /** Called by the button beside the search, and after a choice. */
  onClose?: () => void;
};

type SearchSheetProps<Item> = SearchSheetOwner & {
  "aria-label": string;
  items: readonly Item[];
  /** Shown and searched for; no two are the same. */
  nameOf: (item: Item) => string;
  isSelected: (item: Item) => boolean;
  leftOf?: (item: Item) => ReactNode;
  /** Shown when nothing is found. */
  emptyText: string;
  onSelect: (item: Item) => void;
  /** Whether the next choice is made from the whole list again. */
  forgetsSearch?: boolean;
};

/** A sheet with a list that can be searched. What was searched for is still there when it opens again. */
export function SearchSheet<Item>({
  items,
  nameOf,
  isSelected,
  leftOf,
  emptyText,
  onSelect,
  onClose,
  forgetsSearch = false,
  ...sheet
}: SearchSheetProps<Item>) {
  const [searched, setSearched] = useState("");
  const matches = items.filter((item) => nameOf(item).toUpperCase().includes(searched.toUpperCase()));

  const select = (item: Item) => {
    onSelect(item);
    if (forgetsSearch) setSearched("");
    onClose?.();
  };

  return (
    <PageSheet
      {...sheet}
      HeaderComponent={
        <ListSearch
          value={searched}
          placeholder="Search"
          onChange={setSearched}
          onClose={onClose}
          style={tailwind`mb-[10px] ml-[10px] mt-10`}
        />
      }
      flatListProps={{
        data: matches,
        keyExtractor: nameOf,
        showsVerticalScrollIndicator: false,
        contentContainerStyle: tailwind`px-5 pb-[50px]`,
        ListEmptyComponent: (
          <View style={tailwind`h-10 items-center justify-center`}>
            <Text>{emptyText}</Text>
          </View>
        ),
        renderItem: ({ item }) => (
          <TouchableOpacity
            accessibilityRole="button"
            aria-selected={isSelected(item)}
            onPress={() => select(item)}
            style={tailwind`min-h-11 flex-row items-center py-[5px]`}
          >
            {leftOf?.(item)}
            <Text fontWeight={isSelected(item) ? "bold" : "regular"} className="shrink">
              {nameOf(item)}
            </Text>
          </TouchableOpacity>
        ),
      }}
    />
  );
}
