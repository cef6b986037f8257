import { processColor } from "react-native";

const MIDDLE = 128_000;

const argb = (color: string) => Number(processColor(color) ?? 0);

/** Perceived brightness by the W3C's formula. */
export function isLightColor(color: string) {
  const channel = (shift: number) => (argb(color) >> shift) & 255;
  return 299 * channel(16) + 587 * channel(8) + 114 * channel(0) >= MIDDLE;
}

const isTransparent = (color: string) => argb(color) >>> 24 === 0;

/** The status bar's style that can be read on this colour. */
export const barStyleOn = (color: string) =>
  isTransparent(color) || isLightColor(color) ? "dark-content" : "light-content";
