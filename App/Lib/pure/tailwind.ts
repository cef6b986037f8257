import { TailwindConfig } from "@themes/tailwind";
import { Platform, useColorScheme, useWindowDimensions } from "react-native";
import type { ClassInput } from "twrnc"; // its main module would build a second engine that nobody uses
import { create } from "twrnc/create";

export const tailwind = create(TailwindConfig, Platform.OS, Platform.constants?.reactNativeVersion);

const { style: styleOf } = tailwind;

/** The engine takes a bare number in brackets for steps of the spacing scale; here it stands for points. */
const inPoints = (classes: string) => classes.replace(/(?<!grow|shrink|leading)-\[([\d.]+)]/g, "-[$1px]");

/** Later entries win, classes and style objects alike; the engine by itself puts every object last. */
tailwind.style = (...entries) => {
  let style: ReturnType<typeof styleOf> | undefined;
  let classes = "";
  for (const entry of entries.flat(Number.POSITIVE_INFINITY) as ClassInput[]) {
    if (typeof entry === "string") classes += ` ${entry}`;
    else if (typeof entry === "object" && entry) {
      style = { ...style, ...styleOf(inPoints(classes), entry) };
      classes = "";
    }
  }
  const last = styleOf(inPoints(classes));
  return style ? { ...style, ...last } : last;
};

/** What the engine's own hook calls; its types don't tell of it. */
type FollowsDevice = {
  updateDeviceContext(
    window: { width: number; height: number },
    fontScale: number,
    pixelDensity: 1 | 2,
    colorScheme: ReturnType<typeof useColorScheme>,
  ): void;
};

/** Classes that depend on the window, on the size of fonts or on light and dark follow them. */
export function useDeviceContext() {
  const colorScheme = useColorScheme();
  const window = useWindowDimensions();
  const engine = tailwind as unknown as FollowsDevice;
  engine.updateDeviceContext(window, window.fontScale, window.scale === 1 ? 1 : 2, colorScheme);
}

export default tailwind;
