/*
 * Resolvers that read and change a customer's wishlist. Each passes its input through `listOf`,
 * which checks the customer id against the session and finds the list or throws, so nothing is
 * changed before ownership is settled. The lists themselves are kept in `world.wishlists`.
 */
import type { Session, World } from "../../store/types.ts";
import { refusal } from "./answers.ts";
import type { Input, SignedIn } from "./context.ts";

export const wishlistQueries = (world: World) => ({
  getCustomerWishlist(
    _: unknown,
    { input }: Input<{ customerId: string; wishlistId?: string | null }>,
    { session }: SignedIn,
  ) {
    const list = listOf(world, session, input);
    return {
      id: list.id,
      creationDate: list.createdAt,
      customerProductListItems: list.items,
      public: false,
      type: "wish_list",
    };
  },
});

export const wishlistMutations = (world: World) => ({
  addProductToWishlist(
    _: unknown,
    { input }: Input<{ productId: string; customerId: string; wishlistId: string }>,
    { session }: SignedIn,
  ) {
    const list = listOf(world, session, input);
    // Checked before `add`, so an unknown product id never reaches the list.
    if (!world.catalogue.find(input.productId)) throw refusal("NOT_FOUND", "No encontramos ese producto.");
    return world.wishlists.add(list, input.productId);
  },

  removeProductFromWishlist(
    _: unknown,
    { input }: Input<{ itemId: string; wishlistId: string; customerId: string }>,
    { session }: SignedIn,
  ) {
    if (!world.wishlists.remove(listOf(world, session, input), input.itemId)) {
      throw refusal("NOT_FOUND", "Ese producto no está en la lista.");
    }
    return true;
  },
});

function listOf(
  world: World,
  session: Session,
  { customerId, wishlistId }: { customerId: string; wishlistId?: string | null },
) {
  // Somebody else's id and an unknown list end in the same refusal, so the answer doesn't reveal
  // which it was. A null wishlistId is passed on as undefined.
  const own = customerId === session.customerId;
  const list = own ? world.wishlists.of(customerId, wishlistId ?? undefined) : undefined;
  if (!list) throw refusal("NOT_FOUND", "No encontramos esa lista.");
  return list;
}
