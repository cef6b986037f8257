/*
 * Drives the incoming links with a mocked system, push service and navigation, and looks at the
 * app links that come out. The first tests cover the link that starts the app; the others
 * subscribe once per test, fire the captured listeners by hand and move a fake clock. The query
 * client and the module's count of links are shared by all tests, so cached redirects have to be
 * cleared after use.
 */
import { screenQueryKeys } from "@domain/content/screenSettings";
import { queryClient } from "@domain/queryClient";
import { openWork } from "@platform/openWork";
import { push } from "@platform/push";
import type { PushEvents } from "@platform/push.types";
import { Linking } from "react-native";
import { navigationRef } from "../RootNavigation";
import { getInitialURL, subscribe } from "./incomingLinks";

const app = "com.qzv.plenora://";
const shop = process.env.EXPO_PUBLIC_STOREFRONT_PRODUCTION ?? "";
const category = "https://tienda.test/mujer";
const value = JSON.stringify({ [category]: { categoryId: "1", level: 1, title: "Mujer" } });
const openOutside = jest.spyOn(Linking, "openURL").mockResolvedValue();
const isReady = jest.spyOn(navigationRef, "isReady");

// What can't be parsed as a URL gives undefined. `/bolsa` is translated to the app's own path,
// while `/nueva` has no screen and becomes a web view that holds the whole address, encoded with
// its query and hash.
test.each([
  [null, undefined],
  ["bag", undefined],
  ["https://tienda.test/bolsa", `${app}bag`],
  [`${shop}/bolsa`, `${app}bag`],
  [
    `${shop}/nueva?clave=1#a`,
    `${app}webview/${new URL(shop).host}/${encodeURIComponent(`${shop}/nueva?clave=1#a`)}`,
  ],
])("started by %p, the app opens %p", async (url, link) => {
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue(url);
  expect(await getInitialURL()).toBe(link);
});

/** The app's root reads them. */
function readRedirects() {
  const queryKey = screenQueryKeys.getScreen("Redirects");
  const screen = { config: { categories: { value } } };
  const queryFn = () => new Promise((resolve) => setTimeout(resolve, 50, screen));
  // `build` only puts the query into the cache. Nothing is fetched until somebody asks, which lets
  // a test choose the moment; the answer then takes 50 ms.
  return queryClient.getQueryCache().build(queryClient, { queryKey, queryFn });
}

test.each([true, false])(
  "a category's page that starts the app waits for the redirects; already asked for: %p",
  async (isAsked) => {
    jest.spyOn(Linking, "getInitialURL").mockResolvedValue(category);
    const query = readRedirects();
    if (isAsked) void query.fetch();
    expect(await getInitialURL()).toBe(`${app}plp/1/Mujer`);
    // Redirects left in the cache would spare the next test the wait that it is about.
    queryClient.clear();
  },
);

describe("while the app runs", () => {
  const links: string[] = [];
  let open: (event: { url: string }) => void;
  const pushed: { [Event in keyof PushEvents]?: (detail: PushEvents[Event]) => void } = {};
  let unsubscribe: () => void;

  beforeEach(() => {
    jest.useFakeTimers();
    links.length = 0;
    // Keeps the listener, so that a test can play the system by calling `open`.
    jest.spyOn(Linking, "addEventListener").mockImplementation((_, listener) => {
      open = listener;
      return { remove() {} } as ReturnType<typeof Linking.addEventListener>;
    });
    jest.spyOn(push, "on").mockImplementation((event, listener) => {
      Object.assign(pushed, { [event]: listener });
      return () => {};
    });
    // Comes after the spies, since subscribing is what hands them the listeners.
    unsubscribe = subscribe((link) => links.push(link));
  });
  afterEach(() => jest.useRealTimers());

  // None of these links waits for redirects, so each is turned into an app link before the next
  // one raises the count, and none is dropped as overtaken.
  test("links and messages are followed", async () => {
    isReady.mockReturnValue(true);
    open({ url: "https://tienda.test/bolsa" });
    pushed.deepLink?.({ deepLink: `${app}?action=Orders` });
    pushed.deepLink?.({ deepLink: `${app}link?url=https://tienda.test/ayuda` });
    pushed.deepLink?.({ deepLink: `${shop}/ordenes` });
    pushed.displayMessages?.({ messageId: "7" });
    pushed.displayMessages?.({});
    await jest.advanceTimersByTimeAsync(0);

    // Sorted, because the links pass through different numbers of awaits and their order of
    // arrival is not the point.
    expect(links.sort()).toEqual(
      ["action/Orders", "bag", "credit/inbox", "credit/inboxMessage/7", "orders"].map((path) => app + path),
    );
    expect(openOutside.mock.calls).toEqual([["https://tienda.test/ayuda"]]);
  });

  test.each([
    ["a link", () => open({ url: "https://tienda.test/bolsa" }), "bag"],
    ["a message", () => pushed.displayMessages?.({}), "credit/inbox"],
    ["another category", () => open({ url: `${category}/` }), "plp/1/Mujer"],
  ])("%s that comes while a category's page waits for the redirects wins", async (_, follow, path) => {
    isReady.mockReturnValue(true);
    void readRedirects().fetch();
    open({ url: category });
    // At 10 ms the redirects are still 40 ms away. The second link raises the count, so the first
    // finds itself outdated when they arrive. In the last row both lead to the same path, and a
    // single entry shows that one was dropped.
    await jest.advanceTimersByTimeAsync(10);
    follow();
    await jest.advanceTimersByTimeAsync(100);
    expect(links).toEqual([app + path]);
    queryClient.clear();
  });

  test("nobody is taken away from a payment", async () => {
    isReady.mockReturnValue(true);
    const end = openWork.pay();
    open({ url: `${app}credit/paybill` });
    pushed.displayMessages?.({});
    await jest.advanceTimersByTimeAsync(10_000);
    // The payment ends and more time passes, which shows that the links were discarded and not
    // just put off.
    end();
    await jest.advanceTimersByTimeAsync(10_000);
    expect(links).toEqual([]);
  });

  test("a link waits for the navigation, but not for ever, and not when nobody listens any more", async () => {
    isReady.mockReturnValue(false);
    open({ url: `${app}bag` });
    // The wait is 100 rounds of 100 ms. After 9 seconds it still runs; at 10.1 it is over and the
    // link is delivered, although the navigation never became ready.
    await jest.advanceTimersByTimeAsync(9_000);
    expect(links).toEqual([]);
    await jest.advanceTimersByTimeAsync(1_100);
    expect(links).toHaveLength(1);

    open({ url: `${app}bag` });
    unsubscribe();
    await jest.advanceTimersByTimeAsync(20_000);
    expect(links).toHaveLength(1);
    // The waiting loop has to end with the subscription and leave no timer behind.
    expect(jest.getTimerCount()).toBe(0);
  });
});
