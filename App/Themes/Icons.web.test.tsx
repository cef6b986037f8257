/*
 * Checks which colour an icon takes and what size it gets when one side, both or none is asked
 * for.
 */
import { render } from "@testing-library/react";
import { Icons } from "./Icons";

/**
 * A whole text style, with a font size and line height that an icon has no use for.
 */
const textStyle = { color: "#EBB349", fontSize: 12, lineHeight: 16 };

test.each([
  ["its own colour", {}, "#181818"],
  ["the colour of its style", { style: textStyle }, "#EBB349"],
  ["the colour of a text style that is spread onto it", textStyle, "#EBB349"],
  ["the colour it is given, before its style's", { color: "red", style: textStyle }, "red"],
])("an icon is drawn in %s", (_, props, colour) => {
  const { container } = render(<Icons.Search {...props} />);
  expect(container.querySelector("path")?.getAttribute("stroke")).toBe(colour);
  // The font size is dropped, not handed on to the svg, even when it is spread on as a prop.
  expect(container.querySelector("svg")?.getAttribute("font-size")).toBeNull();
});

// The mark is 45 by 28 by itself. A height of 14 alone gives a width of 14 × 45 / 28 = 22.5; with
// both sides given, the proportions are not kept.
test.each([
  [{}, "45", "28"],
  [{ width: 90 }, "90", "56"],
  [{ height: 14 }, "22.5", "14"],
  [{ width: 32, height: 20 }, "32", "20"],
])("a payment mark asked for at %p is %s by %s", (size, width, height) => {
  const svg = render(<Icons.Visa {...size} />).container.querySelector("svg");
  expect([svg?.getAttribute("width"), svg?.getAttribute("height")]).toEqual([width, height]);
});
