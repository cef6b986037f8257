import { limitText } from "@platform/textScale";
import { HeaderTitle } from "@react-navigation/elements";
import type { ComponentProps } from "react";

/** Two lines of larger type don't fit a header. */
const LARGEST = 1.5;

/** The navigator's title, for texts that can be longer than the room between the buttons. */
export const TwoLineTitle = ({ style, ...props }: ComponentProps<typeof HeaderTitle>) => (
  <HeaderTitle
    {...props}
    numberOfLines={2}
    maxFontSizeMultiplier={LARGEST}
    style={[{ textAlign: "center" }, limitText(LARGEST), style]}
  />
);
