import { testProperties } from "@lib/testProperties";
import { useMousePages } from "@platform/useMousePages";
import { type ComponentProps, type ReactElement, useRef, useState } from "react";
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { Pagination } from "../../DesignSystem/Pagination/Pagination";
import { useAutoPlay } from "./useAutoPlay";

type SnapCarouselProps<Item> = {
  data?: readonly Item[] | null;
  itemWidth: number;
  /** Between the items. */
  gap?: number;
  /** Free at both ends, so that the neighbours look in. */
  inset?: number;
  renderItem: (slide: { item: Item; index: number }) => ReactElement | null;
  /** How the dots look; `false` for none. */
  dots?: Omit<ComponentProps<typeof Pagination>, "length" | "activeIndex"> | false;
  /** Moves on by itself, by reduced motion never. */
  autoPlay?: boolean;
  /** In milliseconds. */
  interval?: number;
  /** After the last item comes the first. */
  loop?: boolean;
  /** Of the list. */
  testID?: string;
  style?: StyleProp<ViewStyle>;
  /** Of the row of items. */
  contentStyle?: StyleProp<ViewStyle>;
};

/** Items side by side that come to rest one by one, with dots that tell where one is. */
export function SnapCarousel<Item>({
  data,
  itemWidth,
  gap = 0,
  inset = 0,
  renderItem,
  dots,
  autoPlay = false,
  interval = 4000,
  loop = false,
  testID,
  style,
  contentStyle,
}: SnapCarouselProps<Item>) {
  const calm = useReducedMotion();
  const list = useRef<FlatList<Item>>(null);
  const [page, setPage] = useState(0);
  const items = data ?? [];
  const pitch = itemWidth + gap;
  const last = items.length - 1;

  const turnTo = (next: number) => list.current?.scrollToOffset({ offset: next * pitch, animated: !calm });
  const moveOn = () => {
    if (page < last) turnTo(page + 1);
    else if (loop) turnTo(0);
  };
  const auto = useAutoPlay({ every: autoPlay && last > 0 ? interval : undefined, page, turn: moveOn });
  const mouse = useMousePages(turnTo, pitch);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // On wide screens the last items never reach the start.
    const isAtEnd = contentOffset.x > 0 && contentOffset.x + layoutMeasurement.width >= contentSize.width - 1;
    setPage(isAtEnd ? last : Math.max(0, Math.min(Math.round(contentOffset.x / pitch), last)));
  };

  if (items.length === 0) return null;
  return (
    <View style={style} {...auto?.root}>
      <FlatList
        ref={list}
        horizontal
        data={items}
        keyExtractor={byPlace}
        renderItem={({ item, index }) => (
          <View style={[{ width: itemWidth, marginRight: index < last ? gap : 0 }, snappingItem]}>
            {renderItem({ item, index })}
          </View>
        )}
        getItemLayout={(_, index) => ({ length: pitch, offset: inset + pitch * index, index })}
        initialNumToRender={3}
        snapToInterval={pitch}
        snapToAlignment="start"
        decelerationRate="fast"
        disableIntervalMomentum
        showsHorizontalScrollIndicator={false}
        onScroll={follow}
        scrollEventThrottle={50}
        contentContainerStyle={[{ paddingHorizontal: inset }, contentStyle]}
        style={isWeb && ({ scrollSnapType: "x mandatory", scrollPaddingLeft: inset } as ViewStyle)}
        {...auto?.list}
        {...(isWeb && (mouse as object))}
        {...testProperties(testID)}
      />
      {dots !== false && <Pagination {...dots} length={items.length} activeIndex={Math.min(page, last)} />}
    </View>
  );
}

/** The browser snaps by styles, not by the list's own settings. */
const isWeb = Platform.OS === "web";
const snappingItem = isWeb && ({ scrollSnapAlign: "start", scrollSnapStop: "always" } as ViewStyle);

const byPlace = (_: unknown, index: number) => String(index);
