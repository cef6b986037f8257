import { limitText } from "@platform/textScale";
import type { ComponentProps } from "react";
import { TitleIfAny } from "./TitleIfAny";

/** Two lines of larger type don't fit a header. */
const LARGEST = 1.5;

/** The navigator's title, for texts that can be longer than the room between the buttons. */
export const TwoLineTitle = ({ style, ...props }: ComponentProps<typeof TitleIfAny>) => (
  <TitleIfAny
    {...props}
    numberOfLines={2}
    maxFontSizeMultiplier={LARGEST}
    style={[{ textAlign: "center" }, limitText(LARGEST), style]}
  />
);
