/*
 * Registers a story that shows an order with made-up products, whose handler for viewing the
 * details does nothing.
 */
import { settings } from "@config/settings";
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { OrderItem } from "../OrderItem";

/**
 * The fields that the sample lines share; each line adds its own item_id and product_id. The
 * picture's address is built on the development storefront from the settings and follows when that
 * changes.
 */
const line = {
  _type: "product_item",
  adjusted_tax: 10,
  base_price: 100,
  bonus_discount_line_item: "string",
  bonus_product_line_item: true,
  bundled_product_items: [],
  gift: false,
  gift_message: "string",
  image: `${settings.storefrontDevelopment}/pictures/product/coat/base/1.png`,
  inventory_id: "string",
  item_text: "string",
  price: 100,
  price_adjustment: [],
  price_after_item_discount: 100,
  price_after_order_discount: 100,
  product_list_item: undefined,
  product_name: "Abrigo clásico de lana",
  quantity: 2,
  shipment_id: "string",
  shipping_item_id: "string",
  tax: 10,
  tax_basis: 100,
  tax_class_id: "string",
  tax_rate: 10,
};

/**
 * Six lines over four products: the last two repeat the product ids of the first two under item
 * ids of their own. A list keyed by product_id would meet duplicates here, while item_id stays
 * unique.
 */
const order = {
  order_no: "30239806",
  product_items: [
    { ...line, item_id: "10480021", product_id: "10480021" },
    { ...line, item_id: "10480022", product_id: "10480022" },
    { ...line, item_id: "10480023", product_id: "10480023" },
    { ...line, item_id: "10480024", product_id: "10480024" },
    { ...line, item_id: "10480025", product_id: "10480021" },
    { ...line, item_id: "10480026", product_id: "10480022" },
  ],
};

export default {
  group: "Orders",
  stories: {
    OrderItem: () => (
      <Story>
        <UseCase text="Default">
          <OrderItem item={order} onViewDetails={noop} />
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
