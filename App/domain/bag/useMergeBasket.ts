/*
 * Merges a guest's basket into the customer's and tells the shopper about it. The remote settings
 * decide whether and how to merge; the platform's answer then becomes the shopper's basket on the
 * device. The message follows only where the bag had lines before and a basket came back.
 */
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { AsyncStorageKeys, getAsyncStorageItem } from "@storage";
import { useMutation } from "@tanstack/react-query";
import { currentCustomer, hasLeft } from "../clients/asker";
import type { BagConfiguration } from "../content/screenReaders";
import { getValueFromRemoteScreen, remoteScreenQuery } from "../content/screenSettings";
import { queryClient } from "../queryClient";
import { greetedName } from "../session/placeholderName";
import { generateUserInfoQuery } from "../session/useUserInfo";
import { useBag } from "./BagContext";
import { requestBasket } from "./basketRequests";
import { keepBasket } from "./fetchOrCreateBasket";

/** What becomes of a product that both baskets hold. */
export const ShoppingCartSelectApproach = {
  Add: "Add",
  UseCurrentBasket: "Use current basket",
  UseSavedBasket: "Use saved basket",
} as const;

const mergeModes: Record<string, string | undefined> = {
  [ShoppingCartSelectApproach.Add]: "sum_quantities",
  [ShoppingCartSelectApproach.UseCurrentBasket]: "saved_quantity",
  [ShoppingCartSelectApproach.UseSavedBasket]: "separate_item",
};

/** Brings a guest's basket into the basket of the customer who has signed in. */
export function useMergeBasket() {
  const { isEmpty } = useBag();
  return useMutation({
    mutationFn: mergeBaskets,
    retry: 1,
    // Noted before the merge starts, because afterwards the bag may show the customer's saved
    // lines too.
    onMutate: () => ({ hadLines: !isEmpty }),
    onSuccess(basket, _variables, { hadLines }) {
      if (basket && hadLines) void tellWhoseBagItIs();
    },
  });
}

/** Settings that can't be had are no reason to lose the guest's products. */
const readConfiguration = (): Promise<BagConfiguration | null> =>
  queryClient.ensureQueryData(remoteScreenQuery("ShoppingCart")).then(
    (screen) => getValueFromRemoteScreen<BagConfiguration>("configuration", screen),
    () => ({ enableMergingBaskets: true }),
  );

async function mergeBaskets() {
  const configuration = await readConfiguration();
  // Settings that load without a configuration count as switched off, unlike settings that fail to
  // load, which switch merging on.
  if (!configuration?.enableMergingBaskets) return undefined;

  const productItemMergeMode = mergeModes[configuration.selectApproachForDuplicates ?? "Add"];
  // No setting counts as "Add" and is sent as sum_quantities. A setting that the table doesn't
  // know gives no mode, and the request goes out without options.
  const options = productItemMergeMode && { createDestinationBasket: true, productItemMergeMode };
  // Must be read before the request, to be compared with whoever is signed in after it.
  const customer = currentCustomer();
  const basket = await requestBasket("POST", ["actions", "merge"], options);
  // Who has signed out meanwhile leaves nothing to the next.
  if (!basket || hasLeft(customer)) return undefined;
  // Kept without a time, so the cache takes it as fresh from now on, while findOrCreate stores its
  // basket as outdated.
  keepBasket(basket);
  return basket;
}

async function tellWhoseBagItIs() {
  const userId = getAsyncStorageItem(AsyncStorageKeys.userId) ?? undefined;
  // The merge is done by now: a name that can't be had costs only the message.
  const user = await queryClient.fetchQuery(generateUserInfoQuery(userId, false)).catch(() => null);
  if (!user) return;
  // An empty given name falls back to the full name too. If no name comes out of it, the message
  // without one is shown.
  const userFirstName = greetedName(user.givenName || user.name);
  ToastHelper.info(i18n.t(userFirstName ? "bag.mergeMessage" : "bag.merged", { userFirstName }));
}
