/*
 * Shows one batch of up to 24 products in a grid that fits the window's width. The query drives
 * what appears above the grid: a spinner while it loads, or a message with a retry button once it
 * has failed. The list itself is always rendered, and is empty until complete data arrives.
 */
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { useProductSearchQuery } from "@domain/graphql/operations.generated";
import { tailwind } from "@lib/tailwind";
import { Image } from "expo-image";
import { useTranslation } from "react-i18next";
import { ActivityIndicator, FlatList, Pressable, Text, useWindowDimensions, View } from "react-native";

/**
 * Space between the columns and at both edges of a row, which makes one more gap than there are
 * columns.
 */
const GAP = 12;

/** The shop's newest products. */
export function WelcomeScreen() {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  // With notifyOnNetworkStatusChange, loading turns true again during a refetch, so a retry swaps
  // the message for the spinner.
  const { data, dataState, error, loading, refetch } = useProductSearchQuery({
    variables: { input: { limit: 24, offset: 0 } },
    notifyOnNetworkStatusChange: true,
  });
  const hits = dataState === "complete" ? (data.productSearch?.hits ?? []) : [];
  // The list takes this number as its key as well: a FlatList can't change its columns while
  // mounted, so crossing 768 has to mount a new one.
  const columns = width < 768 ? 2 : 4;
  // A width of 390 leaves (390 - 36) / 2 = 177 for each tile, and 768 leaves (768 - 60) / 4 = 177
  // too. The fixed width keeps a last, unfilled row from stretching.
  const tile = (width - GAP * (columns + 1)) / columns;

  return (
    <ScreenView containerClassName="bg-white">
      {loading && <ActivityIndicator color="#000000" style={tailwind`p-6`} />}
      {error && !loading && (
        <View style={tailwind`items-center p-6`}>
          <Text style={tailwind`pb-4 text-center font-gotham-book text-sm text-gray15`}>
            {t("something_went_wrong")}
          </Text>
          <Pressable role="button" onPress={() => refetch()} style={tailwind`bg-black px-8 py-4`}>
            <Text style={tailwind`font-gotham-medium text-sm text-white`}>{t("retry")}</Text>
          </Pressable>
        </View>
      )}
      <FlatList
        key={columns}
        data={hits}
        numColumns={columns}
        keyExtractor={(hit) => hit.productId}
        columnWrapperStyle={{ gap: GAP, paddingHorizontal: GAP }}
        contentContainerStyle={tailwind`pb-8`}
        renderItem={({ item }) => (
          <View style={{ width: tile, paddingBottom: 20 }}>
            <Image
              source={{ uri: item.images?.[0]?.link ?? undefined }}
              style={{ width: tile, height: tile * 1.37 }}
              contentFit="cover"
            />
            <Text style={tailwind`mt-2 font-gotham-bold text-xs text-black`}>{item.brandName}</Text>
            <Text numberOfLines={2} style={tailwind`font-gotham-book text-xs text-gray15`}>
              {item.productName}
            </Text>
            <Text style={tailwind`mt-1 font-gotham-medium text-sm text-black`}>
              {item.prices?.sales?.formatted}
            </Text>
          </View>
        )}
      />
    </ScreenView>
  );
}
