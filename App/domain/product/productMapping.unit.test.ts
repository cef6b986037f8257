/*
 * Checks two readings of one shop product: the short form for a list, and the full form that adds
 * colours, pictures, swatches and sizes to the shop's own fields. The shared fixture has a large
 * picture with a colour, a large one without, and a swatch, because the two readings treat these
 * differently.
 */
import { getColors } from "./getColors";
import { mapOcapiProductList } from "./mapOcapiProductList";

const image = (name: string) => ({ link: `${name}.png`, title: name, _type: "image" });
/**
 * Without a colour the spread adds no key at all, which the strict comparisons below would notice.
 */
const group = (view_type: string, name: string, color?: string) => ({
  view_type,
  images: [image(name)],
  ...(color && { variation_attributes: [{ id: "color", values: [{ value: color }] }] }),
});
const sizes = [{ value: "m" }];
const product = {
  id: "p1",
  brand: "Alba",
  image_groups: [group("large", "rojo", "r"), group("large", "todo"), group("swatch", "azul", "a")],
  variation_attributes: [{ id: "size", values: sizes }],
};

// The swatch comes after both large groups and still isn't taken. For the bare second product,
// missing fields are left out rather than set to undefined.
test("in a list the last large picture stands for the product", () => {
  expect(mapOcapiProductList({ data: [product, { id: "p2" }] })).toStrictEqual({
    products: [
      {
        id: "p1",
        brand: "Alba",
        defaultImage: "todo.png",
        colors: [
          { images: ["rojo.png"], name: "rojo", type: "image" },
          { images: ["todo.png"], name: "todo", type: "image" },
        ],
      },
      { id: "p2", colors: [] },
    ],
  });
});

// Here the picture without a colour counts among all images but makes no colour, unlike in the
// list.
test("colours are read out beside the product's own fields", () => {
  expect(getColors({ data: [product] }).data).toStrictEqual([
    {
      ...product,
      colors: [{ images: ["rojo.png"], name: "rojo", color: "r" }],
      allImages: ["rojo.png", "todo.png"],
      swatches: [{ swatch: "azul.png", name: "azul", color: "a" }],
      sizes,
    },
  ]);
  expect([getColors(), getColors({})]).toEqual([{ data: [] }, { data: [] }]);
});
