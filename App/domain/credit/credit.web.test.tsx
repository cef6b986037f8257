/*
 * Drives the card hooks and loadCards against a sandbox server, whose faults delay, fail or
 * rewrite the answers to single operations. Most of it concerns what the card list shows while a
 * change is under way and after it went wrong. The hooks of one test share the module's
 * queryClient and storage, so both are cleared, along with the session, before the next test.
 */
import { AsyncStorageKeys, clearAsyncStorage, getAsyncStorageItem } from "@storage";
import { act, renderHook, waitFor } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { clearQueryCache, queryClient } from "../queryClient";
import { clearStoredData, setAuthCredentials } from "../session";
import { loadCards } from "./loadCards";
import { useCreditCards } from "./useCreditCards";
import { usePayMarvosaCard } from "./usePayMarvosaCard";
import { useRemoveMarvosaCard } from "./useRemoveMarvosaCard";
import { useToggleCard } from "./useToggleCard";

const VANTA = "sc-vanta-4417";
const INACTIVE = "sc-standard-3590";

let sandbox: Sandbox;

/**
 * Counts what reached the sandbox, so a test can also prove that nothing was asked.
 */
const requests = (operation: string) => sandbox.faults.requests("graphql", operation).length;
const turnedOff = () => getAsyncStorageItem(AsyncStorageKeys.cardsTurnedOffTimestamps);

const show = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: AppProviders }).result;

/**
 * Renders the three hooks together, so that a change made through one shows in the list of
 * another. Call `card` anew for each look: it reads the latest render, and what it returned before
 * doesn't change.
 */
async function showCards() {
  await signIn(sandbox);
  const shown = show(() => ({
    cards: useCreditCards(),
    toggle: useToggleCard(),
    removal: useRemoveMarvosaCard(),
  }));
  await waitFor(() => expect(shown.current.cards.isSuccess).toBe(true));
  const card = (cardId: string) => shown.current.cards.data.cardsList.find(({ id }) => id === cardId);
  return { shown, card };
}

beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  clearAsyncStorage();
  await clearStoredData();
});
afterAll(() => queryClient.clear());

test("a guest has no cards, and nobody is asked for them", async () => {
  await setAuthCredentials(sandbox.world.sessions.openGuest("guest-1"), true);
  const cards = show(useCreditCards);
  // True from the first render on, before the query has succeeded.
  expect(cards.current.data.isNoCards).toBe(true);
  await waitFor(() => expect(cards.current.isSuccess).toBe(true));
  expect(cards.current.data).toMatchObject({ cardsList: [], linkedCards: [], isNoCards: true });
  expect(requests("GetMarvosaCards")).toBe(0);
});

test("a card is off only when the server says so; then the list follows and the time is kept", async () => {
  const { shown, card } = await showCards();
  const toggle = (cardToken: string, action: "BLOCK" | "UNBLOCK") =>
    act(() => shown.current.toggle.mutateAsync({ cardToken, action }).catch(() => "failed"));

  expect(await toggle(INACTIVE, "BLOCK")).toBe("failed"); // an answer without an error, but with that status
  sandbox.faults.add({ service: "graphql", only: "ToggleCard", status: 500, times: 1 });
  expect(await toggle(VANTA, "BLOCK")).toBe("failed");
  // Neither failure may leave a trace: no time in storage, and the list still has the card active.
  expect([turnedOff(), card(VANTA)?.cardStatus]).toEqual([null, "ACTIVE"]);

  // Taken before the switch and rounded down to whole seconds, the unit of the kept time, so that
  // the kept time can't be smaller.
  const second = Math.floor(Date.now() / 1000);
  await toggle(VANTA, "BLOCK");
  await waitFor(() => expect(card(VANTA)?.cardStatus).toBe("FROZEN"));
  const kept = turnedOff();
  expect(JSON.parse(kept ?? "{}")[VANTA]).toBeGreaterThanOrEqual(second);
  await toggle(VANTA, "UNBLOCK");
  await waitFor(() => expect(card(VANTA)?.cardStatus).toBe("ACTIVE"));
  // Turning the card on again leaves the time of the last switch-off as it was.
  expect(turnedOff()).toBe(kept);
});

test("a removed card goes at once, and comes back when it could not be removed", async () => {
  const { shown, card } = await showCards();
  // The delay leaves time to see the list without the card before the failure arrives.
  sandbox.faults.add({ service: "graphql", only: "RemoveMarvosaCard", delay: 100, status: 500, times: 1 });
  // The list can't be read again either, so the card that comes back has to come from what was
  // shown before.
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCards", status: 503 });
  act(() => shown.current.removal.mutate({ cardToken: VANTA }));
  await waitFor(() => expect(card(VANTA)).toBeUndefined());
  await waitFor(() => expect(card(VANTA)).toBeDefined());
});

test("an answer that doesn't tell whether the card is removed is no failure when it is", async () => {
  const { shown } = await showCards();
  // The answer has lost its status, so the outcome has to be found by other means than the answer
  // itself.
  const spoil = () => JSON.stringify({ data: { removeMarvosaCard: {} } });
  sandbox.faults.add({ service: "graphql", only: "RemoveMarvosaCard", spoil });
  const answer = await act(() => shown.current.removal.mutateAsync({ cardToken: VANTA }));
  expect(answer.removeMarvosaCard?.status).toBe("SUCCESS");
});

test("a removal that fails after the sign-out brings no cards back", async () => {
  const { shown, card } = await showCards();
  sandbox.faults.add({ service: "graphql", only: "RemoveMarvosaCard", delay: 100, status: 500, times: 1 });
  // After the sign-out the server refuses the list too, so the outcome of the removal can't be
  // looked up.
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCards", status: 401 });
  act(() => shown.current.removal.mutate({ cardToken: VANTA }));
  await waitFor(() => expect(card(VANTA)).toBeUndefined());
  // Empties the cache while the removal is still on its way. Its failure would otherwise put the
  // earlier list back for somebody who has left.
  act(clearQueryCache);
  await waitFor(() => expect(shown.current.removal.isError).toBe(true));
  expect(shown.current.cards.data.isNoCards).toBe(true);
});

test("who asks for the cards again isn't given an earlier answer that is still on its way", async () => {
  await signIn(sandbox);
  // Marks the first answer by its balance and holds it back, so that the two calls overlap. If
  // they shared one request, both would give "20000.00".
  const spoil = (answer: string) => answer.replaceAll("18450.75", "20000.00");
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCards", delay: 100, spoil, times: 1 });
  const answers = await Promise.all([loadCards(), loadCards()]);
  const balances = answers.map((answer) => answer?.getMarvosaCards?.cards?.[0]?.totalBalance);
  expect(balances).toEqual(["20000.00", "18450.75"]);
});

test("a payment that is refused tells its code; one that went wrong otherwise is no payment", async () => {
  await showCards();
  const pay = show(usePayMarvosaCard);
  const charge = { paymentAmount: "450.50", correlationId: "payment-1", screenWidth: 358, screenHeight: 358 };
  const typed = { ...charge, expirationMonth: "12", expirationYear: "40", storeCard: false };
  // Turns a rejection into its message, so that a refusal can be compared by its code.
  const authenticate = (input: Parameters<typeof pay.current.authenticatePayment>[0]) =>
    act(() => pay.current.authenticatePayment(input).catch(({ message }) => message));

  expect(await authenticate({ ...typed, cardNumber: "4152310000112003" })).toBe("PAY_ERR_003");
  expect(await authenticate({ ...charge, cardToken: "" })).toBe("PAY_ERR_007");
  // A broken connection brings no code, hence undefined; the fault is used up by this one payment
  // and the next gets through.
  sandbox.faults.add({ service: "graphql", drop: true, times: 1 });
  expect(await authenticate({ ...typed, cardNumber: "4152310000112233" })).toBeUndefined();
  const { skip3ds } = await authenticate({ ...typed, cardNumber: "4152310000112500" });
  expect(skip3ds).toBe(true);
});
