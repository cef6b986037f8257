/*
 * Turns a tap into a pending mutation, sends it to the server and brings the held list in line
 * with the answer. The pending mutations are the only record of what the shopper wants beyond that
 * list: withChanges lays them over it for the hearts, and isLatest reads them to skip taps that a
 * later one has overtaken. A change stays pending until its callbacks have run, so the held list
 * is updated before the overlay goes.
 */
import { analyticsEvents } from "@analytics";
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import type { Mutation } from "@tanstack/react-query";
import { signedInCustomer } from "../clients/asker";
import { sendChange } from "../clients/sendChange";
import { loadClient } from "../graphql/laterClient";
import { queryClient } from "../queryClient";
import {
  heldItems,
  itemsAfterChange,
  loadItems,
  storedIds,
  updateItems,
  type WishlistItem,
} from "./customerWishlist";
import { wishlistKeys } from "./wishlistKeys";

type Change = { productId: string; isWanted: boolean };

const mutationKey = ["wishlist", "change"];

/** The changes that the server hasn't confirmed yet, oldest first. */
export const pendingChanges = { mutationKey, status: "pending" } as const;
export const changeOf = ({ state }: Mutation) => state.variables as Change;

const listPending = () => queryClient.getMutationCache().findAll(pendingChanges).map(changeOf);

/** The list as the shopper wants it: the last tap on a product counts. What the server hasn't seen has no id yet. */
export function withChanges(items: WishlistItem[], changes: Change[]): WishlistItem[] {
  // A later entry replaces an earlier one of the same product. Held A and B with the changes A off
  // and C on give B, then C with an empty id.
  const wishes = new Map(changes.map(({ productId, isWanted }) => [productId, isWanted]));
  const kept = items.filter(({ productId }) => wishes.get(productId) !== false);
  // What is held already must not be added a second time below.
  for (const { productId } of kept) wishes.delete(productId);
  const added = [...wishes].filter(([, isWanted]) => isWanted);
  return [...kept, ...added.map(([productId]) => ({ id: "", productId }))];
}

/**
 * Counts pending changes too, so a second quick tap undoes the first instead of repeating it.
 */
export const isWanted = (productId: string) =>
  withChanges(heldItems(), listPending()).some((item) => item.productId === productId);

/**
 * Compares the object itself, not its content, so two equal taps on one product are still told
 * apart.
 */
const isLatest = (change: Change) =>
  listPending().findLast(({ productId }) => productId === change.productId) === change;

/**
 * Shows at once, because it counts from the moment it is pending, and disappears by itself when it fails.
 * Changes of one product reach the server one after the other, so that the last tap wins.
 */
export const changeWishlist = (change: Change) =>
  queryClient
    .getMutationCache()
    .build(queryClient, {
      mutationKey,
      scope: { id: `wishlist/${change.productId}` },
      mutationFn: send,
      onSuccess: (_, change) => {
        // The change is still pending while this runs, so it finds itself unless a later tap
        // followed. Of several quick taps only the last is told.
        if (!isLatest(change)) return;
        ToastHelper.success(i18n.t(`wishlist.${change.isWanted ? "add" : "remove"}.success`));
      },
      onSettled: (_, error, { isWanted }) => {
        const list = { queryKey: wishlistKeys.getCustomerWishlist };
        // An addition or a failure refreshes everything under the wishlist key, products included.
        // After a removal the held list is right already.
        if (isWanted || error) void queryClient.invalidateQueries({ queryKey: wishlistKeys.wishlist });
        // An answer that is on its way may be from before the change.
        else if (queryClient.isFetching(list)) void queryClient.invalidateQueries(list);
      },
    })
    .execute(change);

async function send(change: Change) {
  if (!isLatest(change)) return; // the shopper has changed their mind meanwhile
  const { productId, isWanted } = change;
  if (isWanted && !signedInCustomer()) {
    throw new Error(i18n.t("favorites.error.unauthenticated"));
  }
  const item = (await loadItems()).find((item) => item.productId === productId);
  // Read after the list has loaded, because its id may not be stored before that.
  const { customerId, wishlistId } = storedIds();
  if (!wishlistId) throw new Error("Wishlist id is not set");
  if (!customerId) throw new Error("Customer id is not set");

  const list = { customerId, wishlistId };
  // The list already is as wanted. This still counts as a success and is told, but nothing is sent
  // or logged.
  if (isWanted === Boolean(item)) return;
  await sendChange<unknown>(
    () => (item ? remove(item.id, list) : add(productId, list)),
    async () => {
      const items = await itemsAfterChange();
      // Gives true or undefined, never false: a list that doesn't show the change yet is no
      // answer.
      return items.some((held) => held.productId === productId) === isWanted || undefined;
    },
  );
  logChange(productId, item?.id);
}

type List = { customerId: string; wishlistId: string };

async function add(productId: string, list: List) {
  const { apolloClient, AddProductToWishlistDocument } = await loadClient();
  const { data } = await apolloClient.mutate({
    mutation: AddProductToWishlistDocument,
    variables: { input: { productId, ...list } },
    fetchPolicy: "no-cache",
  });
  // An item with the same id is replaced, so the list never holds it twice.
  const item = data?.addProductToWishlist;
  if (item) updateItems(list, (items) => [...items.filter(({ id }) => id !== item.id), item]);
}

async function remove(itemId: string, list: List) {
  const { apolloClient, RemoveProductFromWishlistDocument } = await loadClient();
  await apolloClient.mutate({
    mutation: RemoveProductFromWishlistDocument,
    variables: { input: { itemId, ...list } },
    fetchPolicy: "no-cache",
  });
  // Reached only when the request didn't fail, so a failed removal leaves the held list as it was.
  updateItems(list, (items) => items.filter(({ id }) => id !== itemId));
}

/**
 * A removal is logged with the id of the list item, an addition with that of the product.
 */
const logChange = (productId: string, removedId?: string) =>
  removedId
    ? analyticsEvents.logEvent("eliminar_favoritos", {
        producto_favoritos: removedId,
        nombre_interaccion: "eliminar de favoritos",
      })
    : analyticsEvents.logEvent("agregar_favoritos", {
        producto_favoritos: productId,
        nombre_interaccion: "agregar a favoritos",
      });
