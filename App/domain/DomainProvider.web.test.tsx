/*
 * Renders small query readers within DomainProvider and checks what they show, what lies in
 * storage and how often they ask, with a fake clock in place of real waiting. Requests go through
 * one mock to a replaceable answer, which plays a reply, a failure or a request that never ends. A
 * restart is played by unmounting and emptying the memory, so that the next opening knows only
 * what storage kept. Storage, cache and focus are shared by the tests and therefore reset around
 * each.
 */
import { previewRecord } from "@config/previewRecord";
import { ConfigurationStorageKeys, clientPersister, setConfigurationItem, storage } from "@storage";
import { getAppetize } from "@storage/getAppetize";
import { focusManager, type QueryMeta, useQuery } from "@tanstack/react-query";
import { act, cleanup, render, screen } from "@testing-library/react";
import { AppState, type AppStateStatus, Text } from "react-native";
import { DomainProvider } from "./DomainProvider";
import { clearQueryCache, queryClient } from "./queryClient";

/**
 * Looked up anew at each request, so a test can change the reply while the readers stay mounted.
 */
let answer: () => Promise<unknown>;
const load = jest.fn(() => answer());

/**
 * With true the whole answer is kept, with a list just the fields it names: of shoes and street a
 * parcel keeps the shoes. A name without an entry, such as cardLimits, isn't kept.
 */
const metas: Record<string, QueryMeta | undefined> = {
  bag: { keepOnDevice: true },
  parcel: { keepOnDevice: ["shoes"] },
};

function Answer({ name }: { name: string }) {
  const { data, isError } = useQuery({
    queryKey: [name, { userId: "ana" }],
    queryFn: load,
    meta: metas[name],
  });
  const text = typeof data === "object" ? JSON.stringify(data) : data;
  return <Text>{`${name}: ${text ?? "nothing"}${isError ? ", failed" : ""}`}</Text>;
}

const open = (...names: string[]) =>
  render(
    <DomainProvider>
      {names.map((name) => (
        <Answer key={name} name={name} />
      ))}
    </DomainProvider>,
  );

/** In small steps at both ends: React draws only between them. */
async function wait(milliseconds: number) {
  // wait(1000) moves the clock by 1006 ms in all, and even wait(0) by 6.
  const steps = [1, 1, 1, milliseconds, 1, 1, 1];
  for (const step of steps) await act(() => jest.advanceTimersByTimeAsync(step));
}
const saved = () =>
  storage
    .getAllKeys()
    .map((key) => storage.getString(key))
    .join();

/** The process ends: only what is on the device is left. */
async function restart() {
  // Gives delayed writes the time to reach storage before the memory is emptied.
  await wait(1000);
  cleanup();
  // Empties the memory alone; clearQueryCache would take the stored answers as well.
  queryClient.clear();
}

beforeEach(() => {
  jest.useFakeTimers();
  storage.clearAll();
  load.mockClear();
  answer = async () => "4111222233334444";
});
afterEach(async () => {
  cleanup();
  clearQueryCache();
  // With undefined the focus manager goes by the page's visibility again; a forced value would
  // carry over into the next test.
  focusManager.setFocused(undefined);
  jest.useRealTimers();
});

test("only a query that says so is on the device after a restart, also after the next", async () => {
  open("cardLimits");
  await wait(1000);
  expect(screen.getByText("cardLimits: 4111222233334444")).toBeTruthy();
  answer = async () => ({ shoes: 2, street: "Reforma 1" });
  open("bag", "parcel");
  await wait(1000);
  expect(saved()).toMatch(/Reforma(?!.*Reforma)/);

  // The second round shows that restored answers are stored again, though no request has succeeded
  // since.
  for (const _start of [1, 2]) {
    await restart();
    expect(saved()).not.toMatch(/4111|cardLimits/);
    // A request that never ends can't supply the texts below, so they must come from storage.
    answer = () => new Promise(() => {});
    open("bag", "parcel", "cardLimits");
    await wait(0);
    expect(screen.getByText('bag: {"shoes":2,"street":"Reforma 1"}')).toBeTruthy();
    expect(screen.getByText('parcel: {"shoes":2}')).toBeTruthy();
    expect(screen.getByText("cardLimits: nothing")).toBeTruthy();
  }
});

test("what is known isn't gathered for an answer that the device doesn't keep", async () => {
  open("bag");
  await wait(1000);
  // The spy starts after the wait, so the write for the opened bag doesn't count.
  const gathered = jest.spyOn(clientPersister, "persistClient");
  queryClient.setQueryData(["cardLimits"], "4111222233334444");
  await wait(0);
  expect(gathered).not.toHaveBeenCalled();
  queryClient.setQueryData(["bag", { userId: "ana" }], "2 shoes");
  await wait(0);
  expect(gathered).toHaveBeenCalled();
});

test("of the lists that were opened the last three are on the device", async () => {
  open("bag");
  // Of nine lists 7, 8 and 9 may stay. The bag is no such list and stays besides them.
  for (let list = 1; list <= 9; list++) {
    const queryKey = ["products", "search", { query: `dress ${list}` }];
    await queryClient.prefetchQuery({ queryKey, queryFn: () => list, meta: { keepOnDevice: true } });
    // The pause gives each list an update time of its own.
    await wait(100);
  }
  await wait(1000);
  expect(saved().match(/dress \d/g)).toEqual(expect.arrayContaining(["dress 7", "dress 9"]));
  expect(saved()).not.toMatch(/dress [1-6]/);
  expect(saved()).toContain("4111");
});

test("without a network the last answer stays, over restarts too, and no request is kept with it", async () => {
  open("bag");
  await restart();
  // The error carries a token, so storing the error along with the answer would show up as
  // "secret" below.
  answer = () => Promise.reject(Object.assign(new Error("offline"), { token: "Bearer secret" }));
  for (const _start of [1, 2]) {
    // Lets the kept answer grow stale, so that opening really asks again and fails.
    await wait(15_000);
    open("bag");
    await wait(0);
    expect(screen.getByText("bag: 4111222233334444, failed")).toBeTruthy();
    await wait(1000);
    expect(saved()).toContain("4111");
    expect(saved()).not.toContain("secret");
    await restart();
  }
});

test("kept answers that are spoilt count as none", async () => {
  // This parses as JSON but holds null where a query should be, so the trouble starts only after
  // parsing.
  storage.set("query-cache", JSON.stringify({ clientState: { queries: [null] } }));
  open("bag");
  await wait(0);
  expect(screen.getByText("bag: 4111222233334444")).toBeTruthy();
});

test("a return to the app or of the network asks again for what is stale", async () => {
  // The page can't really be hidden here, so the state is redefined and its event sent by hand;
  // react-native-web's AppState follows both.
  const show = (state: string) => {
    Object.defineProperty(document, "visibilityState", { configurable: true, value: state });
    document.dispatchEvent(new Event("visibilitychange"));
  };
  open("bag");
  await wait(0);
  // After 10 seconds away the answer is still fresh and the count stays at 1; after 20 more it is
  // stale and the second request goes out.
  for (const [seconds, requests] of [
    [10, 1],
    [20, 2],
  ] as const) {
    act(() => show("hidden"));
    await wait(seconds * 1000);
    act(() => show("visible"));
    await wait(0);
    expect(load).toHaveBeenCalledTimes(requests);
  }
  // The answer has to be stale once more, or the network's return would ask for nothing.
  await wait(20_000);
  for (const event of ["offline", "online"]) act(() => void window.dispatchEvent(new Event(event)));
  await wait(0);
  expect(load).toHaveBeenCalledTimes(3);
});

test("each day begins as a launch does, also for who looks on at midnight", async () => {
  // Months count from 0, so this is 10 May 2027, one minute before midnight.
  jest.setSystemTime(new Date(2027, 4, 10, 23, 59));
  const launch = { ...previewRecord(false), timezone: "America/Mexico_City" };
  setConfigurationItem(ConfigurationStorageKeys.Appetize, launch);
  open("bag");
  // The clock now stands just past 23:59:50, still on the first day, so nothing may have changed.
  await wait(50_000);
  expect([load.mock.calls.length, getAppetize()?.timeOverride]).toEqual([1, launch.timeOverride]);
  for (const requests of [2, 3]) {
    // A step of one whole day crosses exactly one midnight.
    await wait(86_400_000);
    expect(load).toHaveBeenCalledTimes(requests);
    // 9 + 2 is 11 May after the first midnight, 9 + 3 is 12 May after the second.
    expect(new Date(getAppetize()?.timeOverride ?? 0).getDate()).toBe(9 + requests);
  }
});

test("an iPhone's control centre over the app is no absence", async () => {
  const listen = jest.spyOn(AppState, "addEventListener");
  open("bag");
  // Calls the handler last registered, the second argument of addEventListener, because a browser
  // never reports "inactive" by itself.
  const tell = (state: AppStateStatus) => act(() => listen.mock.lastCall?.[1](state));
  // By now the answer is stale, so anything taken for a return would show as a request; only the
  // step from background to active may cause one.
  await wait(20_000);
  for (const [state, requests] of [
    ["inactive", 1],
    ["active", 1],
    ["inactive", 1],
    ["background", 1],
    ["active", 2],
  ] as const) {
    tell(state);
    await wait(0);
    expect(load).toHaveBeenCalledTimes(requests);
  }
});

test("emptying takes the answers from the screen and the device at once, also those under way", async () => {
  open("bag");
  await wait(1000);
  expect(saved()).toContain("4111");

  // Will hold the resolver of the request under way, so that the test can answer it after the
  // emptying.
  let late = (_text: string) => {};
  answer = () =>
    new Promise((resolve) => {
      late = resolve;
    });
  act(() => void queryClient.invalidateQueries());
  clearQueryCache();
  // Nothing is awaited in between: the stored copy has to be gone when the call returns.
  expect(saved()).not.toContain("4111");
  await wait(0);
  expect(screen.getByText("bag: nothing")).toBeTruthy();

  late("the former customer's");
  await wait(1000);
  expect(screen.getByText("bag: nothing")).toBeTruthy();
  expect(saved()).not.toContain("former");

  answer = async () => "a guest's";
  void queryClient.refetchQueries();
  await wait(0);
  expect(screen.getByText("bag: a guest's")).toBeTruthy();
});
