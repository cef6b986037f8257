/*
 * Sends clicks with chosen times through the hook's listener on the document and notes which of
 * them reach their buttons.
 */
import { fireEvent, renderHook } from "@testing-library/react";
import { useCalmTaps } from "./useCalmTaps";

/**
 * The prefix "mock" is what lets Jest's hoisted factory refer to this variable; it is read at each
 * call, so a later change counts.
 */
let mockScreen = "list";
jest.mock("@routes/RootNavigation", () => ({
  navigationRef: { isReady: () => true, getCurrentRoute: () => ({ key: mockScreen }) },
}));

test("a second finger's tap isn't for the screen that the first one has just opened; the next tap is", () => {
  renderHook(useCalmTaps);
  const heard: string[] = [];
  const tap = (place: string, timeStamp: number) => {
    const target = document.body.appendChild(document.createElement("button"));
    target.onclick = () => heard.push(place);
    const event = new MouseEvent("click", { bubbles: true, detail: 1 });
    // A MouseEvent's constructor takes neither of these, and the hook judges by both.
    Object.defineProperties(event, { timeStamp: { value: timeStamp }, pointerType: { value: "touch" } });
    fireEvent(target, event);
  };

  tap("a product", 1000);
  mockScreen = "product";
  // 50 ms after the first tap and on another screen, so it is stopped and not remembered. At 1160
  // the gap is 160 ms, over the limit of 150; at 1170 it is only 10, but the screen is the same.
  tap("its bag button", 1050);
  tap("its bag button", 1160);
  tap("its heart", 1170);

  expect(heard).toEqual(["a product", "its bag button", "its heart"]);
});
