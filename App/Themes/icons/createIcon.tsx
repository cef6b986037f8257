import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { Path, Svg } from "react-native-svg";
import { Palette } from "../Palette";
import type { Drawing } from "./drawings";
import { layOut } from "./layOut";

export type IconProps = {
  color?: ColorValue;
  /** In points. One side alone keeps the drawing's proportions. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle & Pick<TextStyle, "color">>;
  testID?: string;
};

const points = (length: unknown) => (typeof length === "number" ? length : undefined);

function drawIcon(drawing: string | Drawing, { color, width, height, style, testID }: IconProps) {
  const { color: textColor, ...layout } = StyleSheet.flatten(style) ?? {};
  const { shapes, ...frame } = layOut(drawing, {
    width: width ?? points(layout.width),
    height: height ?? points(layout.height),
  });
  const paint = (name = "none") => (name === "ink" ? (color ?? textColor ?? Palette.black) : name);
  return (
    <Svg
      {...frame}
      aria-hidden // What it stands in, or beside, has the name.
      strokeLinecap="round"
      strokeLinejoin="round"
      style={{ flexShrink: 0, ...layout }} // Browsers would squeeze it beside a long text.
      testID={testID}
    >
      {shapes.map(({ d, fill, stroke }) => (
        <Path key={d} d={d} fill={paint(fill)} stroke={paint(stroke)} />
      ))}
    </Svg>
  );
}

/** The component takes no other props: the kit spreads whole text styles onto its icons. */
export const createIcon = (drawing: string | Drawing) => (props: IconProps) => drawIcon(drawing, props);
