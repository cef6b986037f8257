/*
 * Puts six changes a customer can make through two situations: the server has ended the session,
 * or somebody else has signed in before the answer came. Each entry of `changes` pairs a way to
 * ask for the change with a look at what the sandbox's server then holds, so the same two tests
 * serve them all. The toast is replaced by a spy, and its texts show what the user was told.
 */
import "../../../scripts/jest/spanish";
import { AsyncStorageKeys, setAsyncStorageItem } from "@storage";
import { renderHook, waitFor } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { sampleIds } from "../../../sandbox/store/catalogue/sampleIds.ts";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { useDeleteAddress, useEditAddress } from "../addresses/addressQueries";
import { useRemoveItemFromBasket } from "../bag";
import { useRemoveMarvosaCard } from "../credit/useRemoveMarvosaCard";
import { useDeletePaymentInstrumentMutation } from "../paymentInstruments/usePaymentInstruments";
import { queryClient } from "../queryClient";
import { clearStoredData } from "../session";
import { useChangePasswordMutation } from "../session/useChangePasswordMutation";

const customerId = "abAna0001";
/**
 * The empty implementation keeps toasts from being shown while their calls are still recorded.
 */
const told = jest.spyOn(Toast, "show").mockImplementation();
const texts = () => told.mock.calls.map(([message]) => message.text1);

let sandbox: Sandbox;
/**
 * Looked up anew at each call, because every test gets a sandbox of its own.
 */
const ana = () => sandbox.world.people.all.get(customerId);

beforeEach(async () => {
  // The sandbox has to be there before the sign-in that uses it, and cached queries and stored
  // data are cleared so that nothing of the test before is left.
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
  await signIn(sandbox);
  const { baskets } = sandbox.world;
  const basket = baskets.create(customerId);
  baskets.addItems(basket, [{ productId: sampleIds.plain, quantity: 1 }]);
  // The app finds its bag by the stored id, so the basket made on the server has to be recorded
  // here too.
  setAsyncStorageItem(AsyncStorageKeys.basketId, basket.id);
  // Comes last, so that nothing told during the preparation counts.
  told.mockClear();
});

const show = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: AppProviders }).result;
const bag = () => sandbox.world.baskets.of(customerId)[0];

/** What Ana can ask for, and what the shop has of it. */
const changes: Record<string, { ask: () => () => Promise<unknown>; left: () => unknown }> = {
  "an address that is removed": {
    // Has two steps: the hook is rendered and the id is read at once, while Ana is still signed
    // in, and the function it returns sends the change later.
    ask() {
      const change = show(useDeleteAddress);
      const addressName = ana()?.addresses[1]?.address_id ?? "";
      return () => change.current.mutateAsync({ customerId, addressName });
    },
    left: () => ana()?.addresses.length,
  },
  "an address that is changed": {
    ask() {
      const change = show(useEditAddress);
      const addressName = ana()?.addresses[1]?.address_id ?? "";
      // The second test waits for `left` to change, so this address must not be the preferred one
      // beforehand.
      return () => change.current.mutateAsync({ customerId, addressName, preferred: true });
    },
    left: () => ana()?.addresses[1]?.preferred,
  },
  "a saved card": {
    ask() {
      const change = show(useDeletePaymentInstrumentMutation);
      const paymentInstrumentId = ana()?.paymentInstruments[0]?.payment_instrument_id ?? "";
      return () => change.current.mutateAsync({ customerId, paymentInstrumentId });
    },
    left: () => ana()?.paymentInstruments.length,
  },
  "a store card": {
    ask() {
      const change = show(useRemoveMarvosaCard);
      return () => change.current.mutateAsync({ cardToken: "sc-vanta-4417" });
    },
    left: () => Boolean(sandbox.world.cards.get("sc-vanta-4417", customerId)),
  },
  "a password": {
    ask() {
      const change = show(useChangePasswordMutation);
      return () => change.current.mutateAsync({ currentPassword: "Marvosa#2027", newPassword: "Otra#2028" });
    },
    // The server's own password is compared, so a change that went through shows up as a different
    // text.
    left: () => ana()?.password,
  },
  "a line of the bag": {
    ask() {
      const change = show(useRemoveItemFromBasket);
      const itemId = bag()?.lines[0]?.itemId ?? "";
      return () => change.current.mutateAsync({ itemId });
    },
    left: () => bag()?.lines.length,
  },
};

describe.each(Object.entries(changes))("%s", (_name, { ask, left }) => {
  test("stays when the server has ended the session, and nothing but that is told", async () => {
    const before = left();
    const change = ask();
    // With the refresh tokens gone too, the session can't be renewed and has ended for good.
    sandbox.world.sessions.expireAll({ refreshTokensToo: true });
    await expect(change()).rejects.toThrow();
    // The whole list is compared, so a second message about the change itself would fail the test.
    await waitFor(() =>
      expect(texts()).toEqual(["Tu sesión expiró. Inicia sesión de nuevo para continuar."]),
    );
    expect(left()).toEqual(before);
  });

  test("is no news for who has signed in before the answer came", async () => {
    const before = left();
    const change = ask();
    const answer = globalThis.fetch;
    let arrive = () => {};
    const isTime = new Promise<void>((resolve) => {
      arrive = resolve;
    });
    globalThis.fetch = async (...request) => {
      // The server handles the request right away and only its answer is held back, so the change
      // is done while the app still waits.
      const response = await answer(...request);
      await isTime;
      return response;
    };
    // The expectation is attached before the answer is let through, so the rejection finds a
    // handler whenever it comes.
    const asked = expect(change()).rejects.toThrow();
    // Makes sure that the server has made the change before Ana's session is cleared.
    await waitFor(() => expect(left()).not.toEqual(before));
    await clearStoredData();
    await signIn(sandbox, "bruno");
    arrive();
    await asked;
    // Bruno is told nothing, neither that it worked nor that it failed.
    expect(texts()).toEqual([]);
  });
});
