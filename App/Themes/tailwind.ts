/*
 * Puts together the configuration from which App/Lib/tailwind.ts creates the class engine. Colours
 * and spacing are plain tables that go into the theme, and the plugin adds classes that set
 * several properties at once, among them one pair of border colours for each colour name. Spacing
 * offers the same lengths as numbers, for code that calculates instead of naming a class. All of
 * it is worked out from the two tables, so a new colour or step is added in one place.
 */
import { Platform, StyleSheet } from "react-native";
import type { TwConfig } from "twrnc";
import { Colors } from "./Colors";

/**
 * The keys become parts of class names, so renaming one breaks the classes that use it. Those
 * below the spread win over a colour of the same name in Colors.
 */
export const TailwindColors = {
  ...Colors,
  background: Colors.white6,
  border: Colors.gray9,
  "disabled-background": Colors.gray10,
  "disabled-text": Colors.gray74,
  fader: Colors.gray8,
  blackBWGrey: Colors.black1,
  "service-error": "#BA0000",
  "error-light": "#FFEBEB",
  goldAlternative: "#EBB34929",
  "orange-60": "rgba(235, 179, 73, 0.16)",
  greenSuccessBackground: "#37A10A1F",
  loaderBackground: "#22222299",
  gray15: "#4D4D4D",
  gray16: "#E4E5E6",
  gray17: "#505050",
  "white-alpha-20": "rgba(255, 255, 255, 0.2)",
  "white-alpha-50": "rgba(255, 255, 255, 0.5)",
  "chanel-text": "#A12337",
  progressText: "#535362",
  "amber-510": "#C58816",
} as const;

/**
 * Step 14 becomes "3.5rem", which is 56 points. Zero is written as "0px" further down.
 */
const steps = [
  0, 0.5, 1, 1.5, 2, 2.5, 3, 3.5, 4, 5, 6, 7, 8, 9, 10, 11, 12, 14, 16, 20, 24, 28, 32, 36, 40, 44, 52, 56,
  64, 72,
] as const;

/**
 * "px" and "14.5" are no quarters of a rem from the list but are written out by hand, 14.5 × 4
 * being the 58 points.
 */
type Step = (typeof steps)[number] | "px" | "14.5";

/** Lengths by key: a step is a quarter of a rem, 4 points. */
export const TailwindSpacing = {
  ...Object.fromEntries(steps.map((step) => [step, step === 0 ? "0px" : `${step / 4}rem`])),
  px: "1px",
  "14.5": "58px",
} as Record<Step, string>;

/** "0.25rem" is 4 points, "1px" is 1. */
export function tailwindSpacingToNumber(length: string) {
  // Keeps the lower-case letters alone: "0.25rem" leaves "rem". Any unit but "px" is counted as
  // rem.
  const unit = length.replace(/[^a-z]/g, "");
  // A minus sign is dropped as well, so this is for lengths from zero up.
  const number = Number.parseFloat(length.replace(/[^0-9.]/g, ""));
  return unit === "px" ? number : number * 16;
}

/**
 * Spacing[4] is 16, from "1rem"; Spacing.px is 1 and Spacing["14.5"] is 58.
 */
export const Spacing = Object.fromEntries(
  Object.entries(TailwindSpacing).map(([key, length]) => [key, tailwindSpacingToNumber(length)]),
) as Record<Step, number>;

/**
 * text(14, 20) gives ["14px", { lineHeight: "20px" }]; without a line height, text(8) is just
 * "8px" and the class leaves the line height alone.
 */
const text = (size: number, lineHeight?: number): string | [string, { lineHeight: string }] =>
  lineHeight ? [`${size}px`, { lineHeight: `${lineHeight}px` }] : `${size}px`;

type Shadow = Record<string, string | number | { width: number; height: number }>;

/**
 * Android gets the elevation only. Elsewhere it is a mere switch: 0 hides the shadow and any other
 * value shows it in full, its faintness coming from the colour's alpha of 0.1. shadow(0, 0, 0)
 * still sets the properties, so "shadow-none" can undo an earlier shadow class.
 */
const shadow = (elevation: number, height: number, radius: number): Shadow =>
  Platform.OS === "android"
    ? { elevation }
    : {
        shadowOffset: { width: 0, height },
        shadowRadius: radius,
        shadowColor: "rgba(0, 0, 0, 0.1)",
        shadowOpacity: elevation ? 1 : 0,
      };

/** What lists and forms take of a wide screen, at most. */
export const COLUMN_WIDTH = 560;

/** Classes that need more than one scale. */
const utilities: NonNullable<TwConfig["plugins"]>[number] = {
  // The generated classes set colours and no widths, so they go together with "border-y":
  // "border-y border-y-divider" draws lines of 1 point above and below in #D3D3D3.
  handler({ addUtilities }) {
    addUtilities({
      // On the content of a scroll view: the margins scroll too.
      column: { width: "100%", maxWidth: COLUMN_WIDTH, alignSelf: "center" },
      "font-semibold": { fontFamily: "Poppins-SemiBold", fontWeight: "600" },
      "font-normal": { fontWeight: "400" },
      "border-0.5": { borderWidth: StyleSheet.hairlineWidth },
      shadow: shadow(3, 2, 6),
      "shadow-sm": shadow(1.5, 1, 2),
      "shadow-lg": shadow(7.5, 10, 15),
      "shadow-none": shadow(0, 0, 0),
      elevation: { elevation: 3 },
      "border-x": { borderLeftWidth: 1, borderRightWidth: 1 },
      "border-y": { borderTopWidth: 1, borderBottomWidth: 1 },
      ...Object.fromEntries(
        Object.entries(TailwindColors).map(([name, color]) => [
          `border-y-${name}`,
          { borderTopColor: color, borderBottomColor: color },
        ]),
      ),
    });
  },
};

/**
 * The scales stand directly under `theme`, not under `extend`, so each replaces Tailwind's default
 * one: "md" is the only breakpoint, and a size such as "3xl" has to be added here before a class
 * can use it. DEFAULT is what "rounded" means without a suffix, 4 points.
 */
export const TailwindConfig = {
  plugins: [utilities],
  theme: {
    colors: TailwindColors,
    spacing: TailwindSpacing,
    screens: { md: "768px" },
    fontSize: {
      xxxs: text(8, 12),
      xxs: text(10, 12),
      xs: text(12, 16),
      sm: text(14, 20),
      default: text(14, 18),
      base: text(16, 24),
      lg: text(18, 28),
      xl: text(20, 28),
      "2xl": text(24, 32),
      "4xl": text(36, 40),
      "base-0.5": text(8),
      "xl-0.5": text(10),
      "base-2": text(32),
    },
    fontFamily: {
      "gotham-book": "GothamBook",
      "gotham-medium": "GothamMedium",
      "gotham-bold": "GothamBold",
      "gotham-thin": "GothamThin",
      "arial-regular": "ArialMT",
      "arial-bold": "Arial-BoldMT",
    },
    letterSpacing: { normal: "0px", tighter: "-0.5px" },
    borderRadius: {
      none: "0px",
      DEFAULT: "4px",
      md: "6px",
      lg: "8px",
      xl: "12px",
      "2xl": "16px",
      full: "9999px",
    },
  },
};
