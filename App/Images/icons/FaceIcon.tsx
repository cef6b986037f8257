/*
 * Draws a face icon as a single outlined path.
 */
import Svg, { Path, type SvgProps } from "react-native-svg";

/**
 * The colour goes to the stroke. Other props reach the Svg after the size, and the viewBox scales
 * the path to that size.
 */
export const FaceIcon = ({ color = "#000000", width = 24, height = 24, ...rest }: SvgProps) => (
  <Svg viewBox="0 0 24 24" width={width} height={height} {...rest}>
    <Path
      d="M3 8V5.5A2.5 2.5 0 0 1 5.5 3H8M16 3h2.5A2.5 2.5 0 0 1 21 5.5V8M21 16v2.5a2.5 2.5 0 0 1-2.5 2.5H16M8 21H5.5A2.5 2.5 0 0 1 3 18.5V16M8.5 9v1.5M15.5 9v1.5M12 9v4.2h-1M8.8 15.8a4.6 4.6 0 0 0 6.4 0"
      fill="none"
      stroke={color}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
