/*
 * Checks in the browser that the customer service section leads to the hotlines whether its block
 * is delivered or built in. The same steps run twice, once with the content service answering and
 * once with it failing, so both blocks must offer the same buttons, open the same chat and log the
 * same label.
 */
import "../../../scripts/jest/spanish";
import { settings } from "@config/settings";
import { queryClient } from "@domain/queryClient";
import texts from "@locales/es.json";
import { records } from "@platform/records";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { DeliveredCode } from "../../../scripts/jest/DeliveredCode";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { CustomerServiceSection } from "./CustomerServiceSection";

/**
 * Stands in for the browser's window.open, so that no window opens and the address can be read
 * from the call.
 */
const open = jest.spyOn(window, "open").mockReturnValue(null);
const lines = () => screen.getAllByRole("button").map((button) => button.getAttribute("aria-label"));

// Each row holds the name of the case, a text found only in the expected block, and the status
// with which the content service fails; undefined means no failure.
test.each([
  ["the content server's block", texts.customer_support, undefined],
  ["the app's own, when that is out of reach", texts["credit.resume.customerServiceText"], 503],
])("%s leads to the hotlines", async (_, text, status) => {
  // Drops answers cached by the row before; otherwise the failing case could still show the
  // delivered block.
  queryClient.clear();
  const { faults } = openSandbox();
  if (status) faults.add({ service: "content", status });
  const section = (props = {}) => (
    <AppProviders>
      <DeliveredCode>
        <CustomerServiceSection analyticsScreenName="Mi Cuenta" {...props} />
      </DeliveredCode>
    </AppProviders>
  );
  const { rerender } = render(section());
  await screen.findByText(text);
  // Only the built-in block has this image: status 503 becomes true and expects it, undefined
  // becomes false and expects none.
  await waitFor(() => expect(!!screen.queryByTestId("customer-service-section-image")).toBe(!!status));
  expect(lines()).toEqual(["Línea Marvosa"]);

  // Same tree with one more prop, so the mounted section is updated and need not load again; that
  // is why the next line can look without waiting.
  rerender(section({ showProtection: true }));
  expect(lines()).toEqual(["Línea Marvosa", "Protección Marvosa"]);
  fireEvent.click(screen.getByRole("button", { name: "Protección Marvosa" }));
  expect(open.mock.lastCall?.[0]).toBe(settings.whatsappChat + texts.hotlineProtectionPhoneNumber);
  expect(JSON.stringify(records.events.at(-1))).toContain("contrata proteccion marvosa");
});
