/*
 * Mocks the native web view with a component that keeps its props, so that the tests can call the
 * handlers as the system would. They cover which requests load, which go to other apps or to
 * `onLinkPress`, what happens when the system ends a page, and how loading is told.
 */
import { act, render } from "@testing-library/react-native";
import { Linking } from "react-native";
import { WebView } from "./WebView";
import type { WebViewProps } from "./WebView.types";

const mockPage = jest.fn();
const mockBegin = jest.fn();
jest.mock("react-native-webview", () => {
  const { useEffect } = jest.requireActual("react");
  return {
    WebView: (props: object) => {
      mockPage(props);
      // Runs on mount only, so its count tells how often a new key has made the page anew.
      useEffect(() => mockBegin(), []);
      return null;
    },
  };
});
beforeEach(() => mockBegin.mockClear());

/**
 * Nothing opens unless a test says otherwise, so each attempt moves on to the next address, if
 * there is one.
 */
const outside = jest.spyOn(Linking, "openURL").mockRejectedValue(new Error("No such app"));
const page = () => mockPage.mock.lastCall?.[0] as Required<WebViewProps>;
const request = (url: string, isTopFrame?: boolean) =>
  page().onShouldStartLoadWithRequest({ url, isTopFrame } as never);

test.each([
  ["https://tienda.test/", true, true, []],
  ["about:srcdoc", true, false, []],
  ["blob:https://banco.test/1", true, false, []],
  ["data:text/html,x", true, false, []],
  ["whatsapp://send?text=https://tienda.test", false, false, ["whatsapp://send?text=https://tienda.test"]],
])("%s loads in a frame: %p; as the whole page: %p; opens outside: %p", async (url, frame, whole, apps) => {
  await render(<WebView source={{ uri: "https://tienda.test" }} />);
  expect(request(url, false)).toBe(frame);
  outside.mockClear();
  expect(request(url, true)).toBe(whole);
  expect(request(url)).toBe(frame || whole); // Android doesn't say which it is
  // Two requests have been made since the clearing, and each asks for the app; the set takes them
  // as one.
  expect(new Set(outside.mock.calls.flat())).toEqual(new Set(apps));
});

const intent = (fields: string) => `intent://pago?id=1#Intent;${fields}end`;
/**
 * The encoded semicolon (%3B) must not end the field: the address comes out with "a=1;b".
 */
const onward = "S.browser_fallback_url=https%3A%2F%2Fbanco.test%2F%3Fa%3D1%3Bb;";

test.each([
  [intent(`scheme=banco;package=test.banco;${onward}`), ["banco://pago?id=1", "https://banco.test/?a=1;b"]],
  [intent(onward), [intent(onward), "https://banco.test/?a=1;b"]],
  [intent("scheme=banco;S.browser_fallback_url=file%3A%2F%2F%2Fsdcard;"), ["banco://pago?id=1"]],
])("%s asks the system for %p, while nothing opens", async (url, addresses) => {
  await render(<WebView source={{ uri: "https://banco.test" }} />);
  outside.mockClear();
  expect(request(url)).toBe(false);
  // Lets the refusal and the attempt that follows it finish before the calls are counted.
  await act(async () => undefined);
  expect(outside.mock.calls.flat()).toEqual(addresses);

  // Now the first address opens, so the fallback must not be asked for.
  outside.mockClear().mockResolvedValueOnce(undefined);
  request(url);
  await act(async () => undefined);
  expect(outside.mock.calls.flat()).toEqual([addresses[0]]);
});

test("the links of a text are handed over; the text, its places and its frames load", async () => {
  const onLinkPress = jest.fn();
  await render(<WebView source={{ html: "" }} onLinkPress={onLinkPress} />);

  const bundle = "file:///app/Tienda.app/";
  expect(["about:blank", bundle, `${bundle}#tallas`].map((url) => request(url, true))).toEqual([
    true,
    true,
    true,
  ]);
  expect(request("https://video.test/", false)).toBe(true);
  expect(request("tel:555", true)).toBe(false);
  page().onMessage({ nativeEvent: { data: "/ropa", url: bundle } } as never);
  // Its https address gives the frame away, so "/bolsa" must not reach `onLinkPress`.
  page().onMessage({ nativeEvent: { data: "/bolsa", url: "https://video.test" } } as never); // a frame

  expect(onLinkPress.mock.calls).toEqual([["tel:555"], ["/ropa"]]);
});

test.each(["onContentProcessDidTerminate", "onRenderProcessGone"] as const)(
  "a page that the system has ended (%s) is reported, or begins anew a few times",
  async (end) => {
    const onError = jest.fn();
    const { rerender } = await render(<WebView source={{ html: "" }} onError={onError} />);
    await act(async () => page()[end]({} as never));
    // With `onError` the end is only reported: the one mount is the first.
    expect([onError.mock.calls.length, mockBegin.mock.calls.length]).toEqual([1, 1]);

    await rerender(<WebView source={{ html: "" }} />);
    for (let times = 0; times < 5; times++) await act(async () => page()[end]({} as never));
    // The life goes from 1 to 2 to 3 and stays there, so the last three of the five ends change no
    // key and mount nothing.
    expect(mockBegin).toHaveBeenCalledTimes(3);
  },
);

test("a page that is only announced counts as loading", async () => {
  const loading: boolean[] = [];
  await render(
    <WebView
      source={{ uri: "https://tienda.test" }}
      onNavigationStateChange={(state) => loading.push(state.loading)}
    />,
  );
  // The same object goes to both handlers, since an announced page is known by identity. The copy
  // has equal fields but is another object, so its `loading: false` is passed on unchanged.
  const start = { url: "https://tienda.test/confirmar", loading: false };
  page().onLoadStart({ nativeEvent: start } as never);
  page().onNavigationStateChange(start as never);
  page().onNavigationStateChange({ ...start } as never);

  expect(loading).toEqual([true, false]);
});
