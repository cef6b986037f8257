/**
 * Checks that secrets left in the keychain by a deleted installation are gone at the first start,
 * and that a key store which never answers doesn't hold up the app for good. The two maps stand
 * for the keychain and the plain store, and outlive each simulated start, so a second start finds
 * what the first has left.
 */
const mockKeychain = new Map<string, string>();
const mockPlain = new Map<string, string>();
let mockSilence: Promise<void> | undefined;
const mockAnswer = async <Answer>(answer: () => Answer) => {
  await mockSilence;
  return answer();
};

// Jest hoists these factories above the declarations, and lets them use outer variables only if
// their names begin with `mock`.
jest.mock("expo-secure-store", () => ({
  getItemAsync: (key: string) => mockAnswer(() => mockKeychain.get(key) ?? null),
  setItemAsync: (key: string, value: string) => mockAnswer(() => void mockKeychain.set(key, value)),
  deleteItemAsync: (key: string) => mockAnswer(() => void mockKeychain.delete(key)),
}));
jest.mock("react-native-mmkv", () => ({
  createMMKV: () => ({
    getAllKeys: () => [...mockPlain.keys()],
    contains: (key: string) => mockPlain.has(key),
    set: (key: string, value: string) => mockPlain.set(key, value),
    remove: (key: string) => mockPlain.delete(key),
  }),
}));

/** What the app finds when it starts. */
async function start() {
  let app!: { secure: typeof import("./secure"); entries: typeof import("@domain/checkout/secureEntries") };
  jest.isolateModules(() => {
    // Loading the module decides whether this is the first start; the entry is written after that.
    // So the first call of `start` still finds an empty store, and the next one doesn't.
    require("./keyValue").storage.set("user-uuid", "1");
    app = { secure: require("./secure"), entries: require("@domain/checkout/secureEntries") };
  });
  const { secure, entries } = app;
  const found = [
    await secure.getToken(),
    await secure.getSecureItem("password"),
    await entries.readSecureEntry("guest_credit_card"),
  ];
  return { found, ...secure };
}

test("a new installation knows nothing of the phone's former owner, and keeps what is its own", async () => {
  for (const key of ["access-token", "password", "guest_credit_card"]) mockKeychain.set(key, "former");
  const { found, setToken } = await start();
  expect(found).toEqual([undefined, undefined, undefined]);
  expect(mockKeychain.size).toBe(0);

  await setToken("own");
  expect((await start()).found[0]).toBe("own");
});

test("a silent key store is waited for once; the next session lasts as long as the app runs", async () => {
  jest.useFakeTimers();
  mockSilence = new Promise(() => {});
  const starting = start();
  await jest.advanceTimersByTimeAsync(12_000);
  const { setToken, getToken } = await starting;
  // Awaited only after the fake clock has moved: a timer in this chain couldn't fire before.
  const token = setToken("guest").then(getToken);
  await jest.advanceTimersByTimeAsync(100);
  expect(await token).toBe("guest");
});
