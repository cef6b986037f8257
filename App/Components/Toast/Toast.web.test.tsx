/*
 * Checks in a browser environment that toasts reach the screen as alerts, both those told before
 * anything is rendered and those told later.
 */
import { queryClient } from "@domain/queryClient";
import ToastHelper from "@lib/ToastHelper";
import { QueryClientProvider } from "@tanstack/react-query";
import { render, screen, within } from "@testing-library/react";
import { openSandbox } from "../../../scripts/jest/sandbox";
import Toast from "./Toast";

function openScreens() {
  openSandbox();
  render(
    <QueryClientProvider client={queryClient}>
      <Toast />
    </QueryClientProvider>,
  );
}

// The message comes before the render, so it appears only if the helper keeps it until Toast
// mounts.
test("what a start has to tell shows as soon as there are screens", async () => {
  ToastHelper.info("Tu sesión expiró");
  openScreens();
  expect((await screen.findByRole("alert")).textContent).toContain("Tu sesión expiró");
});

test.each([
  ["showResendCodeInfo", "alert-info"],
  ["info", "alert-info"],
  ["success", "alert-succes"],
  ["textOnly", "alert-succes"],
  ["warning", "alert-warning"],
  ["debug", "alert-warning"],
  ["error", "alert-error"],
] as const)("the message of %s is read aloud and found by %p", async (kind, testID) => {
  openScreens();
  // Role queries skip what is hidden from screen readers, so this proves that no message is
  // showing yet and that the alert found below comes from this call.
  expect(screen.queryByRole("alert")).toBeNull();

  ToastHelper[kind]("Listo");

  const message = await screen.findByRole("alert");
  expect(within(message).getByTestId(testID).textContent).toBe("Listo");
});
