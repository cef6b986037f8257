import { joining } from "@lib/pure/promises";
import { AsyncStorageKeys, getAsyncStorageItem, removeAsyncStorageItem } from "@storage";
import { isAxiosError } from "axios";
import { currentCustomer, hasLeft } from "../clients/asker";
import type { Basket } from "./Basket";

type Merge = {
  customerId: string;
  run: () => Promise<Basket | undefined>;
};

let merge: Merge | undefined;

const dueFor = () => getAsyncStorageItem(AsyncStorageKeys.dueMerge);

/** Where a guest has signed in, also if the app has ended since: their basket joins the customer's. */
export function startMerge(run: Merge["run"]) {
  const customerId = dueFor();
  if (!customerId || customerId !== currentCustomer() || customerId === merge?.customerId) return;
  merge = { run: joining(run), customerId };
  whenMerged().catch(() => {}); // told by whoever asks for the basket next
}

/**
 * Until the guest's basket has joined the customer's, nobody may ask for a basket: the guest's products would be
 * missing. While the shop can't be reached that fails, and whoever asks again tries the merge again. Whoever has
 * waited gets the basket that both have become.
 */
export async function whenMerged() {
  const own = merge;
  if (!own) return undefined;
  let basket: Basket | undefined;
  if (!hasLeft(own.customerId)) basket = await own.run().catch(unlessRefused);
  if (merge === own) {
    merge = undefined;
    if (dueFor() === own.customerId) removeAsyncStorageItem(AsyncStorageKeys.dueMerge);
  }
  return basket;
}

function unlessRefused(failure: unknown) {
  const status = isAxiosError(failure) ? (failure.response?.status ?? 500) : 400;
  if (status >= 500) throw failure;
  return undefined;
}
