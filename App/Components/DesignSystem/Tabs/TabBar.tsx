/*
 * Draws a row of equally wide tabs and a marker that slides along the bottom edge. The bar holds
 * no selection of its own: the parent says which key is selected, and presses and arrow keys only
 * report through `onSelect`. The marker follows `position` instead of `selected`, so it moves with
 * the finger while a page is still being swiped.
 */
import { useArrowKeys } from "@hooks/useArrowKeys";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Pressable, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { Text } from "../Text/Text";

export type TabRoute = { key: string; title: string };

type TabBarProps = {
  /**
   * Keys must differ from each other: they tell the elements apart and are all that `onSelect`
   * gets.
   */
  tabRoutes: readonly TabRoute[];
  selected?: string;
  /**
   * Also called for the tab that is already selected; the parent has to ignore that.
   */
  onSelect: (key: string) => void;
  /** Where the pager stands, in pages; between two of them while it moves. */
  position: SharedValue<number>;
  /** A lower bar with smaller titles. */
  isCompact?: boolean;
};

/**
 * Only the selected tab is a stop for the Tab key (tabIndex 0); the others, at -1, are left to the
 * arrow keys.
 */
export function TabBar({ tabRoutes, selected, onSelect, position, isCompact = false }: TabBarProps) {
  const arrowKeys = useArrowKeys(
    tabRoutes.map(({ key }) => key),
    onSelect,
  );
  // The percentage refers to the marker's own width, which is one tab. With four tabs it is 25%
  // wide, and position 1.5 shifts it by 150% of that, to 37.5% of the bar.
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: `${position.get() * 100}%` }] }));

  return (
    <View role="tablist" style={tailwind`flex-row bg-white border-b border-border`}>
      {tabRoutes.map(({ key, title }) => (
        <Pressable
          key={key}
          role="tab"
          aria-selected={key === selected}
          tabIndex={key === selected ? 0 : -1}
          onPress={() => onSelect(key)}
          style={tailwind.style(
            "flex-1 items-center justify-center px-1 py-2.5",
            isCompact ? "min-h-10" : "min-h-12",
          )}
          {...arrowKeys(key)}
        >
          <Text
            className={[
              "max-w-full text-center uppercase",
              isCompact && "text-xs",
              key === selected ? "text-black" : "text-disabled-text",
            ]}
            {...testProperties(`tab-text-${key}`, true)}
          >
            {title}
          </Text>
        </Pressable>
      ))}
      <Animated.View
        pointerEvents="none"
        style={[
          // Covers the bar's bottom border.
          tailwind`absolute -bottom-px left-0 h-0.5 bg-accent`,
          { width: `${100 / tabRoutes.length}%` },
          place,
        ]}
      />
    </View>
  );
}
