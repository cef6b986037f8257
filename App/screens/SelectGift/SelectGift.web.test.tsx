/*
 * Plays the choice of a gift from login to basket: a guest adds the product that brings an offer,
 * opens the gift screen and applies a choice, which is then read from the sandbox's basket and not
 * from the screen. `Shop` stands in as the home screen and hands its hooks out through `app`, so
 * that tests can use them from outside React. The steps depend on one another, so the helpers wait
 * for buttons, route and bag before going on.
 */
import "../../../scripts/jest/spanish";
import { BagProvider, useAddItemsToBasket, useBag } from "@domain/bag";
import { queryClient } from "@domain/queryClient";
import { clearStoredData, useGuestLoginMutation } from "@domain/session";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { AsyncStorageKeys, storage } from "@storage";
import { act, fireEvent, screen, waitFor, within } from "@testing-library/react";
import { sampleIds } from "../../../sandbox/store/catalogue/sampleIds.ts";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { SelectGiftContainer } from "./SelectGiftContainer";

const { withGift, giftWithSizes, giftAlsoSold } = sampleIds;

type App = ReturnType<typeof useApp>;
const useApp = () => ({ bag: useBag(), add: useAddItemsToBasket(), login: useGuestLoginMutation()[0] });

let sandbox: Sandbox;
let app: App;

function Shop() {
  // Assigned on every render, so `app` holds the latest hook results. Read `app.bag` when it is
  // needed; a copy kept from earlier goes stale.
  app = useApp();
  return null;
}

/** The gifts that the shop has in the shopper's basket. */
const gifts = () =>
  sandbox.world.baskets
    .of(storage.getString(AsyncStorageKeys.customerId) ?? "")[0]
    ?.lines.filter((line) => line.bonusDiscountLineItemId)
    .map(({ skuId }) => skuId);
const variant = (size: string) =>
  sandbox.world.catalogue.products.get(giftWithSizes)?.skus.find((sku) => sku.size === size)?.id;

const settled = () => waitFor(() => expect(app.bag.isCalculationComplete).toBe(true));
/**
 * Every gift has a button with the same name, so queries are bound to the group of one gift.
 */
const row = async (name: string) => within(await screen.findByRole("group", { name }));
const button = (name: string) => screen.getByRole("button", { name });
/** Presses a size, and waits until the storefront is asked about it. */
const chooseSize = async (size: string, call: string) => {
  fireEvent.click(await screen.findByRole("radio", { name: size }));
  // When a size is being changed, the button is enabled beforehand. Without this wait `apply`
  // could find it so and press it with the old size.
  await waitFor(() => expect(isDisabled(button(call))).toBe(true));
};
const isDisabled = (element: HTMLElement) => element.getAttribute("aria-disabled") === "true";
const apply = async (name: string) => {
  await waitFor(() => expect(isDisabled(button(name))).toBe(false));
  fireEvent.click(button(name));
  // The gift screen goes back once the update has succeeded, so being at home shows that it was
  // accepted.
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.Home));
  await settled();
};

/**
 * Takes the offer from the bag as it is now, which is why the bag must have settled. Without
 * `appliedBonusProducts` the screen makes a first choice; with it, it changes an earlier one.
 */
function openGifts(appliedBonusProducts?: string[]) {
  const bonusDiscountLineItemId = app.bag.bag?.bonusDiscountLineItems?.[0]?.id ?? "";
  act(() => navigationRef.navigate(Routes.SelectGift, { bonusDiscountLineItemId, appliedBonusProducts }));
}

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
  // The screens come first: `app` is unset until `Shop` has rendered, and the login below needs
  // it.
  openScreens({ [Routes.Home]: Shop, [Routes.SelectGift]: SelectGiftContainer }, { Around: BagProvider });
  await act(() => app.login({ variables: { guestLoginId: "guest-1" } }));
  await act(() => app.add.mutateAsync([{ productId: withGift, quantity: 1 }]));
  await settled();
});

const CASE = "Neceser de viaje";
const SHIRT = "Playera de aniversario";
const CANDLE = "Vela de viaje";

test("one gift of three: the others wait, and a shirt needs a size that is there", async () => {
  openGifts();
  const [bag, shirt] = [await row(CASE), await row(SHIRT)];
  await waitFor(() => expect(isDisabled(shirt.getByRole("button", { name: "Add" }))).toBe(false));
  expect(isDisabled(button("Añadir a la bolsa"))).toBe(true);

  fireEvent.click(shirt.getByRole("button", { name: "Add" }));
  await shirt.findByRole("button", { name: "Remove" });
  expect(isDisabled(bag.getByRole("button", { name: "Add" }))).toBe(true);
  // The shirt is chosen but has no size yet, which must keep the button disabled.
  expect(isDisabled(button("Añadir a la bolsa"))).toBe(true);

  await chooseSize("M", "Añadir a la bolsa");
  await apply("Añadir a la bolsa");
  expect(gifts()).toEqual([variant("M")]);
});

test("a gift in the bag changes its size, gives way to another, and goes", async () => {
  openGifts();
  fireEvent.click((await row(SHIRT)).getByRole("button", { name: "Add" }));
  await chooseSize("M", "Añadir a la bolsa");
  await apply("Añadir a la bolsa");

  openGifts(gifts());
  // The basket holds the id of the variant, so the reopened screen has to find the shirt and its
  // size from that.
  await waitFor(() => expect(screen.getByRole("radio", { name: "M", checked: true })).toBeTruthy());
  await chooseSize("G", "Aplicar cambios");
  await apply("Aplicar cambios");
  expect(gifts()).toEqual([variant("G")]);

  openGifts(gifts());
  fireEvent.click(await screen.findByRole("button", { name: "Remove" }));
  const candle = await row(CANDLE);
  // The offer allows one gift, so the candle can be added only after the shirt has been removed.
  await waitFor(() => expect(isDisabled(candle.getByRole("button", { name: "Add" }))).toBe(false));
  fireEvent.click(candle.getByRole("button", { name: "Add" }));
  await apply("Aplicar cambios");
  expect(gifts()).toEqual([giftAlsoSold]);

  openGifts(gifts());
  fireEvent.click(await screen.findByRole("button", { name: "Remove" }));
  // Applying with nothing selected is allowed here, as it takes the earlier gift out of the bag.
  await apply("Aplicar cambios");
  expect(gifts()).toEqual([]);
});

test("a link without an offer leads back", async () => {
  // The cast gets past the param type, to open the route with no params at all.
  act(() => navigationRef.navigate(Routes.SelectGift, undefined as never));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.Home));
});
