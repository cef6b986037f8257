import { fireEvent, render, screen } from "@testing-library/react";
import { spendTap } from "./secondTap";
import { TapGuard } from "./TapGuard";

const mouse = { pointerType: "mouse", detail: 1 };
const twice = { pointerType: "mouse", detail: 2 };
const finger = { pointerType: "touch", detail: 1 };

jest.useFakeTimers();
afterEach(() => jest.runAllTimers());

const stay = () => {};
const cover = (button: Element) => button.setAttribute("inert", "");

test.each([
  ["the second of two quick taps is for nothing that covers the first one's button", cover, twice, 340, 0],
  ["nor for anything when the first one's work is done", spendTap, twice, 340, 0],
  ["another finger's tap isn't for what nobody has seen", cover, finger, 50, 0],
  ["but for what has been there before", spendTap, finger, 50, 1],
  ["a mouse that had to find its way means it", cover, mouse, 100, 1],
  ["a slower tap counts", cover, twice, 360, 1],
  ["two quick taps on a keyboard are two", stay, twice, 100, 1],
])("%s", (_, work, second, pause, heard) => {
  const rects = jest.spyOn(Element.prototype, "getClientRects");
  rects.mockReturnValue([{}] as unknown as DOMRectList);
  const press = jest.fn();
  render(
    <TapGuard>
      <button type="button" aria-label="1" onClick={({ currentTarget }) => work(currentTarget)} />
      <button type="button" aria-label="2" onClick={press} />
    </TapGuard>,
  );
  const tap = (name: string, kind: typeof mouse, timeStamp: number) => {
    for (const type of ["pointerdown", "click"]) {
      const event = new MouseEvent(type, { bubbles: true, detail: kind.detail });
      Object.defineProperties(event, {
        timeStamp: { value: timeStamp },
        pointerType: { value: kind.pointerType },
      });
      fireEvent(screen.getByLabelText(name), event);
    }
  };

  tap("1", mouse, 1000);
  tap("2", second, 1000 + pause);
  expect(press).toHaveBeenCalledTimes(heard);
});
