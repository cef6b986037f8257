/*
 * Shows an enabled dropdown with two made-up products in the story browser.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { Dropdown } from "../Dropdown";

/**
 * Shaped like a product variation; Dropdown itself reads just the name, which is "item1" for
 * number 1.
 */
const item = (number: number, price: number) => ({
  _type: "lji",
  link: `link-item${number}`,
  name: `item${number}`,
  orderable: true,
  price,
  productId: `product${number}-id`,
  value: "value",
  variationValues: { color: "green", size: "23" },
});

export default {
  group: "Wishlist",
  stories: {
    Dropdown: () => (
      <Story>
        <UseCase text="Default">
          <Dropdown label="Select item" data={[item(1, 23), item(2, 27)]} onSelect={noop} disabled={false} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
