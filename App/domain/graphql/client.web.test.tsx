/*
 * Puts the client's whole chain of links to the test against a sandbox server: addresses, time
 * limits, errors, incomplete answers, the cache and the query hooks. Before each test a new
 * sandbox is opened, the fetch then in place is wrapped to note every address, a customer signs in
 * and the cache is emptied, in this order. The tests add faults to the sandbox, ask through
 * apolloClient or a hook, and look at the answer, the noted addresses or the sandbox's own list of
 * requests.
 */
import { serverErrorEventEmitter } from "@lib/serverErrorEventEmitter";
import { renderHook, waitFor } from "@testing-library/react";
import type { DocumentNode } from "graphql";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { clearStoredData } from "../session";
import { apolloCache, apolloClient } from "./client";
import {
  GetCustomerWishlistDocument,
  GetMarvosaCardDetailsDocument,
  GetMarvosaCardsDocument,
  GetMarvosaCardTransactionsDocument,
  GetProductDocument,
  GetProductsDocument,
  GetProductsInventoryDocument,
  GetUserInfoDocument,
  LoginDocument,
  useGetProductLazyQuery,
  useGetProductQuery,
} from "./documents.generated";

let sandbox: Sandbox;
let addresses: string[];
let productIds: string[];

beforeEach(async () => {
  sandbox = openSandbox();
  // Read after the sandbox is open and before the wrapper takes its place: the wrapper has to pass
  // each request on to it, not to itself.
  const answer = globalThis.fetch;
  addresses = [];
  globalThis.fetch = (input, init) => {
    // Request makes one absolute address of whatever form the input has. Decoded, a card token or
    // password would show in it as it is written, so that a plain search finds it.
    addresses.push(decodeURIComponent(new Request(input, init).url));
    return answer(input, init);
  };
  await signIn(sandbox);
  // The client and its cache are shared by all tests here. An answer kept from the test before
  // would be given without a request, and the faults and counts below would miss it.
  await apolloClient.clearStore();
  // Lost products give an empty list, which flatMap drops, so only ids that the server can answer
  // for remain.
  productIds = [...sandbox.world.catalogue.products.values()].flatMap(({ id, lost }) => (lost ? [] : id));
});
afterAll(clearStoredData);

const queryOf = (id = "") => ({ query: GetProductDocument, variables: { input: { id } } });

test("queries travel by their digest, passwords and card tokens never in an address", async () => {
  const { data } = await apolloClient.query({ query: GetMarvosaCardsDocument, fetchPolicy: "no-cache" });
  const cardToken = data?.getMarvosaCards?.cards?.[0]?.id ?? "";
  const input = { cardToken, startDate: "2020-01-01 00:00:0", endDate: "2040-01-01 00:00:0" };
  await apolloClient.query({ query: GetMarvosaCardTransactionsDocument, variables: { input } });
  const login = { userName: "ana@marvosa.test", password: "Marvosa#2027", id: "1" };
  await apolloClient.mutate({ mutation: LoginDocument, variables: { input: login } });
  await apolloClient.query(queryOf(productIds[0]));

  expect(cardToken).not.toBe("");
  // The text query= would stand in an address if a document went there whole instead of by its
  // digest.
  expect(addresses.join()).not.toMatch(new RegExp(`${cardToken}|Marvosa#2027|query=`));
  // A new sandbox knows no digest. The first try names the document by digest alone, with GET;
  // after the server's refusal the second carries the whole text, with POST.
  expect(sandbox.faults.requests("graphql", "GetProduct").map(({ method }) => method)).toEqual([
    "GET",
    "POST",
  ]);
});

test("a thousand favourites don't fit into an address", async () => {
  // The known ids come first, and made-up ones fill the list up to 1000: index 999 gives
  // 10900000999. The answer holds the known ones only.
  const ids = Array.from({ length: 1000 }, (_, index) => productIds[index] ?? `10900000${index}`);
  const variables = { input: { ids } };
  const { data } = await apolloClient.query({
    query: GetProductsInventoryDocument,
    variables,
    fetchPolicy: "no-cache",
  });
  expect(data?.getProducts?.data).toHaveLength(productIds.length);
  // A thousand ids are far beyond the 2000 characters that the client allows for variables in an
  // address, so they travel in the body.
  expect(Math.max(...addresses.map(({ length }) => length))).toBeLessThan(2000);
});

test("a time limit holds only for who asks for it", async () => {
  // 150 ms is well over the limit of 20 ms asked for below, and well under the usual limit of a
  // minute.
  sandbox.faults.add({ service: "graphql", only: "GetUserInfo", delay: 150 });
  const ask = (context: object) =>
    apolloClient.query({ query: GetUserInfoDocument, fetchPolicy: "no-cache", context });
  await expect(ask({ useTimeout: true, customTimeout: 20 })).rejects.toThrow("Request timeout");
  // Without useTimeout no header is set for customTimeout either, so the 20 ms count for nothing.
  await expect(ask({ customTimeout: 20 })).resolves.toMatchObject({
    data: { getUserInfo: { name: "Ana Torres" } },
  });
});

test("the app hears of a server error, but not of one that comes with an expired token", async () => {
  const listener = jest.fn();
  serverErrorEventEmitter.on("INTERNAL_SERVER_ERROR", listener);
  // It fails once only, so the question after the sessions expire meets no fault but the old
  // token.
  sandbox.faults.add({ service: "graphql", only: "GetUserInfo", status: 500, times: 1 });
  await expect(apolloClient.query({ query: GetUserInfoDocument })).rejects.toThrow();
  expect(listener).toHaveBeenCalledTimes(1);
  sandbox.world.sessions.expireAll();
  await apolloClient.query({ query: GetUserInfoDocument });
  expect(listener).toHaveBeenCalledTimes(1);
});

// Each row has a title, the document, the data as the server sends it and what must be left of it.
// What can't be read becomes null, and an entry of a list without a required id goes: the dress
// without an id is missing from the expected list.
test.each<[string, DocumentNode, object, object]>([
  [
    "products without their number",
    GetProductsDocument,
    { getProducts: { data: [{ id: 7 }, { name: "Vestido" }] } },
    { getProducts: { total: null, data: [{ id: "7", name: null }] } },
  ],
  [
    "movements without their card",
    GetMarvosaCardTransactionsDocument,
    { getMarvosaCardTransactions: { transactions: [{ amount: "4447.5" }] } },
    { getMarvosaCardTransactions: { transactions: [{ amount: 4447.5, reference: null }] } },
  ],
  [
    "balances without their card",
    GetMarvosaCardDetailsDocument,
    { getMarvosaCardDetails: { cardDetails: { balance: "1,234.50", points: 12, promoBalance: "-" } } },
    { getMarvosaCardDetails: { cardDetails: { balance: "1234.50", points: "12", promoBalance: null } } },
  ],
  [
    "favourites without the list's id",
    GetCustomerWishlistDocument,
    { getCustomerWishlist: { customerProductListItems: [{ id: "1", productId: 2 }, { id: "3" }] } },
    { getCustomerWishlist: { customerProductListItems: [{ id: "1", productId: "2" }] } },
  ],
])("%s are read as far as they go", async (_, query, data, expected) => {
  sandbox.faults.add({ service: "graphql", spoil: () => JSON.stringify({ data }) });
  const variables = { input: {} };
  const answer = await apolloClient.query({ query, variables, fetchPolicy: "no-cache" });
  expect(answer.data).toMatchObject(expected);
});

test("an error counts without a message, too", async () => {
  // The refusal has a code and no message. It comes once, so the answer below shows that the
  // question was sent again.
  const refusal = JSON.stringify({ data: null, errors: [{ extensions: { code: "UNAUTHORIZED" } }] });
  sandbox.faults.add({ service: "graphql", only: "GetUserInfo", spoil: () => refusal, times: 1 });
  await expect(apolloClient.query({ query: GetUserInfoDocument })).resolves.toMatchObject({
    data: { getUserInfo: { name: "Ana Torres" } },
  });
});

test("a green dress in the cache keeps its pictures when other green things come in", async () => {
  const first = await apolloClient.query(queryOf(productIds[0]));
  await Promise.all(productIds.slice(1, 30).map((id) => apolloClient.query(queryOf(id))));
  // readQuery asks the cache alone. Were colours kept by their id, the 29 products fetched since
  // could have changed this one.
  expect(apolloCache.readQuery(queryOf(productIds[0]))).toEqual(first.data);
});

test("pages of movements are put together, and a page that comes again doubles none", async () => {
  const { data } = await apolloClient.query({ query: GetMarvosaCardsDocument, fetchPolicy: "no-cache" });
  const cardToken = data?.getMarvosaCards?.cards?.[0]?.id ?? "";
  // Neither the dates nor the limit are part of the cache's key for movements, so both pages below
  // land in the same entry.
  const pageOf = (startDate: string, endDate: string, limit: number) => ({
    query: GetMarvosaCardTransactionsDocument,
    variables: { input: { cardToken, startDate, endDate, limit } },
    fetchPolicy: "network-only" as const,
  });
  const few = await apolloClient.query(pageOf("2020-01-01 00:00:0", "2040-01-01 00:00:0", 2));
  const more = await apolloClient.query(pageOf("2021-01-01 00:00:0", "2040-01-01 00:00:0", 5));
  const references = (page: typeof few) =>
    page.data?.getMarvosaCardTransactions?.transactions?.map(({ reference }) => reference);
  expect(references(few)).toHaveLength(2);
  // Two held and five new movements make five, not seven: the first two came again and took their
  // old places.
  expect(references(more)).toHaveLength(5);
  expect(new Set(references(more)).size).toBe(5);
  // The dates are those of the page that came last; only the movements are joined.
  expect(more.data?.getMarvosaCardTransactions?.startDate).toBe("2021-01-01 00:00:0");
});

test("query hooks call back with the answer or the error", async () => {
  // Ids and errors go into one list, which so shows their order, too.
  const seen: unknown[] = [];
  const callbacks = {
    onCompleted: (data: { getProduct: { id: string } | null }) => seen.push(data.getProduct?.id),
    onError: (error: object) => seen.push(error),
  };
  const { rerender } = renderHook(
    (id: string) => useGetProductQuery({ variables: { input: { id } }, ...callbacks }),
    { initialProps: productIds[0] ?? "" },
  );
  await waitFor(() => expect(seen).toEqual([productIds[0]]));
  rerender("unknown");
  await waitFor(() => expect(seen[1]).toMatchObject({ errors: [{ extensions: { code: "NOT_FOUND" } }] }));
});

test("each start of a lazy query gets its own answer", async () => {
  const { result } = renderHook(() => useGetProductLazyQuery({ fetchPolicy: "no-cache" }));
  const [start] = result.current;
  const onCompleted = jest.fn();
  const ask = (id = "") => start({ variables: { input: { id } }, onCompleted });
  // All three start before any has its answer: a hook that kept only the latest would give the
  // first two a wrong one.
  const [first, second, unknown] = await Promise.all([
    ask(productIds[0]),
    ask(productIds[1]),
    ask("unknown"),
  ]);
  expect([first.data?.getProduct?.id, second.data?.getProduct?.id]).toEqual(productIds.slice(0, 2));
  expect(unknown).toMatchObject({
    data: undefined,
    error: { errors: [{ extensions: { code: "NOT_FOUND" } }] },
  });
  // The unknown product resolves with an error and doesn't count as completed.
  expect(onCompleted).toHaveBeenCalledTimes(2);
});
