/*
 * Checks which addresses the page for a forgotten password may load. The native web view is
 * replaced by a mock that keeps its props, and the test calls the load handler among them
 * directly.
 */
import "@locales/i18n";
import type { WebViewProps } from "@platform/WebView.types";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import { render, waitFor } from "@testing-library/react-native";
import { ForgotPasswordContainer } from "./ForgotPasswordContainer";

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables whose names
 * begin with mock.
 */
const mockPage = jest.fn();
jest.mock("react-native-webview", () => ({
  WebView: (props: object) => {
    mockPage(props);
    return null;
  },
}));

const page = () => mockPage.mock.lastCall?.[0] as Required<WebViewProps>;
const Stack = createStackNavigator();

test("a frame inside the page may show a sign-in, the page itself may not", async () => {
  // The screen lies on top of Main and so has the focus, without which signIn does nothing.
  await render(
    <NavigationContainer initialState={{ routes: [{ name: Routes.Main }, { name: Routes.ForgotPassword }] }}>
      <Stack.Navigator>
        <Stack.Screen name={Routes.Main}>{() => null}</Stack.Screen>
        <Stack.Screen name={Routes.ForgotPassword} component={ForgotPasswordContainer as never} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await waitFor(() => expect(mockPage).toHaveBeenCalled());
  const { onShouldStartLoadWithRequest: mayLoad } = page();
  const url = "https://accounts.example/login";
  // The address contains "login" in both calls: the frame gets true, the page itself false.
  expect([false, true].map((isTopFrame) => mayLoad({ url, isTopFrame } as never))).toEqual([true, false]);
});
