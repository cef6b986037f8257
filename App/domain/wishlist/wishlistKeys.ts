/**
 * Every key begins with "wishlist", so invalidating that single word reaches the list and the
 * products alike.
 */
export const wishlistKeys = {
  wishlist: ["wishlist"],
  getCustomerWishlist: ["wishlist", "getCustomerWishlist"],
  createGetCustomerWishlistKey: ({
    customerId,
    wishlistId,
  }: {
    customerId?: string;
    wishlistId?: string;
  }) => [...wishlistKeys.getCustomerWishlist, { customerId, wishlistId }],
  // Without ids this is the prefix of all product lists.
  getProducts: (ids: string[] = []) => ["wishlist", "getProducts", ...(ids.length ? [ids] : [])],
};
