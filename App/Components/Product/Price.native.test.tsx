/*
 * Checks on the native renderer that the element showing the bare old price is the one labelled
 * "Antes $1,000.00".
 */
import "../../../scripts/jest/spanish";
import { render, screen } from "@testing-library/react-native";
import { Price } from "./Price";

test("a phone says which price is the old one, and shows it as it was", async () => {
  await render(<Price amount={1000} discount={800} />);
  expect(screen.getByLabelText("Antes $1,000.00")).toBe(screen.getByText("$1,000.00"));
});
