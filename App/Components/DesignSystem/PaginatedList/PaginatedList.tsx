import { startScreenTrace } from "@analytics/traces";
import { tailwind } from "@lib/pure/tailwind";
import { ListCell } from "@platform/ListCell";
import { layoutTransition } from "@platform/layoutTransition";
import { FlashList, type FlashListProps, type FlashListRef } from "@shopify/flash-list";
import { type ReactElement, type Ref, useEffect } from "react";
import { Platform, type StyleProp, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import type { ClassInput } from "twrnc";
import { Loader } from "../Loader/Loader";
import { RefreshControl } from "../RefreshControl/RefreshControl";
import { ListMessage } from "./ListMessage";

export type PaginatedListProps<Item> = Partial<Omit<FlashListProps<Item>, "ListFooterComponent">> & {
  ref?: Ref<FlashListRef<Item>>;
  /** The first load is running. */
  loading?: boolean;
  /** A page is on its way. */
  fetching?: boolean;
  isLastPage?: boolean;
  emptyListText?: string;
  emptyListSubText?: string;
  lastPageText?: string;
  ListFooterComponent?: ReactElement | null;
  listEmptyContainerClassName?: ClassInput;
  listEmptyContainerStyle?: StyleProp<ViewStyle>;
  /** The name under which the smoothness of the list is measured. */
  listName?: string;
};

/** The list under every list that comes in pages. The caller owns the data and the paging. */
export function PaginatedList<Item>({
  data,
  loading = false,
  fetching = false,
  isLastPage = false,
  emptyListText,
  emptyListSubText,
  lastPageText,
  ListFooterComponent,
  listEmptyContainerClassName,
  listEmptyContainerStyle = inTheMiddle,
  contentContainerStyle,
  horizontal,
  refreshing = false,
  onRefresh,
  progressViewOffset,
  listName,
  style,
  ...props
}: PaginatedListProps<Item>) {
  useSmoothnessTrace(listName);
  const isEmpty = !data?.length;

  const empty = loading ? (
    <View style={tailwind.style(listEmptyContainerClassName)}>
      <Loader />
    </View>
  ) : (
    emptyListText && <ListMessage title={emptyListText} subtitle={emptyListSubText} />
  );
  const footer = (
    <>
      {fetching && !isEmpty && !isLastPage && (
        <View style={tailwind`h-20 w-full justify-center`}>
          <Loader />
        </View>
      )}
      {!loading && isLastPage && lastPageText && !isEmpty && <ListMessage title={lastPageText} />}
      {ListFooterComponent}
    </>
  );

  return (
    <Animated.View layout={layoutTransition} style={[!horizontal && tailwind`flex-1`, style]}>
      <FlashList
        data={data}
        renderItem={undefined}
        CellRendererComponent={ListCell}
        horizontal={horizontal}
        showsVerticalScrollIndicator={false}
        showsHorizontalScrollIndicator={false}
        onEndReachedThreshold={1.5}
        drawDistance={AHEAD}
        ListEmptyComponent={empty || null}
        ListFooterComponent={footer}
        contentContainerStyle={[contentContainerStyle, isEmpty && listEmptyContainerStyle]}
        extraData={fetching}
        refreshControl={
          onRefresh ? (
            <RefreshControl
              refreshing={Boolean(refreshing)}
              onRefresh={onRefresh}
              progressViewOffset={progressViewOffset}
            />
          ) : undefined
        }
        {...props}
        {...inBatches}
      />
    </Animated.View>
  );
}

const inTheMiddle = tailwind`grow items-center justify-center`;

/** About a screen: with the list's own 250 a quick swipe on a slow phone shows blank rows. */
const AHEAD = 800;

/**
 * A browser scrolls and draws rows on one thread: a few rows at a time cost half of what each by itself does.
 * After 100 ms without news the list takes the scrolling for ended, and draws less ahead.
 */
const inBatches = Platform.OS === "web" ? { scrollEventThrottle: 80 } : undefined;

function useSmoothnessTrace(listName?: string) {
  useEffect(() => {
    if (!listName) return;
    const trace = startScreenTrace(listName);
    return () => void trace.then((running) => running.stop());
  }, [listName]);
}
