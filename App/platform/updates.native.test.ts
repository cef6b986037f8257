/*
 * Checks when a fetched update restarts the app. `expo-updates` is replaced by mocks that `sync`
 * fills with one answer, while `openWork` and `updates` are not mocked here and keep their state
 * from test to test. Fake timers and a captured AppState listener let the tests play through
 * payments, forms and returns to the foreground.
 */
import * as Updates from "expo-updates";
import { AppState } from "react-native";
import { openWork } from "./openWork";
import { updates } from "./updates";

jest.mock("expo-updates", () => ({
  isEnabled: true,
  setExtraParamAsync: jest.fn(),
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
}));

const optional = { isAvailable: true, manifest: { metadata: {} } };
const mandatory = { isAvailable: true, manifest: { metadata: { mandatory: "true" } } };
const withdrawn = { isRollBackToEmbedded: true };

let turnTo: (state: string) => void;

/** What the server offers and the framework fetches. */
async function sync(update: { isAvailable?: boolean; isRollBackToEmbedded?: boolean }, atOnce = false) {
  jest.mocked(Updates.checkForUpdateAsync).mockResolvedValue(update as never);
  jest
    .mocked(Updates.fetchUpdateAsync)
    .mockResolvedValue({ ...update, isNew: !!update.isAvailable } as never);
  return updates.sync({ deploymentKey: "key", atOnce });
}

function comeBack() {
  turnTo("background");
  turnTo("active");
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // In development `updates.sync` answers "upToDate" before it asks the server.
  Object.assign(globalThis, { __DEV__: false });
  jest.spyOn(AppState, "addEventListener").mockImplementation((_, listener) => {
    turnTo = listener as typeof turnTo;
    // Once the listener is removed, further state changes go nowhere, so a second return can't
    // restart again.
    return { remove: () => (turnTo = () => {}) };
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ["an optional update", optional],
  ["the word that the running update is withdrawn", withdrawn],
])("%s waits for a return without a payment or form", async (_, update) => {
  const end = openWork.begin();
  expect(await sync(update)).toBe("installed");
  comeBack(); // from the bank's app
  end();
  jest.runAllTimers();
  // "inactive" doesn't count as having been away, so becoming active after it isn't a return.
  turnTo("inactive"); // a glance at the notifications
  turnTo("active");
  expect(Updates.reloadAsync).not.toHaveBeenCalled();

  comeBack();
  comeBack();
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(1);
});

test("a mandatory update runs at once, but for a payment and the step from one form to the next", async () => {
  const endPayment = openWork.begin();
  await sync(mandatory);
  endPayment();
  // The next form opens before any timer runs, and the restart has to wait for it too.
  const endReceipt = openWork.begin();
  jest.runAllTimers();
  expect(Updates.reloadAsync).not.toHaveBeenCalled();
  endReceipt();
  jest.runAllTimers();
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(1);

  // With nothing open, the restart comes without running a timer.
  await sync(mandatory);
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(2);
});

test("who asks for an update gets it at once; without one nothing is fetched", async () => {
  // This work is never ended, and `atOnce` restarts the app regardless.
  openWork.begin();
  expect(await sync({}, true)).toBe("upToDate");
  expect(Updates.fetchUpdateAsync).not.toHaveBeenCalled();
  await sync(withdrawn, true);
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(1);
});
