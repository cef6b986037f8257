import { AnalyticsScreenNames } from "@analytics";
import { ErrorInfo } from "@components/DesignSystem/ErrorInfo/ErrorInfo";
import { RefreshControl } from "@components/DesignSystem/RefreshControl/RefreshControl";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { useMergedCategories } from "@domain/category/useMergedCategories";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/tailwind";
import { Colors, Metrics } from "@themes";
import { ActivityIndicator, FlatList, View } from "react-native";
import { CategoryTile, GAP } from "./CategoryTile";
import { useOpenCategory } from "./useOpenCategory";

const RowSeparator = () => <View style={{ height: GAP }} />;

export function CategoryList() {
  const { mergedData, isLoading, refetch } = useMergedCategories();
  const { openCategory } = useOpenCategory(1);
  useLogScreenAnalytics(AnalyticsScreenNames.Categories);

  return (
    <ScreenView containerClassName="bg-white">
      {isLoading ? (
        <ActivityIndicator size="large" color={Colors.black} style={tailwind`flex-1`} />
      ) : (
        <FlatList
          data={mergedData}
          numColumns={2}
          keyExtractor={({ id, parentId }) => `${parentId}-${id}`}
          renderItem={({ item, index }) => (
            <CategoryTile category={item} index={index} onPress={() => openCategory(item)} />
          )}
          ItemSeparatorComponent={RowSeparator}
          ListEmptyComponent={<ErrorInfo onRefresh={refetch} />}
          refreshControl={<RefreshControl refreshing={isLoading} onRefresh={refetch} />}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[tailwind`grow self-center pb-6`, { width: Metrics.screenWidth }]}
        />
      )}
    </ScreenView>
  );
}
