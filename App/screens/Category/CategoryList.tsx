/*
 * Lays out the top categories as a grid of square tiles that fills the width between the safe
 * areas. The window's width decides the number of columns, and from that follows the side of a
 * tile. A tap on a tile goes to `useOpenCategory` as level 1.
 */
import { AnalyticsScreenNames } from "@analytics";
import { ErrorInfo } from "@components/DesignSystem/ErrorInfo/ErrorInfo";
import { RefreshControl } from "@components/DesignSystem/RefreshControl/RefreshControl";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { useMergedCategories } from "@domain/category/useMergedCategories";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes";
import { ActivityIndicator, FlatList, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CategoryTile } from "./CategoryTile";
import { useOpenCategory } from "./useOpenCategory";

/**
 * Used between columns, between rows and in the sum for `side`, which have to agree for a row to
 * fit.
 */
const GAP = 2;
/** Of a window for four tiles in a row. */
const WIDE = 600;

/**
 * Defined outside the component so that it stays the same component type and isn't mounted anew on
 * each render.
 */
const RowSeparator = () => <View style={{ height: GAP }} />;

export function CategoryList() {
  const { mergedData, isLoading, refetch } = useMergedCategories();
  const { openCategory } = useOpenCategory(1);
  const window = useWindowDimensions();
  const { left, right } = useSafeAreaInsets();
  const width = window.width - left - right;
  // A width of 599 gives two columns and 600 gives four. Both are above one, which
  // `columnWrapperStyle` requires.
  const columns = width < WIDE ? 2 : 4;
  // The gaps are taken off before dividing: a width of 390 gives (390 - 2) / 2 = 194, and 800
  // gives (800 - 6) / 4 = 198.5.
  const side = (width - GAP * (columns - 1)) / columns;
  useLogScreenAnalytics(AnalyticsScreenNames.Categories);

  // The spinner replaces the list while loading, so `ErrorInfo` can't flash up before there is an
  // answer. It then stands for a failed load as well as for an empty tree.
  return (
    <ScreenView containerClassName="bg-white">
      {isLoading ? (
        <ActivityIndicator size="large" color={Colors.black} style={tailwind`flex-1`} />
      ) : (
        <FlatList
          key={columns} // the list can't change them
          data={mergedData}
          numColumns={columns}
          columnWrapperStyle={{ gap: GAP }}
          keyExtractor={({ id, parentId }) => `${parentId}-${id}`}
          renderItem={({ item, index }) => (
            <CategoryTile category={item} index={index} side={side} onPress={() => openCategory(item)} />
          )}
          ItemSeparatorComponent={RowSeparator}
          ListEmptyComponent={<ErrorInfo onRefresh={refetch} />}
          refreshControl={<RefreshControl refreshing={isLoading} onRefresh={refetch} />}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={tailwind`grow pb-6`}
        />
      )}
    </ScreenView>
  );
}
