/*
 * Runs the hook against the app's own store with a clock that stands at noon until a test moves
 * it. All hooks rendered through show share that store, as the screens do, so the hidden time is
 * cleared before each test.
 */
import type { ContentSlotSchedule } from "@domain/content";
import { store } from "@legacyState";
import { setHomeContentSlotHiddenAt } from "@legacyState/nonPersistent";
import { isSecondTap } from "@platform/secondTap";
import { act, renderHook } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";
import { useContentSlot } from "./useContentSlot";

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const show = (schedule: ContentSlotSchedule | null) =>
  renderHook(() => useContentSlot(schedule), { wrapper }).result;

const NOON = Date.parse("2027-05-10T12:00:00Z");
const today = {
  startDate: "2027-05-10T00:00:00Z",
  endDate: "2027-05-11T00:00:00Z",
  hiddenTimeInSeconds: 3600,
};
const wait = (seconds: number) => act(() => void jest.advanceTimersByTime(seconds * 1000));

beforeEach(() => {
  jest.useFakeTimers({ now: NOON });
  store.dispatch(setHomeContentSlotHiddenAt(undefined));
});
afterEach(() => jest.useRealTimers());

test.each<[string, ContentSlotSchedule | null, boolean]>([
  ["within its time", today, true],
  ["at its very start", { ...today, startDate: "2027-05-10T12:00:00Z" }, false],
  ["after its end", { ...today, endDate: "2027-05-10T11:00:00Z" }, false],
  ["with a date that can't be read", { ...today, endDate: "mañana" }, false],
  ["without a schedule", null, false],
])("%s the slot shows or not", (_case, schedule, isVisible) => {
  expect(show(schedule).current.isVisible).toBe(isVisible);
});

test("closed on one screen, it stays away from all for its time and comes back by itself", () => {
  const [home, category] = [show(today), show({ ...today, hiddenTimeInSeconds: 600 })];
  act(() => home.current.handleCloseContentSlot());
  expect([home.current.isVisible, category.current.isVisible]).toEqual([false, false]);
  expect(isSecondTap()).toBe(true); // a hasty one isn't for the banner below
  // At 700 seconds the mounted category slot stays hidden although its 600 are over, because its
  // effect runs again only when an input changes. A newly mounted one compares 700 with 600 and
  // shows. After 2900 more, 3600 in all, the timer of the home slot clears the shared time and
  // both come back.
  wait(700);
  expect(category.current.isVisible).toBe(false);
  expect(show({ ...today, hiddenTimeInSeconds: 600 }).current.isVisible).toBe(true);
  wait(2900);
  expect([home.current.isVisible, category.current.isVisible]).toEqual([true, true]);
});

test("hidden for longer than a timer can run, it doesn't come back at once", () => {
  // Thirty days are 2,592,000,000 milliseconds, more than the 2,147,483,647 a timer can hold, so
  // the hook sets none.
  const slot = show({ ...today, hiddenTimeInSeconds: 30 * 86_400 });
  act(() => slot.current.handleCloseContentSlot());
  wait(60);
  expect(slot.current.isVisible).toBe(false);
});
