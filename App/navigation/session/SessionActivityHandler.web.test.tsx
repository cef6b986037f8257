/*
 * Runs the card session in a browser rendering with real navigators, storage and alerts, against a
 * sandbox in place of the server and a clock that the tests move by hand. Each test opens a stack
 * of routes, lets time pass between touches and navigation, and then looks at the warning, the
 * cover, the stored sign-in and the routes that are left. Unless a test configures it otherwise,
 * the session warns after one idle minute and ends after five. The setup must sign in and write
 * the end of the session before it swaps the clock.
 */
import "../../../scripts/jest/spanish";
import { DomainProvider } from "@domain/DomainProvider";
import { queryClient } from "@domain/queryClient";
import { AlertHost } from "@platform/alert";
import { CommonActions, NavigationContainer, StackActions } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { beginCardSignIn, isSignedInToCard } from "@routes/session/cardSignIn";
import {
  SessionActivityContextProvider,
  useSessionActivityEmitter,
  useSessionActivityTimeoutRef,
} from "@routes/session/SessionActivityContext";
import {
  AsyncStorageKeys,
  getAsyncStorageItemBoolean,
  removeAsyncStorageItem,
  setAsyncStorageItem,
} from "@storage";
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { PlaceholderScreen } from "../../../scripts/jest/PlaceholderScreen";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { SessionActivityHandler } from "./SessionActivityHandler";

/**
 * Two stacks, one inside the other: the whole card section is the single route `Credit` of the
 * outer one, so a test can leave the section as well as move within it.
 */
const Root = createStackNavigator();
const Card = createStackNavigator();

/**
 * Without animations no transition has to run out on the fake clock before a screen is gone.
 * `Resume` is the first screen and thus the one that `Credit` opens with.
 */
const CardSection = () => (
  <Card.Navigator screenOptions={{ animation: "none" }}>
    <Card.Screen name={Routes.Resume} component={PlaceholderScreen} />
    <Card.Screen name={Routes.CardMovements} component={PlaceholderScreen} />
    <Card.Screen name={Routes.CreditPaymentWebView} component={PlaceholderScreen} />
    <Card.Screen name={Routes.CreditPaymentsConfirmationSuccess} component={PlaceholderScreen} />
  </Card.Navigator>
);

/**
 * Set anew whenever `Elsewhere` renders. `isRunning` reads the ref when it is called, so it is up
 * to date even though a change of a ref causes no render.
 */
let session: { emit: ReturnType<typeof useSessionActivityEmitter>["emit"]; isRunning: () => boolean };

function Elsewhere() {
  const { emit } = useSessionActivityEmitter();
  const timeoutRef = useSessionActivityTimeoutRef();
  session = { emit, isRunning: () => !!timeoutRef.current };
  return null;
}

const MINUTE = 60_000;
const SECOND = 1000;
const warning = () => screen.queryByText("Su sesión está a punto de expirar.");
const isSignedIn = () => getAsyncStorageItemBoolean(AsyncStorageKeys.creditLoggedIn);
/**
 * Only the names of the outer stack: with card movements open it still says `Credit`. For the
 * inner screen the tests ask `getCurrentRoute`.
 */
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/** Lies over a card screen that must not be seen. */
const cover = () => screen.queryByTestId("card-sign-in-cover");
/**
 * `getByRole` throws when there is no such button, so a press also proves that its alert is
 * showing.
 */
const press = (name: string) => act(() => fireEvent.click(screen.getByRole("button", { name })));
/**
 * The mouse goes down on the first element with text and the event travels up to the handler's
 * view, which notes it without taking the gesture from the screen.
 */
const touch = () => act(() => fireEvent.mouseDown(screen.getAllByText(/./)[0] as HTMLElement));
async function go(action: Parameters<typeof navigationRef.dispatch>[0]) {
  act(() => navigationRef.dispatch(action));
  await wait(100);
}
const replace = (name: string) => {
  // Without a target the innermost focused stack would take the action, and the card stack knows
  // no `Main`. With the key of the root state, the outer stack replaces its own focused route.
  const target = navigationRef.getRootState()?.key;
  return go({ ...StackActions.replace(name), target });
};

/** In small steps at the end: React draws only between them. */
async function wait(milliseconds: number) {
  // The extra steps add 3 ms to each wait, so `wait(SECOND)` moves the clock by 1003 ms. The tests
  // check a second before and at a limit, which leaves room for this drift.
  for (const step of [milliseconds, 1, 1, 1]) await act(() => jest.advanceTimersByTimeAsync(step));
}

/**
 * The last name is the focused route and those before it lie below. The alerts stand outside the
 * handler, so the cover's `aria-hidden` doesn't hide their buttons from `press`.
 */
async function open(...names: string[]) {
  render(
    <DomainProvider>
      <SessionActivityContextProvider>
        <SessionActivityHandler>
          <NavigationContainer ref={navigationRef} initialState={{ routes: names.map((name) => ({ name })) }}>
            <Root.Navigator screenOptions={{ animation: "none" }}>
              <Root.Screen name={Routes.Main} component={PlaceholderScreen} />
              <Root.Screen name={Routes.Credit} component={CardSection} />
              <Root.Screen name={Routes.LoginContainer} component={PlaceholderScreen} />
              <Root.Screen name={Routes.Benefits} component={PlaceholderScreen} />
              <Root.Screen name={Routes.PDFPreview} component={PlaceholderScreen} />
              <Root.Screen name={Routes.PDP} component={PlaceholderScreen} />
            </Root.Navigator>
          </NavigationContainer>
        </SessionActivityHandler>
        <Elsewhere />
      </SessionActivityContextProvider>
      <AlertHost />
    </DomainProvider>,
  );
  await wait(100);
}

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = openSandbox();
  await signIn(sandbox);
  setAsyncStorageItem(AsyncStorageKeys.creditLoggedIn, true);
  setAsyncStorageItem(AsyncStorageKeys.creditLoggedInUntil, Date.now() + 300_000);
  // Comes last because signing in runs on real timers. The fake clock starts from the real time,
  // so the end stored above is still about five minutes ahead.
  jest.useFakeTimers();
});
afterEach(() => {
  // Unmounts while the fake timers are still in place, before the query cache is emptied and the
  // real clock returns for the next sign-in.
  cleanup();
  queryClient.clear();
  jest.useRealTimers();
});

test("without touches it warns after a minute and ends after five, with no card screen left below", async () => {
  await open(Routes.Main, Routes.Credit);
  await wait(59 * SECOND);
  expect(warning()).toBeNull();
  await wait(SECOND);
  expect(warning()).toBeTruthy();

  await wait(4 * MINUTE);
  expect(isSignedIn()).toBe(false);
  expect(cover()).toBeTruthy();
  await wait(600);
  expect(routes()).toEqual([Routes.Main, Routes.LoginContainer]);

  // The warning is still open when the session ends, and the notice with "OK" comes as well. Once
  // both are answered, no further alert may follow.
  press("Sí");
  press("OK");
  expect(screen.queryByRole("button")).toBeNull();
});

test("touches and a yes keep it going, a no ends it", async () => {
  await open(Routes.Credit);
  // Forty touches, ten seconds apart, cover 400 seconds: longer than the 300 after which an idle
  // session ends.
  for (let second = 0; second < 400; second += 10) {
    touch();
    await wait(10 * SECOND);
  }
  await wait(51 * SECOND);
  touch();
  await wait(10 * SECOND);
  expect(warning()).toBeNull();

  await wait(MINUTE);
  press("Sí");
  // The yes counts as a fresh start: nothing for 59 seconds, then the next warning, which the "No"
  // below relies on.
  await wait(59 * SECOND);
  expect(warning()).toBeNull();
  await wait(SECOND);
  press("No");
  await wait(600);
  expect(routes()).toEqual([Routes.LoginContainer]);
  expect(session.isRunning()).toBe(false);
});

// The last two columns are seconds since the card section was entered. The warning comes at the
// length minus the lead: 120 - 30 = 90. The text "120" is ignored in favour of the usual 300,
// hence 300 - 200 = 100. 60 - 90 would be -30 and becomes 0.
test.each([
  ["as configured", { timeoutSeconds: 120, timeoutWarningSeconds: 30 }, 90, 120],
  ["with what is no number left out", { timeoutSeconds: "120", timeoutWarningSeconds: 200 }, 100, 300],
  ["after hours", { timeoutSeconds: 7200, timeoutWarningSeconds: 60 }, 7140, 7200],
  ["no earlier than at the start", { timeoutSeconds: 60, timeoutWarningSeconds: 90 }, 0, 60],
])("it warns and ends %s", async (_rule, contentSlot, warnsAfter, endsAfter) => {
  sandbox.world.screens.set("CreditSessionDuration", { contentSlot });
  await open(Routes.Main);
  await replace(Routes.Credit);
  // With a warning at 0 there is no second before it to check.
  if (warnsAfter) {
    await wait((warnsAfter - 1) * SECOND);
    expect(warning()).toBeNull();
    await wait(SECOND);
  }
  expect(warning()).toBeTruthy();
  await wait((endsAfter - warnsAfter - 1) * SECOND);
  expect(isSignedIn()).toBe(true);
  await wait(SECOND);
  expect(isSignedIn()).toBe(false);
  press("Sí");
  press("OK");
});

test("a warning lead longer than the session doesn't warn after every touch", async () => {
  const contentSlot = { timeoutSeconds: 60, timeoutWarningSeconds: 90 };
  sandbox.world.screens.set("CreditSessionDuration", { contentSlot });
  await open(Routes.Main);
  await replace(Routes.Credit);
  // The lead of 90 seconds exceeds the 60 of the session, so the warning is there at once. After
  // it is answered, a touch must not bring it straight back.
  press("Sí");
  touch();
  await wait(10 * SECOND);
  expect(warning()).toBeNull();
});

test("a device that has slept past the end shows no balance when it wakes", async () => {
  await open(Routes.Credit);
  // Makes sure there is a heading to lose; otherwise the check for none below would prove nothing.
  expect(screen.getAllByRole("heading")).not.toHaveLength(0);
  jest.setSystemTime(Date.now() + 10 * MINUTE); // its timers stood still
  act(() => void document.dispatchEvent(new Event("visibilitychange")));
  expect(cover()).toBeTruthy();
  expect(screen.queryAllByRole("heading")).toHaveLength(0); // nor reads one aloud
  await wait(600);
  expect(routes()).toEqual([Routes.LoginContainer]);
});

test("while shopping nothing warns, by whatever road the card section was left", async () => {
  await open(Routes.Credit);
  touch();
  await replace(Routes.Main);
  expect(session.isRunning()).toBe(false);
  await wait(10 * MINUTE);
  expect(warning()).toBeNull();
  expect(routes()).toEqual([Routes.Main]);
});

test("a product above the card is shopping, too: nothing warns, and its touches don't keep the card open", async () => {
  await open(Routes.Credit);
  await go(CommonActions.navigate(Routes.PDP));
  await wait(4 * MINUTE);
  expect([warning(), session.isRunning()]).toEqual([null, false]);
  // Four minutes in. Had this touch counted for the card, the session would outlast the next
  // minute and going back would show no cover.
  touch();
  await wait(MINUTE);
  await go(CommonActions.goBack());
  expect(cover()).toBeTruthy();
  await wait(SECOND);
  expect(routes()).toEqual([Routes.LoginContainer]);
});

test.each([
  ["the way back", CommonActions.goBack()],
  ["a statement", CommonActions.navigate(Routes.PDFPreview)],
  ["another tab or a link", CommonActions.navigate(Routes.Credit, { screen: Routes.Resume })],
])(
  "card screens that take time to read stay, but %s leads from them to the sign-in",
  async (_way, action) => {
    await open(Routes.Credit);
    await go(CommonActions.navigate(Routes.CardMovements));
    await wait(50 * SECOND);
    touch();
    await wait(5 * MINUTE);
    // The touch at 50 seconds counted: without it the session would have ended 50 seconds ago. The
    // end comes within the next three seconds, and both alerts are then open.
    expect(isSignedInToCard()).toBe(true);

    await wait(3 * SECOND);
    press("Sí");
    press("OK");
    touch(); // as every finger on "back" does
    await wait(3 * SECOND);
    expect([navigationRef.getCurrentRoute()?.name, cover()]).toEqual([Routes.CardMovements, null]);
    await go(action);
    expect(cover()).toBeTruthy();
    await wait(SECOND);
    expect(routes()).toEqual([Routes.LoginContainer]);
  },
);

test("a card that is looked at in another page of the browser stays open in this one", async () => {
  await open(Routes.Credit);
  await wait(50 * SECOND);
  // Stands for the other page, which shares the storage. The end moves to 50 + 300 = 350 seconds,
  // so the warning is due at 110 instead of 60.
  setAsyncStorageItem(AsyncStorageKeys.creditLoggedInUntil, Date.now() + 5 * MINUTE);
  await wait(59 * SECOND);
  expect(warning()).toBeNull();
  await wait(SECOND);
  press("No");
  expect(cover()).toBeTruthy();
});

// An end further ahead than five minutes is accepted at 16 minutes but not at a day, so a wrong
// clock can't keep the card open at will.
test.each([
  ["in four minutes", 4, true],
  ["a minute later than after a payment, by a clock that was just put right", 16, true],
  ["tomorrow, by a clock that was a day fast", 24 * 60, false],
  ["a minute ago", -1, false],
])("a session that ends %s", async (_when, minutes, isOpen) => {
  setAsyncStorageItem(AsyncStorageKeys.creditLoggedInUntil, Date.now() + minutes * MINUTE);
  await open(Routes.Credit);
  expect(!cover()).toBe(isOpen);
});

test("nothing comes between a holder and their bank, and after a payment the session begins afresh", async () => {
  await open(Routes.Credit);
  await wait(50 * SECOND);
  touch();
  await go(CommonActions.navigate(Routes.CreditPaymentWebView));
  await wait(10 * MINUTE);
  expect(warning()).toBeNull();

  // Ten minutes at the bank exceed the usual five, yet the way back finds the card open and a full
  // minute until the warning.
  await go(CommonActions.goBack());
  await wait(59 * SECOND);
  expect([warning(), cover()]).toEqual([null, null]);
  await wait(SECOND);
  press("Sí");
  expect(routes()).toEqual([Routes.Credit]);
});

test("who finds the bank's question half an hour later and goes back must sign in", async () => {
  await open(Routes.Credit);
  await go(CommonActions.navigate(Routes.CreditPaymentWebView));
  await wait(14 * MINUTE);
  touch();
  await wait(30 * MINUTE);
  expect(cover()).toBeNull();
  // 44 minutes have passed. This touch comes before the screen changes and must not renew a
  // session that is already over.
  touch(); // as every finger on "back" does
  await go(CommonActions.goBack());
  expect(cover()).toBeTruthy();
  await wait(SECOND);
  expect(routes()).toEqual([Routes.LoginContainer]);
});

test("a guest reads the open card pages without a session", async () => {
  setAsyncStorageItem(AsyncStorageKeys.isGuest, true);
  await open(Routes.LoginContainer, Routes.Benefits);
  touch();
  await wait(10 * MINUTE);
  expect(warning()).toBeNull();
  expect(routes()).toEqual([Routes.LoginContainer, Routes.Benefits]);
});

// The setup has stored a card sign-in, so the first case shows that being a guest outweighs it.
test.each([
  ["a guest", () => setAsyncStorageItem(AsyncStorageKeys.isGuest, true)],
  ["a customer without the card sign-in", () => setAsyncStorageItem(AsyncStorageKeys.creditLoggedIn, false)],
])("%s sees the sign-in in place of a card screen", async (_who, prepare) => {
  prepare();
  await open(Routes.Main);
  await replace(Routes.Credit);
  expect(cover()).toBeTruthy();
  await wait(600);
  expect(routes()).toEqual([Routes.LoginContainer]);
  expect(cover()).toBeNull();
});

// The last column is the outer stack afterwards. The sign-in replaces `Credit` and a statement
// above it, whereas a payment, its receipt and the benefits stay open.
test.each([
  ["movements", Routes.CardMovements, [Routes.Main, Routes.LoginContainer]],
  ["a statement", Routes.PDFPreview, [Routes.Main, Routes.LoginContainer]],
  ["a payment", Routes.CreditPaymentWebView, [Routes.Main, Routes.Credit]],
  ["its receipt", Routes.CreditPaymentsConfirmationSuccess, [Routes.Main, Routes.Credit]],
  ["what everybody may read", Routes.Benefits, [Routes.Main, Routes.Credit, Routes.Benefits]],
])("a shop session that ends over %s: what is left open", async (_what, name, left) => {
  await open(Routes.Main, Routes.Credit);
  await go(CommonActions.navigate(name));
  act(() => setAsyncStorageItem(AsyncStorageKeys.isGuest, true));
  await wait(SECOND);
  expect(routes()).toEqual(left);
});

test("the card sign-in lasts as long outside the card section as inside, and a new one starts afresh", async () => {
  await open(Routes.Credit);
  await replace(Routes.Main);
  await wait(4 * MINUTE);
  await replace(Routes.Credit);
  expect(cover()).toBeNull();

  await replace(Routes.Main);
  await wait(5 * MINUTE);
  expect(isSignedInToCard()).toBe(false);
  // Neither this touch while shopping nor the later one at the sign-in revives a session that has
  // ended; only `beginCardSignIn` does.
  touch();
  await replace(Routes.Credit);
  expect(cover()).toBeTruthy();
  await wait(3 * SECOND);
  expect(routes()).toEqual([Routes.LoginContainer]);
  touch();
  await wait(3 * SECOND);
  expect(isSignedInToCard()).toBe(false);

  act(beginCardSignIn);
  await replace(Routes.Credit);
  await wait(SECOND);
  expect(routes()).toEqual([Routes.Credit]);
  expect(cover()).toBeNull();
});

test("a sign-in made while shopping opens the card section no longer than one made at its door", async () => {
  // The flag of the card sign-in is still stored, but without an end time it doesn't count as
  // signed in.
  removeAsyncStorageItem(AsyncStorageKeys.creditLoggedInUntil);
  await open(Routes.Main);
  expect(isSignedInToCard()).toBe(false);

  act(beginCardSignIn);
  await wait(4 * MINUTE);
  expect(isSignedInToCard()).toBe(true);
  await wait(MINUTE);
  await replace(Routes.Credit);
  expect(cover()).toBeTruthy();
});

test("a sign-out in the card section stops the session and leads to its sign-in", async () => {
  await open(Routes.Credit);
  // Sent from outside the handler through the shared context. It ends the shop session too, as the
  // guest flag below shows.
  act(() => session.emit("stopTimerAndLogout"));
  await wait(SECOND);
  expect(session.isRunning()).toBe(false);
  expect(getAsyncStorageItemBoolean(AsyncStorageKeys.isGuest)).toBe(true);
  expect(routes()).toEqual([Routes.LoginContainer]);
});
