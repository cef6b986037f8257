/*
 * Checks how banners are asked for, picked by place and moment, and shared between hooks. The
 * first tests call the plain functions with made-up banners. Those on screen run the hooks against
 * the sandbox or a replaced `fetch`, with the app's own query client, which is cleared after each
 * of them. There a changed `timeOverride` stands for a new start, as it is part of the query's
 * key.
 */
import { ConfigurationStorageKeys, type PreviewRecord, setConfigurationItem } from "@storage";
import { QueryClientProvider } from "@tanstack/react-query";
import { renderHook, waitFor } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { queryClient } from "../queryClient";
import {
  type CmsBanner,
  fetchBanners,
  makeGetBannersQuery,
  selectBanners,
  useGetBannersQuery,
} from "./banners";
import { useHasCLPBanners } from "./useHasCLPBanners";

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const preview: PreviewRecord = {
  isAppetize: false,
  isPublished: true,
  isArchived: false,
  timeOverride: 0,
  appId: "marvosa",
  timezoneOffset: 360,
  timezone: "America/Mexico_City",
};
/**
 * A new override gives a new query key, so the mounted hook changes to a query that has no answer
 * of its own yet.
 */
const startAt = (timeOverride: number) =>
  setConfigurationItem(ConfigurationStorageKeys.Appetize, { ...preview, timeOverride });

/**
 * A schedule without a slot leaves `order` undefined, which sorts as `Number.MAX_VALUE` and so
 * comes last.
 */
const banner = (id: string, schedules: [start: number, end: number, slot?: number][], location = "home") =>
  ({
    id,
    name: id,
    location,
    schedules: schedules.map(([startDate, endDate, slot]) => ({ startDate, endDate, slot })),
  }) satisfies CmsBanner;

test.each<[string, CmsBanner[], string[], string[]]>([
  [
    "the last moment counts, the next doesn't",
    [banner("a", [[0, 100]]), banner("b", [[101, 200]])],
    ["home"],
    ["a"],
  ],
  [
    "the first schedule that fits gives the slot",
    [
      banner("a", [
        [0, 50, 1],
        [60, 200, 3],
        [0, 200, 0],
      ]),
      banner("b", [[0, 200, 2]]),
    ],
    ["home"],
    ["b", "a"],
  ],
  [
    "equal slots keep their order, those without come last",
    [banner("a", [[0, 200]]), banner("b", [[0, 200, 1]]), banner("c", [[0, 200, 1]])],
    ["home"],
    ["b", "c", "a"],
  ],
  [
    "some are for every place",
    [banner("a", [[0, 200]], "pdp"), banner("b", [[0, 200]], "*"), banner("c", [[0, 200]], "plp")],
    ["plp"],
    ["b", "c"],
  ],
  ["all places together", [banner("a", [[0, 200]], "pdp"), banner("b", [[0, 200]])], ["*"], ["a", "b"]],
])("which banners a place shows: %s", (_rule, banners, locations, ids) => {
  // The moment is 100 in each row. In the second one the schedule of "a" from 0 to 50 is over, so
  // the one from 60 to 200 gives slot 3, and "b" with slot 2 comes first.
  expect(selectBanners(banners, locations, 100).map(({ id }) => id)).toEqual(ids);
});

test("a preview asks for what isn't published too", () => {
  expect(makeGetBannersQuery(preview)).toEqual({ mode: "remote", device: "iphone", apiVersion: "v1_1" });
  // The override of 5 becomes `date`, and only `isPublished` differs from the defaults that the
  // query falls back on.
  expect(makeGetBannersQuery({ ...preview, isAppetize: true, isPublished: false, timeOverride: 5 })).toEqual({
    mode: "appetizeio",
    device: "iphone",
    apiVersion: "v1_2",
    published: false,
    archived: false,
    appId: "marvosa",
    date: 5,
  });
});

describe("on screen", () => {
  afterEach(() => queryClient.clear());

  test("all places share one request, and later starts show the last answer until they have their own", async () => {
    const { faults } = openSandbox();
    startAt(Date.now());
    const drawn: ReturnType<typeof useGetBannersQuery>[] = [];
    const places = () => {
      const home = useGetBannersQuery(["home"]);
      drawn.push(home);
      return { home, pages: useHasCLPBanners("hogar") };
    };
    const { result } = renderHook(places, { wrapper });
    // Nothing has arrived at the first draw, so `isFetched` is what tells "no banners" from "not
    // known yet".
    expect(result.current.pages).toMatchObject({ hasCLPBanners: false, isFetched: false });
    await waitFor(() => expect(result.current.home.data?.[0]?.id).toBe("home-nueva-temporada"));
    const { hasCLPBanners, checkHasCLPBanners } = result.current.pages;
    expect([hasCLPBanners, checkHasCLPBanners("mujer_000"), checkHasCLPBanners("mujer")]).toEqual([
      true,
      true,
      false,
    ]);
    expect(faults.requests("content")).toHaveLength(1);

    // Forgets the draws of the first start, which had no earlier answer to show and would fail the
    // check for empty ones below.
    drawn.length = 0;
    startAt(Date.now() + 1000);
    await waitFor(() => expect(drawn.at(-1)).toMatchObject({ isFetched: true, isFetching: false }));
    // The stored answer is dated 0 and so counts as stale: it is drawn at once, and the second
    // request still goes out.
    expect(faults.requests("content")).toHaveLength(2);
    faults.add({ service: "content", status: 503 });
    // Two failed starts in a row show that a failure leaves the stored answer alone, since
    // `lastAnswer` writes only after a request has succeeded.
    for (const start of [2000, 3000]) {
      startAt(Date.now() + start);
      await waitFor(() => expect(drawn.at(-1)).toMatchObject({ isError: true, isFetching: false }));
    }
    expect(drawn.filter(({ data }) => !data?.length)).toEqual([]);
    // With a `gcTime` of 0 the queries of the earlier starts go as soon as the hooks have moved to
    // the next key.
    expect(queryClient.getQueriesData({ queryKey: ["get-banners"] })).toHaveLength(1);
  });

  test("a plan whose numbers are texts counts", async () => {
    const schedules = [{ startDate: "0", endDate: "100", slot: "2" }];
    globalThis.fetch = async () => Response.json([{ id: 7, location: "home", schedules }]);
    // The texts are read as numbers before the comparison, so the end "100" still includes the
    // moment 100, and slot "2" becomes order 2.
    expect(selectBanners(await fetchBanners(), ["home"], 100)).toMatchObject([{ id: "7", order: 2 }]);
  });

  test("an answer that is no list is a failure", async () => {
    globalThis.fetch = async () => Response.json({ message: "" });
    const { result } = renderHook(() => useGetBannersQuery(["home"]), { wrapper });
    await waitFor(() => expect(result.current.error?.message).toBe("Invalid api response"));
    expect(result.current.data).toBeUndefined();
  });
});
