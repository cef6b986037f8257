/*
 * Sends pointer and click events with chosen times to buttons under TapGuard and counts the
 * presses that get through. The guard listens on the document and keeps the last tap in module
 * variables, so its state outlives a single test.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { spendTap } from "./secondTap";
import { TapGuard } from "./TapGuard";

/**
 * `detail` is the browser's count of quick clicks in one place: 2 marks the second of a double
 * click.
 */
const mouse = { pointerType: "mouse", detail: 1 };
const twice = { pointerType: "mouse", detail: 2 };
const finger = { pointerType: "touch", detail: 1 };

jest.useFakeTimers();
// What a test has left on the clock runs out before the next one begins.
afterEach(() => jest.runAllTimers());

const stay = () => {};
const cover = (button: Element) => button.setAttribute("inert", "");

function send(type: string, name: string, { detail, pointerType }: typeof mouse, timeStamp: number) {
  const event = new MouseEvent(type, { bubbles: true, detail });
  // A MouseEvent has no pointer type and sets its own time, so both are laid over it.
  Object.defineProperties(event, { timeStamp: { value: timeStamp }, pointerType: { value: pointerType } });
  fireEvent(screen.getByLabelText(name), event);
}
const tap = (name: string, kind: typeof mouse, timeStamp: number) => {
  for (const type of ["pointerdown", "click"]) send(type, name, kind, timeStamp);
};

// Columns: what the first button's press does, the second tap, its delay in ms, and the presses
// heard. A double click is dropped at 340 and heard at 360, so the limit lies between them.
test.each([
  ["the second of two quick taps is for nothing that covers the first one's button", cover, twice, 340, 0],
  ["nor for anything when the first one's work is done", spendTap, twice, 340, 0],
  ["another finger's tap isn't for what nobody has seen", cover, finger, 50, 0],
  ["but for what has been there before", spendTap, finger, 50, 1],
  ["a mouse that had to find its way means it", cover, mouse, 100, 1],
  ["a slower tap counts", cover, twice, 360, 1],
  ["two quick taps on a keyboard are two", stay, twice, 100, 1],
])("%s", (_, work, second, pause, heard) => {
  // The test DOM has no layout and would give no boxes, which the guard reads as gone; with one
  // box each, `inert` is the only sign.
  const rects = jest.spyOn(Element.prototype, "getClientRects");
  rects.mockReturnValue([{}] as unknown as DOMRectList);
  const press = jest.fn();
  render(
    <TapGuard>
      <button type="button" aria-label="1" onClick={({ currentTarget }) => work(currentTarget)} />
      <button type="button" aria-label="2" onClick={press} />
    </TapGuard>,
  );
  tap("1", mouse, 1000);
  tap("2", second, 1000 + pause);
  expect(press).toHaveBeenCalledTimes(heard);
});

test.each([
  ["removed or covered", cover, 0],
  ["replaced by what a finished work has moved up", spendTap, 0],
  ["still there: a finger is broad", stay, 1],
])("what a finger came down on is %s", (_, work, heard) => {
  const rects = jest.spyOn(Element.prototype, "getClientRects");
  rects.mockReturnValue([{}] as unknown as DOMRectList);
  const press = jest.fn();
  render(
    <TapGuard>
      <button type="button" aria-label="1" />
      <button type="button" aria-label="2" onClick={press} />
    </TapGuard>,
  );
  send("pointerdown", "1", finger, 9000);
  work(screen.getByLabelText("1"));
  send("click", "2", finger, 9100);
  expect(press).toHaveBeenCalledTimes(heard);
});

test("a button that was busy when the finger came down isn't pressed when it lifts", () => {
  const press = jest.fn();
  const form = (isBusy: boolean) => (
    <TapGuard>
      <button type="button" aria-label="1" aria-disabled={isBusy} onClick={press} />
    </TapGuard>
  );
  const { rerender } = render(form(true));
  send("pointerdown", "1", finger, 9000);
  // The button takes taps again before the click, but the guard goes by what it read at
  // pointerdown.
  rerender(form(false));
  send("click", "1", finger, 9100);
  expect(press).not.toHaveBeenCalled();
  tap("1", finger, 9900);
  expect(press).toHaveBeenCalledTimes(1);
});
