/*
 * Checks the members through their shared index: what a press hands to the callback, when a grid
 * item counts as a button, and that rendering without props does not throw. One mock serves as the
 * callback throughout and is cleared before each test, so the recorded calls belong to a single
 * press.
 */
import "@locales/i18n";
import { fireEvent, render, screen } from "@testing-library/react";
import type { ReactElement } from "react";
import * as Contents from ".";

const onPress = jest.fn();
const link = { title: "Bolsas", cta: "Ver", category_id: "125" };

beforeEach(() => onPress.mockClear());

/**
 * One element serves two cases: a click on the button inside it and a click on the surrounding
 * banner.
 */
const hero = <Contents.FullHeightWithCta title="Puntos" cta="Descubrir" onPress={onPress} testID="hero" />;

// Each row gives a name, the element, the test id to click and the arguments expected. The slide's
// link has the id "short_item_cta#1" because its item stands second in the data.
test.each<[string, ReactElement, string, unknown[]]>([
  ["a hero's button", hero, "hero_fhcc_cta", []],
  ["the hero around it", hero, "hero", []],
  [
    "a square's button",
    <Contents.SquareWithCta key="" cta="Ver" onPress={onPress} testID="square" />,
    "square_cta",
    [],
  ],
  [
    "a category",
    <Contents.CategoryHorizontalList key="" data={[link]} onPress={onPress} testID="list" />,
    "list_item#0",
    [link],
  ],
  [
    "a slide's link",
    <Contents.ShortCarouselTextOnImage key="" data={[{}, link]} onItemCtaPress={onPress} testID="short" />,
    "short_item_cta#1",
    [link],
  ],
  ["a column's link", <Contents.ThreeColumns key="" data={[link]} onPress={onPress} />, "cta", [link]],
  [
    "the right one of two",
    <Contents.TwoColumnsSideBySide key="" leftData={{}} rightData={{ ...link, onPress }} testID="two" />,
    "two_sbs_right_cta",
    [],
  ],
])("%s calls back once, with what it stands for", (_name, member, testID, expected) => {
  render(member);
  fireEvent.click(screen.getByTestId(testID));
  // Comparing the whole call list also catches a second call, as when a click on an inner button
  // bubbles to a pressable parent, and a stray argument such as the press event. An expected []
  // therefore means one call without arguments.
  expect(onPress.mock.calls).toEqual([expected]);
});

test("a grid's item can be pressed only when it has something to do", () => {
  // The first item has no onPress, so it must not be exposed with the button role.
  render(<Contents.TwoColumnsGrid data={[{ title: "Calzado" }, { title: "Bolsas", onPress }]} />);
  expect(screen.getAllByRole("button").map((item) => item.textContent)).toEqual(["Bolsas"]);
});

test("delivered code may leave everything out", () => {
  const members = Object.entries(Contents) as [string, () => ReactElement][];
  // Adding or removing an exported member means changing this number too.
  expect(members).toHaveLength(23);
  for (const [name, Member] of members) {
    expect(() => render(<Member key={name} />)).not.toThrow();
  }
});
