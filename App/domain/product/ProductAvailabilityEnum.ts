/**
 * Names the stock states; the constant and the type share one name, so one import serves both.
 */
export const ProductAvailabilityEnum = {
  IN_STOCK: "instock",
  OUT_OF_STOCK: "outofstock",
  LOW_STOCK: "lowstock",
  PREORDER: "preorder",
  BACKORDER: "backorder",
} as const;

export type ProductAvailabilityEnum = (typeof ProductAvailabilityEnum)[keyof typeof ProductAvailabilityEnum];
