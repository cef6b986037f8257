/*
 * Cuts the pictures into groups of three and lays each group out as a row that fills the width.
 * Each tile is a square cell around one picture, and a press hands the caller's own image object
 * back. One entrance animation is shared by the whole list, so the tiles move in step.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Image } from "expo-image";
import { type ReactNode, useEffect } from "react";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

export type ListedImage = { id: string; uri?: string };
type ImageListProps<Record extends ListedImage> = {
  images: readonly Record[];
  onPressImage: (image: Record) => void;
};

/** Square pictures in rows of three; every second row has a big one, in turn on the right and on the left. */
export function ImageList<Record extends ListedImage>({ images, onPressImage }: ImageListProps<Record>) {
  const { t } = useTranslation();
  const entrance = useEntrance();

  // The spoken number counts from 1 through the whole list, not within the row.
  const draw = (image: Record) => (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={t("imageList.image", { number: images.indexOf(image) + 1 })}
      onPress={() => onPressImage(image)}
      style={tailwind`flex-1`}
    >
      <Animated.View style={[tailwind`flex-1`, entrance]}>
        <Image testID="image" source={image.uri} style={tailwind`flex-1`} />
      </Animated.View>
    </TouchableOpacity>
  );
  const square = (image: Record, space: string) => (
    <Square key={image.id} className={`w-1/3 ${space}`}>
      {draw(image)}
    </Square>
  );
  // Without a uri the big square keeps its room but can't be pressed.
  const big = (image: Record, space: string) => (
    <Square key={image.id} className={`w-2/3 ${space}`}>
      {image.uri && draw(image)}
    </Square>
  );
  // Two stacked squares of a third are as high as the big one beside them.
  const column = (pair: Record[], space: string) => (
    <View key="column" style={tailwind`w-1/3`}>
      {pair.map((image) => (
        <Square key={image.id} className={`w-full ${space}`}>
          {draw(image)}
        </Square>
      ))}
    </View>
  );

  const drawRow = (row: Record[], number: number) => {
    const [first, second, third] = row;
    // Odd rows stay plain, and so does an even row short of a picture: of 5 pictures, row 2 holds
    // only two.
    if (number % 2 || !first || !second || !third) {
      return row.map((image, place) => square(image, spaces(place, row.length)));
    }
    // Row 2 leaves 2 and shows its third picture, the 6th, big on the right; row 4 leaves 0 and
    // shows its first, the 10th, big on the left.
    return number % 4
      ? [column([first, second], "pr-px"), big(third, "pl-px")]
      : [big(first, "pr-px"), column([second, third], "pl-px")];
  };

  return (
    <View style={tailwind`-z-20 mx-4 flex-row flex-wrap`}>
      {rowsOf(images).map((row, index) => drawRow(row, index + 1))}
    </View>
  );
}

const Square = ({ className, children }: { className: string; children?: ReactNode }) => (
  <View style={tailwind.style("aspect-square pb-0.5", className)}>{children}</View>
);

/**
 * Gaps lie only between neighbours: in a row of three the middle one gets both.
 */
const spaces = (place: number, length: number) =>
  `${place > 0 ? "pl-px" : ""} ${place < length - 1 ? "pr-px" : ""}`;

/**
 * Seven items make ceil(7 / 3) = 3 rows, the last with one item.
 */
const rowsOf = <Item,>(items: readonly Item[]) =>
  Array.from({ length: Math.ceil(items.length / 3) }, (_, row) => items.slice(row * 3, row * 3 + 3));

/** The pictures fade and bounce in together, once. */
function useEntrance() {
  const opacity = useSharedValue(0);
  const scale = useSharedValue(0);
  // Shared values keep their identity between renders, so this runs on mount and not again.
  useEffect(() => {
    opacity.set(withTiming(1, { duration: 700, easing: Easing.ease }));
    scale.set(withTiming(1, { duration: 1000, easing: Easing.bounce }));
  }, [opacity, scale]);
  return useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }));
}
