/*
 * Shows the applied filters, not the drafts, as a row of tags that scrolls sideways, where a press
 * on a tag removes that one value.
 */
import { refinementKind } from "@domain/filters/refinementKinds";
import { useFilterSort } from "@domain/filters/useFilterSort";
import { tailwind } from "@lib/pure/tailwind";
import { ScrollView } from "react-native";
import { Tag } from "../DesignSystem/Tag/Tag";

/** What the list is narrowed to; each can be taken away. */
export function SelectedFiltersComp({ isImageSearchResults = false }: { isImageSearchResults?: boolean }) {
  const { appliedFilters, handleRemoveFilterItem } = useFilterSort({ isImageSearchResults });
  // Flattens the filters to one entry per value: a price with one value and a size with two give
  // three tags, each still knowing its refinement.
  const chosen = appliedFilters.flatMap(({ refinementId, values }) =>
    values.map((value) => ({ refinementId, value })),
  );
  // Without this an empty list would still take up the height of the padding.
  if (chosen.length === 0) return null;

  return (
    <ScrollView
      horizontal
      accessible={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={tailwind`gap-2 px-4 py-2.5`}
    >
      {chosen.map(({ refinementId, value }) => (
        <Tag
          key={`${value.label}-${refinementId}`}
          label={refinementKind(refinementId).wordsOf(value.label)}
          onPress={() => handleRemoveFilterItem(value, refinementId)}
        />
      ))}
    </ScrollView>
  );
}
