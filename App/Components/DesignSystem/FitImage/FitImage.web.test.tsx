import { fireEvent, render } from "@testing-library/react";
import { FitImage } from "./FitImage";

function show(uri: string) {
  const { container, rerender } = render(<FitImage source={{ uri }} width={300} testID="fit" />);
  // Looked up anew at each call, as a change of source may bring another element.
  const picture = () => [...container.querySelectorAll("img")].at(-1) as HTMLImageElement;
  return {
    picture,
    change: (next: string) => rerender(<FitImage source={{ uri: next }} width={300} testID="fit" />),
    height: () => (container.querySelector("[data-testid=fit]") as HTMLElement).style.height,
    isWaiting: () => container.querySelector("[role=progressbar]") !== null,
    load(naturalWidth: number, naturalHeight: number) {
      // The test browser loads no pictures and so knows no sizes. They are set by hand before the
      // event, because the handler reads them from it.
      Object.defineProperties(picture(), {
        naturalWidth: { value: naturalWidth },
        naturalHeight: { value: naturalHeight },
      });
      fireEvent.load(picture());
    },
  };
}

test("the height follows the picture", () => {
  const image = show("/a.png");
  expect([image.height(), image.isWaiting()]).toEqual(["0px", true]);
  image.load(1200, 600);
  // 300 wide times 600 / 1200 makes 150.
  expect([image.height(), image.isWaiting()]).toEqual(["150px", false]);
});

test("a picture without a width of its own breaks nothing", () => {
  const image = show("/a.svg");
  image.load(0, 0);
  // A width of zero is not divided by, so the measured proportion stays 0.
  expect(image.height()).toBe("0px");
});

test("a good picture after a broken one is shown", () => {
  const image = show("/broken.png");
  fireEvent.error(image.picture());
  expect(image.picture().src).not.toMatch("broken");
  image.change("/good.png");
  expect(image.picture().src).toMatch("/good.png");
  // The new address also clears the failure, so waiting starts over.
  expect(image.isWaiting()).toBe(true);
});
