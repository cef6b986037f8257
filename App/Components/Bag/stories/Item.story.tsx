/*
 * Shows a bag line at full price and at a reduced one, on a grey background that makes the white
 * card stand out. The details are not marked as fetched, so promotion, gift and stock parts stay
 * hidden.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import type { BasketProduct } from "@domain/bag/Basket";
import { noop } from "@lib/pure/noop";
import { Item } from "../../BagItem/Item";

const line = { itemId: "1", productId: "p1", productName: "Product Name", quantity: 1 };
const price = { __typename: "Price", value: 7.15, currency: "mxn", formatted: "", decimalPrice: "" } as const;
/**
 * List and sales price are equal, so the discount in the second case comes only from the line:
 * 4.15 to pay against 7.15.
 */
const product: Partial<BasketProduct> = {
  brandName: "Brand",
  prices: {
    __typename: "ProductPrices",
    productPriceDiscount: null,
    list: price,
    listMax: null,
    sales: price,
    salesMax: null,
  },
};

export default {
  group: "Bag",
  stories: {
    Item: () => (
      <Story>
        <UseCase text="Default" containerClassName="bg-[#C4C4C4]">
          <Item
            bagItem={{ ...line, priceAfterOrderDiscount: 7.15 }}
            productDetails={product}
            onFavoritePress={noop}
          />
        </UseCase>
        <UseCase text="Product with Discount" containerClassName="bg-[#C4C4C4]">
          <Item
            bagItem={{ ...line, priceAfterOrderDiscount: 4.15 }}
            productDetails={product}
            onFavoritePress={noop}
          />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
