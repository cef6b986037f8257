/** What the app calls the fields of a product of the commerce shop API, alone or in a list. */
export const shopFields = {
  id: "id",
  name: "name",
  longDescription: "long_description",
  shortDescription: "short_description",
  inventory: "inventory",
  master: "master",
  price: "price",
  quantityStep: "step_quantity",
  quantityMinOrder: "min_order_quantity",
  promotions: "product_promotions",
  variants: "variants",
} as const;
