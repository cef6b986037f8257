/*
 * Stories for the ordered items, from a single row to the sheet. One sample is a discounted
 * variant and the others are plain products, so both ways of finding a picture are on show.
 */
import { settings } from "@config/settings";
import { defaultStory, SheetOpener, Story, type StoryFile, UseCase } from "@developer/storyKit";
import type { ReactNode } from "react";
import { Item, type LineItem } from "../Item";
import { ItemCarousel } from "../ItemCarousel";
import { ItemsSection } from "../ItemsSection";
import { ItemsSheet } from "../ItemsSheet";

const pictures = `${settings.storefrontProduction}/pictures`;
/**
 * "dress/rojo" becomes the path "/product/dress/rojo/1.png?w=480" below the pictures' base.
 */
const picture = (path: string) => `${pictures}/product/${path}/1.png?w=480`;

/**
 * A variant with no `allImages`: its picture can come just from the colour entry whose "red"
 * equals the chosen value. The price after discount is a quarter less, 1899 × 0.75 = 1424.25, so
 * both prices show.
 */
const dress: LineItem = {
  itemId: "dress",
  productName: "Linen dress with a belt",
  brand: "Brand",
  quantity: 1,
  price: 1899,
  priceAfterItemDiscount: 1424.25,
  details: {
    type: { variant: true },
    colors: [{ color: "red", images: [picture("dress/rojo")], swatch: `${pictures}/swatch/D2222D.png` }],
    variationValues: { color: "red", size: "M" },
    variationColors: [{ value: "red", name: "Red" }],
    sizes: [{ value: "M", name: "Medium" }],
  },
};
/**
 * Both prices are equal, so no discount shows. Without a `type` the product doesn't count as a
 * variant, and `pictureOf` takes the first of `allImages`.
 */
const other = (itemId: string, productName: string, price: number, quantity: number): LineItem => ({
  itemId,
  productName,
  quantity,
  price,
  priceAfterItemDiscount: price,
  details: { allImages: [picture(`${itemId}/base`)] },
});
const items = [
  dress,
  other("backpack", "Backpack", 899, 1),
  other("camera", "Camera", 12_499, 1),
  other("candle", "Candle", 598, 2),
];

/**
 * Returns a function, not an element, because a story is a component. It sets the same component
 * side by side without and with an order.
 */
const story = (empty: ReactNode, full: ReactNode) => () => (
  <Story>
    <UseCase text="Default">{empty}</UseCase>
    <UseCase text="With an order">{full}</UseCase>
  </Story>
);

export default {
  group: "Checkout",
  stories: {
    Item: story(
      <Item price={12} priceAfterItemDiscount={23} productName="Dress" quantity={1} />,
      <Item {...dress} />,
    ),
    ItemCarousel: story(<ItemCarousel />, <ItemCarousel items={items} />),
    ItemsSection: story(<ItemsSection />, <ItemsSection items={items} />),
    ItemsSheet: defaultStory(<SheetOpener of={ItemsSheet} items={items} />),
  },
} satisfies StoryFile;
