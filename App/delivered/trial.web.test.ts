/**
 * Plays two runs of the app in turn and asks the second whether the first ended with a component
 * on trial. Each run loads its modules afresh, so only what was stored passes from one to the
 * other. The cases differ in what the first run does before it ends.
 */
type Run = typeof import("./trial") & typeof import("@platform/updates");

jest.mock("expo-updates", () => ({
  isEnabled: true,
  setExtraParamAsync: jest.fn(),
  checkForUpdateAsync: async () => ({ isAvailable: true }),
  fetchUpdateAsync: async () => ({ isNew: true }),
  reloadAsync: jest.fn(),
}));

/** The app anew, with what earlier runs have kept. */
function start() {
  let run = {};
  jest.isolateModules(() => {
    run = { ...require("./trial"), ...require("@platform/updates") };
  });
  return run as Run;
}

function turnTo(state: DocumentVisibilityState) {
  jest.spyOn(document, "visibilityState", "get").mockReturnValue(state);
  document.dispatchEvent(new Event("visibilitychange"));
}

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, { __DEV__: false });
  jest.spyOn(console, "warn").mockImplementation(() => {}); // where the browser's crash reports go
  // A case may have left the page hidden, and no trial begins in the background.
  turnTo("visible");
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

const draw = ({ beginTrial }: Run) => beginTrial("banner", "signature");

test.each<[string, boolean, (run: Run) => unknown]>([
  ["that it was drawn in", true, draw],
  ["that was left", false, (run) => [draw(run), turnTo("hidden")]],
  ["that drew it while nobody looked", false, (run) => [turnTo("hidden"), draw(run)]],
  [
    "that an update restarted",
    false,
    (run) => [draw(run), run.updates.sync({ deploymentKey: "key", atOnce: true })],
  ],
])("the end of a run %s counts against a delivered component: %s", async (_, counts, act) => {
  act(start());
  // One second is short of the 5000 ms trial, so its timer hasn't cleared the record yet.
  await jest.advanceTimersByTimeAsync(1000);
  // Moving the clock fires no timers. An hour is past the time in which the record could be
  // another page's, and within the day for which it counts.
  jest.setSystemTime(Date.now() + 3_600_000);
  expect(start().hasEndedApp("banner", "signature")).toBe(counts);
});
