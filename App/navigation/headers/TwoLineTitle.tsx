import { HeaderTitle } from "@react-navigation/elements";
import type { ComponentProps } from "react";

/** The navigator's title, for texts that can be longer than the room between the buttons. */
export const TwoLineTitle = ({ style, ...props }: ComponentProps<typeof HeaderTitle>) => (
  <HeaderTitle
    {...props}
    numberOfLines={2}
    maxFontSizeMultiplier={1.5} // Two lines of larger type don't fit a header.
    style={[{ textAlign: "center" }, style]}
  />
);
