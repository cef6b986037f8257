/*
 * Runs the favourites screen against a sandbox shop, from the tap in a row to what the shop has
 * stored. Each test fills the wishlist through openFavorites, which also signs in and opens the
 * screens, and then looks at the rows, the bag, the saved list or the recorded events. The sandbox
 * is opened anew before each test, while the query client, the stored data and the events are
 * shared and have to be emptied. Faults added to the sandbox make single requests fail or wait.
 */
import "../../../scripts/jest/spanish";
import { BagProvider } from "@domain/bag";
import { bannersQuery } from "@domain/content/banners";
import { queryClient } from "@domain/queryClient";
import { clearStoredData } from "@domain/session";
import { records } from "@platform/records";
import { isSecondTap } from "@platform/secondTap";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { sampleIds } from "../../../sandbox/store/catalogue/sampleIds";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { FavoritesContainer } from "./FavoritesContainer";

const toast = jest.spyOn(Toast, "show").mockImplementation();

let sandbox: Sandbox;

const CARLA = "abCarla0003";
/**
 * Read from the sandbox's world, not from the screen: this is what the shop has kept.
 */
const saved = () => sandbox.world.wishlists.of(CARLA)?.items.map(({ productId }) => productId);
const inBag = () => sandbox.world.baskets.of(CARLA).flatMap(({ lines }) => lines.map(({ skuId }) => skuId));
/**
 * Empty instead of an error when there are no rows, so it can be asked while the list is loading.
 */
const rows = () => screen.queryAllByRole("group").map((row) => row.getAttribute("aria-label"));
const press = async (name: string, row = 0) =>
  fireEvent.click((await screen.findAllByRole("button", { name }))[row] as HTMLElement);
/**
 * Nothing is being sent or fetched any more. The rows' buttons depend on this, since the list is
 * disabled during a fetch.
 */
const hasSettled = () => waitFor(() => expect(queryClient.isMutating() + queryClient.isFetching()).toBe(0));

async function openFavorites(...productIds: string[]) {
  const list = sandbox.world.wishlists.of(CARLA);
  for (const id of productIds) if (list) sandbox.world.wishlists.add(list, id);
  await signIn(sandbox, "carla");
  openScreens({ [Routes.Favorites]: FavoritesContainer, [Routes.PDP]: null }, { Around: BagProvider });
}

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
  // Emptied in place, because the module's own array is the one that is written to and read.
  records.events.length = 0;
  toast.mockClear();
});
afterAll(() => queryClient.clear());

// The wishlist and its products are two requests, and the failure of either leaves the list
// unknown.
test.each(["GetCustomerWishlist", "GetProducts"])(
  "without an answer to %s the list isn't an empty one",
  async (only) => {
    sandbox.faults.add({ service: "graphql", only, status: 503 });
    await openFavorites(sampleIds.plain);
    await screen.findByRole("button", { name: "Reintentar" });
    // The message would tell the customer that nothing had been saved.
    expect(screen.queryByTestId("empty_favorite_message")).toBeNull();
    sandbox.faults.clear();
    await press("Reintentar");
    await waitFor(() => expect(rows()).toHaveLength(1));
  },
);

// The products take 500 ms, so the banners are in first.
test("what stands below the list waits for it", async () => {
  sandbox.faults.add({ service: "graphql", only: "GetProducts", delay: 500 });
  await openFavorites(sampleIds.plain);
  // Without this wait the missing banner below would prove nothing: it could simply not have
  // arrived yet.
  await waitFor(() => expect(queryClient.getQueryState(bannersQuery().queryKey)?.status).toBe("success"));
  expect(screen.queryByRole("button", { name: "Guárdalo para ti" })).toBeNull();
  await screen.findByRole("button", { name: "Guárdalo para ti" });
  expect(rows()).toHaveLength(1);
});

// The second product has a colour but just one to choose, so what lands in the bag is the id of
// that variant: the product's id followed by 01.
test.each([
  ["without variants goes into the bag at once", sampleIds.plain, "$490.00", [sampleIds.plain]],
  ["in its one chosen colour too", sampleIds.colourOnly, "$1,890.00", [`${sampleIds.colourOnly}01`]],
])("a favourite %s, at the price that is shown", async (_, id, price, bag) => {
  await openFavorites(id);
  await hasSettled();
  await screen.findByText(price);
  await press("Añadir a la bolsa");
  await screen.findByText("Agregado a la bolsa");
  expect(inBag()).toEqual(bag);
});

// Nothing is left to choose, yet the chosen variant is out of stock, so addFromRow goes on to the
// sheet instead of adding it.
test("a colour that has sold out makes way for the choice of another", async () => {
  const sku = sandbox.world.catalogue.find(sampleIds.colourOnly)?.product.skus[0];
  // Changed before the screen opens, so that the first answer already tells it.
  if (sku) sku.state = "outofstock";
  await openFavorites(sampleIds.colourOnly);
  await hasSettled();
  await press("Añadir a la bolsa");
  await screen.findByRole("dialog", { name: "Selecciona un color" });
  expect(inBag()).toEqual([]);
});

// addFromRow navigates within the press, which is why the route can be read without a wait.
test("of a set there is more to choose than a sheet can show", async () => {
  await openFavorites(sampleIds.set);
  await hasSettled();
  await press("Añadir a la bolsa");
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: Routes.PDP,
    params: { productId: sampleIds.set },
  });
});

test("the tap that takes a product off does nothing else; the others stay when the shop can't tell them again", async () => {
  await openFavorites(sampleIds.plain, sampleIds.withGift, sampleIds.soldOut);
  await waitFor(() => expect(rows()).toHaveLength(3));
  await hasSettled();
  // The first row is the one that press takes by default; the other two should remain, in their
  // order.
  const [, ...others] = rows();
  // Added once the list is there: the removal itself gets through, and just the products fail to
  // come again.
  sandbox.faults.add({ service: "graphql", only: "GetProducts", status: 503 });
  await press("Eliminar");
  // removeFavorite spends the tap before it sends the request.
  expect(isSecondTap()).toBe(true);
  await hasSettled();
  expect(rows()).toEqual(others);
  expect(saved()).toEqual([sampleIds.withGift, sampleIds.soldOut]);
});

// The row goes before the shop has answered and comes back with the failure.
test("a removal that fails puts the product back and says so", async () => {
  await openFavorites(sampleIds.plain);
  await hasSettled();
  // The 300 ms leave time to see the empty list before the removal fails.
  sandbox.faults.add({ service: "graphql", only: "RemoveProductFromWishlist", status: 503, delay: 300 });
  await press("Eliminar");
  await screen.findByTestId("empty_favorite_message");
  await waitFor(() => expect(rows()).toHaveLength(1));
  expect(toast).toHaveBeenCalledWith(expect.objectContaining({ type: "error" }));
});

// The analytics effect hangs on the joined ids, and these are the same after the return.
test("who comes back to the same list isn't counted again", async () => {
  await openFavorites(sampleIds.plain);
  await waitFor(() => expect(rows()).toHaveLength(1));
  const views = () => records.events.filter(({ name }) => name === "view_item_list").length;
  await waitFor(() => expect(views()).toBe(1));
  await act(async () => navigationRef.navigate(Routes.PDP, { productId: sampleIds.plain }));
  // Forgets the requests counted so far, so the one expected below is the refetch on return.
  sandbox.faults.forget();
  await act(async () => navigationRef.goBack());
  // The list has to have been fetched again first; otherwise the unchanged count of views would
  // say nothing about a refetch.
  await waitFor(() => expect(sandbox.faults.requests("graphql", "GetProducts")).toHaveLength(1));
  await hasSettled();
  expect(views()).toBe(1);
});
