/*
 * Lays out pictures, each with a title beneath, in a list that scrolls sideways, and reports the
 * whole pressed entry. The test ids of the entries are derived from the list's own.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { FlatList, TouchableOpacity, View } from "react-native";
import { Copy } from "../shared/Copy";
import { FixedPicture } from "../shared/FixedPicture";
import { partIds } from "../shared/partIds";

type Category = { image_url?: string; title?: string };

/**
 * Generic so that `onPress` gets the caller's own entry type back, with any further fields it has.
 */
type CategoryHorizontalListProps<Entry extends Category> = {
  data?: readonly Entry[];
  onPress?: (category: Entry) => void;
  testID?: string;
};

/**
 * The width of an entry as well as both sides of its picture, so a long title can't make its entry
 * wider than the others.
 */
const SIDE = 160;

/** Categories in one row that scrolls. */
export function CategoryHorizontalList<Entry extends Category>({
  data,
  onPress,
  testID,
}: CategoryHorizontalListProps<Entry>) {
  const id = partIds(testID);
  return (
    <FlatList
      horizontal
      data={data}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => (
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => onPress?.(item)}
          style={{ width: SIDE }}
          {...testProperties(id("item", index))}
        >
          <FixedPicture image_url={item.image_url} width={SIDE} height={SIDE} />
          <Copy look="body" fontWeight="medium" className="mt-2 text-xs capitalize">
            {item.title}
          </Copy>
        </TouchableOpacity>
      )}
      ItemSeparatorComponent={Gap}
      showsHorizontalScrollIndicator={false}
      style={tailwind`bg-background`}
      contentContainerStyle={tailwind`px-4 py-6`}
      {...testProperties(testID)}
    />
  );
}

/**
 * Stands outside the component to keep one identity: a separator created during render would be
 * mounted anew each time. The list reads it only when rendering, after the module has been
 * evaluated.
 */
const Gap = () => <View style={tailwind`w-1`} />;
