/*
 * Lists the stories under their group headings and filters them while someone types. The search
 * text is local state, and each render builds the sections anew from the full list. A press
 * reports just the id; which row is marked comes back in as a prop.
 */
import { SearchInput } from "@components/DesignSystem/SearchInput/SearchInput";
import { Text } from "@components/DesignSystem/Text/Text";
import { tailwind } from "@lib/pure/tailwind";
import { useState } from "react";
import { Pressable, SectionList } from "react-native";
import { type StoryEntry, stories } from "./stories";

/**
 * Spaces, slashes, hyphens and capitals don't count: "Page Sheet/Two-Line" becomes
 * "pagesheettwoline", and "sheet two" finds it as "sheettwo".
 */
const searchable = (text: string) => text.replace(/[\s/-]/g, "").toLowerCase();

/** The stories that the text names, by their groups. */
function findStories(text: string) {
  const sections: { title: string; data: StoryEntry[] }[] = [];
  for (const story of stories) {
    // An empty text is part of every id, so without a search all stories show. The id holds the
    // group as well, so a group's name finds all its stories.
    if (!searchable(story.id).includes(searchable(text))) continue;
    // Looking at the last section alone is enough because the list is sorted by group; scattered
    // stories of one group would get several headings.
    const last = sections.at(-1);
    if (last && last.title === story.group) last.data.push(story);
    else sections.push({ title: story.group, data: [story] });
  }
  return sections;
}

/**
 * While no story is chosen, selected is undefined and no row is marked.
 */
type StoryListProps = { selected?: string; onSelect: (id: string) => void };

export function StoryList({ selected, onSelect }: StoryListProps) {
  const [text, setText] = useState("");
  return (
    <>
      <SearchInput
        placeholder="Search stories"
        onChange={setText}
        showSearchImage={false}
        showCancel={false}
        containerStyle="px-4 pt-2 pb-4"
      />
      <SectionList
        sections={findStories(text)}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        stickySectionHeadersEnabled
        renderSectionHeader={({ section }) => (
          <Text role="heading" className="bg-background px-4 py-2 text-xs text-gray15">
            {section.title}
          </Text>
        )}
        renderItem={({ item }) => (
          <Pressable
            role="button"
            aria-current={item.id === selected}
            onPress={() => onSelect(item.id)}
            style={tailwind.style(
              "min-h-11 justify-center border-b border-gray16 px-4",
              item.id === selected && "bg-orange-60",
            )}
          >
            <Text fontWeight={item.id === selected ? "medium" : "regular"} className="py-3">
              {item.name}
            </Text>
          </Pressable>
        )}
        ListEmptyComponent={<Text className="p-4 text-gray15">No story has that name.</Text>}
      />
    </>
  );
}
