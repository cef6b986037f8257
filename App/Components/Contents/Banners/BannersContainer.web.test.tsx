/*
 * Tests what a press on a banner does, from the drawn banner through the app's linking to the
 * screen that opens and the event that is recorded. Each test mounts a small navigator with the
 * real route names, so the current route tells where the press led. The second group gives banners
 * code signed by the sandbox server and checks that it is drawn, or that its place stays empty.
 * Recorded events and the replaced `window.open` are shared by the tests and emptied before each
 * one.
 */
import { RemoteProvider } from "@delivered/RemoteProvider";
import type { BannerVariant, CmsBanner } from "@domain/content";
import { records } from "@platform/records";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { linking } from "@routes/linking/linking";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import * as React from "react";
import { Text } from "react-native";
import { signedCode } from "../../../../sandbox/servers/content/signedCode.ts";
import { createWorld } from "../../../../sandbox/world.ts";
import { BannersContainer } from "./BannersContainer";

const Stack = createStackNavigator();
/**
 * Catches pages that would open outside the app, so the tests can read their addresses and no
 * window is opened.
 */
const outside = jest.spyOn(window, "open").mockReturnValue(null);

/**
 * The variant is spread after the default picture, so a test names only the fields it cares about.
 */
const bannerOf = (variant: BannerVariant): CmsBanner => ({
  id: "b1",
  name: "Otoño",
  location: "home",
  variants: [{ image: "https://tienda.test/a.png", ...variant }],
});

/**
 * Returns only once the main screen is the current route. The navigator gets ready asynchronously
 * with linking, and an earlier press would find nowhere to go.
 */
async function show(variant: BannerVariant) {
  const banners = [bannerOf(variant)];
  render(
    <RemoteProvider dependenciesMap={{ react: React, "react-native": { Text } }}>
      <NavigationContainer ref={navigationRef} linking={linking}>
        <Stack.Navigator>
          <Stack.Screen name={Routes.Main}>
            {() => <BannersContainer banners={banners} disableVirtualization />}
          </Stack.Screen>
          <Stack.Screen name={Routes.CommonWebView}>{() => null}</Stack.Screen>
          <Stack.Screen name={Routes.OrdersWebView}>{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </RemoteProvider>,
  );
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.Main));
}

beforeEach(() => {
  // Emptied in place, because the array belongs to the imported `records` and the app's code goes
  // on writing to that same one.
  records.events.length = 0;
  // Forgets the calls but keeps the null return value, which `mockReset` would drop.
  outside.mockClear();
});

// Each row holds the case's name, the banner's link, the route expected after the press and the
// addresses expected outside. The last three stay on the main screen, yet the click is recorded in
// every row.
test.each<[string, string | undefined, string, string[]]>([
  ["a web page", "https://tienda.test/a", Routes.CommonWebView, []],
  ["a screen", "com.qzv.plenora://orders", Routes.OrdersWebView, []],
  [
    "a page outside",
    "com.qzv.plenora://link?url=https://banco.test/promo",
    Routes.Main,
    ["https://banco.test/promo"],
  ],
  ["nothing without a link", undefined, Routes.Main, []],
  ["nothing for what is no link", "mailto:ayuda@tienda.test", Routes.Main, []],
])("a banner opens %s, and the press is recorded", async (_case, url, route, opened) => {
  await show({ url });
  await act(async () => void fireEvent.click(screen.getByRole("button", { name: "Otoño" })));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(route));
  expect(outside.mock.calls.map(([address]) => String(address))).toEqual(opened);
  expect(records.events).toEqual([
    {
      name: "banner_click",
      params: {
        banner_Id: "b1",
        banner_Name: "Otoño",
        interaction_name: "click banner",
        screen_name: "Inicio",
      },
    },
  ]);
});

describe("a banner with code", () => {
  // Writes a module in the form that delivered banners have, with `press` as the body of its
  // handler. It can ask only for `react` and `react-native`, and of the latter only `Text`, since
  // `show` provides no more.
  const codeThat = (press: string) => `
    define(["exports", "react", "react-native"], (exports, { createElement }, { Text }) => {
      exports.default = ({ data, onPress }) => createElement(Text, { onPress: () => ${press} }, "Código de " + data.name);
    });`;
  // Signs for "banner/b1", which matches the id that `bannerOf` gives.
  const sign = (code: string) => signedCode(createWorld("http://localhost:4780"), "banner/b1", code);
  const code = codeThat('onPress({ url: "com.qzv.plenora://orders" })');
  const signed = sign(code);

  // The second row calls `onPress` without a banner: the route stays the same, but the click is
  // still recorded.
  test.each([
    ["opens its own links", signed, Routes.OrdersWebView],
    ["may have none", sign(codeThat("onPress()")), Routes.Main],
  ])("draws itself and %s", async (_case, variant, route) => {
    await show(variant);
    // `findByText` waits, because the code is loaded after the first draw.
    const text = await screen.findByText("Código de Otoño");
    await act(async () => void fireEvent.click(text));
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(route));
    expect(records.events.map(({ name }) => name)).toEqual(["banner_click"]);
  });

  // The first row adds a single space after signing, so the text no longer matches its signature.
  // The second has code and no signature at all.
  test.each<[string, BannerVariant]>([
    ["changed", { ...signed, code: `${code} ` }],
    ["not signed", { code }],
  ])("leaves its place empty when the code is %s", async (_case, variant) => {
    jest.spyOn(console, "warn").mockReturnValue(); // the crash monitor hears of it
    await show(variant);
    // There is no event to wait for when nothing is drawn, so a short pause gives the code the
    // time in which it would have appeared. Neither an error text nor the picture may take its
    // place.
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(screen.queryByText("Código de Otoño")).toBeNull();
    expect(screen.queryByText(/Oops/)).toBeNull();
    expect(screen.queryByRole("button", { name: "Otoño" })).toBeNull();
  });

  // An empty module has nothing to draw and counts as no code, so even without a signature the
  // banner falls through to its picture.
  test("shows its picture when the code is the server's empty module", async () => {
    await show({ code: 'define([],function(){"use strict";});' });
    expect(screen.getByRole("button", { name: "Otoño" })).toBeTruthy();
  });
});
