/*
 * Checks the record made of a shop product: which fields appear, how swatches meet colours, and
 * where sizes and colours go. The comparisons use toStrictEqual, which also fails on a key whose
 * value is undefined, so they prove that absent data leaves no key.
 */
import { mapOcapiProduct } from "./mapOcapiProduct";

/**
 * Without a color the group has no variation attribute, so its picture counts in allImages but
 * makes no colour.
 */
const group = (view_type: string, name: string, color?: string) => ({
  view_type,
  images: [{ link: `${view_type}-${name}.png`, title: name }],
  ...(color && { variation_attributes: [{ id: "color", values: [{ value: color }] }] }),
});

test("a product keeps only what the shop gives", () => {
  expect(mapOcapiProduct({ id: "p1", brand: "Alba", image_groups: [] })).toStrictEqual({
    id: "p1",
    c_brand: "Alba",
  });
});

test("a swatch belongs to the colour at its own place, under its own name", () => {
  const image_groups = [
    group("large", "rojo", "r"),
    group("large", "azul", "a"),
    group("large", "all"),
    group("swatch", "rojo", "r"),
    group("swatch", "verde", "v"),
  ];
  // Position 1 holds "azul" among the colours but "verde" among the swatches, so that colour gets
  // none.
  expect(mapOcapiProduct({ id: "p1", image_groups })).toStrictEqual({
    id: "p1",
    colors: [
      { images: ["large-rojo.png"], name: "rojo", color: "r", swatch: "swatch-rojo.png" },
      { images: ["large-azul.png"], name: "azul", color: "a" },
    ],
    allImages: ["large-rojo.png", "large-azul.png", "large-all.png"],
  });
});

test("the values of sizes and colours stand apart", () => {
  const sizes = [{ value: "m" }];
  const colours = [{ value: "r" }];
  const variation_attributes = [
    { id: "size", values: sizes },
    { id: "color", values: colours },
  ];
  expect(mapOcapiProduct({ id: "p1", variation_attributes })).toStrictEqual({
    id: "p1",
    sizes,
    variationColors: colours,
  });
});
