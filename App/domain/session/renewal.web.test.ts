/*
 * Drives the app's own clients (GraphQL, ocapi and sfcc) against a sandbox of the shop, and checks
 * what becomes of a session that expires, is lost, is refused or is renewed elsewhere. A typical
 * test signs in, expires tokens or adds a fault, sends requests, and then compares three things:
 * the answers, the number of requests that reached the servers, and what the stores still hold.
 * The clients and stores are shared by the whole run, so the setup before each test has to empty
 * them. Several tests swap the global fetch or the clock to lose, hold back or alter an answer.
 */
import { apolloClient } from "@domain/graphql/client";
import {
  ApplyDebitCardPaymentDocument,
  GetCreditProfileDocument,
  GetProductDocument,
  GetUserInfoDocument,
  LoginDocument,
} from "@domain/graphql/documents.generated";
import { delay } from "@lib/pure/promises";
import { analytics } from "@platform/analytics";
import { crashMonitor } from "@platform/crashMonitor";
import { openWork } from "@platform/openWork";
import { push } from "@platform/push";
import { openSecureStore } from "@platform/secureStore";
import { webCookies } from "@platform/webCookies";
import {
  AsyncStorageKeys,
  clearAsyncStorage,
  clearSecureStorage,
  getSecureItem,
  SecureStorageKeys,
  secureStorageOptions,
  setSecureItem,
  storage,
} from "@storage";
import { onlineManager, QueryObserver } from "@tanstack/react-query";
import { waitFor } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { sampleIds } from "../../../sandbox/store/catalogue/sampleIds.ts";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { ocapi } from "../clients/ocapi";
import { sfccClient } from "../clients/sfccClient";
import { queryClient } from "../queryClient";
import { clearStoredData, unauthorizedHandling } from ".";
import "./otherPages";
import { openGuestSession } from "./renewal";
import { storeCredentials, storedSession } from "./storedSession";

/**
 * The change for the bag turns this into a longer path by replacing the question mark, giving
 * ".../baskets/<id>/items?siteId=marvosa-MX", so it must keep exactly one.
 */
const BASKETS = "/checkout/shopper-baskets/v1/organizations/marvosa/baskets?siteId=marvosa-MX";

/**
 * Replaced before each test. The helpers and the table of changes read it when they are called, so
 * they work on the current sandbox although they are defined once.
 */
let sandbox: Sandbox;

/** Signs Ana in, past the app's own sign-in. */
async function startSession() {
  const session = await signIn(sandbox);
  sandbox.faults.forget();
  return session;
}

const firstProduct = () => [...sandbox.world.catalogue.products.keys()][0] ?? "";
/**
 * Counts every sending of an operation, refused ones included: a query that is refused, then
 * repeated after a refresh, counts as two.
 */
const sent = (operation: string) => sandbox.faults.requests("graphql", operation).length;
/**
 * Reads the storage anew at each call, which lets waitFor poll it. The tokens aren't part of it;
 * they lie in the secure storage.
 */
const stored = () => ({
  userId: storage.getString(AsyncStorageKeys.userId),
  customerId: storage.getString(AsyncStorageKeys.customerId),
  isGuest: storage.getBoolean(AsyncStorageKeys.isGuest),
});

beforeEach(async () => {
  sandbox = openSandbox();
  await clearStoredData();
  // The client outlives a test, and an answer cached by an earlier one could spare a request that
  // a later one counts.
  await apolloClient.clearStore();
  clearAsyncStorage();
  await clearSecureStorage();
});

test("twenty requests of all kinds meet an expired token: one refresh, all answered, none sent a third time", async () => {
  const { customerId } = await startSession();
  const ids = [...sandbox.world.catalogue.products.keys()].slice(0, 8);
  // Only the access tokens expire here. The refresh tokens still work unless refreshTokensToo is
  // given, so a renewal can succeed.
  sandbox.world.sessions.expireAll();

  // Eight products, two other queries, five customers and five baskets make twenty. They start
  // together, so all of them can be refused before the first refresh is answered.
  const answers = await Promise.all([
    ...ids.map((id) => apolloClient.query({ query: GetProductDocument, variables: { input: { id } } })),
    apolloClient.query({ query: GetUserInfoDocument }),
    apolloClient.query({ query: GetCreditProfileDocument }),
    ...[1, 2, 3, 4, 5].map(() => ocapi.getCustomer(customerId)),
    ...[1, 2, 3, 4, 5].map(() => sfccClient.post(BASKETS)),
  ]);

  expect(answers).toHaveLength(20);
  // A refresh token works once, so a second refresh with the same token would be refused and could
  // end a session that had just been renewed.
  expect(sent("GetToken")).toBe(1);
  expect(sent("GUEST_LOGIN")).toBe(0);
  // Once refused and once answered; in between, a document that the server had yet to learn.
  expect(sent("GetUserInfo")).toBe(3);
  // Five requests refused and the same five repeated make ten, here and for the baskets below. A
  // third sending of any would show.
  expect(sandbox.faults.requests("proxy")).toHaveLength(10);
  expect(sandbox.faults.requests("shopper")).toHaveLength(10);
  expect(await unauthorizedHandling()).toMatchObject({ customerId });
});

test("a renewed session is the same one, also when the answer tells no more than its token", async () => {
  const { customerId, refreshToken } = await startSession();
  // Receives the answer as text and returns one without a refresh token and with a null customer.
  // requestRefresh lays the renewed fields over the former session, so what the answer leaves out
  // must survive, and the null must not replace the known customer.
  const spoil = (answer: string) => {
    const { token } = JSON.parse(answer).data.getToken;
    return JSON.stringify({ data: { getToken: { token, customerId: null } } });
  };
  sandbox.faults.add({ service: "graphql", only: "GetToken", spoil });
  sandbox.world.sessions.expireAll();
  await ocapi.getCustomer(customerId);
  expect(stored()).toMatchObject({ userId: expect.any(String), customerId, isGuest: false });
  expect(await storedSession()).toMatchObject({ refreshToken });
});

test("who has lost the tokens goes on as a guest, without the former user's things", async () => {
  const { customerId } = await startSession();
  storage.set(AsyncStorageKeys.basketId, "basket-of-ana");
  queryClient.setQueryData(["getCustomer", customerId], { customer_id: customerId });
  // Takes only the tokens. The ordinary storage still names the customer, and this mismatch is
  // what the next request has to resolve.
  await clearSecureStorage();
  await apolloClient.query({ query: GetProductDocument, variables: { input: { id: firstProduct() } } });
  expect(stored()).toEqual({ userId: expect.any(String), customerId: expect.any(String), isGuest: true });
  // Without a refresh token there is nothing to refresh with, so the guest login comes at once.
  expect([sent("GetToken"), sent("GUEST_LOGIN")]).toEqual([0, 1]);
  expect(storage.contains(AsyncStorageKeys.basketId)).toBe(false);
  await waitFor(() => expect(queryClient.getQueryData(["getCustomer", customerId])).toBeUndefined());
});

test("nothing stays of who has lost the tokens, also when the server refuses a guest at first", async () => {
  const { customerId } = await startSession();
  queryClient.setQueryData(["getCustomer", customerId], { customer_id: customerId });
  await clearSecureStorage();
  // Refuses the first guest login only. The call below fails with it, yet a guest must appear
  // afterwards without the test asking again.
  sandbox.faults.add({ service: "graphql", only: "GUEST_LOGIN", status: 401, times: 1 });
  await expect(unauthorizedHandling()).rejects.toThrow("Guest login failed");
  await waitFor(() => expect(stored()).toMatchObject({ userId: expect.any(String), isGuest: true }));
  expect(queryClient.getQueryData(["getCustomer", customerId])).toBeUndefined();
});

test("a request that is refused again after the refresh is reported, not repeated", async () => {
  await startSession();
  // Has no limit of times, so the repeated query is refused as well. The two sendings expected
  // below are the first one and its single repetition.
  sandbox.faults.add({ service: "graphql", only: "GetUserInfo", status: 401 });
  await expect(apolloClient.query({ query: GetUserInfoDocument })).rejects.toThrow("expiró");
  expect([sent("GetUserInfo"), sent("GetToken")]).toEqual([2, 1]);
});

/** One thing that Ana can do through each of the servers, with what the shop then has of it. */
const changes = {
  "a charge": {
    // The payment token, correlation id and expiry have to match the payment that prepareChanges
    // registers: month 12 and year 40 there read "1240".
    do: () =>
      apolloClient.mutate({
        mutation: ApplyDebitCardPaymentDocument,
        variables: {
          input: {
            authenticatedPaymentToken: "paid-once",
            cardAcceptor: "Mobile APP",
            correlationId: "1",
            currency: "MXN",
            expirationMonth: "12",
            expirationYear: "40",
            marvosaCardNumber: "6048310052764417",
            securityCode: "123",
          },
        },
      }),
    // Like the other two, this looks at the shop's own records and not at the answer, so it tells
    // whether the change took place even when the answer was lost.
    made: () => sandbox.world.cards.byNumber("6048310052764417")?.transactions.length ?? 0,
  },
  "a product for the bag": {
    // Needs the basket from prepareChanges; without it the path would contain "undefined" in place
    // of an id.
    do: () => {
      const basket = sandbox.world.baskets.of("abAna0001")[0]?.id;
      return sfccClient.post(BASKETS.replace("?", `/${basket}/items?`), [
        { productId: sampleIds.plain, quantity: 1 },
      ]);
    },
    // Takes the quantity and not the number of lines, so that the same product added twice shows
    // even when it stays on one line.
    made: () => sandbox.world.baskets.of("abAna0001")[0]?.lines[0]?.quantity ?? 0,
  },
  "an address": {
    do: () =>
      ocapi.postCustomerAddress({
        customerId: "abAna0001",
        addressLabel: "Playa",
        firstName: "Ana",
        lastName: "Torres",
        addressLine1: "Calle 1",
        city: "Cancún",
        postalCode: "77500",
        state: "ROO",
      }),
    made: () => sandbox.world.people.all.get("abAna0001")?.addresses.length ?? 0,
  },
};

/**
 * Gives the charge an approved payment and the bag a basket; the address needs nothing. Call it
 * before taking the counts that a test compares with.
 */
function prepareChanges() {
  const { baskets, cards } = sandbox.world;
  baskets.create("abAna0001");
  cards.payments.set("paid-once", {
    token: "paid-once",
    customerId: "abAna0001",
    correlationId: "1",
    amount: 100,
    expiration: "1240",
    challengeId: "1",
    challenge: "approved",
  });
}

test.each(Object.entries(changes))(
  "%s is sent again when its token was refused, but not when its answer is lost",
  async (_, change) => {
    await startSession();
    prepareChanges();
    const before = change.made();
    const answer = globalThis.fetch;
    let sentUntilDone = 0;
    // Lets each request reach the server and looks at the shop afterwards. The refusal and the
    // refresh pass through unchanged; once the change has been made, its answer is replaced by the
    // error a browser gives for a lost connection.
    globalThis.fetch = async (input, init) => {
      const response = await answer(input, init);
      if (change.made() === before) return response;
      // Keeps the number of requests at the moment the change was made and ignores later ones. Any
      // further request makes the total larger than this and fails the comparison below.
      sentUntilDone ||= sandbox.faults.requests().length;
      throw new TypeError("Failed to fetch");
    };
    sandbox.world.sessions.expireAll();

    await expect(change.do()).rejects.toThrow();
    expect(change.made()).toBe(before + 1);
    expect(sandbox.faults.requests()).toHaveLength(sentUntilDone);
    expect(sent("GetToken")).toBe(1);
  },
);

test("a charge that was made isn't sent again when a part of its answer may not be read", async () => {
  await startSession();
  prepareChanges();
  const answer = globalThis.fetch;
  // Reads a clone, since a body can be read only once and the client still needs the original.
  // Only an answer that carries the charge is altered: its data stays, and an UNAUTHORIZED error
  // is added for one field inside it. Taking that for an expired token would send a charge that
  // has already been made.
  globalThis.fetch = async (input, init) => {
    const response = await answer(input, init);
    const { data, ...rest } = await response.clone().json();
    if (!data?.applyDebitCardPayment) return response;
    const path = ["applyDebitCardPayment", "transaction"];
    const errors = [{ message: "Not yours", path, extensions: { code: "UNAUTHORIZED" } }];
    return Response.json({ ...rest, data, errors });
  };
  await expect(changes["a charge"].do()).rejects.toThrow("Not yours");
  expect(sent("GetToken")).toBe(0);
  expect(sent("ApplyDebitCardPayment")).toBe(1);
});

test("what a former user asked for is never done as the next one", async () => {
  const { customerId } = await startSession();
  prepareChanges();
  const before = Object.values(changes).map(({ made }) => made());
  sandbox.world.sessions.expireAll();
  // Holds every answer back for 200 ms, so that the next user signs in while the former one's
  // requests are still under way.
  for (const service of ["graphql", "proxy", "shopper"] as const) sandbox.faults.add({ service, delay: 200 });

  // Collects the outcomes at once, because these requests fail before anything below awaits them,
  // and a rejection without a handler would fail the run.
  const asked = Promise.allSettled([
    ...Object.values(changes).map((change) => change.do()),
    ocapi.getCustomer(customerId),
  ]);
  // All four must have left under the former user before the next one signs in; three are changes
  // and one only reads.
  await waitFor(() => expect(sandbox.faults.requests()).toHaveLength(4));
  await signIn(sandbox, "bruno");

  expect((await asked).map(({ status }) => status)).toEqual(Array(4).fill("rejected"));
  // Still four: no request was repeated under the new user's token, and no refresh was sent for
  // the former one.
  expect(sandbox.faults.requests()).toHaveLength(4);
  expect(Object.values(changes).map(({ made }) => made())).toEqual(before);
});

test("a wrong password is no expired token", async () => {
  await startSession();
  const input = { userName: "ana@marvosa.test", password: "wrong", id: "1" };
  // The server uses the same code for a wrong password as for an expired token, so the code alone
  // must not start a refresh.
  await expect(apolloClient.mutate({ mutation: LoginDocument, variables: { input } })).rejects.toMatchObject({
    errors: [{ extensions: { code: "UNAUTHORIZED" } }],
  });
  expect(sent("GetToken")).toBe(0);
});

test("a refused refresh ends the session: nothing of the user is left, and a guest goes on", async () => {
  const { customerId } = await startSession();
  // Fills the GraphQL cache with the user's name. Without it, the search for that name at the end
  // would pass with nothing to find.
  await apolloClient.query({ query: GetUserInfoDocument });
  queryClient.setQueryData(["getCustomer", customerId], { customer_id: customerId });
  storage.set(AsyncStorageKeys.basketId, "basket-of-ana");
  const tell = jest.spyOn(Toast, "show").mockImplementation();
  sandbox.world.sessions.expireAll({ refreshTokensToo: true });

  await expect(ocapi.getCustomer(customerId)).rejects.toThrow("Refresh token failed");
  // Checked without waiting: by the time the caller hears of the failure, the user's data must be
  // gone, though the guest who follows has no id yet.
  expect(stored()).toEqual({ userId: undefined, customerId: undefined, isGuest: true });
  expect(storage.contains(AsyncStorageKeys.basketId)).toBe(false);
  expect(await getSecureItem(SecureStorageKeys.refreshToken)).toBeUndefined();

  await waitFor(() => expect(stored()).toMatchObject({ userId: expect.any(String), isGuest: true }));
  expect(tell).toHaveBeenCalledTimes(1);
  expect(JSON.stringify([apolloClient.extract(), queryClient.getQueryCache().getAll()])).not.toContain("Ana");
  expect(queryClient.getQueryData(["getCustomer", customerId])).toBeUndefined();
});

test("servers that refuse everybody are soon left alone, until somebody asks again", async () => {
  await openGuestSession();
  // Customer requests and refreshes are refused, but guest logins still work. Each refusal could
  // thus open a new guest session, which could refresh the active query and be refused again, in
  // an endless round.
  sandbox.faults.add({ service: "proxy", status: 401 });
  sandbox.faults.add({ service: "graphql", only: "GetToken", status: 401 });
  // A subscribed observer keeps its query active, as a mounted screen would, so invalidating the
  // query fetches it again.
  const stores = new QueryObserver(queryClient, { queryKey: ["stores"], queryFn: () => ocapi.getStores() });
  const close = stores.subscribe(() => {});
  await delay(1000);
  expect(sandbox.faults.requests().length).toBeLessThan(10);

  sandbox.faults.clear();
  expect(await stores.refetch()).toMatchObject({ isSuccess: true });
  close();
});

test("a guest whose session is refused once more within a minute goes on with the next request", async () => {
  await openGuestSession();
  const start = Date.now();
  // Only Date.now is replaced, so timers run on in real time. The two rounds seem to happen 20 and
  // 40 seconds after the start, both within one minute.
  const clock = jest.spyOn(Date, "now");
  for (const seconds of [20, 40]) {
    clock.mockReturnValue(start + seconds * 1000);
    sandbox.world.sessions.expireAll({ refreshTokensToo: true });
    await expect(sfccClient.post(BASKETS)).rejects.toThrow();
    // Real time for the next guest session to open after the refused refresh; the request that met
    // the refusal isn't carried over to it.
    await delay(100);
    expect(await sfccClient.post(BASKETS)).toMatchObject({ status: 200 });
  }
  clock.mockRestore();
});

test.each([
  ["the connection drops", { drop: true }],
  ["the server is out of order", { status: 500 }],
])("the session stays when %s during a refresh", async (_, fault) => {
  const session = await startSession();
  sandbox.world.sessions.expireAll();
  // Fails one refresh only. A server that is unreachable or in trouble has not refused the token,
  // so the same refresh token must be kept and work for the query at the end.
  sandbox.faults.add({ service: "graphql", only: "GetToken", times: 1, ...fault });
  await expect(apolloClient.query({ query: GetUserInfoDocument })).rejects.toThrow("expiró");
  expect(stored()).toEqual({ userId: session.id, customerId: session.customerId, isGuest: false });
  expect((await apolloClient.query({ query: GetUserInfoDocument })).data?.getUserInfo?.name).toBe(
    "Ana Torres",
  );
});

// The first stall never gives a response. The second gives its headers at once and a body that
// never ends, so the time limit has to cover the reading of the body too.
test.each([
  ["a refresh without an answer", "GetToken", () => new Promise<Response>(() => {})],
  [
    "a guest sign-in that stalls amid its answer",
    "GUEST_LOGIN",
    async () => new Response(new ReadableStream()),
  ],
])("%s fails within half a minute, and the next request tries anew", async (_, operation, stall) => {
  // The other case starts with no session, so its first request depends on the guest login that
  // stalls.
  if (operation === "GetToken") await startSession();
  sandbox.world.sessions.expireAll();
  const answer = globalThis.fetch;
  globalThis.fetch = (input, init) =>
    String(init?.body).includes(operation) ? stall() : answer(input, init);
  const ask = () =>
    apolloClient.query({ query: GetProductDocument, variables: { input: { id: firstProduct() } } });

  jest.useFakeTimers();
  // The expectation is attached before the time moves on, so that the rejection has a handler when
  // it comes.
  const waiting = expect(Promise.all([ask(), ask()])).rejects.toThrow();
  // Longer than LONGEST_WAIT, 20 seconds, after which a waiting request gives up, but shorter than
  // the 120 seconds that a refresh itself may take.
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  await waiting;

  globalThis.fetch = answer;
  expect((await ask()).data?.getProduct?.id).toBe(firstProduct());
});

test("a refresh that is answered after it was given up keeps the customer signed in", async () => {
  const { customerId } = await startSession();
  sandbox.world.sessions.expireAll();
  const answer = globalThis.fetch;
  let arrive: (() => void) | undefined;
  // Lets the server handle the first refresh, which uses up its token, and then holds the answer
  // until arrive is called. Later refreshes pass, since arrive is set by then.
  globalThis.fetch = async (input, init) => {
    const response = await answer(input, init);
    if (String(init?.body).includes("GetToken") && !arrive) {
      await new Promise<void>((resolve) => {
        arrive = resolve;
      });
    }
    return response;
  };

  // The faked clock also follows real time here, so that waitFor and the requests can get on
  // before the jump of 30 seconds.
  jest.useFakeTimers({ advanceTimers: true });
  const first = expect(ocapi.getCustomer(customerId)).rejects.toThrow("Request timeout");
  await waitFor(() => expect(arrive).toBeDefined());
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  await first;

  const second = ocapi.getCustomer(customerId); // its refresh is refused: the token was used by the first
  await waitFor(() => expect(sent("GetToken")).toBe(2));
  // Only now does the first refresh deliver its tokens. They must still be accepted, because the
  // second request has no other way to an answer.
  arrive?.();
  expect(await second).toMatchObject({ customer_id: customerId });
  expect(stored()).toMatchObject({ customerId, isGuest: false });
});

test("a refresh that another page of the browser was quicker with leaves the user signed in", async () => {
  const { id, refreshToken, customerId } = await startSession();
  sandbox.world.sessions.expireAll();
  sandbox.faults.add({ service: "graphql", only: "GetToken", delay: 200 });
  const customer = ocapi.getCustomer(customerId);
  await waitFor(() => expect(sent("GetToken")).toBe(1));
  // Plays the other page: it uses up the refresh token while this page's refresh is delayed, then
  // writes the new pair to the storage both pages share.
  const renewed = sandbox.world.sessions.refresh(id, refreshToken);
  await setSecureItem(SecureStorageKeys.accessToken, renewed?.token ?? "");
  await setSecureItem(SecureStorageKeys.refreshToken, renewed?.refreshToken ?? "");

  expect(await customer).toMatchObject({ customer_id: customerId });
  expect(stored()).toEqual({ userId: id, customerId, isGuest: false });
  // Still one: the customer request was answered with the pair found in the storage, without a
  // second refresh.
  expect(sent("GetToken")).toBe(1);
});

test("a refresh that ends after the sign-out brings nobody back", async () => {
  await startSession();
  sandbox.faults.add({ service: "graphql", only: "GetToken", delay: 300 });
  const refresh = unauthorizedHandling();
  // The refresh fails while the sign-out is awaited. This handler keeps that from counting as
  // unhandled, and the expectation below still sees the rejection.
  refresh.catch(() => {});
  await waitFor(() => expect(sent("GetToken")).toBe(1));
  await clearStoredData();
  await expect(refresh).rejects.toThrow("The session has ended");
  expect(stored()).toEqual({ userId: undefined, customerId: undefined, isGuest: true });
  expect(await getSecureItem(SecureStorageKeys.accessToken)).toBeUndefined();
  // The client keeps a token of its own, which has to go as well as the stored one.
  expect(ocapi.hasToken()).toBe(false);
});

test("a guest's refresh that ends after a sign-in in another page of the browser leaves the customer signed in", async () => {
  await openGuestSession();
  sandbox.faults.add({ service: "graphql", only: "GetToken", delay: 300 });
  const refresh = unauthorizedHandling();
  await waitFor(() => expect(sent("GetToken")).toBe(1));
  openWork.begin(); // a half-filled form keeps this page
  const ana = sandbox.world.sessions.login("ana@marvosa.test", "Marvosa#2027");
  if (!ana) throw new Error("Ana can't sign in");
  await storeCredentials(ana, false);
  const key = `mmkv.default\\${AsyncStorageKeys.isGuest}`;
  // A browser sends storage events only to the pages that did not write, so this page has to be
  // told by hand that the guest flag went from true to false.
  window.dispatchEvent(new StorageEvent("storage", { key, oldValue: "true", newValue: "false" }));

  expect(await refresh).toMatchObject({ customerId: ana.customerId });
  expect(stored()).toMatchObject({ customerId: ana.customerId, isGuest: false });
});

test("requests of a first start wait for its guest login: one session, and none is refused", async () => {
  const variables = { input: { id: firstProduct() } };
  // The two requests start before the session is asked for, so they have to wait for the guest
  // login by themselves.
  await Promise.all([
    apolloClient.query({ query: GetProductDocument, variables }),
    ocapi.getStores(),
    openGuestSession(),
  ]);
  await openGuestSession();
  expect(sent("GUEST_LOGIN")).toBe(1);
  expect(sent("GetProduct")).toBeLessThan(3); // the first may only tell that the server has yet to learn it
  // A refused request would have been sent again, so a single one shows that it left with a valid
  // token.
  expect(sandbox.faults.requests("proxy")).toHaveLength(1);
  expect(stored()).toMatchObject({ userId: expect.any(String), isGuest: true });
});

// The first change renames the first "id" field. In the second, "$&" puts the matched text back
// and 9999 times five characters follow, so the token grows by 49,995 characters.
test.each([
  ["without an id", (answer: string) => answer.replace('"id"', '"other"')],
  [
    "whose token no server takes",
    (answer: string) => answer.replace('"token":"', `$&${"long ".repeat(9999)}`),
  ],
])("a guest's session %s isn't kept: the next request opens another", async (_, spoil) => {
  sandbox.faults.add({ service: "graphql", only: "GUEST_LOGIN", times: 1, spoil });
  await expect(openGuestSession()).rejects.toThrow("Invalid api response");
  expect(stored().userId).toBeUndefined();
  const variables = { input: { id: firstProduct() } };
  expect((await apolloClient.query({ query: GetProductDocument, variables })).data?.getProduct).toBeTruthy();
});

test("a start without network opens the session when the network is back", async () => {
  sandbox.faults.add({ service: "graphql", drop: true });
  await expect(openGuestSession()).rejects.toThrow();
  sandbox.faults.clear();
  // The manager tells its listeners only of a change. It starts out online, so it must go offline
  // first for the return to be noticed.
  onlineManager.setOnline(false);
  onlineManager.setOnline(true);
  await waitFor(() => expect(stored()).toMatchObject({ userId: expect.any(String), isGuest: true }));
});

test("sessions begin and end also while every outside service throws", async () => {
  const fail = () => {
    throw new Error("out of order");
  };
  const services = [push, analytics, crashMonitor, webCookies] as unknown as Record<string, () => void>[];
  for (const service of services) {
    // Replaces every member of the services with a function that throws at once instead of
    // returning a rejected promise, so a catch on the result alone would not be enough.
    for (const name of Object.keys(service)) jest.spyOn(service, name).mockImplementation(fail);
  }
  const session = await startSession();
  expect(stored()).toEqual({ userId: session.id, customerId: session.customerId, isGuest: false });
  expect(await getSecureItem(SecureStorageKeys.accessToken)).toBe(session.token);
  await clearStoredData();
  expect(stored().userId).toBeUndefined();
  expect(await getSecureItem(SecureStorageKeys.accessToken)).toBeUndefined();
  jest.restoreAllMocks();
});

test.each([
  ["aloud", true],
  ["without a word", false],
])(
  "tokens whose writing fails %s last as long as the app runs, and leave none of a former user's",
  async (_, isTold) => {
    await startSession();
    const { set } = Map.prototype; // where secrets lie in a page without a database, as here
    const { keychainService } = secureStorageOptions;
    // This changes every Map of the process, so other keys must go on to the real set. That one
    // was taken beforehand; calling the replaced one here would never end.
    const broken = jest.spyOn(Map.prototype, "set").mockImplementation(function (this, key, value) {
      if (!String(key).startsWith(keychainService)) return set.call(this, key, value);
      if (isTold) throw new Error("no room");
      // Returns the map as a successful write does, so the loss shows only when the key is read
      // back.
      return this;
    });
    const { customerId } = await signIn(sandbox, "bruno");
    // Opens the store directly, to see what was really written. Neither the new tokens nor those
    // of the former user may be found there.
    const store = openSecureStore(keychainService);
    for (const key of ["access-token", "refresh-token"]) expect(await store.get(key)).toBeUndefined();

    sandbox.world.sessions.expireAll();
    // The refresh has to use the token held in memory, since the storage has none; falling back to
    // a guest would show in the counts below.
    expect(await ocapi.getCustomer(customerId)).toMatchObject({ customer_id: customerId });
    expect(stored()).toMatchObject({ customerId, isGuest: false });
    expect([sent("GetToken"), sent("GUEST_LOGIN")]).toEqual([1, 0]);
    await clearStoredData();
    expect(await getSecureItem(SecureStorageKeys.accessToken)).toBeUndefined();
    broken.mockRestore();
  },
);
