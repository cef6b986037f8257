/*
 * Ends the app after a given number of storage writes and checks what the next start finds. Two
 * maps stand in for the key store and the plain storage, and they outlive each start, while the
 * modules are loaded anew. The tests let a sign-in or sign-out run with 0, 1, 2 and more writes,
 * up to 19, so that a cut falls between different steps. What is found must belong wholly to one
 * user, or to nobody.
 */
import { delay } from "@lib/pure/promises";

/**
 * Jest lifts the jest.mock calls above these lines and lets their factories use outer variables
 * only when the names begin with "mock".
 */
const mockKeychain = new Map<string, string>();
const mockPlain = new Map<string, unknown>();
let mockWritesLeft = Number.POSITIVE_INFINITY;
let mockIsLocked = false;
/** The app ends before the write after the last one. */
const mockWrite = (write: () => unknown) => mockWritesLeft-- > 0 && write();
/**
 * The result is wrapped in an array because delete gives false for a missing key, which would look
 * like a write that was cut off. After a cut the promise stays open, as the caller would never
 * hear back.
 */
const mockAnswer = async (write: () => unknown) => {
  if (!mockWrite(() => [write()])) await new Promise(() => {});
};

jest.mock("expo-secure-store", () => ({
  getItemAsync: async (key: string) => {
    if (mockIsLocked) throw new Error("User interaction is not allowed");
    return mockKeychain.get(key) ?? null;
  },
  setItemAsync: (key: string, value: string) => mockAnswer(() => mockKeychain.set(key, value)),
  deleteItemAsync: (key: string) => mockAnswer(() => mockKeychain.delete(key)),
}));
jest.mock("react-native-mmkv", () => {
  const get = (key: string) => mockPlain.get(key);
  return {
    createMMKV: () => ({
      getAllKeys: () => [...mockPlain.keys()],
      contains: (key: string) => mockPlain.has(key),
      getString: get,
      getNumber: get,
      getBoolean: get,
      set: (key: string, value: unknown) => mockWrite(() => mockPlain.set(key, value)),
      remove: (key: string) => mockWrite(() => mockPlain.delete(key)),
      addOnValueChangedListener: () => ({ remove() {} }),
    }),
  };
});

type App = typeof import("./storedSession") & typeof import("../clients/bearer");

/**
 * Both modules come from one fresh registry, so they share their state with each other but with no
 * earlier start.
 */
function start() {
  mockWritesLeft = Number.POSITIVE_INFINITY;
  let app!: App;
  jest.isolateModules(() => {
    app = { ...require("./storedSession"), ...require("../clients/bearer") };
  });
  return app;
}

const sessionOf = (name: string) => ({
  id: `${name}-id`,
  customerId: name,
  token: `${name}-token`,
  refreshToken: `${name}-refresh`,
});

/** Who the app says is here, and in whose name it asks. */
async function found(app: App) {
  const session = await app.storedSession();
  const says = ["customer-id", "user-id", "is-guest"].map((key) => mockPlain.get(key));
  return { session, says, asks: await app.storedBearer() };
}
const wholly = (name: string) => ({
  session: sessionOf(name),
  says: [name, `${name}-id`, name === "guest"],
  asks: `Bearer ${name}-token`,
});

test("a sign-in that is cut off leaves the guest or the customer, whole", async () => {
  const seen = new Set<unknown>();
  for (let writes = 0; writes < 20; writes++) {
    mockPlain.clear();
    mockPlain.set("user-uuid", "1");
    const first = start();
    await first.setAuthCredentials(sessionOf("guest"), true);
    mockWritesLeft = writes;
    // Not awaited, since after a cut it may never settle.
    void first.setAuthCredentials(sessionOf("ana"), false);
    await delay(5);

    // Starting again also lifts the limit, so the new app can write while it recovers.
    const state = await found(start());
    seen.add(state.says[0]);
    expect(state).toEqual(wholly(String(state.says[0])));
  }
  // A set keeps the order of first sight: with no writes the guest is still there, and some count
  // below 20 lets ana in. Without this check the loop could pass though the sign-in never got
  // through.
  expect([...seen]).toEqual(["guest", "ana"]);
});

test("a sign-out that is cut off leaves the customer whole, or nobody who could ask", async () => {
  for (let writes = 0; writes < 20; writes++) {
    mockPlain.clear();
    mockPlain.set("user-uuid", "1");
    const first = start();
    await first.setAuthCredentials(sessionOf("ana"), false);
    mockPlain.set("basket-id", "ana-basket");
    mockWritesLeft = writes;
    void first.clearStoredData();
    await delay(5);

    const state = await found(start());
    // A session that is still found must be ana's in every part; without one there may be no
    // bearer either.
    if (state.session) expect(state).toEqual(wholly("ana"));
    else expect(state.asks).toBeUndefined();
    // Else it would pass to the next guest.
    expect(mockPlain.has("customer-id") || !mockPlain.has("basket-id")).toBe(true);
  }
});

test("a key store that can't be read signs nobody out", async () => {
  mockPlain.clear();
  mockPlain.set("user-uuid", "1");
  await start().setAuthCredentials(sessionOf("ana"), false);
  mockIsLocked = true;
  const app = start();
  await expect(app.storedSession()).rejects.toThrow("can't be read");
  await expect(app.storedBearer()).rejects.toThrow("can't be read");
  mockIsLocked = false;
  // The same app reads again after the failure, so a failed read may not be remembered as an
  // answer.
  expect(await found(app)).toEqual(wholly("ana"));

  await app.setAuthCredentials(sessionOf("guest"), true);
  mockIsLocked = true; // who can't even sign in without a session gets another one
  expect(await found(start())).toMatchObject({ session: undefined, asks: undefined });
});
