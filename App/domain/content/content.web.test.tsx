/*
 * Checks the readers of delivered screens and pages, from the request that goes out to the value
 * that a hook returns. Each test starts with a sandbox and a wrapped `fetch` that notes every
 * address in `asked`. Tests about odd content replace `fetch` through `answer` instead, and these
 * note nothing. All hooks share the app's query client, so it is cleared after each test, or the
 * next would find its answers.
 */
import { delay } from "@lib/pure/promises";
import { ConfigurationStorageKeys, setConfigurationItem } from "@storage";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { queryClient } from "../queryClient";
import {
  getVersionDetails,
  useConfigScreenRemote,
  useCreditDashboardScreenRemote,
  useGetRemoteContentQuery,
  useGetRemoteScreenQuery,
  usePromotionsScreenRemote,
  useRedirectsScreenRemote,
  useStartupQuery,
  useTemplatesScreenRemote,
  useUpdateNotificationScreenRemote,
  useVoucherScreenRemote,
} from ".";

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
/**
 * Gives the live `result`, whose `current` changes with each draw: read it anew after waiting, as
 * a value taken out earlier stays as it was.
 */
const show = <Result,>(hook: () => Result) => renderHook(hook, { wrapper }).result;

/** What the app asked for, without the key. */
let asked: string[];

/**
 * Wraps the `fetch` in place at the time of the call, so it has to run after the sandbox is open,
 * and a later replacement goes unnoticed.
 */
function listen() {
  const answer = globalThis.fetch;
  globalThis.fetch = (input, init) => {
    const { pathname, searchParams } = new URL(new Request(input, init).url);
    searchParams.delete("key");
    // Splitting the path gives an empty first piece and then the leading segment. Both are
    // dropped, so "/x/remote-screen" is noted as "remote-screen".
    asked.push(`${pathname.split("/").slice(2).join("/")}?${searchParams}`);
    return answer(input, init);
  };
}

/**
 * Answers every request alike, whichever screen was asked for, with each field wrapped as `{ value
 * }`.
 */
const answer = (config: Record<string, string>) => {
  const fields = Object.entries(config).map(([name, value]) => [name, { value }]);
  globalThis.fetch = async () => Response.json({ config: Object.fromEntries(fields) });
};

beforeEach(() => {
  asked = [];
  openSandbox();
  listen();
});
afterEach(() => {
  // The test of the start sets fake timers, and one that fails halfway must not leave them to the
  // next.
  jest.useRealTimers();
  queryClient.clear();
});

test("screens are asked for by their version, if they have one; two readers share a request", async () => {
  const { current: first } = show(() => [useConfigScreenRemote(), usePromotionsScreenRemote()] as const);
  expect(first[0].ordersParams).toBeNull();
  // This third reader of "Config" mounts while the first request is still under way and joins it,
  // so only "Redirects" adds a second one.
  const result = show(() => ({ config: useConfigScreenRemote(), redirects: useRedirectsScreenRemote() }));
  await waitFor(() => expect(result.current.config.ordersParams).toEqual({ itemsLoadedPerInteraction: 4 }));
  await waitFor(() => expect(Object.keys(result.current.redirects.redirects).length).toBeGreaterThan(10));
  expect(asked).toEqual([
    "remote-screen?name=Config&version=v1&platform=web",
    "remote-screen?name=Redirects&platform=web",
  ]);
});

test("what nobody reads any more is asked for anew", async () => {
  const page = () => useGetRemoteContentQuery({ slug: "faq" });
  for (const _ of [1, 2]) {
    const { result, unmount } = renderHook(page, { wrapper });
    await waitFor(() => expect(result.current.data?.code).toContain("askedQuestions"));
    unmount();
    // The page has to be out of the cache before the second round, or that round could be served
    // without a request.
    await waitFor(() => expect(queryClient.getQueryCache().getAll()).toEqual([]));
  }
  expect(asked).toEqual(["remote-content?slug=faq", "remote-content?slug=faq"]);
});

test.each([
  ["empty", ""],
  ["no JSON", "{"],
])("a field that is %s counts as not configured", async (_, value) => {
  // Only `sample` holds sound JSON, which shows that a bad field doesn't spoil its neighbours on
  // the same screen.
  answer({ home: value, marvosaCards: value, chanel: value, sample: '{"brands":["A"]}', categories: value });
  const result = show(() => ({
    query: useGetRemoteScreenQuery({ screenName: "Config" }),
    config: useConfigScreenRemote(),
    dashboard: useCreditDashboardScreenRemote("Config"),
    templates: useTemplatesScreenRemote("Config"),
    redirects: useRedirectsScreenRemote("Config"),
  }));
  // Waits for the answer first: while it loads the fields are missing as well, and the checks
  // below would prove little.
  await waitFor(() => expect(result.current.query.isSuccess).toBe(true));
  const { config, dashboard, templates, redirects } = result.current;
  expect(config.home).toBeNull();
  // Each reader has its own word for a missing field: `null` for `home`, `undefined` for the
  // cards, no key at all among the templates and an empty table for redirects.
  expect(dashboard.marvosaCards).toBeUndefined();
  expect(templates.templates).toEqual({ sample: { brands: ["A"] } });
  expect(redirects.redirects).toEqual({});
});

test.each<[string, unknown, () => object, object]>([
  [
    "categories",
    { "https://tienda.test/mujer": { categoryId: 7, level: "one" } },
    useRedirectsScreenRemote,
    { redirects: { "https://tienda.test/mujer": { categoryId: "7" } } },
  ],
  [
    "configuration",
    { versions: [{ id: 3, releaseNotes: [{ title: "Nuevo" }, { iconName: "Heart", description: "Más" }] }] },
    useUpdateNotificationScreenRemote,
    { configuration: { versions: [{ id: "3", releaseNotes: [{ title: "Nuevo" }, { iconName: "Heart" }] }] } },
  ],
  [
    "vouchers",
    [{ image: "a.png" }, { url: "https://tienda.test" }],
    useVoucherScreenRemote,
    { vouchers: [{ image: "a.png", url: "" }, { url: "https://tienda.test" }] },
  ],
])("%s that lack what is only shown are all there", async (field, value, useReader, expected) => {
  // A field's value is a text that holds JSON, so the object is written out as one before it is
  // wrapped.
  answer({ [field]: JSON.stringify(value) });
  const result = show(useReader);
  await waitFor(() => expect(result.current).toMatchObject(expected));
});

test("the start asks for everything once the screens have theirs, as a preview does when it is one", async () => {
  jest.useFakeTimers();
  // Stands for a screen's own request, which takes 12 seconds. After 10 of them the start must
  // still have asked for nothing.
  void queryClient.fetchQuery({ queryKey: ["list"], queryFn: () => delay(12_000).then(() => []) });
  const result = show(useStartupQuery);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(asked).toEqual([]);

  // With fake timers `waitFor` moves the clock itself, so its 5 seconds cover the 2 that the list
  // still needs.
  await waitFor(() => expect(result.current.data?.components).toHaveLength(13), { timeout: 5000 });
  expect(result.current.data?.screens).toHaveLength(9);
  expect(asked[0]).toBe("v1_1/remote-banners?device=iphone");

  // Emptied so that the first entry is the first request of the preview and not that of the start
  // before it.
  asked = [];
  setConfigurationItem(ConfigurationStorageKeys.Appetize, { isAppetize: true });
  await waitFor(() => expect(asked[0]).toBe("v1_1/appetizeio-banners?device=iphone"), { timeout: 5000 });
});

test("versions are compared as they are written", () => {
  // "3.0.1" stands first, so a comparison by the beginning of the text would pick the wrong one.
  // "3.0.0" finds nothing, though it means the same as "3.0".
  const versions = [{ id: "3.0.1" }, { id: "3.0" }];
  expect(getVersionDetails({ versions }, "3.0")).toBe(versions[1]);
  expect(getVersionDetails({ versions }, "3.0.0")).toBeUndefined();
  expect(getVersionDetails({}, "3.0")).toBeUndefined();
});
