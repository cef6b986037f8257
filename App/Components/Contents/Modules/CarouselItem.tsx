/*
 * Wraps a slide's content in an outer pressable and an inner view, both with test ids made from
 * the slide's index. The class names go to the inner view.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import type { ReactNode } from "react";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { OptionalPressable } from "../shared/OptionalPressable";
import { itemId } from "./carouselIds";

type CarouselItemProps = {
  index: number;
  onPress?: () => void;
  /**
   * Tells the pressable that the content holds a link of its own, so it must match what the
   * children really draw.
   */
  hasLink: boolean;
  className?: ClassInput;
  children: ReactNode;
};

/** One banner of a carousel, which can be pressed as a whole. */
export const CarouselItem = ({ index, onPress, hasLink, className, children }: CarouselItemProps) => (
  <OptionalPressable
    onPress={onPress}
    hasButton={hasLink}
    opacity={0.9}
    {...testProperties(itemId("item_cta_root", index))}
  >
    <View style={tailwind.style(className)} {...testProperties(itemId("item", index))}>
      {children}
    </View>
  </OptionalPressable>
);
