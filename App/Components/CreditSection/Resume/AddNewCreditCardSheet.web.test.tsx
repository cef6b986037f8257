/*
 * Runs the card form through one round in a rendered sheet: opened by its ref, filled in, saved
 * and opened again. The steps build on each other, as the name typed at first is looked for at the
 * end.
 */
import { PhoneScreen } from "../../../../scripts/jest/PhoneScreen";
import "../../../../scripts/jest/spanish";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { createRef } from "react";
import { AppProviders } from "../../../../scripts/jest/AppProviders";
import type { PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { AddNewCreditCardSheet } from "./AddNewCreditCardSheet";

const type = (label: RegExp, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
const save = () => screen.getByRole("button", { name: "Save" });

test("a card is reported as it was typed, once it has a number, and stays in the form", async () => {
  const sheet = createRef<PageSheetHandle>();
  const onSave = jest.fn();
  render(
    <AppProviders>
      <PhoneScreen>
        <AddNewCreditCardSheet ref={sheet} onSave={onSave} />
      </PhoneScreen>
    </AppProviders>,
  );
  act(() => sheet.current?.open());
  await screen.findByRole("dialog");
  type(/^Name on Card/, "ANA TORRES");
  type(/^CVV/, "123");
  // Name and code are there but no number, so the button is disabled and the click must report
  // nothing.
  fireEvent.click(save());
  expect(onSave).not.toHaveBeenCalled();

  // Space and letter are dropped on the way: seven digits arrive. Comparing all calls also proves
  // there was just one.
  type(/^Card Number/, "6048 11a0");
  fireEvent.click(save());
  expect(onSave.mock.calls).toEqual([[{ cardNumber: "6048110", nameOnCard: "ANA TORRES", cvv: "123" }]]);
  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());

  act(() => sheet.current?.open());
  await waitFor(() => expect(screen.getByLabelText(/^Name on Card/)).toHaveProperty("value", "ANA TORRES"));
});
