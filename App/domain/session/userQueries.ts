import { bagKeys } from "../bag/bagKeys";
import { queryClient } from "../queryClient";
import { wishlistKeys } from "../wishlist/wishlistKeys";

export const USER_INFO = ["currentUserInfo"];
export const CUSTOMER = ["getCustomer"];

/** Asks again for what depends on who is signed in. */
export async function invalidateUserRelatedQueries() {
  const keys = [USER_INFO, CUSTOMER, bagKeys.getBasket, wishlistKeys.getCustomerWishlist];
  await Promise.all(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
}
