/*
 * Drives the bag's hooks the way a screen would and compares what they show with what a sandbox
 * shop holds. Before each test a new sandbox opens, the stores and caches that tests share are
 * emptied, and a guest signs in; the test then mounts all the hooks together. It changes the bag
 * through the app or the basket directly in `sandbox.world`, and uses `sandbox.faults` to make
 * requests fail, wait or repeat. `unitsIn` is the meeting point: it waits until app and shop agree
 * on the lines. Toasts are read from a spy, emptied wherever only later messages count.
 */
import "../../../scripts/jest/spanish";
import i18n from "@locales/i18n";
import { records } from "@platform/records";
import {
  AsyncStorageKeys,
  clearAsyncStorage,
  clearSecureStorage,
  removeAsyncStorageItem,
  storage,
} from "@storage";
import { QueryClientProvider } from "@tanstack/react-query";
import { renderHook, waitFor } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import Toast, { type ToastShowParams } from "react-native-toast-message";
import type { Fault } from "../../../sandbox/faults.ts";
import { sampleIds } from "../../../sandbox/store/catalogue/sampleIds.ts";
import { leftOut } from "../../../scripts/jest/leftOut";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { apolloClient } from "../graphql/client";
import { queryClient } from "../queryClient";
import {
  clearStoredData,
  useGuestLoginMutation,
  useLoginMutation,
  useLogoutMutation,
  useRegisterMutation,
} from "../session";
import { signIn as logIn } from "../session/signIn";
import {
  appendProductDetailsToBag,
  BagProvider,
  bagKeys,
  useAddCouponToBasket,
  useAddItemsToBasket,
  useBag,
  useRemoveItemFromBasket,
  useUpdateGiftsInBasket,
  useUpdateItemInBasket,
} from ".";
import { enterCheckout } from "./checkoutBasket";

const { plain, oneVariant, withGift, giftAlsoSold, giftWithSizes, threeLeft, withdrawn } = sampleIds;

let sandbox: Sandbox;
/**
 * One spy serves the whole file, so its calls pile up until `mockClear`. `messages` gives the
 * titles since then, in the order in which they were shown.
 */
const toast = jest.spyOn(Toast, "show");
const messages = () => toast.mock.calls.map(([options]) => (options as ToastShowParams).text1);
const t = (key: string, values: Record<string, unknown> = {}) => i18n.t(key, values);

const Queries = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const App = ({ children }: PropsWithChildren) => (
  <Queries>
    <BagProvider>{children}</BagProvider>
  </Queries>
);

const useApp = () => ({
  bag: useBag(),
  add: useAddItemsToBasket(),
  update: useUpdateItemInBasket(),
  remove: useRemoveItemFromBasket(),
  coupon: useAddCouponToBasket(),
  gifts: useUpdateGiftsInBasket(),
  login: useLoginMutation(),
  logout: useLogoutMutation(),
  register: useRegisterMutation(),
});
type App = { current: ReturnType<typeof useApp> };

/**
 * The hooks answer before the basket and its products are there. Whoever reads the bag earlier
 * sees a state that is still changing.
 */
const settled = (app: App) => waitFor(() => expect(app.current.bag.isCalculationComplete).toBe(true));

/**
 * Returns the hook's `result` and not its value: each render replaces `current`, so a test has to
 * read `app.current` anew after every step.
 */
async function openApp(): Promise<App> {
  const { result } = renderHook(useApp, { wrapper: App });
  await settled(result);
  return result;
}

/** What can be bought of a sample product. */
function sku(id: string) {
  const { skus = [] } = sandbox.world.catalogue.find(id)?.product ?? {};
  // The first variant in stock, or simply the first when none is, so that a sold-out product has
  // an id too. An unknown product gives an empty string.
  return (skus.find(({ stock }) => stock > 0) ?? skus[0])?.id ?? "";
}
const item = (id: string) => ({ productId: sku(id), quantity: 1 });
/**
 * All the ids go into one mutation, which succeeds or fails as a whole. Two calls of `add` are two
 * mutations, as from two taps.
 */
const add = (app: App, ...ids: string[]) => app.current.add.mutateAsync(ids.map(item));

/**
 * Looks up the stored customer at each call. After a sign-in or sign-out the same call therefore
 * gives another person's baskets.
 */
const baskets = () => sandbox.world.baskets.of(storage.getString(AsyncStorageKeys.customerId) ?? "");

/** Each product's units, as the shop has them and as the app must show them too. */
async function unitsIn(app: App) {
  await waitFor(() => {
    const { bag, isCalculationComplete } = app.current.bag;
    const shown = bag?.productItems?.map(({ itemId, quantity }) => [itemId, quantity]) ?? [];
    // Compares ids, quantities and order. Without a basket in the shop the right side is
    // undefined, which an empty list doesn't equal, so an empty bag passes only once the shop has
    // a basket for it.
    expect(shown).toEqual(baskets()[0]?.lines.map(({ itemId, quantity }) => [itemId, quantity]));
    expect(isCalculationComplete).toBe(true);
  });
  // A product on two lines keeps only the last line's quantity here. The test of the gifts, where
  // the free and the paid piece share an id, reads the lines themselves instead.
  return Object.fromEntries(app.current.bag.bagItems.map(({ productId, quantity }) => [productId, quantity]));
}

beforeEach(async () => {
  // The sandbox comes first because the guest's login below already needs a shop to answer it. The
  // clearing comes before that login, or it would wipe the new session.
  sandbox = openSandbox();
  await clearStoredData();
  await apolloClient.clearStore();
  queryClient.clear();
  clearAsyncStorage();
  await clearSecureStorage();
  // Wrapped in `Queries` alone, so that no `BagProvider` is mounted yet and the test itself
  // decides when the bag starts.
  const guest = renderHook(useGuestLoginMutation, { wrapper: Queries });
  await guest.result.current[0]({ variables: { guestLoginId: "guest-1" } });
  // Comes last, so that nothing told during the preparation counts as a message of the test.
  toast.mockClear();
});
// Cached queries hold timers for their removal, which could keep the test process from ending.
afterAll(() => queryClient.clear());

describe("finding the basket", () => {
  test("several who ask at once get one and the same new basket", async () => {
    // A second app beside the one opened next, with a `BagProvider` of its own but the same query
    // client and storage. Both ask for a basket at the same time, and yet the shop may hold only
    // one.
    renderHook(useApp, { wrapper: App });
    const app = await openApp();
    expect(baskets().map(({ id }) => id)).toEqual([storage.getString(AsyncStorageKeys.basketId)]);
    expect(app.current.bag).toMatchObject({
      isEmpty: true,
      count: 0,
      isLoading: false,
      isUnableToShip: false,
    });
  });

  test("a basket that is gone makes way for the customer's next", async () => {
    // The shop already has a basket for this customer, while the stored id points to none. The app
    // has to take up the existing one and store its id, not create another.
    const next = sandbox.world.baskets.create(storage.getString(AsyncStorageKeys.customerId) ?? "");
    storage.set(AsyncStorageKeys.basketId, "gone");
    const app = await openApp();
    expect(app.current.bag.bag?.basketId).toBe(next.id);
    expect(storage.getString(AsyncStorageKeys.basketId)).toBe(next.id);
  });

  test.each([
    ["a customer", "checkout.ordered.note"],
    ["a guest, whose orders nobody can look up", "checkout.gone.note"],
  ])("%s who paid while the system ended the app sees no paid bag, and hears why", async (who, told) => {
    if (who === "a customer") await signIn(sandbox);
    const before = renderHook(useApp, { wrapper: App });
    await settled(before.result);
    await add(before.result, plain);
    await unitsIn(before.result);
    const [basket] = baskets();
    if (!basket) throw new Error("There is no basket");
    // Notes that this basket is at the checkout. The order is placed only after the unmount and
    // directly in the shop, so the app never gets an answer and can learn of it only at its next
    // start.
    enterCheckout(basket.id);
    before.unmount();
    basket.shippingAddress = sandbox.world.people.byEmail("ana@marvosa.test")?.addresses[0];
    expect(sandbox.world.orders.place(basket, { method: "CREDIT_CARD" })).toHaveProperty("order_no");

    const app = await openApp();
    // Exactly one message: the customer is told of the order, while the guest gets the text for a
    // basket that is gone.
    await waitFor(() => expect(messages()).toEqual([t(told)]));
    expect(await unitsIn(app)).toEqual({});
  });

  test("at a first start the bag waits for the guest's session, or opens one", async () => {
    // Undoes the guest's login from `beforeEach`, so the app starts with no session at all.
    await clearStoredData();
    const app = await openApp();
    await add(app, plain);
    expect(await unitsIn(app)).toEqual({ [sku(plain)]: 1 });
  });

  test("a customer whom the shop doesn't know gets a basket, without asking on and on", async () => {
    storage.set(AsyncStorageKeys.customerId, "unknown");
    sandbox.faults.forget();
    const app = await openApp();
    expect(app.current.bag.bag?.basketId).toBeTruthy();
    // The exact list proves that the asking ends: one more attempt would be a fourth request and
    // fail the test.
    expect(sandbox.faults.requests("shopper").map(({ method }) => method)).toEqual(["GET", "POST", "GET"]);
  });
});

test("after an order the bag goes on with a new basket", async () => {
  const app = await openApp();
  await add(app, plain);
  await unitsIn(app);
  // The basket is known in three places: the shop, the storage and the query cache. All of them
  // have to forget it, or the refresh could come back to the old one. The key without an id
  // matches the cached entry of each basket.
  for (const basket of baskets()) sandbox.world.baskets.drop(basket);
  storage.remove(AsyncStorageKeys.basketId);
  queryClient.removeQueries({ queryKey: bagKeys.getBasket });
  await app.current.bag.refreshBag();
  expect(await unitsIn(app)).toEqual({});
  expect(baskets()).toHaveLength(1);
});

describe("adding", () => {
  test("two quick taps on a slow network are two pieces, and the tap shows at once", async () => {
    const app = await openApp();
    // Holds back each answer, so the second tap comes while the first is still on its way. If both
    // started from the same known quantity, the shop would end with 1 instead of 2.
    sandbox.faults.add({ service: "shopper", delay: 100 });
    app.current.add.mutate([item(plain)]);
    app.current.add.mutate([item(plain)]);
    // The timeout is no longer than one delayed answer, so the pending state has to show before
    // the shop has replied.
    await waitFor(() => expect(app.current.add.isPending).toBe(true), { interval: 5, timeout: 100 });
    await waitFor(() => expect(app.current.bag.count).toBe(2));
    expect(await unitsIn(app)).toEqual({ [sku(plain)]: 2 });
  });

  test("works before the basket is known, also when the shop could not tell it at the start", async () => {
    sandbox.faults.add({ service: "shopper", status: 500, times: 1 });
    // `openApp` can't be used here, as it waits for a complete calculation. With the one failed
    // request, loading ends without success and the bag only looks empty.
    const { result: app } = renderHook(useApp, { wrapper: App });
    await waitFor(() => expect(app.current.bag.isLoading).toBe(false));
    expect(app.current.bag).toMatchObject({ isEmpty: true, isSuccess: false });
    await add(app, plain);
    expect(await unitsIn(app)).toEqual({ [sku(plain)]: 1 });
    expect(messages()).toEqual([]);
  });

  // `plain` is in the bag already, so its units are changed first; `oneVariant` is new and sent last.
  test.each<[string, "first" | "last", Partial<Fault>, number, number | undefined]>([
    ["an expired session", "first", { status: 401 }, 2, 1],
    ["an expired session", "last", { status: 401 }, 2, 1],
    ["a failing server", "first", { status: 500 }, 1, undefined],
    ["a failing server", "last", { status: 500 }, 1, undefined],
    ["a broken connection", "last", { drop: true }, 1, undefined],
  ])(
    "%s at the %s request: all is added or nothing, and the next tap counts on from there",
    async (_, place, fault, ...units) => {
      const app = await openApp();
      await add(app, plain);
      sandbox.faults.add({ service: "shopper", only: "/items", times: 1, ...fault });
      const letPass = { service: "shopper", only: "/items/", times: 1 } as const;
      // Faults added later are used first. This one does nothing but use itself up on the change
      // of `plain`, whose path goes on after "/items/", so the real fault waits for the request
      // that adds `oneVariant`.
      if (place === "last") sandbox.faults.add(letPass);

      // The units expected of `plain` and of `oneVariant`. With a 500 at the last request they are
      // 1 and undefined: `plain` had gone from 1 to 2 already and must be back at 1, and the next
      // tap makes it 2.
      const [first, last] = units;
      const added = add(app, plain, oneVariant);
      await (last ? added : expect(added).rejects.toBeTruthy());
      expect(messages()).toEqual(last ? [] : [t("generic_error")]);
      // Spreading an undefined `last` adds no key, so after a failure the bag may not hold
      // `oneVariant` at all.
      const expected = { [sku(plain)]: first, ...(last && { [sku(oneVariant)]: last }) };
      expect(await unitsIn(app)).toEqual(expected);

      await add(app, plain);
      expect(await unitsIn(app)).toEqual({ ...expected, [sku(plain)]: first + 1 });
    },
  );

  test("a request that the network sends twice by itself is one piece", async () => {
    const app = await openApp();
    // The shop receives the same request twice although the app sent it once. Both products are
    // new to the basket, so adding blindly would give two of each.
    sandbox.faults.add({ service: "shopper", only: "/items", repeat: true, times: 1 });
    await add(app, plain, oneVariant);
    expect(await unitsIn(app)).toEqual({ [sku(plain)]: 1, [sku(oneVariant)]: 1 });
  });

  test.each<[string, Partial<Fault>]>([
    ["gets lost", { lose: true }],
    ["can't be read", { spoil: () => "<html></html>" }],
  ])("an answer that %s is no reason to add it all again", async (_, fault) => {
    const app = await openApp();
    // Without `times` this holds for each request to "/items", so sending it again wouldn't bring
    // a readable answer either. The basket itself can still be read, and only from there can the
    // app know that the piece is in.
    sandbox.faults.add({ service: "shopper", only: "/items", ...fault });
    await add(app, plain);
    expect(await unitsIn(app)).toEqual({ [sku(plain)]: 1 });
    expect(messages()).toEqual([]);
  });

  test("who presses again after a connection that broke for a while has added once", async () => {
    const app = await openApp();
    // The faults work from the last one up: the look at the bag passes, the addition reaches the
    // shop but its answer is lost, and from then on everything is dropped. The app can't find out
    // what happened and has to report a failure, though the shop has the line.
    sandbox.faults.add({ service: "shopper", drop: true });
    sandbox.faults.add({ service: "shopper", only: "/items", lose: true, times: 1 });
    sandbox.faults.add({ service: "shopper", times: 1 }); // the look at the bag still works
    await expect(add(app, plain)).rejects.toBeTruthy();
    expect(baskets()[0]?.lines).toHaveLength(1);
    sandbox.faults.clear();
    // The same tap again settles the open question instead of adding: the piece from before is
    // found, and the quantity stays 1.
    await add(app, plain);
    expect(await unitsIn(app)).toEqual({ [sku(plain)]: 1 });

    // With the earlier tap settled, this one is new and counts, so 1 becomes 2.
    await add(app, plain);
    expect(await unitsIn(app)).toEqual({ [sku(plain)]: 2 });
  });

  test.each([
    [0, 1],
    [0, 5],
    [1, 1],
  ])("with %s in the bag, %s more that another device has just added count", async (known, added) => {
    const app = await openApp();
    if (known) await add(app, plain);
    await unitsIn(app);
    const [basket] = baskets();
    if (!basket) throw new Error("There is no basket");
    // Goes straight to the shop, so the app still believes in its old quantity. With 1 known and 1
    // added elsewhere the result must be 3; setting the known quantity plus one would leave it at
    // 2.
    sandbox.world.baskets.addItems(basket, [{ productId: sku(plain), quantity: added }]);
    await add(app, plain);
    expect(await unitsIn(app)).toEqual({ [sku(plain)]: known + added + 1 });
  });

  test("works on a device without room", async () => {
    // Browser storage refuses each write from here on, as when its quota is used up. The session
    // and the basket's id must be found again without it, or the second addition would end up in
    // another basket.
    const full = jest.spyOn(Storage.prototype, "setItem").mockImplementation(() => {
      throw new DOMException("Full", "QuotaExceededError");
    });
    await clearStoredData();
    const app = await openApp();
    await add(app, plain);
    await add(app, plain);
    expect(baskets()).toHaveLength(1);
    expect(await unitsIn(app)).toEqual({ [sku(plain)]: 2 });
    full.mockRestore();
  });

  test("with a basket that was ordered elsewhere, it goes into the next", async () => {
    const app = await openApp();
    await add(app, plain);
    // The app still holds the id of a basket that the shop no longer has. `plain` left with that
    // basket, so only `oneVariant` may be in the next one, and the shopper hears of no error.
    for (const basket of baskets()) sandbox.world.baskets.drop(basket);
    await add(app, oneVariant);
    expect(await unitsIn(app)).toEqual({ [sku(oneVariant)]: 1 });
    expect(messages()).toEqual([]);
  });

  test("an eleventh piece is refused, and what came before it stays", async () => {
    const app = await openApp();
    await add(app, plain, oneVariant);
    await unitsIn(app);
    const itemId = app.current.bag.bagItems[0]?.itemId ?? "";
    await app.current.update.mutateAsync({ itemId, quantity: 10 });
    // The order matters: `oneVariant` goes from 1 to 2 before `plain` would go from 10 to 11 and
    // is refused. Unlike after a failed request, the step that succeeded is kept.
    await expect(add(app, oneVariant, plain)).rejects.toMatchObject({ type: "quantity_limit" });
    expect(messages()).toEqual([t("bag.errors.quantityLimitExceed")]);
    expect(await unitsIn(app)).toEqual({ [sku(plain)]: 10, [sku(oneVariant)]: 2 });
  });

  test("more than there are: the shopper is told how many", async () => {
    const app = await openApp();
    // The item brings its own stock of 3, the count that the first message names. The change of
    // quantity further down passes no product, and there only the second message appears.
    const wanted = { ...item(threeLeft), quantity: 4, product: { inventory: { ats: 3 } } };
    await expect(app.current.add.mutateAsync([wanted])).rejects.toBeTruthy();
    const limit = t("pdp.error.stockLimitExceeded", { count: 3 });
    expect(messages()).toEqual([limit, expect.stringContaining("quedan 3 piezas")]);

    await add(app, threeLeft);
    toast.mockClear();
    const itemId = baskets()[0]?.lines[0]?.itemId ?? "";
    await expect(app.current.update.mutateAsync({ itemId, quantity: 4 })).rejects.toBeTruthy();
    expect(messages()).toEqual([expect.stringContaining("quedan 3 piezas")]);
  });
});

test.each<[string, (app: App, itemId: string) => Promise<unknown>]>([
  ["another quantity", ({ current }, itemId) => current.update.mutateAsync({ itemId, quantity: 3 })],
  ["taking a line out", ({ current }, itemId) => current.remove.mutateAsync({ itemId })],
])("%s that the server fails to make is told, and the bag shows what is true", async (_, change) => {
  const app = await openApp();
  await add(app, plain);
  await unitsIn(app);
  // Only one request fails, so that the shop can be asked again afterwards and `unitsIn` can
  // compare the bag with it.
  sandbox.faults.add({ service: "shopper", status: 503, times: 1 });
  await expect(change(app, baskets()[0]?.lines[0]?.itemId ?? "")).rejects.toBeTruthy();
  expect(messages()).toEqual([t("something_went_wrong")]);
  expect(await unitsIn(app)).toEqual({ [sku(plain)]: 1 });
});

test.each([
  ["the lines' ids", ["itemId"]],
  ["their quantity", ["quantity"]],
  ["their products", ["productId"]],
  ["the coupon's code and state", ["code", "statusCode"]],
])("a basket that comes without %s is no empty one, and can be added to", async (_, names) => {
  const app = await openApp();
  await add(app, plain);
  // Gives the basket a coupon as well, since the last case leaves out fields that only a coupon
  // has.
  await app.current.coupon.mutateAsync({ code: "MARVOSA10" });
  // Stays in force to the end of the test, so the addition below also has to manage with
  // incomplete answers.
  sandbox.faults.add({ service: "shopper", spoil: leftOut(...names) });
  await app.current.bag.refreshBag();
  await waitFor(() => expect(app.current.bag).toMatchObject({ isEmpty: false, count: 1 }));
  expect(app.current.bag.bag?.couponItems).toHaveLength(1);

  await add(app, plain);
  // Looks at the shop's own lines, because `unitsIn` compares ids and quantities that the app may
  // be lacking here.
  expect(baskets()[0]?.lines).toMatchObject([{ skuId: sku(plain), quantity: 2 }]);
});

test.each<[string, (app: App) => Promise<unknown>]>([
  ["taking a line out", ({ current }) => current.remove.mutateAsync({ itemId: "line" })],
  ["a coupon", ({ current }) => current.coupon.mutateAsync({ code: "MARVOSA10" })],
])("without a basket %s fails, and nothing is sent", async (_, change) => {
  const app = await openApp();
  sandbox.faults.forget();
  removeAsyncStorageItem(AsyncStorageKeys.basketId);
  await expect(change(app)).rejects.toBeTruthy();
  // Looking for a basket is allowed; only requests that would change lines or coupons count as
  // sent.
  const sent = sandbox.faults.requests("shopper").filter(({ path }) => /items|coupons/.test(path));
  expect(sent).toEqual([]);
});

test("a gift that is also bought: the free piece is never raised, the paid one never removed", async () => {
  const app = await openApp();
  await add(app, withGift);
  await unitsIn(app);
  // The offer belongs to the product that was bought, not to the gift. Each change of gifts has to
  // name it.
  const offer = app.current.bag.bonusDiscountLineItemByProductId[sku(withGift)]?.id ?? "";
  const change = (removed: string[], added: string[]) =>
    app.current.gifts.mutateAsync({
      removedGiftsProductsIds: removed.map(sku),
      addedGiftsProductsIds: added.map(sku),
      bonusDiscountLineItemId: offer,
    });
  // Waits for the shop first, then gives product, quantity and whether the line is free. The last
  // value is what tells two lines of the same product apart.
  const lines = async () => {
    await unitsIn(app);
    return app.current.bag.bagItems.map((line) => [line.productId, line.quantity, line.bonusProductLineItem]);
  };
  const gift = sku(giftAlsoSold);

  // The gift comes in as a free line first. The two purchases after it must open and raise a paid
  // line of their own: free 1 and paid 2, not free 3.
  await change([], [giftAlsoSold]);
  expect(messages()).toEqual([t("bag.gift.giftAddedToBagMessage")]);
  await add(app, giftAlsoSold);
  await add(app, giftAlsoSold);
  expect(await lines()).toEqual([
    [sku(withGift), 1, false],
    [gift, 1, true],
    [gift, 2, false],
  ]);
  expect(app.current.bag.appliedBonusProductsByBonusDiscountLineItemId[offer]).toEqual(new Set([gift]));

  toast.mockClear();
  // Swaps the gift while paid pieces with the same id are in the bag. Only the free line may go,
  // so the paid 2 remain.
  await change([giftAlsoSold], [giftWithSizes]);
  expect(await lines()).toEqual([
    [sku(withGift), 1, false],
    [sku(giftWithSizes), 1, true],
    [gift, 2, false],
  ]);
  expect(messages()).toEqual([t("bag.gift.giftRemovedFromBagMessage")]);
  // The second message waits until the first has been hidden. Calling `onHide` by hand ends the
  // first toast and lets the second one appear.
  toast.mock.calls[0]?.[0].onHide?.();
  await waitFor(() => expect(messages()).toContain(t("bag.gift.giftAddedToBagMessage")));

  toast.mockClear();
  await change([giftWithSizes], [giftAlsoSold]);
  // Starts before the first message has been hidden, so its `onHide` fires while another change is
  // already running.
  const next = change([giftAlsoSold], [giftWithSizes]);
  toast.mock.calls[0]?.[0].onHide?.(); // by the next change: its failure must not give way to a success
  await next;
  // That a message stays away can't be waited for, so a late one gets 100 ms to show up before the
  // check.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(messages()).not.toContain(t("bag.gift.giftAddedToBagMessage"));

  await change([giftAlsoSold], []); // no longer a gift: only the paid one bears this id
  expect(await unitsIn(app)).toMatchObject({ [gift]: 2 });
});

describe("coupons", () => {
  // The codes are typed in lower case or with a space at the end, while the error names them
  // trimmed and in capitals. The empty code and "NOPE" are refused without a `couponCode`.
  test.each([
    ["", "bag.promo.noPromoCodeEntered", undefined],
    ["desconocido", "bag.promo.unrecognizedPromoCodeError", "DESCONOCIDO"],
    ["canjeado ", "bag.promo.promoAlreadyRedeemed", "CANJEADO"],
    ["NOPE", "bag.promo.unrecognizedPromoCodeError", undefined],
  ])("%p is refused with %s and doesn't stay in the bag", async (code, key, couponCode) => {
    const app = await openApp();
    const title = t(key, { promoCodeName: couponCode });
    // `toEqual` treats an undefined `couponCode` like a missing one, so the same line serves the
    // cases with and without it.
    await expect(app.current.coupon.mutateAsync({ code })).rejects.toEqual({ title, couponCode });
    expect(baskets()[0]?.coupons).toEqual([]);
  });

  test("a server that fails is no word on the code", async () => {
    const app = await openApp();
    sandbox.faults.add({ service: "shopper", only: "/coupons", status: 503, times: 1 });
    const title = t("bag.promo.systemError");
    // Must not carry a `couponCode`: the code may well be good, and only a refusal by the shop
    // speaks about the code itself.
    await expect(app.current.coupon.mutateAsync({ code: "MARVOSA10" })).rejects.toEqual({ title });
  });

  test("one that could not be taken out again shows in the bag", async () => {
    const app = await openApp();
    // The slash at the end limits the fault to the path of a single coupon. Adding it still works;
    // only taking the refused one out again fails, so it stays in the basket and the bag has to
    // show it.
    sandbox.faults.add({ service: "shopper", only: "/coupons/", drop: true });
    const title = t("bag.promo.systemError");
    await expect(app.current.coupon.mutateAsync({ code: "CANJEADO" })).rejects.toEqual({ title });
    await waitFor(() => expect(app.current.bag.bag?.couponItems).toHaveLength(1));
  });

  test("one that brings no discount yet is accepted", async () => {
    const app = await openApp();
    await app.current.coupon.mutateAsync({ code: "solotienda" });
    await waitFor(() => expect(app.current.bag.bag?.couponItems).toMatchObject([{ code: "SOLOTIENDA" }]));
  });
});

describe("a guest", () => {
  // His saved bag holds one piece each of `withGift`, `oneVariant` and `plain`, which is why later
  // tests wait for a count of 3.
  const bruno = { userName: "bruno@marvosa.test", password: "Marvosa#2027" };

  test.each<[string, Fault[]]>([
    ["on a good day", []],
    ["when the merge is slow", [{ service: "shopper", only: "/merge", delay: 150 }]],
    ["when the merge fails at first", [{ service: "shopper", only: "/merge", drop: true, times: 1 }]],
    [
      "when its settings fail at first",
      [{ service: "content", only: "ShoppingCart", status: 500, times: 1 }],
    ],
  ])("who signs in finds both bags in one, %s", async (_, faults) => {
    const app = await openApp();
    await add(app, plain, threeLeft);
    await unitsIn(app);
    for (const fault of faults) sandbox.faults.add(fault);
    sandbox.faults.forget();
    await app.current.login.mutateAsync(bruno);

    // What opens right after the sign-in must not see the basket without the guest's products.
    expect(storage.getString(AsyncStorageKeys.basketId)).toBe(baskets()[0]?.id);
    const saved = { [sku(withGift)]: 1, [sku(oneVariant)]: 1 };
    // `plain` is in both bags, so 1 and 1 make 2; `threeLeft` comes from the guest alone, and the
    // other two from the saved bag alone.
    expect(await unitsIn(app)).toEqual({ ...saved, [sku(plain)]: 2, [sku(threeLeft)]: 1 });
    await waitFor(() => expect(messages()).toEqual([t("bag.mergeMessage", { userFirstName: "Bruno" })]));
    // The merge has answered with the basket.
    expect(sandbox.faults.requests("shopper").filter(({ method }) => method === "GET")).toEqual([]);
  });

  test.each([
    ["again", "bruno@marvosa.test"],
    ["as somebody else", "ana@marvosa.test"],
  ])("who has become a customer and signs in %s merges no bag, and hears of none", async (_, userName) => {
    const app = await openApp();
    await app.current.login.mutateAsync(bruno);
    // The first sign-in must be finished before the toasts and requests are cleared, or its own
    // merge would be counted against the second.
    await waitFor(() => expect(app.current.bag.count).toBe(3));
    toast.mockClear();
    sandbox.faults.forget();

    await app.current.login.mutateAsync({ ...bruno, userName });
    await unitsIn(app);
    expect(sandbox.faults.requests("shopper", "/merge")).toEqual([]);
    expect(messages()).toEqual([]);
  });

  test("who has no name is told of it without a greeting", async () => {
    const app = await openApp();
    await add(app, plain);
    await unitsIn(app);
    const person = sandbox.world.people.all.get("abBruno0002");
    // Changes the person in the shop, so the login answers with names that the app takes for none.
    // The message is then the one without a first name.
    Object.assign(person ?? {}, { firstName: "zelvor", lastName: "user" });
    await app.current.login.mutateAsync(bruno);
    await waitFor(() => expect(messages()).toEqual([t("bag.merged")]));
  });

  test("who signs in while the shop is out of reach finds both bags in one later", async () => {
    const app = await openApp();
    await add(app, threeLeft);
    await unitsIn(app);
    // Only the shopper service is down, so the sign-in itself succeeds while the merge can't be
    // made. Until then the bag goes on showing the guest's one piece, marked as not successful.
    sandbox.faults.add({ service: "shopper", status: 503 });
    await app.current.login.mutateAsync(bruno);
    await expect(add(app, plain)).rejects.toBeTruthy();
    expect(app.current.bag).toMatchObject({ count: 1, isSuccess: false });

    sandbox.faults.clear();
    // The merge that is still due is made up for with this refresh, without a new sign-in.
    await app.current.bag.refreshBag();
    expect(await unitsIn(app)).toMatchObject({ [sku(oneVariant)]: 1, [sku(threeLeft)]: 1 });
  });

  test("who signs out leaves an empty bag behind", async () => {
    const app = await openApp();
    await app.current.login.mutateAsync(bruno);
    await waitFor(() => expect(app.current.bag.count).toBe(3));
    await app.current.logout.mutate();
    expect(await unitsIn(app)).toEqual({});
    expect(app.current.bag).toMatchObject({ isEmpty: true, count: 0 });
  });

  test("what a customer was still adding at the sign-out isn't in the next bag, and isn't told", async () => {
    const app = await openApp();
    await app.current.login.mutateAsync(bruno);
    await waitFor(() => expect(app.current.bag.count).toBe(3));
    toast.mockClear();
    sandbox.faults.forget();
    sandbox.faults.add({ service: "shopper", delay: 200 });
    // `allSettled` takes up both promises at once, so their rejection during the sign-out isn't
    // reported as unhandled.
    const adding = Promise.allSettled([add(app, plain), add(app, threeLeft)]);
    // One request for two additions: the first is on its way while the second still waits its
    // turn. The sign-out has to stop both.
    await waitFor(() => expect(sandbox.faults.requests("shopper")).toHaveLength(1));
    await app.current.logout.mutate();
    expect((await adding).map(({ status }) => status)).toEqual(["rejected", "rejected"]);
    expect(await unitsIn(app)).toEqual({});
    expect(messages()).toEqual([]);
  });

  test("whose app ends right after the sign-in finds both bags in one at the next start", async () => {
    const before = renderHook(useApp, { wrapper: App });
    await settled(before.result);
    await add(before.result, threeLeft);
    await unitsIn(before.result);
    before.unmount(); // nobody is left who could merge
    // Signs in with the plain function and not the hook, as no component is mounted. The merge is
    // only noted in the storage, and the next start has to carry it out and clear the note.
    await logIn(bruno);
    expect(await unitsIn(await openApp())).toMatchObject({ [sku(withGift)]: 1, [sku(threeLeft)]: 1 });
    expect(storage.contains(AsyncStorageKeys.dueMerge)).toBe(false);
  });

  test("who signs out while the bags are still being merged sees nothing of the customer's", async () => {
    const app = await openApp();
    sandbox.faults.add({ service: "shopper", only: "/merge", delay: 500 });
    const merges = () => sandbox.faults.requests("shopper", "/merge").map(({ status }) => status);
    const login = app.current.login.mutateAsync(bruno);
    // A status of 0 means that the request has been sent but not answered. The sign-out thus falls
    // into the middle of the merge.
    await waitFor(() => expect(merges()).toEqual([0]));
    await app.current.logout.mutate();
    // The merge still succeeds, but too late: its basket belongs to the customer, and neither the
    // bag nor the stored id may take it up for the new guest.
    await waitFor(() => expect(merges()).toEqual([200]));
    await login;
    expect(await unitsIn(app)).toEqual({});
    expect(storage.getString(AsyncStorageKeys.basketId)).toBe(baskets()[0]?.id);
  });

  test("who registers keeps what is in the bag", async () => {
    const app = await openApp();
    await add(app, plain);
    const email = "dora@marvosa.test";
    const customer = { first_name: "Dora", last_name: "Ruiz", email, login: email, phone_home: "5512345678" };
    await app.current.register.mutateAsync({ password: "Marvosa#2027", customer });
    expect(await unitsIn(app)).toEqual({ [sku(plain)]: 1 });
  });

  test("whose session has ended for good adds with the first tap, and registers with it", async () => {
    const app = await openApp();
    const start = Date.now();
    const clock = jest.spyOn(Date, "now");
    // Ends the refresh tokens too, so that the session can't be renewed and a new one has to be
    // opened. The seconds count from `start`, not from the previous call, and only `Date.now` is
    // moved; timers run on.
    const endSession = (seconds: number) => {
      clock.mockReturnValue(start + seconds * 1000);
      sandbox.world.sessions.expireAll({ refreshTokensToo: true });
    };

    endSession(20);
    await add(app, plain);
    expect(await unitsIn(app)).toEqual({ [sku(plain)]: 1 });

    endSession(40);
    const email = "dora@marvosa.test";
    const customer = { first_name: "Dora", last_name: "Ruiz", email, login: email, phone_home: "5512345678" };
    const created = await app.current.register.mutateAsync({ password: "Marvosa#2027", customer });
    expect(created).toMatchObject({ email });
    clock.mockRestore();
  });
});

describe("what the shop tells of the products", () => {
  test("lines of the shop API get their own product, also after one that is no longer sold", async () => {
    // The unknown id stands in the middle on purpose: if products were matched by position and not
    // by id, the third line would miss its own.
    const ids = [sku(plain), "no-such-product", sku(oneVariant)];
    const bag = await appendProductDetailsToBag({ productItems: ids.map((productId) => ({ productId })) });
    expect(bag.productItems).toMatchObject([
      { details: { id: ids[0] } },
      { productId: ids[1] },
      { details: { id: ids[2] } },
    ]);
    sandbox.faults.forget();
    expect(await appendProductDetailsToBag({ productItems: [] })).toEqual({ productItems: [] });
    // With no ids to ask for, not a single request is sent.
    expect(sandbox.faults.requests()).toEqual([]);
  });

  test("a line whose product is missing can't be shipped; without it the bag is free", async () => {
    const app = await openApp();
    await add(app, plain);
    // Puts the line straight into the shop's basket. It counts as a piece, 1 and 1 making 2,
    // although its product can't be found.
    baskets()[0]?.lines.push({ itemId: "old", skuId: sku(withdrawn), quantity: 1 });
    await app.current.bag.refreshBag();
    await unitsIn(app);
    expect(app.current.bag).toMatchObject({ isUnableToShip: true, count: 2 });

    await app.current.remove.mutateAsync({ itemId: "old" });
    await unitsIn(app);
    expect(app.current.bag).toMatchObject({ isUnableToShip: false, hasUnavailableItems: false });
  });

  test("too many of a product show as soon as the quantity has changed", async () => {
    const app = await openApp();
    await add(app, threeLeft);
    await unitsIn(app);
    expect(app.current.bag.hasUnavailableItems).toBe(false);
    const [line] = baskets()[0]?.lines ?? [];
    if (line) line.quantity = 4;
    // The key ["bag"] covers the basket but not the queries under "bagProducts". The stock isn't
    // asked for anew, so the new quantity of 4 has to be held against the 3 already known.
    await queryClient.invalidateQueries({ queryKey: ["bag"] });
    await waitFor(() => expect(app.current.bag.hasUnavailableItems).toBe(true));
  });

  test("a refresh that fails says so, ends its trace and leaves the lines", async () => {
    const app = await openApp();
    await add(app, plain);
    await unitsIn(app);
    records.traces.length = 0;
    // Without `times` the fault also hits the one retry of the inventory query, so the refresh
    // really fails.
    sandbox.faults.add({ service: "graphql", only: "GetProductsInventory", status: 500 });
    await expect(app.current.bag.refreshBag()).rejects.toBeTruthy();
    expect(records.traces).toMatchObject([{ name: "Refresh Bag" }]);
    await waitFor(() => expect(app.current.bag.isLoading).toBe(false));
    // The basket itself did arrive, so its line stays visible; only the calculation that needs the
    // stock is marked as incomplete.
    expect(app.current.bag).toMatchObject({ isSuccess: false, isCalculationComplete: false, count: 1 });
    expect(app.current.bag.bagItems).toHaveLength(1);

    sandbox.faults.clear();
    await app.current.bag.refreshBag();
    expect(await unitsIn(app)).toEqual({ [sku(plain)]: 1 });
  });
});
