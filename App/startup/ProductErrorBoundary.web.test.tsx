/*
 * Renders a component that always throws inside the boundary, and checks the message, the hidden
 * splash screen and the report.
 */
import { records } from "@platform/records";
import { render, screen } from "@testing-library/react";
import * as SplashScreen from "expo-splash-screen";
import { ProductErrorBoundary } from "./ProductErrorBoundary";

jest.mock("expo-splash-screen");

function Broken(): never {
  throw new Error("No screen");
}

test("an app that fails before its first screen says so, in front of the splash screen", () => {
  // React logs errors even when a boundary catches them; both spies keep the expected noise out of
  // the output.
  jest.spyOn(console, "error").mockImplementation();
  jest.spyOn(console, "warn").mockImplementation();
  render(<Broken />, { wrapper: ProductErrorBoundary });

  expect(screen.getByRole("alert").textContent).toBe("ERROR");
  expect(SplashScreen.hide).toHaveBeenCalled();
  expect(records.errors.map(String)).toContain("Error: No screen");
});
