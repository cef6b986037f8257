/*
 * Runs the store hooks against the sandbox and counts the requests that reach it, to show when an
 * answer is shared and when it isn't. The shared query client is cleared after each test, so that
 * no count depends on answers left by an earlier one.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { renderHook, waitFor } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { queryClient } from "../queryClient";
import { useStoreDetails, useStores } from ".";

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = openSandbox();
  await signIn(sandbox);
});
afterEach(() => queryClient.clear());

const requests = () => sandbox.faults.requests("proxy", "/stores");

async function storesNear(search: Parameters<typeof useStores>[0]) {
  const { result } = renderHook(() => useStores(search), { wrapper });
  // Waits for the end of fetching rather than for data: an answer that was already cached passes
  // at once, and a failed request ends the wait too.
  await waitFor(() => expect(result.current.isFetching).toBe(false));
  return result.current.data?.data?.map(({ id }) => id);
}

test("a few stores near another one don't pass for all stores there", async () => {
  const [place] = sandbox.world.places.all;
  const here = { latitude: place?.latitude, longitude: place?.longitude };
  // Count and start make this search's key differ from that of the next one, though the point is
  // the same.
  const few = await storesNear({ ...here, count: 3, start: 1 });
  const all = await storesNear(here);
  expect(all).toHaveLength(sandbox.world.places.all.length);
  // A start of 1 skips the nearest store, so three stores are those at 1, 2 and 3 of the full
  // list.
  expect(few).toEqual(all?.slice(1, 4));

  expect(await storesNear(here)).toEqual(all);
  expect(requests()).toHaveLength(2); // the third time the answer was there
});

test("one store by its id, and none without", async () => {
  const [place] = sandbox.world.places.all;
  const { result, rerender } = renderHook(({ id }) => useStoreDetails(id), {
    wrapper,
    initialProps: { id: "" },
  });
  // An empty id disables the query, so it is idle and nothing is sent; the single request counted
  // below belongs to the real id.
  expect(result.current.fetchStatus).toBe("idle");
  rerender({ id: place?.id ?? "" });
  await waitFor(() => expect(result.current.data).toMatchObject({ name: place?.name }));
  expect(requests()).toHaveLength(1);
});
