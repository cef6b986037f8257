import "@locales/i18n";
import type { WebViewProps } from "@platform/WebView.types";
import { NavigationContainer } from "@react-navigation/native";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { CustomWebView } from "./CustomWebView";

const mockPage = jest.fn();
jest.mock("react-native-webview", () => ({
  WebView: (props: object) => {
    mockPage(props);
    return null;
  },
}));

const page = () => mockPage.mock.lastCall?.[0] as Required<WebViewProps>;
const answer = (statusCode: number) => () => page().onHttpError({ nativeEvent: { statusCode } } as never);

test.each([
  ["no network", () => page().onError({ nativeEvent: { code: -1009 } } as never), true],
  ["a broken server", answer(503), true],
  ["a session that has ended", answer(401), true],
  ["an address that the shop's own page explains", answer(404), false],
])("%s: is another try offered? It opens the page from its beginning", async (_, happen, isOffered) => {
  mockPage.mockClear();
  await render(
    <NavigationContainer>
      <CustomWebView urlKey="checkoutWeb" skipSessionCookie />
    </NavigationContainer>,
  );
  await waitFor(() => expect(page()).toBeDefined());
  const { source } = page();

  await act(async () => happen());
  const retry = screen.queryByRole("button");
  expect(retry !== null).toBe(isOffered);
  if (!retry) return;

  mockPage.mockClear();
  await fireEvent.press(retry);
  await waitFor(() => expect(page()?.source).toEqual(source));
});
