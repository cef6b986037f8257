/*
 * Shows the row of recently opened products against a sandboxed shop and checks its order, its
 * hearts, its caching and when it stays away. A test puts ids into the shared recentlyViewedState,
 * renders the row and reads the tiles by test id. The query cache is shared by the tests too, so
 * it is emptied before each of them.
 */
import { StoryScreen } from "@developer/storyKit";
import { queryClient } from "@domain/queryClient";
import { recentlyViewedState } from "@domain/recentlyViewedProducts";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { act, cleanup, render, screen, waitFor } from "@testing-library/react";
import { sampleIds } from "../../../sandbox/store/catalogue/sampleIds.ts";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import RecentlyViewedProducts from "./RecentlyViewedProducts";

const { plain, soldOut, set, master } = sampleIds;
let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = openSandbox();
  await signIn(sandbox);
  queryClient.clear();
});

/**
 * The ids are set before the render, oldest first, as the row turns them round.
 */
const show = (ids: string[]) => {
  recentlyViewedState.ids = ids;
  render(<RecentlyViewedProducts />, { wrapper: StoryScreen });
};
const nameOf = (id: string) => sandbox.world.catalogue.products.get(id)?.name;
/**
 * Reads the names in the order of the page, so a comparison checks the order as well.
 */
const names = () => screen.getAllByTestId(/_productName$/).map(({ textContent }) => textContent);

test("the newest comes first; a single product that is sold out waits for its return", async () => {
  const product = sandbox.world.catalogue.products.get(master);
  // With all its variants at zero the master must still be listed, since the row doesn't judge a
  // master by stock.
  for (const sku of product?.skus ?? []) sku.stock = 0;
  show([plain, soldOut, set, master]);
  await screen.findByTestId("recentlyViewed");
  // Reversed, the list is master, set, soldOut, plain; soldOut is then filtered out.
  expect(names()).toEqual([master, set, plain].map(nameOf));

  // A set can't be a favourite, and a guest has none.
  expect(screen.getAllByTestId(/_favorite_icon$/)).toHaveLength(2);
  // The change must reach the mounted tiles without a new render from the test.
  act(() => setAsyncStorageItem(AsyncStorageKeys.isGuest, true));
  expect(screen.queryByTestId(/_favorite_icon$/)).toBeNull();

  // Another list of ids makes another query, hence the wait for the new order below.
  act(() => {
    recentlyViewedState.ids = [master, plain];
  });
  await waitFor(() => expect(names()).toEqual([plain, master].map(nameOf)));
});

test("who comes back within the hour has the same row, and after it one with the prices of now", async () => {
  const now = Date.now();
  // Shows the row as if the given minutes had passed and returns how many product requests that
  // took.
  const requestsAfter = async (minutes: number) => {
    // The query cache measures the age of its data with Date.now, so moving that is enough and no
    // time has to pass.
    jest.spyOn(Date, "now").mockReturnValue(now + minutes * 60_000);
    sandbox.faults.forget();
    show([plain]);
    await screen.findByTestId("recentlyViewed");
    // Stale data is shown while it is fetched anew, so the row alone doesn't prove that the
    // requests are over.
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    // Unmounts the row, so that the next call mounts a new one and finds just one by test id.
    cleanup();
    return sandbox.faults.requests("graphql", "GetProducts").length;
  };
  expect(await requestsAfter(0)).toBeGreaterThan(0);
  // The data counts as fresh for 60 minutes: at 59 the cache answers, at 61 the server is asked
  // again.
  expect(await requestsAfter(59)).toBe(0);
  expect(await requestsAfter(61)).toBeGreaterThan(0);
});

// The last column says whether a request is expected: 0 for none, 1 for at least one.
test.each([
  ["nothing was opened", [], 0],
  ["all is sold out", [soldOut], 1],
  ["the products can't be had", [plain], 1],
])("there is no row when %s", async (reason, ids, requests) => {
  // Matches the last case alone, where the server answers with 503.
  if (reason.includes("can't")) sandbox.faults.add({ service: "graphql", status: 503 });
  show(ids);
  await waitFor(() => expect(screen.queryByRole("progressbar")).toBeNull());
  expect(screen.queryByTestId("recentlyViewed")).toBeNull();
  expect(sandbox.faults.requests("graphql", "GetProducts").length > 0).toBe(requests > 0);
});
