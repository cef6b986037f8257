/*
 * Plays the page's part against the browser's WebView: messages are dispatched on the window by
 * hand, as the sandboxed frame would post them, and the tests then look at the iframe's attributes
 * and the callbacks. `open` gives each test the frame and a way to speak as it.
 */
import { act, render } from "@testing-library/react";
import { createRef } from "react";
import type { WebViewHandle, WebViewProps } from "./WebView.types";
import { WebView } from "./WebView.web";

function open(props: WebViewProps) {
  const { container } = render(<WebView {...props} />);
  // Looked up anew at each call: when a text page gives way to an address the iframe gets another
  // key, and an element kept from before would be stale.
  const frame = () => container.querySelector("iframe") as HTMLIFrameElement;
  const tell = (data: unknown, source: Window | null = frame().contentWindow) =>
    act(() => void window.dispatchEvent(new MessageEvent("message", { data, source })));
  return { frame, tell };
}

const PAGE = { html: "<!doctype html><html><head><title>x</title></head></html>" };

test("the page's texts reach the app; those of other windows, and things that are no text, don't", () => {
  const heard: string[] = [];
  const { tell } = open({ source: PAGE, onMessage: ({ nativeEvent }) => heard.push(nativeEvent.data) });

  tell("injectCSS");
  tell('{"result":"SUCCESS"}');
  // Dropped for its sender, the test's own window, although it is text; the one after it comes
  // from the frame but is an object.
  tell("forged", window);
  tell({ result: "SUCCESS" });

  expect(heard).toEqual(["injectCSS", '{"result":"SUCCESS"}']);
});

test("a page given as text runs apart from the app, with the way to talk to it first", () => {
  const { frame } = open({ source: PAGE });

  // Without `allow-same-origin` the frame has an origin of its own and can't reach the app's
  // document or storage.
  expect(frame().getAttribute("sandbox")).not.toContain("allow-same-origin");
  expect(frame().srcdoc).toMatch(/^<!doctype html><html><head><script>/);
});

test.each([
  ["opens", {}, "https://example.com/a"],
  ["stays when the app refuses it", { onShouldStartLoadWithRequest: () => false }, undefined],
])("a followed link %s", (_rule, props, address) => {
  const { frame, tell } = open({ source: PAGE, ...props });

  tell(JSON.stringify({ type: "follow", url: "https://example.com/a" }));

  expect(frame().getAttribute("src") ?? undefined).toBe(address);
});

test("a link that the app takes over while it is told of it doesn't open in the page", () => {
  const ref = createRef<WebViewHandle>();
  const taken: string[] = [];
  const takeOver: WebViewProps["onNavigationStateChange"] = ({ url }) => {
    // Called while the link is still being reported, so the refusal has to count before the frame
    // is sent anywhere; the text still standing in `srcdoc` shows that it did.
    ref.current?.stopLoading();
    taken.push(url);
  };
  const { frame, tell } = open({ ref, source: PAGE, onNavigationStateChange: takeOver });

  tell(JSON.stringify({ type: "follow", url: "https://example.com/a" }));

  expect(taken).toEqual(["https://example.com/a"]);
  expect(frame().srcdoc).toBeTruthy();
});

test("a page of ours that doesn't tell that it's there has failed; one that does hasn't, whatever follows", () => {
  // Before the render, so that timers started by the component are fake ones too.
  jest.useFakeTimers();
  const onError = jest.fn();
  const onLoad = jest.fn();
  const { frame, tell } = open({
    source: { uri: "https://shop.example/" },
    isOwnPage: true,
    onError,
    onLoad,
  });
  const load = () => act(() => void frame().dispatchEvent(new Event("load")));
  const wait = () => act(() => void jest.advanceTimersByTime(2000));

  load();
  tell(JSON.stringify({ type: "navigation", url: "https://shop.example/", title: "Tu bolsa" }));
  wait();
  expect(frame()?.getAttribute("aria-label")).toBe("Tu bolsa");
  expect(onLoad).toHaveBeenCalled();
  expect(onError).not.toHaveBeenCalled();

  // Following a link begins a new silence, but time alone doesn't make it a failure: the first
  // wait passes without an error, and only the wait after the second load, with no `navigation`
  // told, ends in one.
  tell(JSON.stringify({ type: "follow", url: "https://shop.example/broken" }));
  wait();
  expect(onError).not.toHaveBeenCalled();
  load();
  wait();
  expect(onError).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test("an address that can't be read fails as a page does, and takes nothing else down", () => {
  const onError = jest.fn();
  const { frame } = open({ source: { uri: "https://tienda test/" }, onError });

  // The space in the host makes the address unreadable, so no iframe is rendered at all.
  expect(frame()).toBeNull();
  expect(onError).toHaveBeenCalledTimes(1);
});
