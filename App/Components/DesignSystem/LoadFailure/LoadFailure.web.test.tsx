/*
 * Renders the failure in both network states and checks the Spanish message and a single call per
 * press.
 */
import "../../../../scripts/jest/spanish";
import { onlineManager } from "@tanstack/react-query";
import { fireEvent, render, screen } from "@testing-library/react";
import { LoadFailure } from "./LoadFailure";

// The manager is shared by the whole module, so the offline case would leak into later tests.
afterEach(() => onlineManager.setOnline(true));

test.each([
  ["a server in trouble", true, /error inesperado/],
  ["a missing network", false, /conectar/],
])("tells %s, and offers another try", (_, isOnline, text) => {
  onlineManager.setOnline(isOnline);
  const onRetry = jest.fn();
  render(<LoadFailure onRetry={onRetry} />);
  expect(screen.getByRole("alert").textContent).toMatch(text);
  fireEvent.click(screen.getByRole("button", { name: "Reintentar" }));
  expect(onRetry).toHaveBeenCalledTimes(1);
});
