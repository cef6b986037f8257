/*
 * Runs the connector against the `fetch` that is in force once the sandbox is open, and watches
 * the requests on their way there. `connect` wraps that `fetch` to list addresses and to refuse
 * chosen ones, which lets the tests tell from the number of requests how far the waves of the
 * start-up data got. The last tests cover the limit on simultaneous requests and a change of
 * address and key.
 */
import { delay } from "@lib/pure/promises";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { RemoteConnector } from "./RemoteConnector";

const KEY = process.env.EXPO_PUBLIC_CONTENT_KEY_PRODUCTION ?? "";
const baseURL = `${process.env.EXPO_PUBLIC_API_PRODUCTION}/`;

/** The connector with a list of the addresses it asked for, from the server's root on. */
function connect() {
  // Must come before `fetch` is read, so that the wrapper passes requests on to the one that holds
  // after the opening.
  openSandbox();
  const answer = globalThis.fetch;
  const asked: string[] = [];
  // Filled by a test after `connect`, and read anew at each request.
  const refused = new Set<string>();
  globalThis.fetch = (input, init) => {
    const { url } = new Request(input, init);
    // Listed before it is decided whether to refuse, so refused requests count too.
    asked.push(url.replace(baseURL, "/").replace(`key=${KEY}`, "key"));
    const fails = [...refused].some((part) => url.includes(part));
    return fails ? Promise.resolve(new Response("{}", { status: 500 })) : answer(input, init);
  };
  return { remote: new RemoteConnector({ baseURL, key: KEY }), asked, refused };
}

/**
 * Makes six requests: banners, settings, one page, two screens and one component.
 */
const startup = {
  platform: "ios",
  banners: { mode: "remote", device: "iphone", apiVersion: "v1_1" },
  contents: { data: ["faq"] },
  screens: { data: { Config: "v1", Help: "v2" } },
  components: { data: { "Components/Home/BottomContentSlot": "v2" } },
};

test.each([
  ["/remote-config?key", (remote: RemoteConnector) => remote.getConfig()],
  ["/v1/remote-categories?key", (remote: RemoteConnector) => remote.getCategories({ apiVersion: "v1" })],
  [
    "/remote-screen?key&name=Redirects&platform=android",
    (remote: RemoteConnector) =>
      remote.getScreen({ name: "Redirects", version: undefined, platform: "android" }),
  ],
  [
    "/v1_2/appetizeio-banners?key&device=ipad&published=false",
    (remote: RemoteConnector) =>
      remote.getBanners({ mode: "appetizeio", apiVersion: "v1_2", device: "ipad", published: false }),
  ],
])("asks for %s", async (address, ask) => {
  const { remote, asked } = connect();
  expect(await ask(remote)).toBeTruthy();
  // An undefined parameter, such as the screen's version, leaves no trace in the address, whereas
  // `published: false` is sent.
  expect(asked).toEqual([address]);
});

test("the start-up data comes in the order it was asked for", async () => {
  const { remote, asked } = connect();
  const { banners, contents, screens, components } = await remote.getStartupData(startup);
  expect(asked).toHaveLength(6);
  expect(banners).toEqual(expect.any(Array));
  expect(contents).toMatchObject([{ id: expect.anything() }]);
  // The first key tells the screens apart: Config must come before Help as in the request,
  // whichever answer arrived first.
  expect(screens.map(({ config }) => Object.keys(config ?? {})[0])).toEqual(["phoneNumbers", "helpList"]);
  expect(components).toMatchObject([{ code: expect.any(String), signature: expect.any(String) }]);
});

// The numbers add up by wave: banners, settings and the page make 3, two screens make 5, the
// component makes 6. Refused banners are noticed last, because their promise is awaited after the
// waves.
test.each([
  ["page fails the start-up data before any screen is asked for", "remote-content", 3],
  ["screen fails it before any component is asked for", "remote-screen", 5],
  ["list of banners fails it in the end", "remote-banners", 6],
])("a refused %s", async (_result, part, requests) => {
  const { remote, asked, refused } = connect();
  refused.add(part);
  await expect(remote.getStartupData(startup)).rejects.toMatchObject({ response: { status: 500 } });
  expect(asked).toHaveLength(requests);
});

test("a connector with two places has no more than two requests under way", async () => {
  openSandbox();
  const answer = globalThis.fetch;
  let underWay = 0;
  const seen: number[] = [];
  globalThis.fetch = async (input, init) => {
    seen.push(++underWay);
    // Keeps each request open for a moment, so that others have the chance to overlap with it.
    await delay(1);
    underWay--;
    return answer(input, init);
  };
  const remote = new RemoteConnector({ baseURL, key: KEY, places: 2 });
  await remote.getStartupData(startup);
  expect(seen).toHaveLength(6);
  // Exactly two: one would mean that the second place is never used.
  expect(Math.max(...seen)).toBe(2);
});

test("another environment's address and key hold from the next request on", async () => {
  const { remote, asked } = connect();
  remote.reconfigureClient({ baseURL: `${baseURL}stage`, key: "other" });
  await expect(remote.getConfig()).rejects.toThrow();
  // The new key isn't shortened to "key" in the list, so it shows that both parts of the address
  // changed.
  expect(asked).toEqual(["/stage/remote-config?key=other"]);
});
