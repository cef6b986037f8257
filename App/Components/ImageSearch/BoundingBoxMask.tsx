import { StyleSheet } from "react-native";
import Svg, { Path } from "react-native-svg";

type BoundingBoxMaskProps = {
  containerWidth: number;
  containerHeight: number;
  /** The box, in points. */
  left: number;
  top: number;
  right: number;
  bottom: number;
};

const CORNER = 4;

/** Dims a picture but for a box, whose corners are cut as its frame's are round. */
export function BoundingBoxMask(props: BoundingBoxMaskProps) {
  const { containerWidth, containerHeight, left, top, right, bottom } = props;
  const around = `M0 0H${containerWidth}V${containerHeight}H0Z`;
  const box = [
    [left + CORNER, top],
    [right - CORNER, top],
    [right, top + CORNER],
    [right, bottom - CORNER],
    [right - CORNER, bottom],
    [left + CORNER, bottom],
    [left, bottom - CORNER],
    [left, top + CORNER],
  ];
  return (
    <Svg width={containerWidth} height={containerHeight} style={StyleSheet.absoluteFill}>
      <Path d={`${around}M${box.join("L")}Z`} fill="black" fillOpacity={0.25} fillRule="evenodd" />
    </Svg>
  );
}
