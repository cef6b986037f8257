/*
 * Renders lists of several lengths and presses only the wide tiles, to learn which pictures are
 * drawn big.
 */
import "@locales/i18n";
import { fireEvent, render, screen } from "@testing-library/react";
import { ImageList } from "./ImageList";

const pictures = (count: number) =>
  Array.from({ length: count }, (_, n) => ({ id: `${n + 1}`, uri: "/a.png" }));

test.each([
  [4, []],
  [5, []],
  [7, ["6"]],
  [12, ["6", "10"]],
])("of %p pictures the big ones are %p", (count, ids) => {
  const pressed: string[] = [];
  render(<ImageList images={pictures(count)} onPressImage={({ id }) => pressed.push(id)} />);
  const tiles = screen.getAllByRole("button");
  expect(tiles).toHaveLength(count);
  for (const tile of tiles) {
    // The button's parent is its square: w-2/3 gives a width starting with 66, the small ones 33
    // or 100.
    if (tile.parentElement?.style.width.startsWith("66")) fireEvent.click(tile);
  }
  expect(pressed).toEqual(ids);
});
