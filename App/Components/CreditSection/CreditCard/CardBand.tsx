import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import type { PropsWithChildren } from "react";
import { TouchableOpacity } from "react-native";
import type { ClassInput } from "twrnc";
import type { CardHeaderProps } from "./cardFace.types";

type CardBandProps = PropsWithChildren<CardHeaderProps & { testID: string; className: ClassInput }>;

/** The top of a card. All that is seen of one behind others, so it brings the card to the front. */
export const CardBand = ({
  cardData,
  onPress,
  isCovered = false,
  testID,
  className,
  children,
}: CardBandProps) => (
  <TouchableOpacity
    {...testProperties(testID, Boolean(onPress))}
    accessibilityRole={onPress && "button"}
    aria-expanded={onPress && !isCovered}
    disabled={!onPress}
    activeOpacity={0.95}
    onPress={() => onPress?.(cardData.id)}
    style={tailwind.style("flex-row items-center", className)}
  >
    {children}
  </TouchableOpacity>
);
