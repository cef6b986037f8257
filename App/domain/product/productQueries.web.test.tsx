/*
 * Runs the product query hooks against the sandbox shop through the app's own query client.
 * `listen` wraps fetch, notes each address and can rewrite the text of an answer, so a test can
 * check both what a hook makes of an answer and what it asked for. Every test opens a sandbox,
 * signs in and starts with an empty record of addresses. The client is shared between tests, so
 * its cache is cleared after each one.
 */
import { dehydrate, QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { queryClient } from "../queryClient";
import { useGetProductsQuery, useProductDetailQuery, useProductSearchQuery } from ".";

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

let products: Sandbox["world"]["catalogue"]["products"];
/**
 * Filled only after a test has called `listen`; a test that counts requests has to call it before
 * it renders a hook.
 */
let asked: URL[];

/** A query travels in its address; only one that the server doesn't know yet is sent once more, in a body. */
const searches = () =>
  asked.flatMap((url) => {
    const variables = url.searchParams.get("variables");
    return variables ? [JSON.parse(variables).input] : [];
  });

function listen(edit = (answer: string) => answer) {
  // The fetch found at this moment goes on giving the answers, so `listen` has to follow the
  // set-up of the sandbox.
  const answer = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    // Fetch takes a string, a URL or a Request; going through Request gives the full address for
    // each of them.
    asked.push(new URL(new Request(input, init).url));
    const response = await answer(input, init);
    // A body can be read only once, so the edited text goes into a new Response. The old one,
    // passed as its options, lends it status and headers.
    return new Response(edit(await response.text()), response);
  };
}

beforeEach(async () => {
  const { world } = openSandbox();
  products = world.catalogue.products;
  await signIn({ world });
  asked = [];
});
// Without this, a later test with the same query could be served from the cache and ask nothing.
afterEach(() => queryClient.clear());

// In the second case the answer no longer tells its page size, so finding the next offset can't
// depend on that.
test.each([
  ["as the server pages", (answer: string) => answer],
  ["without a page size in the answer", (answer: string) => answer.replace(/"limit":\d+/, '"limit":null')],
])("a search goes on until it has all products, %s", async (_, edit) => {
  listen(edit);
  const { result } = renderHook(() => useProductSearchQuery({ query: "vestido" }), { wrapper });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  const { total } = result.current;
  // With a single page, the loop below would have nothing to fetch and prove nothing.
  expect(total).toBeGreaterThan(26);
  expect(result.current.products).toHaveLength(26);

  while (result.current.hasNextPage) await act(async () => void (await result.current.fetchNextPage()));
  // A set drops repeated ids, so its size matches the total only if no product is missing and none
  // stands in for another.
  expect(new Set(result.current.products.map(({ productId }) => productId)).size).toBe(total);
  // One request for each page and none after the last: a total of 60 would take 60 / 26, rounded
  // up to 3.
  expect(searches()).toHaveLength(Math.ceil(total / 26));
});

// A missing list of hits passes only beside a total of 0. Where the total promises products and
// none can be read, the search has to fail rather than look empty.
test.each([
  ["nothing", { data: null }, "error"],
  ["no result", { data: { productSearch: null } }, "error"],
  ["no products", { data: { productSearch: { total: 3 } } }, "error"],
  ["none of its products", { data: { productSearch: { total: 3, hits: [null] } } }, "error"],
  ["a page", "<html>", "error"],
  ["that there is nothing", { data: { productSearch: { total: 0, hits: [] } } }, "success"],
  ["that there is nothing", { data: { productSearch: { total: 0, hits: null } } }, "success"],
])("a search answered with %s: %j is a %s", async (_, answer, status) => {
  // Even the "<html>" case is sent as a quoted JSON string, so it can be parsed and fails because
  // it is no result.
  listen(() => JSON.stringify(answer));
  const { result } = renderHook(() => useProductSearchQuery({ query: "vestido" }), { wrapper });
  await waitFor(() => expect(result.current.status).toBe(status));
});

test("without a word on their number, there are as many products as have come", async () => {
  // The total then equals the 26 products loaded, which leaves no next page.
  listen((answer) => answer.replace(/"total":\d+/, '"total":null'));
  const { result } = renderHook(() => useProductSearchQuery({ query: "vestido" }), { wrapper });
  await waitFor(() => expect(result.current).toMatchObject({ total: 26, hasNextPage: false }));
});

test("a product that two pages have stands once", async () => {
  // The pattern has no global flag, so it changes just the first id of each answer. Both pages
  // then hold one product called "moved", and the second adds 25 instead of 26.
  listen((answer) => answer.replace(/"productId":"\w+"/, '"productId":"moved"'));
  const { result } = renderHook(() => useProductSearchQuery({ query: "vestido" }), { wrapper });
  await waitFor(() => expect(result.current.products).toHaveLength(26));
  void result.current.fetchNextPage();
  await waitFor(() => expect(result.current.products).toHaveLength(26 + 25));
});

test("a search asks for what is given, the values of a refinement in one", async () => {
  listen();
  const refinements = [{ attributeId: "color", value: "Rojo|Azul marino" }];
  // The empty query and category have to be left out of the request, not sent as empty strings.
  const params = { query: "", categoryId: "", refinements, sort: "newest" };
  const { result } = renderHook(() => useProductSearchQuery(params), { wrapper });
  await waitFor(() => expect(result.current.products.length).toBeGreaterThan(0));
  // The joined values travel percent-encoded within the one entry: the bar becomes %7C and the
  // space %20.
  expect(searches()).toEqual([
    {
      offset: 0,
      limit: 26,
      refinements: [{ attributeId: "color", value: "Rojo%7CAzul%20marino" }],
      sort: "newest",
    },
  ]);
});

// A search without any criteria has to end as an empty success, not stay pending.
test("nothing is asked without a request", async () => {
  listen();
  const { result } = renderHook(() => useProductSearchQuery({}), { wrapper });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(result.current).toMatchObject({ products: [], total: 0, hasNextPage: false });
  expect(asked).toEqual([]);
});

test("the former products stay until the next ones are there", async () => {
  const [one = "", other = ""] = products.keys();
  const { result, rerender } = renderHook(({ ids }) => useGetProductsQuery({ ids }), {
    wrapper,
    initialProps: { ids: [one] },
  });
  const shown = () => result.current.products.map(({ id }) => id);
  await waitFor(() => expect(shown()).toEqual([one]));
  rerender({ ids: [one, other] });
  // Checked right after the rerender, with no wait between, so the answer for the new ids can't be
  // there yet.
  expect(shown()).toEqual([one]);
  await waitFor(() => expect(shown()).toEqual([one, other]));
});

// The limit lies between these two counts: a list of 30 is still handed over for keeping, one of
// 31 isn't. Both have to load in full first.
test.each([
  [30, 1],
  [31, 0],
])("of %p products the device keeps %p lists", async (count, lists) => {
  const ids = [...products.keys()].slice(0, count);
  const { result } = renderHook(() => useGetProductsQuery({ ids }), { wrapper });
  await waitFor(() => expect(result.current.products).toHaveLength(count));
  expect(dehydrate(queryClient).queries).toHaveLength(lists);
});

describe("details of the shop API", () => {
  const detailsOf = async (params: Parameters<typeof useProductDetailQuery>[0]) => {
    const { result } = renderHook(() => useProductDetailQuery(params), { wrapper });
    // Waits for the end of fetching rather than for success, so a failed request ends the wait too
    // and gives undefined.
    await waitFor(() => expect(result.current.isFetching).toBe(false));
    return result.current.data;
  };
  const anyOfKind = (kind: "master" | "item") => {
    const product = [...products.values()].find((product) => product.kind === kind);
    if (!product) throw new Error(`The shop has no ${kind}.`);
    return product;
  };

  // Ids in parentheses give an array, even with one hit. With `expandDetails`, a single id gives
  // that product's variants instead of the product.
  test("one product, several, or the variants of one", async () => {
    listen();
    const { id, skus } = anyOfKind("master");
    expect(await detailsOf({ productId: id, all_images: false })).toMatchObject({
      id,
      allImages: expect.any(Array),
    });
    // The request asks for all images although the caller passed false.
    expect(asked[0]?.searchParams.get("all_images")).toBe("true");
    // The unknown id "x" is dropped: the array has to have exactly one entry.
    expect(await detailsOf({ productId: `(${id},x)`, expandDetails: true })).toMatchObject([{ id }]);
    expect(await detailsOf({ productId: id, expandDetails: true })).toMatchObject({
      products: skus.map((sku) => ({ id: sku.id, price: sku.price })),
    });
  });

  test("a product without variants has none to ask for", async () => {
    listen();
    const { id } = anyOfKind("item");
    expect(await detailsOf({ productId: id, expandDetails: true })).toEqual({ products: [] });
    // The product's own answer already shows that it has no variants, so no second request
    // follows.
    expect(asked).toHaveLength(1);
  });

  test("an id stays one part of the address", async () => {
    listen();
    await detailsOf({ productId: "1/../../baskets?x" });
    // Unescaped, the dots would be resolved as steps up the path and the question mark would begin
    // a query.
    expect(asked[0]?.pathname).toMatch(/\/products\/1%2F..%2F..%2Fbaskets%3Fx$/);
  });

  test("a product that a list has shown is there at once", () => {
    const listed = { id: "p1", name: "Vestido" };
    // The first page has no products, so the lookup has to get past it. The listed product only
    // stands in until the full details arrive.
    queryClient.setQueryData(["products", "list", "a"], { pages: [{}, { products: [listed] }] });
    const { result } = renderHook(() => useProductDetailQuery({ productId: "p1" }), { wrapper });
    expect(result.current).toMatchObject({ data: listed, isPlaceholderData: true });
  });
});
