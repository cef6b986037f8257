/*
 * Draws one titled group of tappable items, or nothing when there are none. The chosen key is kept
 * by the caller, so several groups can share it and a tap in one is seen by all.
 */
import { Text } from "@components/DesignSystem/Text/Text";
import { RecentSearchItem } from "@components/Search/RecentSearchItem";
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";

type SuggestionsProps = {
  title: string;
  /**
   * The key serves React and the comparison with `chosen`; items with equal keys in different
   * groups are therefore marked together.
   */
  items: { key: string; title: string; onPress: () => void }[];
  /** The key of the one that was tapped last, in whichever group. */
  chosen: string;
  onChoose: (key: string) => void;
};

export function Suggestions({ title, items, chosen, onChoose }: SuggestionsProps) {
  if (!items.length) return null;
  return (
    <View style={tailwind`mb-6`}>
      <Text role="heading" fontWeight="medium" className="mb-3 text-sm">
        {title}
      </Text>
      <View style={tailwind`flex-row flex-wrap gap-2`}>
        {items.map((item) => (
          <RecentSearchItem
            key={item.key}
            title={item.title}
            selected={item.key === chosen}
            onPress={() => {
              // The mark is set before the item's own action, which may lead to another screen.
              onChoose(item.key);
              item.onPress();
            }}
          />
        ))}
      </View>
    </View>
  );
}
