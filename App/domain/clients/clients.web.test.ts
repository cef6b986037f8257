/*
 * Runs the HTTP clients against a sandbox in place of the servers, to see how each treats a
 * missing, refused or expired token and how long it waits for an answer. `open` logs Ana in and
 * registers a renewal that only counts and logs in again; a test then expires the sessions or
 * plants a fault, sends a request, and reads back what the sandbox received and how often the
 * renewal ran. Tests that put in their own `globalThis.fetch` do so after `open`, as those that
 * record or block requests need the login to be done first.
 */
import { removeToken, setToken } from "@storage";
import { isCancel } from "axios";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { apolloClient } from "../graphql/client";
import { ApplyDebitCardPaymentDocument, GetUserInfoDocument } from "../graphql/documents.generated";
import { googleMap } from "../places/googleMap";
import { askVariation } from "../product/selection/askVariation";
import { ocapi } from "./ocapi";
import { remote } from "./remote";
import { sfccClient } from "./sfccClient";
import { syte } from "./syte";
import { registerUnauthorizedHandler } from "./unauthorized";

const ANA = "abAna0001";
const BASKETS = `/customer/shopper-customers/v1/organizations/org/customers/${ANA}/baskets?siteId=marvosa-MX`;

/** Ana's session on a sandbox, whose tokens the tests let expire, and a renewal that counts. */
async function open() {
  const sandbox = openSandbox();
  // Each call is a fresh login, so the new token differs from the expired one; it goes to the
  // storage and to `ocapi` alike.
  const renewSession = jest.fn(async () => {
    const session = sandbox.world.sessions.login("ana@marvosa.test", "Marvosa#2027");
    await setToken(session?.token ?? "");
    ocapi.setToken(`Bearer ${session?.token}`);
  });
  registerUnauthorizedHandler(renewSession);
  await renewSession();
  // The login just above went through the same mock. Clearing drops that call from the count but
  // keeps the implementation, so the tests count renewals alone.
  renewSession.mockClear();
  return { ...sandbox, renewSession };
}

test("without a token a Shopper request is cancelled and never sent", async () => {
  const { faults, renewSession } = await open();
  await removeToken();

  // The rejection is turned into a value, so that its kind and its message can both be looked at.
  const failure = await sfccClient.get(BASKETS).catch((error) => error);

  // For a failure that is no cancellation the left side gives false, which doesn't equal the text,
  // so one check covers both.
  expect(isCancel(failure) && failure.message).toBe("Cancel repeated request");
  expect(faults.requests()).toEqual([]);
  expect(renewSession).not.toHaveBeenCalled();
});

test.each([
  ["Shopper", () => sfccClient.get(BASKETS)],
  ["proxy", () => ocapi.getCustomer(ANA)],
  ["proxy, with a body", () => ocapi.updateCustomer({ customer_id: ANA, first_name: "Ana" })],
])("%s: an expired token is renewed and the request answered, in two sendings", async (_client, ask) => {
  const { world, faults, renewSession } = await open();
  // The client still holds its token and sends it; only the server no longer accepts it.
  world.sessions.expireAll();

  await ask();

  expect(faults.requests().map(({ status }) => status)).toEqual([401, 200]);
  expect(renewSession).toHaveBeenCalledTimes(1);
});

test("the content server is asked again under the same address, now with the session", async () => {
  const { faults } = await open();
  // With `times: 1` just the first sending is refused, and the repeat gets a real answer.
  faults.add({ service: "content", status: 401, times: 1 });
  const answer = globalThis.fetch;
  const sent: Request[] = [];
  globalThis.fetch = (input, init) => {
    // A `Request` built from the same arguments gives address and headers in one form, whether the
    // client passed a string or an object.
    sent.push(new Request(input, init));
    return answer(input, init);
  };

  await remote.getScreen({ name: "Redirects", platform: "ios" });

  const [first, second] = sent;
  expect(second?.url).toBe(first?.url);
  // The first sending carries no token, so `onResponseRejected` can't take the session for renewed
  // already and does renew it.
  expect(first?.headers.get("authorization")).toBeNull();
  expect(second?.headers.get("authorization")).toMatch(/^Bearer .+/);
});

test("a second refusal reaches the caller, after one renewal", async () => {
  const { faults, renewSession } = await open();
  // Without `times` the fault stays, so the repeat is refused as well.
  faults.add({ service: "shopper", status: 401 });

  await expect(sfccClient.get(BASKETS)).rejects.toMatchObject({ response: { status: 401 } });

  expect(faults.requests()).toHaveLength(2);
  expect(renewSession).toHaveBeenCalledTimes(1);
});

test("a refusal that comes in after a renewal doesn't renew again", async () => {
  const { world, faults, renewSession } = await open();
  world.sessions.expireAll();
  // The Shopper refusal is held back until the proxy's refusal has led to a renewal. By then the
  // stored token differs from the one the Shopper request was sent with, so that request is only
  // repeated.
  faults.add({ service: "shopper", delay: 100, times: 1 });

  await Promise.all([sfccClient.get(BASKETS), ocapi.getCustomer(ANA)]);

  expect(renewSession).toHaveBeenCalledTimes(1);
});

test("what is no expired session passes without a renewal; a failed renewal is the request's failure", async () => {
  const { world, renewSession } = await open();

  await expect(ocapi.getCustomer("somebody")).rejects.toMatchObject({ response: { status: 404 } });
  expect(renewSession).not.toHaveBeenCalled();

  world.sessions.expireAll();
  // The renewal's own error takes the place of the 401 that led to it.
  renewSession.mockRejectedValue(new Error("Refresh token failed"));
  await expect(sfccClient.get(BASKETS)).rejects.toThrow("Refresh token failed");
});

test.each([
  ["the Shopper APIs", 50, () => sfccClient.get(BASKETS)],
  ["the proxy", 50, () => ocapi.getCustomer(ANA)],
  ["the content server", 30, () => remote.getScreen({ name: "Redirects", platform: "ios" })],
  ["geocoding", 10, () => googleMap.get("json")],
  ["visual search", 30, () => syte.getVisualSearchOffersByImageLink({ imageUrl: "a" })],
  ["the storefront", 30, () => askVariation({ id: "1" } as never, {})],
  ["the GraphQL server", 60, () => apolloClient.query({ query: GetUserInfoDocument })],
  [
    "a card payment",
    150,
    () => apolloClient.mutate({ mutation: ApplyDebitCardPaymentDocument, variables: { input: {} as never } }),
  ],
])("%s may take %i seconds, then the request fails", async (_server, seconds, ask) => {
  await open();
  // This server never answers: the promise settles only through the abort signal, so a failure can
  // come from nothing but the client's own time limit.
  globalThis.fetch = (input, init) =>
    new Promise((_resolve, reject) => {
      new Request(input, init).signal.addEventListener("abort", () => reject(new Error("aborted")));
    });
  jest.useFakeTimers();
  const settled = jest.fn();
  // Not awaited, since it can't settle before the faked clock is moved on.
  ask().then(
    () => settled("answered"),
    () => settled("failed"),
  );

  // Stops 100 ms short of the limit and then goes 100 ms past it: for 50 seconds it looks at
  // 49,900 ms and at 50,100 ms.
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 100);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(settled).toHaveBeenCalledWith("failed");
  jest.useRealTimers();
});

test("a full address doesn't carry the token to another server", async () => {
  await open();
  const fetch = jest.fn(async (_request: Request | URL | string) => new Response("{}"));
  globalThis.fetch = fetch as typeof globalThis.fetch;

  await sfccClient.get("https://example.com/baskets");

  const [request] = fetch.mock.calls[0] ?? [];
  // The address that was really asked must still be that of the Shopper API, although the caller
  // gave a full one.
  expect(new Request(request ?? "").url).toMatch(process.env.EXPO_PUBLIC_SHOPPER_API ?? "?");
});
