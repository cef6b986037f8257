/*
 * Opens the same product three times against the sandbox: first with an empty cache, then after a
 * price change, then with the request dropped. The Apollo cache carries the product from one mount
 * to the next.
 */
import { apolloClient } from "@domain/graphql/client";
import { NavigationContext } from "@react-navigation/native";
import { renderHook, waitFor } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import { sampleIds } from "../../../sandbox/store/catalogue/sampleIds.ts";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { useProduct } from "./useProduct";

const goBack = jest.fn();
/**
 * Just enough navigation for `useIsFocused`: in front, with a listener that never fires.
 */
const inFront = { isFocused: () => true, addListener: () => () => {} };
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext value={inFront as never}>{children}</NavigationContext>
);
const open = () => renderHook(() => useProduct(sampleIds.plain, { goBack }), { wrapper });
const priceIn = ({ result }: ReturnType<typeof open>) => result.current.product?.prices?.sales?.value;

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = openSandbox();
  await signIn(sandbox);
  // Otherwise the first opening could be served from an earlier test's cache.
  await apolloClient.clearStore();
});

test("a product that is opened again shows at once, then with the price of now; without an answer it stays", async () => {
  const first = open();
  await waitFor(() => expect(first.result.current.loading).toBe(false));
  const before = priceIn(first);
  // Without this, two missing prices would pass as equal below.
  expect(before).toBeTruthy();
  first.unmount();

  for (const sku of sandbox.world.catalogue.products.get(sampleIds.plain)?.skus ?? []) sku.price = 77;
  const again = open();
  // Checked without waiting, so only the cached price can satisfy it.
  expect(priceIn(again)).toBe(before);
  await waitFor(() => expect(priceIn(again)).toBe(77));
  again.unmount();

  sandbox.faults.add({ service: "graphql", only: "GetProduct", drop: true });
  const last = open();
  await waitFor(() => expect(last.result.current.failure).toBeDefined());
  expect(last.result.current.product?.id).toBe(sampleIds.plain);
});
