/*
 * Runs the wishlist hooks against a sandbox server and compares what the hearts show, what the
 * server holds and which toasts appear. Faults slow down or break single operations, which opens a
 * gap between a tap and its answer, and the tests look into that gap. The query client and the old
 * list are shared by all tests, so they are emptied before each one. Most tests start from Bruno's
 * two saved products.
 */
import i18n from "@locales/i18n";
import { AsyncStorageKeys, clearAsyncStorage, setAsyncStorageItem, storage } from "@storage";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import Toast from "react-native-toast-message";
import { sampleIds } from "../../../sandbox/store/catalogue/sampleIds";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { queryClient } from "../queryClient";
import { clearStoredData, setAuthCredentials } from "../session";
import {
  oldWishlistState,
  useMigrateWishList,
  useNukeWishlistMutation,
  useToggleWishlistItemMutation,
  useWishlist,
  useWishlistIds,
} from ".";
import { wishlistKeys } from "./wishlistKeys";

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

/** Before the server, which the tests make slow, could have answered. */
const soon = { timeout: 50, interval: 5 };

/**
 * In the order in which the server lists them, because the comparisons below are sensitive to
 * order.
 */
const saved = [sampleIds.plain, sampleIds.withGift];
const other = sampleIds.master;

let sandbox: Sandbox;
let toasts: string[];

const onServer = () => sandbox.world.wishlists.of("abBruno0002")?.items.map(({ productId }) => productId);
const requests = (operation: string) => sandbox.faults.requests("graphql", operation);
/**
 * A change that waits behind another one of the same product counts as mutating too, so this also
 * waits for queued taps.
 */
const hasSettled = () => waitFor(() => expect(queryClient.isMutating() + queryClient.isFetching()).toBe(0));

const signInAsBruno = () => act(() => signIn(sandbox, "bruno"));

/** Hearts as a list shows them, with every state that could be seen. */
function showHearts() {
  // Filled on every render, so it also catches a state that lasts too briefly for waitFor to
  // notice.
  const seen: string[][] = [];
  const { result } = renderHook(
    () => {
      const ids = [...useWishlistIds()];
      seen.push(ids);
      return { ids, toggle: useToggleWishlistItemMutation().mutate };
    },
    { wrapper },
  );
  return { seen, hearts: () => result.current.ids, tap: (id: string) => result.current.toggle(id) };
}

async function showSavedHearts() {
  await signInAsBruno();
  const shown = showHearts();
  await waitFor(() => expect(shown.hearts()).toEqual(saved));
  await hasSettled();
  // From here on a test counts its own requests and states, not those of the sign-in.
  sandbox.faults.forget();
  // Emptied in place, because the render callback keeps pushing to this same array.
  shown.seen.length = 0;
  return shown;
}

beforeEach(async () => {
  // A new sandbox for each test, so changes and faults of one test don't reach the next.
  sandbox = openSandbox();
  queryClient.clear();
  clearAsyncStorage();
  await clearStoredData();
  oldWishlistState.wishlist = [];
  toasts = [];
  // Keeps the text of each toast in order, so a test can tell how many were shown as well as
  // which.
  jest.spyOn(Toast, "show").mockImplementation(({ text1 }) => void toasts.push(text1 ?? ""));
});
afterAll(() => queryClient.clear());

test("hearts turn on with the sign-in and stay on while the list gets its id", async () => {
  const { hearts, seen } = showHearts();
  // Without a customer the query is disabled, so showing hearts alone asks for nothing.
  expect(requests("GetCustomerWishlist")).toHaveLength(0);
  await signInAsBruno();
  await waitFor(() => expect(hearts()).toEqual(saved));
  await hasSettled();
  expect(storage.getString(AsyncStorageKeys.wishlistId)).toBe("wl-abBruno0002");
  // Storing the list's id changes what the query is built from. From the first filled state on, no
  // empty one may follow, or the hearts would flicker.
  expect(seen.slice(seen.findIndex(({ length }) => length > 0))).not.toContainEqual([]);
});

// With three taps the first one adds the product. The second is no longer the latest when its turn
// comes, so it sends nothing. The third finds the product on the list already and only tells its
// success. That makes one toast, for the last tap.
test.each([
  ["once", 1, [...saved, other], ["wishlist.add.success"]],
  ["twice", 2, saved, ["wishlist.remove.success"]],
  ["three times", 3, [...saved, other], ["wishlist.add.success"]],
])("a heart that is tapped %s shows each tap at once and ends as it shows", async (_, taps, end, told) => {
  const { hearts, tap, seen } = await showSavedHearts();
  // The 80 ms are longer than the 50 ms of `soon`, so a heart that turns in time can't owe it to
  // an answer.
  sandbox.faults.add({ service: "graphql", delay: 80 });
  for (let count = 1; count <= taps; count++) {
    await act(async () => tap(other));
    // Odd taps turn the heart on, even ones off.
    await waitFor(() => expect(hearts().includes(other)).toBe(count % 2 === 1), soon);
  }
  // The number of different states seen by now. It must not grow while the answers come in, which
  // would mean that a heart showed something the shopper hadn't tapped.
  const changes = new Set(seen.map(String)).size;
  await hasSettled();
  expect(onServer()).toEqual(end);
  expect(hearts()).toEqual(end);
  expect(new Set(seen.map(String)).size).toBe(changes);
  expect(toasts).toEqual(told.map((key) => i18n.t(key)));
});

test("an answer from before the tap doesn't turn the heart back", async () => {
  const { hearts, tap, seen } = await showSavedHearts();
  const answer = globalThis.fetch;
  // The answer is fetched at once but handed over 80 ms late, so it still contains the product
  // that is tapped off in between.
  globalThis.fetch = async (...request) => {
    const response = await answer(...request);
    if (String(request[0]).includes("GetCustomerWishlist")) await new Promise((go) => setTimeout(go, 80));
    return response;
  };
  void queryClient.invalidateQueries({ queryKey: ["wishlist"] });
  // The request has to be out before the tap, otherwise its answer would already know of the
  // change.
  await waitFor(() => expect(requests("GetCustomerWishlist")).toHaveLength(1));
  await act(async () => tap(sampleIds.plain));
  await waitFor(() => expect(hearts()).toEqual([sampleIds.withGift]));
  seen.length = 0;
  await hasSettled();
  expect(onServer()).toEqual([sampleIds.withGift]);
  // Two ids would mean that the heart came back, none that the list was lost for a moment. Each
  // state after the tap has exactly one.
  expect(seen.filter(({ length }) => length !== 1)).toEqual([]);
});

test("a change that fails is taken back alone", async () => {
  const { hearts, tap } = await showSavedHearts();
  // Only adding fails, and late enough for both changes to be seen as pending first.
  sandbox.faults.add({ service: "graphql", only: "AddProductToWishlist", status: 500, delay: 80 });
  // Two products have two scopes, so neither change waits for the other.
  await act(async () => {
    tap(other);
    tap(sampleIds.plain);
  });
  await waitFor(() => expect(hearts()).toEqual([sampleIds.withGift, other]), soon);
  await hasSettled();
  // The failed addition is gone, while the removal made at the same moment stays.
  expect(hearts()).toEqual([sampleIds.withGift]);
  expect(onServer()).toEqual([sampleIds.withGift]);
});

test("a tap right after the sign-in waits for the list", async () => {
  // Keeps the list away long enough for the tap to come before it.
  sandbox.faults.add({ service: "graphql", only: "GetCustomerWishlist", delay: 300 });
  const { hearts, tap } = showHearts();
  await signInAsBruno();
  await act(async () => tap(other));
  // Nothing is held yet, so the pending change is all there is to show. The saved products join it
  // once the list arrives.
  await waitFor(() => expect(hearts()).toEqual([other]));
  await hasSettled();
  expect(hearts()).toEqual([...saved, other]);
});

test("a guest's list is never asked for, also when the screen is refreshed", async () => {
  await act(() => setAuthCredentials(sandbox.world.sessions.openGuest("guest"), true));
  const { result } = renderHook(() => ({ ...useWishlist(), toggle: useToggleWishlistItemMutation() }), {
    wrapper,
  });
  // A refetch by hand is tried as well, because `enabled` alone only holds back the automatic
  // ones.
  await act(() => result.current.refetch());
  const refusal = i18n.t("favorites.error.unauthenticated");
  // For a guest the product isn't on the list, so the toggle is an addition, and that is refused
  // before the list is loaded.
  await act(() => expect(result.current.toggle.mutateAsync(other)).rejects.toThrow(refusal));
  expect(requests("GetCustomerWishlist")).toHaveLength(0);
});

test("the list with its products, emptied item by item", async () => {
  await signInAsBruno();
  const { result } = renderHook(() => ({ ...useWishlist(), empty: useNukeWishlistMutation() }), { wrapper });
  await waitFor(() => expect(result.current.products.map(({ id }) => id)).toEqual(saved));
  // The two maps are each other's inverse: product to list item here, and back again below.
  const itemId = result.current.productIdToListIdMap.get(sampleIds.plain) ?? "";
  expect(result.current.listIdToProductIdMap.get(itemId)).toBe(sampleIds.plain);

  await act(() => result.current.empty.mutateAsync());
  expect(onServer()).toEqual([]);
  // One for each of the two items, since every removal is a change of its own.
  expect(toasts).toHaveLength(2);
  await waitFor(() => expect(result.current.products).toEqual([]));
});

test("the products outlive their screen, as during a visit to the store card; those from before a change go", async () => {
  await signInAsBruno();
  const screen = renderHook(() => ({ ...useWishlist(), toggle: useToggleWishlistItemMutation() }), {
    wrapper,
  });
  await waitFor(() => expect(screen.result.current.products).toHaveLength(2));
  // While the removal is pending the list is already shorter, so the products for the one
  // remaining id are asked for before the server has answered.
  sandbox.faults.add({ service: "graphql", only: "RemoveProductFromWishlist", delay: 100 });
  await act(async () => screen.result.current.toggle.mutate(sampleIds.plain));
  await hasSettled();
  // Has to come before the unmount, so that a timer for dropping unused cache entries starts on
  // the fake clock and the hour below counts for it.
  jest.useFakeTimers();
  screen.unmount();
  jest.advanceTimersByTime(60 * 60_000);
  jest.useRealTimers();
  const lists = queryClient.getQueriesData({ queryKey: wishlistKeys.getProducts() });
  // Of the two product lists only the one for the remaining id is left; the one for both ids is
  // gone.
  expect(lists.map(([queryKey]) => queryKey)).toEqual([wishlistKeys.getProducts([sampleIds.withGift])]);
});

test.each([
  ["moves to the server", {}, [], [...saved, other]],
  ["stays when the server can't be reached", { drop: true }, [other, "unknown"], saved],
  ["stays when the session is refused", { status: 401 }, [other, "unknown"], saved],
])("the list of earlier versions %s", async (_, fault, left, end) => {
  const wait = setTimeout;
  // Pauses of exactly 5000 ms are cut to nothing and other times stay as they are, so repeated
  // attempts don't hold up the test.
  const withoutPauses = (go: () => void, time?: number) => wait(go, time === 5000 ? 0 : time);
  globalThis.setTimeout = withoutPauses as typeof setTimeout;
  if (left.length) sandbox.faults.add({ service: "graphql", only: "AddProductToWishlist", ...fault });
  // The first product is on the server's list already, so two are left to send. It is also missing
  // from what stays behind after a failure.
  oldWishlistState.wishlist = [sampleIds.plain, other, "unknown"];

  await signInAsBruno();
  showHearts();
  renderHook(useMigrateWishList, { wrapper });
  // With a fault the test waits for at least twelve requests, to see that the old list survives
  // repeated failures and not just the first.
  const attempts = left.length ? 12 : 2;
  await waitFor(() => expect(requests("AddProductToWishlist").length).toBeGreaterThanOrEqual(attempts));
  // Leaves time to deal with the last answers before the results are read.
  await new Promise((go) => wait(go, 50));
  globalThis.setTimeout = wait;
  expect(oldWishlistState.wishlist).toEqual(left);
  // The flag may be unset, which counts as false here. It is expected to be true only when nothing
  // was left behind.
  expect(storage.getBoolean(AsyncStorageKeys.wishlistMigrationDone) ?? false).toBe(left.length === 0);
  expect(onServer()).toEqual(end);
});

const ids = [sampleIds.plain, other];

test.each<[string, unknown]>([
  ["bare", ids],
  ["as numbers", ids.map(Number)],
  ["in a state", { version: 0, state: { wishlist: ids } }],
  ["in a state of other names", { past: [], ids }],
  ["as JSON in a state", { wishlist: JSON.stringify(ids), _persist: "{}" }],
  ["as JSON within JSON", JSON.stringify({ wishlist: ids })],
])("the list of earlier versions is found %s", (_, entry) => {
  // Stored before the module is loaded, as the entry would be when the app starts.
  setAsyncStorageItem(AsyncStorageKeys.wishlist, JSON.stringify(entry));
  // Gives a fresh copy of the module, which reads the storage again; the one imported above did so
  // long ago.
  jest.isolateModules(() => {
    const restarted: typeof import("./oldWishlist") = require("./oldWishlist");
    expect(restarted.oldWishlistState.wishlist).toEqual(ids);
  });
});

test("a list in a form that isn't known stays, and doesn't count as moved", async () => {
  // Neither field holds plain ids, so there is nothing to move, yet the entry must not be lost.
  const entry = JSON.stringify({ wishlist: [{ product: "1" }], past: [] });
  setAsyncStorageItem(AsyncStorageKeys.wishlist, entry);
  await signInAsBruno();
  showHearts();
  await hasSettled();
  renderHook(useMigrateWishList, { wrapper });
  // An empty act lets effects and promises that are ready run, so the checks don't pass merely by
  // being early.
  await act(async () => {});
  expect(storage.getString(AsyncStorageKeys.wishlist)).toBe(entry);
  expect(storage.contains(AsyncStorageKeys.wishlistMigrationDone)).toBe(false);
});
