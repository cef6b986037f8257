/*
 * Mounts the remote page in a real navigator, with the native web view replaced by a recorder of
 * its props. The tests call those props as the web view would, then look at which screens are left
 * and which addresses were handed to the system. Content comes from the sandbox, which can also be
 * told to fail.
 */
import "@locales/i18n";
import { queryClient } from "@domain/queryClient";
import type { WebViewProps } from "@platform/WebView.types";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { linking } from "@routes/linking/linking";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { Linking } from "react-native";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { RemoteWebViewContainer } from "./RemoteWebViewContainer";

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables whose names
 * begin with "mock". It is called only on rendering, when it has been initialised.
 */
const mockPage = jest.fn();
jest.mock("react-native-webview", () => ({
  WebView: (props: object) => {
    mockPage(props);
    return null;
  },
}));

const SHOP = process.env.EXPO_PUBLIC_STOREFRONT_PRODUCTION ?? "";
const { Main, RemoteWebView, CommonWebView, OrdersWebView } = Routes;
const Stack = createStackNavigator();
const Nothing = () => null;
/**
 * Keeps addresses from really being opened, and returns a promise because the caller chains
 * `catch` on it.
 */
const outside = jest.spyOn(Linking, "openURL").mockResolvedValue();

let sandbox: Sandbox;
/**
 * Props of the latest render, so handlers are current ones. Undefined until the page has loaded,
 * which is why the tests wait for it first.
 */
const page = () => mockPage.mock.lastCall?.[0] as Required<WebViewProps>;
const screens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/**
 * Starts with the page on top of Main, so that going back has somewhere to land. The other screens
 * are empty, since only their names in the stack matter.
 */
async function open(slug: string) {
  const routes = [{ name: Main }, { name: RemoteWebView, params: { slug } }];
  await render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigationRef} linking={linking} initialState={{ routes }}>
        <Stack.Navigator screenOptions={{ animation: "none" }}>
          <Stack.Screen name={Main} component={Nothing} />
          <Stack.Screen name={RemoteWebView} component={RemoteWebViewContainer as ComponentType} />
          <Stack.Screen name={CommonWebView} component={Nothing} />
          <Stack.Screen name={OrdersWebView} component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
}

// Without clearing the recorder, `page()` could return the props of the test before.
beforeEach(() => {
  sandbox = openSandbox();
  mockPage.mockClear();
  outside.mockClear();
});

/**
 * Returns the handler's answer: true lets the web view load the address itself.
 */
const request = (url: string) => page().onShouldStartLoadWithRequest({ url, isTopFrame: true } as never);
/** A mere path doesn't get out of the page as a request. */
const message = (data: string) => page().onMessage({ nativeEvent: { data } } as never);

// Each row gives the link, the screens left, the addresses opened outside and how the link is
// reported. The address that merely begins like the shop's belongs to another host and must go
// outside. A full link to a screen takes this page's place, whereas the bare "/ordenes" opens
// above it.
test.each([
  ["tel:5555550100", [Main, RemoteWebView], ["tel:5555550100"], request],
  ["https://otra.test/a", [Main, RemoteWebView], ["https://otra.test/a"], request],
  ["//otra.test/b", [Main, RemoteWebView], ["https://otra.test/b"], message],
  [`${SHOP}.otra.test/a`, [Main, RemoteWebView], [`${SHOP}.otra.test/a`], request],
  [`${SHOP}/promociones-bancarias.html`, [Main, CommonWebView], [], request],
  ["com.qzv.plenora:orders", [Main, OrdersWebView], [], request],
  ["/ordenes", [Main, RemoteWebView, OrdersWebView], [], message],
])("a link to %p leaves %p and opens %p outside", async (url, names, opened, follow) => {
  await open("privacy");
  await waitFor(() => expect(page()).toBeDefined());

  // A link must not load inside the page. Messages have no such answer to give, so the check is
  // for "not true" rather than for false.
  await act(async () => expect(follow(url)).not.toBe(true));
  // Repeated for links that open a screen: the page has lost focus by then, so the second tap must
  // not add another screen or go back twice.
  if (!opened.length) await act(async () => follow(url)); // a hasty second tap

  expect(screens()).toEqual(names);
  expect(outside.mock.calls.flat()).toEqual(opened);
});

test("the page itself and its places load", async () => {
  await open("privacy");
  await waitFor(() => expect(page()).toBeDefined());
  // The page is given as text and so lives at about:blank; an anchor within it must load too.
  expect(["about:blank", "about:blank#derechos"].map(request)).toEqual([true, true]);
});

test("a page that lives elsewhere opens there and leaves nothing behind", async () => {
  await open("bank-promotions");
  await waitFor(() =>
    expect(outside).toHaveBeenCalledWith(expect.stringContaining("/promociones-bancarias")),
  );
  // The page itself is gone, so returning to the app shows Main and not an endless loader.
  expect(screens()).toEqual([Main]);
});

test("a failure offers another try; a page that nobody wrote says so", async () => {
  // Fails once, so the retry gets a real answer: there is no such page. The two cases must look
  // different, as only the first is worth another try.
  sandbox.faults.add({ service: "content", status: 500, times: 1 });
  await open("nothing");
  await fireEvent.press(await screen.findByRole("button", { name: "Reintentar" }));
  await screen.findByText("Page Not Found");
});
