import type { Movement, MovementsOfMonth } from "@domain/credit/movements";
import { tailwind } from "@lib/pure/tailwind";
import { type ReactElement, useRef } from "react";
import { useTranslation } from "react-i18next";
import { SectionList, type StyleProp, View, type ViewStyle } from "react-native";
import { Button } from "../../DesignSystem/Button/Button";
import { RefreshControl } from "../../DesignSystem/RefreshControl/RefreshControl";
import { Text } from "../../DesignSystem/Text/Text";
import OverlayLoader from "../../Loader/Loader";
import { MovementsItem } from "./MovementsItem";

type MovementsListProps = {
  movements: readonly MovementsOfMonth[];
  listHeaderComponent?: ReactElement;
  listEmptyComponent?: ReactElement;
  /** Asks for older movements; the end of the list does. */
  loadMore?: () => void;
  /** Older movements are on their way. */
  isLoading?: boolean;
  /** They didn't come: now a button asks, lest the end asks without end. */
  hasFailed?: boolean;
  onRefresh: () => void;
  isRefreshing: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** How much may be left below, in heights of the list, when older movements are asked for. */
const NEAR_END = 0.5;

/** Movements under their months. */
export function MovementsList({
  movements,
  listHeaderComponent,
  listEmptyComponent,
  loadMore,
  isLoading = false,
  hasFailed = false,
  onRefresh,
  isRefreshing,
  contentContainerStyle,
}: MovementsListProps) {
  const { t } = useTranslation();
  const heights = useRef({ room: 0, content: 0 });

  const loadOlder = () => {
    if (!hasFailed) loadMore?.();
  };
  /** A list that doesn't fill the screen can't be scrolled to its end. */
  const measure = (part: Partial<typeof heights.current>) => {
    Object.assign(heights.current, part);
    const { room, content } = heights.current;
    if (content > 0 && content < (1 + NEAR_END) * room) loadOlder();
  };

  return (
    <SectionList<Movement, MovementsOfMonth>
      sections={movements}
      keyExtractor={({ id }, index) => `${id}_${index}`}
      renderItem={({ item }) => <MovementsItem item={item} />}
      renderSectionHeader={({ section: { title } }) => (
        <Text role="heading" className="column bg-background px-4 pb-8 pt-3 text-sm uppercase">
          {title}
        </Text>
      )}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      onLayout={({ nativeEvent }) => measure({ room: nativeEvent.layout.height })}
      onContentSizeChange={(_width, content) => measure({ content })}
      onEndReached={loadOlder}
      onEndReachedThreshold={NEAR_END}
      ListHeaderComponent={listHeaderComponent}
      ListEmptyComponent={listEmptyComponent}
      ListFooterComponent={
        <View style={tailwind`column min-h-24 px-4 pb-20`}>
          {hasFailed && !isLoading && (
            <Button title={t("retry")} variant="tertiary" onPress={loadMore} containerClassName="mt-4" />
          )}
          {isLoading && <OverlayLoader />}
        </View>
      }
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
      // The content must not grow to the height of the list: only a new height lets its end be reached anew.
      contentContainerStyle={contentContainerStyle}
      style={tailwind`bg-background`}
    />
  );
}
