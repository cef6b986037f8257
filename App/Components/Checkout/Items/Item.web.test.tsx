/*
 * Checks which picture stands for a product and what text a whole row shows. Both tables share the
 * `dress` sample and change just what their case needs.
 */
import { render } from "@testing-library/react";
import { Item } from "./Item";
import { pictureOf } from "./pictureOf";

/**
 * The chosen colour "02" is second in the lists on purpose of the checks: taking the first picture
 * would give "red.png" and fail the variant case.
 */
const dress = {
  type: { variant: true },
  allImages: ["red.png", "blue.png"],
  colors: [
    { color: "01", images: ["red.png"], swatch: "red-swatch.png" },
    { color: "02", images: ["blue.png"], swatch: "blue-swatch.png" },
  ],
  variationValues: { color: "02", size: "S1" },
  variationColors: [
    { value: "01", name: "Red" },
    { value: "02", name: "Blue" },
  ],
  sizes: [{ value: "S1", name: "Small" }],
};

// An unmatched colour must give no picture, even where `allImages` has one, so that a variant
// isn't shown in another colour.
test.each([
  ["a variant in its chosen colour", dress, "blue.png"],
  ["a variant of an unknown colour", { ...dress, variationValues: { color: "03" } }, undefined],
  ["a variant without colours", { type: { variant: true }, allImages: ["red.png"] }, undefined],
  ["any other by its first picture", { ...dress, type: { item: true } }, "red.png"],
  ["a product that is no longer sold", undefined, undefined],
])("%s", (_, product, picture) => {
  expect(pictureOf(product)).toBe(picture);
});

// `textContent` joins the texts without spaces. The first line has a discount (25 to 20) and shows
// both prices; the second has equal prices and no `details`, so one price remains and the colour
// name, dash and size are gone.
test.each([
  [
    { price: 25, priceAfterItemDiscount: 20, details: dress },
    "Dressbefore $25.00$20.00ColorBlue-SmallQuantity: 2",
  ],
  [{ price: 20, priceAfterItemDiscount: 20 }, "Dress$20.00ColorQuantity: 2"],
])("an ordered item reads %#", (line, text) => {
  const { container } = render(<Item productName="Dress" quantity={2} {...line} />);
  expect(container.textContent).toBe(text);
});
