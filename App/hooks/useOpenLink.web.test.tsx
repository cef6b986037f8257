/*
 * Sends links of each kind through the hook inside a real navigation container, and checks where
 * they end up: in the mocked window.open or as the route in front. The container uses the app's
 * own linking, so that a path leads to a screen as it does in the app.
 */
import { NavigationContainer, useNavigation } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { linking } from "@routes/linking/linking";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { render, waitFor } from "@testing-library/react";
import { useOpenLink } from "./useOpenLink";

const Stack = createStackNavigator();
const outside = jest.spyOn(window, "open").mockReturnValue(null);
/**
 * Set by each render of Content, so that the test can call the hook's function from outside a
 * component.
 */
let openLink: (link: string) => Promise<void>;

function Content() {
  openLink = useOpenLink(useNavigation());
  return null;
}

const inFront = () => navigationRef.getCurrentRoute();

test("content opens web pages and the app's own links inside, all else outside", async () => {
  render(
    <NavigationContainer ref={navigationRef} linking={linking}>
      <Stack.Navigator>
        <Stack.Screen name={Routes.Main} component={Content} />
        <Stack.Screen name={Routes.CommonWebView} component={Content} />
        <Stack.Screen name={Routes.OrdersWebView} component={Content} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await waitFor(() => expect(inFront()?.name).toBe(Routes.Main));

  // The first two have no scheme, so they can't be parsed as URLs and are dropped. The last one
  // holds a web address, but only the start of a link decides.
  for (const link of [
    "/plp/1",
    "bag",
    "mailto:ayuda@tienda.test",
    "whatsapp://send?text=https://tienda.test",
  ]) {
    await openLink(link);
  }
  expect(outside.mock.calls.map(([url]) => String(url))).toEqual([
    "mailto:ayuda@tienda.test",
    "whatsapp://send?text=https://tienda.test",
  ]);
  expect(inFront()?.name).toBe(Routes.Main);

  await openLink("com.qzv.plenora:orders");
  // The route in front changes only after the navigation has rendered, hence the wait.
  await waitFor(() => expect(inFront()?.name).toBe(Routes.OrdersWebView));
  await openLink("https://tienda.test/a");
  await waitFor(() => expect(inFront()).toMatchObject({ params: { uri: "https://tienda.test/a" } }));
});
