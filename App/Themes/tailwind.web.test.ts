/*
 * Checks that class names turn into the expected React Native style values, and that the spacing
 * scale and the screen metrics keep their basic rules. A table of class strings runs through
 * tailwind.style, a second test mixes strings, style objects and a list, and the last two read
 * Spacing and Metrics directly.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Metrics } from "./Metrics";
import { Spacing } from "./tailwind";

test.each([
  ["text-default", { fontSize: 14, lineHeight: 18 }],
  ["text-sm", { fontSize: 14, lineHeight: 20 }],
  ["text-base-2", { fontSize: 32 }],
  ["font-semibold", { fontFamily: "Poppins-SemiBold", fontWeight: "600" }],
  ["font-gotham-book", { fontFamily: "GothamBook" }],
  ["font-normal", { fontWeight: "400" }],
  ["bg-white/80", { backgroundColor: "rgba(255, 255, 255, 0.8)" }],
  ["bg-[#fafafa]", { backgroundColor: "#fafafa" }],
  ["text-disabled-text", { color: "#747474" }],
  ["border border-border", { borderWidth: 1, borderColor: "#EBEAEA" }],
  ["border-b-gray16 border-b", { borderBottomWidth: 1, borderBottomColor: "#E4E5E6" }],
  ["border-y border-y-gray16", { borderTopWidth: 1, borderBottomWidth: 1, borderTopColor: "#E4E5E6" }],
  ["h-14.5 -mt-2 w-px", { height: 58, marginTop: -8, width: 1 }],
  ["h-[98px] w-1/2", { height: 98, width: "50%" }],
  ["h-[98] -top-[5]", { height: 98, top: -5 }],
  ["pt-0.5 max-h-72", { paddingTop: 2, maxHeight: 288 }],
  ["leading-5 tracking-tighter", { lineHeight: 20, letterSpacing: -0.5 }],
  ["rounded", { borderRadius: 4 }],
  ["rounded-t-2xl", { borderTopLeftRadius: 16, borderTopRightRadius: 16 }],
  ["rounded-full", { borderRadius: 9999 }],
  ["opacity-44 -z-1", { opacity: 0.44, zIndex: -1 }],
  ["shadow-lg", { shadowOffset: { width: 0, height: 10 }, shadowRadius: 15 }],
  ["column px-4", { maxWidth: 560, paddingLeft: 16 }],
  ["elevation-4", { elevation: 4 }],
  ["text-background bg-fader", { color: "#F3F2F0", backgroundColor: "rgba(34, 34, 34, 0.6)" }],
])("%s", (classes, style) => {
  // Only the listed properties are compared, so a row may leave out others that the classes also
  // set, as border-y does with its bottom colour.
  expect(tailwind.style(classes)).toMatchObject(style);
});

test("the later of two entries wins, whatever they are, and gaps in a list are passed over", () => {
  // The cast gets undefined and a style object past the string[] type.
  const fromServer = ["w-1/2", undefined, { opacity: 0.5 }] as unknown as string[];
  // Later entries replace width 180 with 50% and opacity 0.9 with 0.5, while height 90 has no
  // rival and stays.
  expect(tailwind.style("bg-white opacity-90", { width: 180, height: 90 }, fromServer)).toEqual({
    backgroundColor: "#ffffff",
    height: 90,
    width: "50%",
    opacity: 0.5,
  });
});

test("lengths count in points", () => {
  // One step is 4 points, so 14.5 gives 58 and 36 gives 144; px is the exception at 1.
  expect(Spacing).toMatchObject({ px: 1, 0: 0, "0.5": 2, "14.5": 58, 36: 144 });
});

test("the screen's width is its shorter side, however the device is held", () => {
  expect(Metrics.screenWidth).toBeLessThanOrEqual(Metrics.screenHeight);
});
