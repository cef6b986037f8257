/*
 * Runs the watcher beside a real navigation container, with a bag stack nested in a root stack,
 * and checks when a waiting update may go ahead. Both tests begin with openCheckout, then take the
 * checkout away in different ways.
 */
import { openWork } from "@platform/openWork";
import { NavigationContainer, StackActions } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { act, render } from "@testing-library/react";
import { PlaceholderScreen } from "../../../scripts/jest/PlaceholderScreen";
import { OpenWorkWatcher } from "./OpenWorkWatcher";

const Root = createStackNavigator();
const Bag = createStackNavigator();

const BagStack = () => (
  <Bag.Navigator screenOptions={{ animation: "none" }}>
    <Bag.Screen name={Routes.Bag} component={PlaceholderScreen} />
    <Bag.Screen name={Routes.WebCheckout} component={PlaceholderScreen} />
  </Bag.Navigator>
);

const update = jest.fn();
/**
 * The async form also lets promises settle between timers, and act applies the renders that
 * follow.
 */
const pass = () => act(() => jest.advanceTimersByTimeAsync(5000));

async function openCheckout() {
  const view = render(
    <>
      <NavigationContainer ref={navigationRef}>
        <Root.Navigator screenOptions={{ animation: "none" }}>
          <Root.Screen name={Routes.BagNavigation} component={BagStack} />
          <Root.Screen name={Routes.PDP} component={PlaceholderScreen} />
        </Root.Navigator>
      </NavigationContainer>
      <OpenWorkWatcher />
    </>,
  );
  await pass();
  expect(openWork.isOpen()).toBe(false);
  // The root stack has no such screen: the bag's stack, which is in front, takes the push, so the
  // work lies one level down in the state.
  act(() => navigationRef.dispatch(StackActions.push(Routes.WebCheckout)));
  await pass();
  // Registered only now that the checkout is open; before, there would have been nothing to wait
  // for.
  openWork.whenDone(update);
  return view;
}

beforeEach(() => {
  jest.useFakeTimers();
  update.mockClear();
});
afterEach(() => jest.useRealTimers());

test("an update waits for a checkout, also below another screen, until it is left", async () => {
  await openCheckout();
  // The bag's stack doesn't know this screen, so the push goes up to the root and covers the whole
  // bag, checkout included.
  act(() => navigationRef.dispatch(StackActions.push(Routes.PDP)));
  await pass();
  expect(update).not.toHaveBeenCalled();

  // The new state has no bag route at all, so the search for open work finds nothing.
  act(() => navigationRef.resetRoot({ routes: [{ name: Routes.PDP }] })); // as the end of a session does
  await pass();
  expect(update).toHaveBeenCalledTimes(1);
});

test("an error that takes the screens away leaves nothing for the update to wait for", async () => {
  const { unmount } = await openCheckout();
  expect(update).not.toHaveBeenCalled();
  // The navigation state isn't changed first: it is the cleanup of the watcher's effect that ends
  // the work.
  unmount();
  await pass();
  expect(update).toHaveBeenCalledTimes(1);
});
