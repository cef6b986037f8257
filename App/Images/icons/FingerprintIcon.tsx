/*
 * Draws a fingerprint icon as a single path of open lines.
 */
import Svg, { Path, type SvgProps } from "react-native-svg";

/**
 * Without a fill the colour shows in the stroke alone; the remaining props go to the Svg, not to
 * the path.
 */
export const FingerprintIcon = ({ color = "#000000", width = 24, height = 24, ...rest }: SvgProps) => (
  <Svg viewBox="0 0 24 24" width={width} height={height} {...rest}>
    <Path
      d="M3.6 8.2a9.6 9.6 0 0 1 16.8 0M5 19.2c1-1.9 1.4-4 1.4-6.2a5.6 5.6 0 0 1 11.2 0c0 1.3-.1 2.6-.3 3.8M9.2 13a2.8 2.8 0 0 1 5.6 0c0 2.8-.5 5.4-1.5 7.9M9 16.2c-.2 1.6-.7 3.1-1.4 4.5M16.7 19.5l-.4 1.2"
      fill="none"
      stroke={color}
      strokeWidth={1.5}
      strokeLinecap="round"
    />
  </Svg>
);
