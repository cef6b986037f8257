/*
 * Draws a key icon as a single outlined path.
 */
import Svg, { Path, type SvgProps } from "react-native-svg";

/**
 * The stroke is 1.5 units of the 24-unit box, so it grows with the icon: 3 points at 48.
 */
export const KeyIcon = ({ color = "#000000", width = 24, height = 24, ...rest }: SvgProps) => (
  <Svg viewBox="0 0 24 24" width={width} height={height} {...rest}>
    <Path
      d="M4 15.5a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0-9 0M11.7 12.3L20 4M16 8l2.5 2.5"
      fill="none"
      stroke={color}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
