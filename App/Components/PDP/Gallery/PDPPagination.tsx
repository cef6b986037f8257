import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Colors } from "@themes/Colors";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import Animated from "react-native-reanimated";
import type { ClassInput } from "twrnc";
import { Pressable } from "../../DesignSystem/Pressable/Pressable";

type PDPPaginationProps = {
  length?: number;
  activeIndex?: number;
  containerClassName?: ClassInput;
  testID?: string;
  onPress?: (index: number) => void;
};

const FULL_DOTS = 4;
const MARGIN = 5;
/** Makes the outer dots as wide for a finger as they are high; those between have neighbours. */
const OUTER_SLOP = 24;
/** Of a dot by its distance from the full-size ones. */
const sizes = [10, 6, 4] as const;

/** The dots of the gallery: four of full size, which follow the page, and smaller ones beside them. */
export function PDPPagination({
  length = 1,
  activeIndex = 0,
  containerClassName,
  testID,
  onPress,
}: PDPPaginationProps) {
  const { t } = useTranslation();
  const [before, setBefore] = useState(0);
  // It moves only as far as the page needs.
  const first = Math.min(
    Math.max(before, activeIndex - FULL_DOTS + 1),
    activeIndex,
    Math.max(0, length - FULL_DOTS),
  );
  if (first !== before) setBefore(first);
  if (length === 1) return null;

  return (
    <View
      style={tailwind.style("h-6 flex-row justify-center", containerClassName)}
      {...testProperties(testID && `${testID}_pagination`)}
    >
      {Array.from({ length }, (_, index) => {
        const distance = Math.max(first - index, index - first - FULL_DOTS + 1, 0);
        const size = sizes[Math.min(distance, sizes.length - 1)] ?? 0;
        return (
          <Pressable
            activeOpacity={1}
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
            key={index}
            aria-label={t("imageList.image", { number: index + 1 })}
            aria-current={index === activeIndex}
            focusable={false} // the arrow keys turn the pages
            hitSlop={{
              top: 12,
              bottom: 8,
              left: index === 0 ? OUTER_SLOP : 0,
              right: index === length - 1 ? OUTER_SLOP : 0,
            }}
            onPress={() => onPress?.(index)}
            style={tailwind`justify-end`}
          >
            <Animated.View
              style={[
                dot,
                { width: size, height: size, marginBottom: (sizes[0] - size) / 2 },
                index === activeIndex ? current : undefined,
              ]}
            />
          </Pressable>
        );
      })}
    </View>
  );
}

const dot = {
  marginHorizontal: MARGIN,
  borderRadius: 5,
  backgroundColor: Colors.black,
  opacity: 0.2,
  transitionProperty: ["width", "height", "marginBottom", "opacity"],
  transitionDuration: 300,
} as const;
const current = { opacity: 1 };
