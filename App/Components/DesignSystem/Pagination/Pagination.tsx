/*
 * Draws a row of `length` dots and marks the one at `activeIndex`. Both styles are worked out once
 * per render and shared by the dots. An index outside 0 to `length` - 1 leaves all of them faded,
 * and a length of 0 leaves an empty row.
 */
import { tailwind } from "@lib/pure/tailwind";
import { useWindowDimensions, View } from "react-native";
import type { ClassInput } from "twrnc";

type PaginationProps = {
  length?: number;
  activeIndex?: number;
  testID?: string;
  activeTestID?: string;
  containerClassName?: ClassInput;
  activeClassName?: ClassInput;
  inactiveClassName?: ClassInput;
};

/** The dots under a carousel. */
export function Pagination({
  length = 1,
  activeIndex = 0,
  testID,
  activeTestID = "swiper-dot",
  containerClassName,
  activeClassName,
  inactiveClassName,
}: PaginationProps) {
  const { width } = useWindowDimensions();
  // A window 768 wide already gets the larger dots, one of 767 the smaller.
  const dot = ["mx-1 rounded-full bg-black", width >= 768 ? "h-3 w-3" : "h-2 w-2"];
  // The caller's classes come last, so they can override the size and colour above.
  const active = tailwind.style(dot, activeClassName);
  const inactive = tailwind.style(dot, "opacity-20", inactiveClassName);
  return (
    <View testID={testID} style={tailwind.style("flex-row justify-center py-2", containerClassName)}>
      {Array.from({ length }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
          key={index}
          testID={index === activeIndex ? activeTestID : "swiper-dot"}
          style={index === activeIndex ? active : inactive}
        />
      ))}
    </View>
  );
}
