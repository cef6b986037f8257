/*
 * Swaps the source of one mounted picture and fires its load and error events by hand, to check
 * that neither outcome carries over to the next source.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { ImageWithLogoPlaceholder } from "./ImageWithLogoPlaceholder";

const picture = () => screen.getByTestId("picture");

test("a picture shows once it has loaded, whatever became of the one before it", () => {
  const { rerender } = render(<ImageWithLogoPlaceholder source="/gone.png" testId="picture" />);
  fireEvent.error(picture());
  expect(picture().style.opacity).toBe("0");

  rerender(<ImageWithLogoPlaceholder source="/dress.png" testId="picture" />);
  expect(picture().style.opacity).toBe("0");
  fireEvent.load(picture());
  expect(picture().style.opacity).toBe("");

  // The picture before had loaded, so this is the other direction: the new one starts hidden all
  // the same.
  rerender(<ImageWithLogoPlaceholder source="/shoe.png" testId="picture" />);
  expect(picture().style.opacity).toBe("0");
});
