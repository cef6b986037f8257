import "@locales/i18n";
import { REMOTE_CONFIG_DEFAULT_VALUES } from "@config/remoteConfig";
import { clearStoredData } from "@domain/session";
import { storefrontCredential } from "@domain/webSession/storefrontCredential";
import { useHideHeaderWebviewCookie } from "@domain/webSession/useHideHeaderWebviewCookie";
import { delay } from "@lib/pure/promises";
import { records } from "@platform/records";
import { remoteConfig } from "@platform/remoteConfig";
import { webCookies } from "@platform/webCookies";
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { WebViewContainer } from "@screens/WebViewContainer/WebViewContainer";
import { ConfigurationStorageKeys, setConfigurationItem } from "@storage";
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import type { ReactElement } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { CustomWebView } from "./CustomWebView";
import { PlainWebView } from "./PlainWebView";

const SHOP = "http://localhost:4780";
const Stack = createStackNavigator();
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const inApp = (page: ReactElement) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <NavigationContainer>{page}</NavigationContainer>
  </SafeAreaProvider>
);

async function open(page: ReactElement) {
  const { container } = render(inApp(page));
  return waitFor(() => {
    const frame = container.querySelector("iframe");
    if (!frame) throw new Error("No page yet");
    return frame;
  });
}

async function openShop() {
  const sandbox = openSandbox();
  await remoteConfig.load(REMOTE_CONFIG_DEFAULT_VALUES, 0);
  await signIn(sandbox);
  sandbox.faults.forget();
  return sandbox;
}

const cookies = () => document.cookie.split("; ").map((cookie) => cookie.split("="));
const cookieNames = () => cookies().map(([name]) => name);
const knownCustomer = () => cookies().find(([name]) => name === "storefront-customer")?.[1];

test("a storefront page knows the customer who is signed in to the app", async () => {
  const { app } = await openShop();
  const frame = await open(<CustomWebView urlKey="paymentMethodsWeb" />);

  const page = await app.request(frame.src, { headers: { cookie: document.cookie } });
  const text = await page.text();
  expect(text).toContain("Agregar tarjeta");
  expect(text).not.toContain("b-header");
});

test("a carrier's page opens when the shop's session has left the web view", async () => {
  await openShop();
  await open(<CustomWebView urlKey="paymentMethodsWeb" />);
  expect(knownCustomer()).toBeDefined();
  cleanup();

  await open(<PlainWebView url="https://carrier.test/" />);
  expect(knownCustomer()).toBeUndefined();
});

test("a page has its session again when a carrier's above it has closed", async () => {
  await openShop();
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Orders">{() => <CustomWebView urlKey="ordersWeb" needsSession />}</Stack.Screen>
          <Stack.Screen name="Carrier">{() => <PlainWebView url="https://carrier.test/" />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  const page = () => document.querySelector("iframe[src*=ordenes]");
  await waitFor(() => expect(page()).not.toBeNull());
  const opened = page();

  act(() => navigation.dispatch(StackActions.push("Carrier")));
  await waitFor(() => expect(document.querySelector("iframe[src*=carrier]")).not.toBeNull());
  expect(cookieNames()).not.toContain("storefront-customer");

  act(() => navigation.goBack());
  await waitFor(() => expect(knownCustomer()).toBe("abAna0001"));
  expect(cookieNames()).toContain("hideHeader");
  expect(page()).toBe(opened);
});

test("a cookie that the cookie store refuses keeps no other out", async () => {
  await openShop();
  const { set } = webCookies;
  jest.spyOn(console, "warn").mockImplementation(); // reports are shown there too
  jest.spyOn(webCookies, "set").mockImplementation(async (url, cookie) => {
    if (cookie.name === "storefront-session") throw new Error("refused");
    await set(url, cookie);
  });
  await open(<CustomWebView urlKey="ordersWeb" />);
  jest.restoreAllMocks();

  expect(cookieNames()).toContain("storefront-customer");
});

test("a page without the session gets the app's own cookies alone", async () => {
  const { faults } = await openShop();
  await open(<CustomWebView urlKey="forgotPasswordWeb" skipSessionCookie />);

  expect(cookieNames().sort()).toEqual(["SourceClient", "hideHeader"]);
  expect(faults.requests()).toEqual([]);
});

test("a session that can't be opened is reported; a page that says nothing of the shopper opens all the same", async () => {
  const { faults } = await openShop();
  faults.add({ service: "proxy", status: 500 });
  jest.spyOn(console, "warn").mockImplementation(); // reports are shown there too
  records.errors.length = 0;

  await open(<CustomWebView urlKey="insuranceWeb" />);
  expect(records.errors).toHaveLength(1);

  render(inApp(<CustomWebView urlKey="ordersWeb" needsSession />));
  const retry = await screen.findByRole("button", { name: "Reintentar" });
  expect(records.errors).toHaveLength(2);
  faults.clear();
  fireEvent.click(retry);
  await waitFor(() => expect(document.querySelector("iframe[src*=ordenes]")).not.toBeNull());
  expect(knownCustomer()).toBe("abAna0001");
});

type Leave = (sandbox: Sandbox) => unknown;

test.each<[string, Leave, string | undefined]>([
  ["closes the page", cleanup, undefined],
  [
    "opens one for strangers",
    () => open(<CustomWebView urlKey="forgotPasswordWeb" skipSessionCookie />),
    undefined,
  ],
  ["signs out", clearStoredData, undefined],
  // In another page of the browser that ends no request here.
  ["makes room for Bruno", (sandbox) => signIn(sandbox, "bruno"), "abBruno0002"],
])("Ana %s: her session, answered late, is given to nobody else", async (_, leave, customer) => {
  const sandbox = await openShop();
  const requests = () => sandbox.faults.requests("proxy", "/sessions");
  sandbox.faults.add({ service: "proxy", only: "/sessions", delay: 300, times: 1 });
  render(inApp(<CustomWebView urlKey="ordersWeb" />));
  await waitFor(() => expect(requests()).toHaveLength(1));

  await leave(sandbox);
  await waitFor(() => expect(requests()[0]?.status).toBe(200));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(knownCustomer()).toBe(customer);
});

const HeaderlessPage = () =>
  useHideHeaderWebviewCookie(`${SHOP}/aviso`).ready && <iframe title="web" src={`${SHOP}/aviso`} />;

// No script can remove the storefront's own cookie from a browser: the next session's has to take its place.
test.each([
  ["without a session", <CustomWebView key="1" urlKey="forgotPasswordWeb" skipSessionCookie />],
  ["without anything of the app", <PlainWebView key="2" url={`${SHOP}/aviso`} />],
  ["without a header alone", <HeaderlessPage key="3" />],
])("a page %s opens only when the storefront no longer takes its reader for Ana", async (_, page) => {
  const { faults } = await openShop();
  await clearStoredData();
  faults.add({ service: "proxy", only: "/sessions", status: 500, times: 2 });
  const { container } = render(inApp(page));
  await waitFor(() => expect(faults.active()).toEqual([]));
  await act(() => delay(50));
  expect(container.querySelector("iframe")).toBeNull();
  cleanup();

  await open(page);
  expect(faults.requests("proxy", "/sessions").map(({ status }) => status)).toEqual([500, 500, 200]);
});

test("a page that asks for the app's style gets it, and the screen hears all its messages", async () => {
  await openShop();
  const heard: string[] = [];
  const frame = await open(
    <CustomWebView
      urlKey="ordersWeb"
      handleWebViewMessage={({ nativeEvent }) => heard.push(nativeEvent.data)}
    />,
  );
  const page = frame.contentWindow as Window;
  const toPage = jest.spyOn(page, "postMessage");

  for (const data of ["injectCSS", "any text"]) {
    act(() => void window.dispatchEvent(new MessageEvent("message", { data, source: page })));
  }

  expect(heard).toEqual(["injectCSS", "any text"]);
  expect(toPage).toHaveBeenCalledTimes(1);
});

function openPage(uri: string) {
  const setOptions = jest.fn();
  const params = { uri, title: "Aviso" };
  const frame = open(<WebViewContainer navigation={{ setOptions }} route={{ params }} />);
  return { frame, title: () => setOptions.mock.lastCall?.[0].title };
}

test.each([
  [`${SHOP}/aviso`, `${SHOP}/aviso`, "Aviso"],
  ["javascript:alert(1)", `${SHOP}/`, "Aviso"],
  ["https://example.com/a?b=1", "https://example.com/a?b=1", "example.com"],
  ["www.example.com/a", "https://www.example.com/a", "www.example.com"],
  ["http://localhost:4780@example.com/", "http://localhost:4780@example.com/", "example.com"],
  [`${SHOP}\\@example.com/`, `${SHOP}/@example.com/`, "Aviso"],
])("the address %p opens %p as %p, and the shop's session with its own pages alone", async (uri, ...page) => {
  const { faults } = await openShop();
  const { frame, title } = openPage(uri);

  expect([(await frame).getAttribute("src"), title()]).toEqual(page);
  const isOurs = title() === "Aviso";
  expect(faults.requests()).toHaveLength(isOurs ? 1 : 0);
  expect(cookieNames().includes("SourceClient")).toBe(isOurs);
});

test("a page that the reader goes on to has its own title, once it is there", async () => {
  await openShop();
  const { frame, title } = openPage(`${SHOP}/aviso`);
  const source = (await frame).contentWindow;
  const tell = (type: string, url: string) => {
    const message = new MessageEvent("message", { data: JSON.stringify({ type, url }), source });
    act(() => void window.dispatchEvent(message));
    return title();
  };

  expect(tell("navigation", "https://example.com/")).toBe("example.com");
  expect(tell("follow", `${SHOP}/`)).toBe("example.com");
  expect(tell("navigation", `${SHOP}/`)).toBe("Aviso");
});

test.each([
  ["staging_development", "http://dev.localhost:4780/ordenesapp", true],
  ["staging_development", "http://dev.localhost:4780.example.com/", false],
  ["staging_development", "http://dev.localhost:4781/", false],
  ["production_marvosa", process.env.EXPO_PUBLIC_STOREFRONT_PRODUCTION ?? "", false],
])("in %s the storefront's password for %p: %p", (environment, address, isGiven) => {
  setConfigurationItem(ConfigurationStorageKeys.ActiveEnvironment, environment);
  expect(Boolean(storefrontCredential(address))).toBe(isGiven);
});
