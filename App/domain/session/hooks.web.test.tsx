/*
 * Runs the session hooks in a browser environment against a sandbox server, from sign-in to
 * sign-out, with registration, profile and biometrics in between. Storage, the two caches and the
 * basket merge belong to the modules and are shared by all tests, so each one begins with
 * everything emptied and a new guest signed in. Most tests then sign somebody in through a
 * mutation and look at three places: what a hook shows, what storage holds, and what the server
 * knows. Faults added to the sandbox delay or drop requests.
 */
import i18n from "@locales/i18n";
import { AlertHost } from "@platform/alert";
import { biometrics } from "@platform/biometrics";
import {
  AsyncStorageKeys,
  clearAsyncStorage,
  clearSecureStorage,
  getSecureItem,
  SecureStorageKeys,
  setAsyncStorageItem,
  setSecureItem,
  storage,
} from "@storage";
import { QueryClientProvider } from "@tanstack/react-query";
import { fireEvent, render, renderHook, screen, waitFor } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { apolloClient } from "../graphql/client";
import { queryClient } from "../queryClient";
import { recentlyViewedState, storeRecentlyViewed } from "../recentlyViewedProducts/recentlyViewedState";
import {
  clearStoredData,
  disableBiometrics,
  registerBasketMerge,
  useBiometricsLoginMutation,
  useCreditProfile,
  useCustomer,
  useGuestLoginMutation,
  useIsBiometricSensorAvailable,
  useLoginMutation,
  useLogoutMutation,
  useRegisterMutation,
  useUpdateUserMutation,
  useUserInfo,
} from ".";

const ana = { userName: "ana@marvosa.test", password: "Marvosa#2027" };
/**
 * Bruno has the same password as Ana, so only the user name tells the two apart.
 */
const bruno = { ...ana, userName: "bruno@marvosa.test" };

/**
 * The app's own query client, not one made for the test: the hooks and the checks must see the
 * same cache.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
/**
 * Gives the live result object, whose current changes with each render. Read current again after
 * waiting; a value taken out earlier stays old.
 */
const show = <Result,>(hook: () => Result) => renderHook(hook, { wrapper }).result;

let sandbox: Sandbox;
/**
 * Registered once for the whole file, so its calls add up unless they are cleared before each
 * test.
 */
const merge = jest.fn();
registerBasketMerge(merge);

beforeEach(async () => {
  sandbox = openSandbox();
  // Comes before the clean-up: the setItem that throws in the test of the full device would
  // otherwise still be in place while storage is being reset.
  jest.restoreAllMocks();
  await clearStoredData();
  await apolloClient.clearStore();
  queryClient.clear();
  clearAsyncStorage();
  await clearSecureStorage();
  merge.mockClear();
  // Each test starts as this guest, which is why a test that signs in also covers the step from
  // guest to customer.
  const [login] = show(useGuestLoginMutation).current;
  await login({ variables: { guestLoginId: "guest-1" } });
});
// Cached queries can hold timers that would keep the test process from ending.
afterAll(() => queryClient.clear());

test("a sign-in shows who it is, brings the guest's bag along, and a sign-out leaves a guest", async () => {
  const user = show(useUserInfo);
  // Null is the answer for a guest; as long as nothing is known the user is undefined.
  await waitFor(() => expect(user.current.user).toBeNull());

  const login = show(() => useLoginMutation());
  await login.current.mutateAsync(ana);
  await waitFor(() => expect(user.current.user).toMatchObject({ name: "Ana Torres", email: ana.userName }));
  expect(merge).toHaveBeenCalledTimes(1);
  // Looks up the server's session by the token that the device has stored, so both sides must
  // agree.
  const session = sandbox.world.sessions.of(`Bearer ${await getSecureItem(SecureStorageKeys.accessToken)}`);
  // The customer's session still names the guest it came from.
  expect(session?.guestCustomerId).toBeTruthy();

  await show(useLogoutMutation).current.mutate();
  await waitFor(() => expect(user.current.user).toBeNull());
  const next = sandbox.world.sessions.of(`Bearer ${await getSecureItem(SecureStorageKeys.accessToken)}`);
  // The new token and the stored user id must belong to the same guest session, not one to the new
  // and one to the old.
  expect(next).toMatchObject({ guest: true, id: storage.getString(AsyncStorageKeys.userId) });
  // Both caches are searched as text, so a trace of her is found whichever query left it.
  expect(JSON.stringify([apolloClient.extract(), queryClient.getQueryCache().getAll()])).not.toContain("Ana");
});

test("without a network a sign-out still leaves nothing of the user", async () => {
  await show(() => useLoginMutation()).current.mutateAsync(ana);
  sandbox.faults.add({ service: "graphql", drop: true });
  await show(useLogoutMutation).current.mutate();
  // A missing id shows that the customer is gone and that no new guest has taken the place either.
  expect(storage.contains(AsyncStorageKeys.userId)).toBe(false);
  expect(await getSecureItem(SecureStorageKeys.refreshToken)).toBeUndefined();
});

test("who signs in while somebody else is signed in sees only the own data", async () => {
  const user = show(useUserInfo);
  const login = show(() => useLoginMutation());
  await login.current.mutateAsync(ana);
  await waitFor(() => expect(user.current.user?.name).toBe("Ana Torres"));
  // Put there by hand as something that belongs to Ana alone. Bruno signs in without a sign-out in
  // between, so the sign-in itself has to remove it.
  storage.set(AsyncStorageKeys.wishlistId, "wishlist-of-ana");

  await login.current.mutateAsync(bruno);
  await waitFor(() => expect(user.current.user?.name).toBe("Bruno Salas"));
  expect(storage.contains(AsyncStorageKeys.wishlistId)).toBe(false);
  expect(JSON.stringify([apolloClient.extract(), queryClient.getQueryCache().getAll()])).not.toContain("Ana");
});

test("a refused sign-in tells why, and the guest stays", async () => {
  const guest = storage.getString(AsyncStorageKeys.userId);
  await expect(
    show(() => useLoginMutation()).current.mutateAsync({ ...ana, password: "wrong" }),
  ).rejects.toMatchObject({ errors: [{ extensions: { code: "UNAUTHORIZED" } }] });
  // The id is compared with the one from before, so a new guest in the old one's place would fail
  // too.
  expect(storage.getString(AsyncStorageKeys.userId)).toBe(guest);
  expect(merge).not.toHaveBeenCalled();
});

test("who registers is signed in, and starts with an own bag", async () => {
  const email = "dora@marvosa.test";
  const customer = { first_name: "Dora", last_name: "Ruiz", email, login: email, phone_home: "5512345678" };
  const register = show(useRegisterMutation).current;
  const created = await register.mutateAsync({ password: "Marvosa#2027", customer });
  // The answer describes the new account, and the stored customer id shows that the same account
  // is now signed in.
  expect(created).toMatchObject({ email, customer_id: storage.getString(AsyncStorageKeys.customerId) });
  expect(storage.getBoolean(AsyncStorageKeys.isGuest)).toBe(false);
  // A sign-in merges the guest's basket, a registration doesn't.
  expect(merge).not.toHaveBeenCalled();
  // The login is taken by now, and another password doesn't help. The server's fault type has to
  // reach the caller, who can tell this case from others by it.
  await expect(register.mutateAsync({ password: "Marvosa#2028", customer })).rejects.toMatchObject({
    response: { data: { fault: { type: "LoginAlreadyInUseException" } } },
  });
});

test("the next person doesn't see what a customer looked for and at; what a guest did stays", async () => {
  const searches = () => storage.getString(AsyncStorageKeys.recentSearches);
  // Leaves a trace in both places that have to be cleared: the stored searches and the state of
  // the products seen.
  const look = (term: string) => {
    setAsyncStorageItem(AsyncStorageKeys.recentSearches, [term]);
    storeRecentlyViewed(term);
  };
  look("zapatos");
  await show(() => useLoginMutation()).current.mutateAsync(ana);
  // The guest who signs in is the same person, so the search stays.
  expect(searches()).toContain("zapatos");
  await show(useLogoutMutation).current.mutate();
  // The search was made as a guest, but it has become Ana's with her sign-in and goes when she
  // does.
  expect([searches(), recentlyViewedState.ids]).toEqual([undefined, []]);

  look("bolsas");
  await show(useLogoutMutation).current.mutate();
  // The one who signs out here is a guest, and nothing is taken away.
  expect([searches(), recentlyViewedState.ids]).toEqual(['["bolsas"]', ["bolsas"]]);
});

test("a device that takes no more keeps nothing of who signs out either", async () => {
  const user = show(useUserInfo);
  await show(() => useLoginMutation()).current.mutateAsync(ana);
  await waitFor(() => expect(user.current.user).toMatchObject({ name: "Ana Torres" }));
  storeRecentlyViewed("zapatos");
  // The list may reach storage later than the state, and there has to be something stored before
  // storage fills up.
  await waitFor(() => expect(storage.getString("recentlyViewed")).toContain("zapatos"));

  // From here on every write throws as in a full browser, while removing still works. The spy sits
  // on the prototype, so it catches the calls on localStorage.
  jest.spyOn(Storage.prototype, "setItem").mockImplementation(() => {
    throw new DOMException("Full", "QuotaExceededError");
  });
  await show(useLogoutMutation).current.mutate();

  await waitFor(() => expect(user.current.user).toBeNull());
  // A value that can't be overwritten has to be removed. If the old is-guest or customer-id
  // stayed, the next start would still take the device for Ana's.
  expect(Object.keys(localStorage).join()).not.toMatch(/is-guest|customer-id|recentlyViewed/);
});

test.each<[string, () => Promise<unknown>]>([
  ["sign-in", () => show(() => useLoginMutation()).current.mutateAsync(ana)],
  [
    "registration",
    () => {
      const email = "dora@marvosa.test";
      const customer = {
        first_name: "Dora",
        last_name: "Ruiz",
        email,
        login: email,
        phone_home: "5512345678",
      };
      return show(useRegisterMutation).current.mutateAsync({ password: ana.password, customer });
    },
  ],
])("a %s that is answered late doesn't take the place of who has signed in since", async (_, begin) => {
  // One delay fits the sign-in and the other the registration, so each case uses up one of them
  // and leaves the other.
  sandbox.faults.add({ service: "graphql", only: "Login", delay: 1500, times: 1 });
  sandbox.faults.add({ service: "proxy", only: "/customers", delay: 1500, times: 1 });
  // The catch is attached at once, since the rejection may come while Bruno's sign-in is awaited.
  // It turns the error into a value that can be checked below.
  const late = begin().catch((error: Error) => error);
  // One fault left means that the late request is under way. Clearing the rest then keeps Bruno's
  // own sign-in from being delayed.
  await waitFor(() => expect(sandbox.faults.active()).toHaveLength(1));
  sandbox.faults.clear();
  await show(() => useLoginMutation()).current.mutateAsync(bruno);

  // The late one has to fail and not just be ignored: a success would tell its caller that Ana or
  // Dora is signed in.
  expect(await late).toBeInstanceOf(Error);
  expect(storage.getString(AsyncStorageKeys.customerId)).toBe("abBruno0002");
});

test("a changed name shows at once", async () => {
  await show(() => useLoginMutation()).current.mutateAsync(ana);
  const user = show(useUserInfo);
  await waitFor(() => expect(user.current.user?.name).toBe("Ana Torres"));
  const customer_id = user.current.user?.customerId ?? "";
  // Only the first name is sent, and the last name has to survive: Ana Torres becomes Anita
  // Torres.
  await show(useUpdateUserMutation).current.mutateAsync({ customer_id, first_name: "Anita" });
  await waitFor(() => expect(user.current.user?.name).toBe("Anita Torres"));
});

test("a guest has neither profile nor record, and no server is asked for them", async () => {
  // Drops the record of requests so far, as the guest's sign-in before each test would be counted.
  sandbox.faults.forget();
  const profile = show(useCreditProfile);
  const customer = show(() => useCustomer(undefined));
  // Null means that the answer is known to be nothing, without a request.
  await waitFor(() => expect([profile.current.data, customer.current.data]).toEqual([null, null]));
  expect(sandbox.faults.requests()).toEqual([]);
});

test("an answer that says nothing is a failure: no nameless user, nobody without a card", async () => {
  await show(() => useLoginMutation()).current.mutateAsync(ana);
  // The request itself succeeds and only its content is empty, so the hooks have to judge the data
  // and not just the status.
  globalThis.fetch = async () => Response.json({ data: { getUserInfo: null, getCreditProfile: null } });
  const user = show(useUserInfo);
  const profile = show(useCreditProfile);
  await waitFor(() => expect([user.current.isLoading, profile.current.isError]).toEqual([false, true]));
  // Undefined and not null, because null would say that this is a guest or somebody without a
  // card.
  expect([user.current.user, profile.current.data]).toEqual([undefined, undefined]);
});

test.each([
  [true, false, ana],
  [false, true, ana],
  [false, false, undefined],
])("remember me %p, biometrics %p: credentials kept are %j", async (remember, useBiometrics, kept) => {
  // The first sign-in always keeps the credentials. So the last row, with both settings off, shows
  // that the second one removes them, not merely that it writes none.
  setAsyncStorageItem(AsyncStorageKeys.rememberUserCredentials, true);
  await show(() => useLoginMutation()).current.mutateAsync(ana);
  setAsyncStorageItem(AsyncStorageKeys.rememberUserCredentials, remember);
  setAsyncStorageItem(AsyncStorageKeys.useBiometrics, useBiometrics);
  await show(() => useLoginMutation()).current.mutateAsync(ana);
  expect(await getSecureItem(SecureStorageKeys.username)).toBe(kept?.userName);
  expect(await getSecureItem(SecureStorageKeys.password)).toBe(kept?.password);
});

describe("on a phone that knows its owner's face", () => {
  // Waits for the button, because the offer appears some time after the sign-in has been answered.
  const press = async (key: string) => fireEvent.click(await screen.findByText(i18n.t(key)));
  const flag = (key: "useBiometrics" | "loggedWithBiometrics") => storage.getBoolean(AsyncStorageKeys[key]);
  let prompt: jest.SpyInstance;

  beforeEach(() => {
    jest.spyOn(biometrics, "sensor").mockResolvedValue({ available: true, biometryType: "FaceID" });
    // Kept in a variable so that a test can let the prompt fail.
    prompt = jest.spyOn(biometrics, "prompt").mockResolvedValue({ success: true });
    // Alerts are drawn by this host; without it there would be no button to press.
    render(<AlertHost />);
  });

  test("the offer after a sign-in, accepted, lets the face sign in until it is switched off", async () => {
    await show(() => useLoginMutation()).current.mutateAsync(ana);
    await press("biometrics.confirmationButton");
    await waitFor(() => expect(flag("useBiometrics")).toBe(true));
    expect(storage.getString(AsyncStorageKeys.biometryType)).toBe("FaceID");

    await show(useLogoutMutation).current.mutate();
    // No password is passed: it comes from the credentials kept when the offer was accepted, and
    // these have outlived the sign-out.
    await show(() => useBiometricsLoginMutation()).current.mutateAsync();
    expect(storage.getString(AsyncStorageKeys.customerId)).toBe("abAna0001");
    // Whoever has just signed in by face isn't offered it again.
    expect(screen.queryByText(i18n.t("biometrics.confirmationButton"))).toBeNull();

    await disableBiometrics();
    expect([flag("useBiometrics"), flag("loggedWithBiometrics")]).toEqual([false, false]);
    // Nobody asked for the credentials to be remembered, so switching off removes them as well.
    expect(await getSecureItem(SecureStorageKeys.password)).toBeUndefined();
    await expect(show(() => useBiometricsLoginMutation()).current.mutateAsync()).rejects.toThrow(
      "Login with biometrics failed",
    );
  });

  describe("which releases Ana's password", () => {
    beforeEach(async () => {
      await setSecureItem(SecureStorageKeys.username, ana.userName);
      // Differs from the password that the server accepts, so the tests can tell whether the old
      // one was replaced.
      await setSecureItem(SecureStorageKeys.password, "Antigua#2026");
      setAsyncStorageItem(AsyncStorageKeys.lastUserLoggedInName, "Ana Torres");
      for (const key of ["useBiometrics", "loggedWithBiometrics"] as const) {
        setAsyncStorageItem(AsyncStorageKeys[key], true);
      }
    });

    test("the one she has changed it to takes its place, however she writes her address", async () => {
      // The capital letter makes this another text but the same user. A strict comparison would
      // take her for somebody else and switch biometrics off.
      const userName = "Ana@marvosa.test";
      await show(() => useLoginMutation()).current.mutateAsync({ ...ana, userName });
      expect(await getSecureItem(SecureStorageKeys.password)).toBe(ana.password);
      expect(flag("useBiometrics")).toBe(true);
    });

    test.each([true, false])("it releases none once Bruno signs in, remembered: %p", async (isRemembered) => {
      setAsyncStorageItem(AsyncStorageKeys.rememberUserCredentials, isRemembered);
      // What would be there if the app ended as soon as he is signed in.
      const isOn: unknown[] = [];
      // Notes the flag at the very moment the customer id changes. A look after the sign-in would
      // miss a gap in which Bruno is signed in while Ana's credentials can still be released.
      const listener = storage.addOnValueChangedListener((key) => {
        if (key === AsyncStorageKeys.customerId) isOn.push(flag("useBiometrics"));
      });
      await show(() => useLoginMutation()).current.mutateAsync(bruno);
      listener.remove();
      // One entry: the id was written once, and the flag was already off.
      expect(isOn).toEqual([false]);
      expect(storage.getString(AsyncStorageKeys.lastUserLoggedInName)).toBeUndefined();
      // Ana's name is gone in both cases, replaced by Bruno's when he is remembered and removed
      // when he isn't.
      expect(await getSecureItem(SecureStorageKeys.username)).toBe(isRemembered ? bruno.userName : undefined);
      await screen.findByText(i18n.t("biometrics.confirmationButton")); // he is asked himself
    });
  });

  test("declined, it keeps nothing", async () => {
    await show(() => useLoginMutation()).current.mutateAsync(ana);
    await press("biometrics.cancelButton");
    expect(flag("useBiometrics")).toBe(false);
    expect(await getSecureItem(SecureStorageKeys.password)).toBeUndefined();
  });

  test("switched on without a question, but not by a stranger's face", async () => {
    // With autoEnableLoginWithBiometrics there is no alert to press, but the prompt still decides:
    // refused first, then accepted through the same hook.
    prompt.mockResolvedValue({ success: false });
    const login = show(() => useLoginMutation({ autoEnableLoginWithBiometrics: true }));
    await login.current.mutateAsync(ana);
    expect(flag("useBiometrics")).toBe(false);
    prompt.mockResolvedValue({ success: true });
    await login.current.mutateAsync(ana);
    expect(flag("useBiometrics")).toBe(true);
  });
});

test("a browser has no sensor, and forgets the type of a former one", async () => {
  setAsyncStorageItem(AsyncStorageKeys.biometryType, "FaceID");
  const sensor = show(useIsBiometricSensorAvailable);
  // The first render has no answer yet, so the value is undefined until the sensor has been asked.
  await waitFor(() => expect(sensor.current).toEqual({ available: false }));
  expect(storage.contains(AsyncStorageKeys.biometryType)).toBe(false);
});
