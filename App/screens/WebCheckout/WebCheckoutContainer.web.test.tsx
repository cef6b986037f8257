/*
 * Runs the checkout container in a real navigator against the sandbox and plays the part of the
 * page in its iframe. showCheckout prepares the sandbox and a guest's token, renders the app and
 * puts the checkout above the bag; openCheckout builds on it, waits for the iframe and returns the
 * functions that send messages as that page. The tests then look at what those messages leave
 * behind: the open screens, the stored basket id, whether openWork counts as paying, and the calls
 * of refreshBag.
 */
import "@locales/i18n";
import { BagContext } from "@domain/bag";
import { checkoutEvents } from "@domain/bag/checkoutEvents";
import { openWork } from "@platform/openWork";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { navigationRef } from "@routes/RootNavigation";
import { AsyncStorageKeys, getAsyncStorageItem, setAsyncStorageItem, setToken } from "@storage";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { type ComponentType, useContext } from "react";
import { Text } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import type { Fault } from "../../../sandbox/faults.ts";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { WebCheckoutContainer } from "./WebCheckoutContainer";

const SHOP = process.env.EXPO_PUBLIC_STOREFRONT_PRODUCTION ?? "";
const Stack = createStackNavigator();
/**
 * SafeAreaProvider holds back its children until it knows the insets, and jsdom has no layout to
 * measure them from.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
/**
 * Shared by all tests and laid over the context's own refreshBag in App. showCheckout clears its
 * calls, so each count starts from zero.
 */
const refreshBag = jest.fn(async () => {});

function Main() {
  return (
    <Stack.Navigator>
      <Stack.Screen name="Bag">{() => <Text>bag</Text>}</Stack.Screen>
      <Stack.Screen name="WebCheckout" component={WebCheckoutContainer as ComponentType} />
    </Stack.Navigator>
  );
}

function App() {
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <BagContext value={{ ...useContext(BagContext), refreshBag }}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name="Main" component={Main} />
            <Stack.Screen name="Orders">{() => <Text>orders</Text>}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </BagContext>
    </SafeAreaProvider>
  );
}

/** Opens the checkout above the bag. */
async function showCheckout(fault?: Fault) {
  const { world, faults } = openSandbox();
  // Added before the app renders, so that the fault already meets the first request of the
  // checkout.
  if (fault) faults.add(fault);
  await setToken(world.sessions.openGuest("guest-1").token);
  refreshBag.mockClear();
  jest.spyOn(console, "error").mockImplementation(); // jsdom's frames can't go back from a refused page
  render(<App />);
  // The navigation ref can't take a new state before its container is ready.
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  const route = { name: "WebCheckout" };
  // The nested state puts Bag beneath the checkout, so going back has a screen to land on.
  act(() =>
    navigationRef.resetRoot({ routes: [{ name: "Main", state: { routes: [{ name: "Bag" }, route] } }] }),
  );
  return faults;
}

/** `visit` is the page that goes to an address. */
async function openCheckout() {
  await showCheckout();
  // waitFor tries again as long as the callback throws, so this lasts until the checkout has
  // rendered its iframe.
  const source = await waitFor(() => {
    const frame = document.querySelector("iframe")?.contentWindow;
    if (!frame) throw new Error("No page yet");
    return frame;
  });
  const tell = (message: object) =>
    act(async () => {
      // The event names the iframe's window as its source and carries JSON text, like a message
      // posted from the page itself.
      window.dispatchEvent(new MessageEvent("message", { source, data: JSON.stringify(message) }));
    });
  const visit = (url: string) => tell({ type: "navigation", url });
  await visit(`${SHOP}/on/demandware.store/Checkout-Begin`);
  return { tell, visit };
}

/**
 * Flattens the nested state, each navigator's screen before those inside it: Main holding Bag and
 * WebCheckout, followed by Orders, gives Main, Bag, WebCheckout, Orders. A navigator without state
 * yet adds nothing.
 */
const openScreens = () => {
  const names = (state: ReturnType<typeof navigationRef.getRootState> | undefined): unknown[] =>
    state?.routes.flatMap((route) => [route.name, ...names(route.state as typeof state)]) ?? [];
  return names(navigationRef.getRootState());
};

// Both addresses ending in "ordenes" have the same path, yet only the shop's closes the checkout
// and opens Orders: the host has to match too. A page of the shop without a screen of its own here
// stays in the checkout.
test.each([
  ["the shop's home", `${SHOP}/`, ["Main", "Bag"]],
  ["the shop's orders", `${SHOP}/ordenes`, ["Main", "Bag", "Orders"]],
  ["another site's orders", "https://bank.example/ordenes", ["Main", "Bag", "WebCheckout"]],
  ["another page of the shop", `${SHOP}/terminos`, ["Main", "Bag", "WebCheckout"]],
])("a link of the checkout to %s", async (_, url, screens) => {
  const { visit } = await openCheckout();
  await visit(url);
  await waitFor(() => expect(openScreens()).toEqual(screens));
});

test("paying ends and the bag is done with, once for each order, when the shop confirms it", async () => {
  const { visit } = await openCheckout();
  // Stored after the checkout has opened, so its absence at the end can only come from the
  // confirmation.
  setAsyncStorageItem(AsyncStorageKeys.basketId, "ordered");

  // The path looks like a confirmation but the host is another's, so the basket must stay and
  // paying must go on.
  await visit("https://bank.example/confirmar");
  expect(refreshBag).not.toHaveBeenCalled();
  expect(getAsyncStorageItem(AsyncStorageKeys.basketId)).toBe("ordered");

  expect(openWork.isPaying()).toBe(true);

  await visit(`${SHOP}/pedido/confirmar/1`);
  expect(openWork.isPaying()).toBe(false);
  // Pages may be told more than once: the same address again is still the same order and must not
  // refresh the bag a second time.
  await visit(`${SHOP}/pedido/confirmar/1`);
  await waitFor(() => expect(refreshBag).toHaveBeenCalledTimes(1));
  expect(getAsyncStorageItem(AsyncStorageKeys.basketId)).toBeNull();
});

test("nobody pays while the shop's session can't be opened: links lead on, and another try opens the checkout", async () => {
  jest.spyOn(console, "warn").mockImplementation(); // reports are shown there too
  const faults = await showCheckout({ service: "proxy", only: "/sessions", status: 500 });
  await waitFor(() => expect(openWork.isPaying()).toBe(false));

  // The fault has to go before the click, or the new try would meet the same 500.
  faults.clear();
  fireEvent.click(screen.getByRole("button", { name: "Reintentar" }));
  await waitFor(() => expect(document.querySelector("iframe")).not.toBeNull());
  expect(openWork.isPaying()).toBe(true);
});

test("whoever leaves while the confirmation loads has ordered, also when the shop can't be asked", async () => {
  const { tell } = await openCheckout();
  setAsyncStorageItem(AsyncStorageKeys.basketId, "ordered");

  // No navigation message follows, so the confirmation is still on its way when the shopper goes
  // back. The stored basket id must be cleared all the same.
  await tell({ type: "follow", url: `${SHOP}/pedido/confirmar/1` });
  act(() => navigationRef.goBack());

  await waitFor(() => expect(getAsyncStorageItem(AsyncStorageKeys.basketId)).toBeNull());
});

test("an error of the checkout leads back to the bag, which hears its text", async () => {
  const hear = jest.fn();
  // Listens before the message is sent, since the event is told while the checkout is closing. The
  // listener is removed at the end so that it doesn't outlive the test.
  const stopListening = checkoutEvents.on("refused", hear);
  const { tell } = await openCheckout();

  await tell({ checkoutErrorMessage: "Sin existencias" });

  await waitFor(() => expect(openScreens()).toEqual(["Main", "Bag"]));
  expect(hear).toHaveBeenCalledWith("Sin existencias");
  stopListening();
});
