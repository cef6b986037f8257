/*
 * Tests the amount step with three made-up cards that differ in what is due. Step plays the owner
 * by holding the id of the paid card, while onContinue records what is handed over. The tests
 * cover the amount chosen at the start, a choice that is brought back, and a freely typed amount.
 * They read the radio rows and the text field as a user would find them.
 */
import "@locales/i18n";
import type { PayableCard, PaymentAmountSelection } from "@domain/credit/payment.types";
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { useState } from "react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { PhoneScreen } from "../../../scripts/jest/PhoneScreen";
import { sampleCard } from "../CreditSection/stories/sampleCard";
import { PayCardSelectAmountSection } from "./PayCardSelectAmountSection";

/**
 * Sets the three minimum amounts to 0, so apart from the total only what a test card names is due.
 */
const card = (id: string, amounts: Partial<PayableCard>): PayableCard => ({
  ...sampleCard,
  id,
  cardDescription: id,
  minimumPayment: 0,
  minimumPaymentWithMsi: 0,
  noInterestPaymentAmount: 0,
  ...amounts,
});
/**
 * The first card offers two minimums and a total, the second only a total, and the third nothing,
 * which leaves the free amount.
 */
const cards = [
  card("VANTA", { minimumPayment: 450, minimumPaymentWithMsi: 99.5, totalBalance: "2500.00" }),
  card("ORBEL", { totalBalance: "2500.00" }),
  card("MARVOSA", { totalBalance: null }),
];
const [MINIMUM, WITH_MSI, TOTAL, FREE] = [
  "Pago mínimo",
  "Pago mínimo + MSI",
  "Importe total",
  "Otra cantidad",
];

const onContinue = jest.fn<void, [PaymentAmountSelection]>();

/**
 * Keeps the id in state so that picking a card in the list really changes the card prop.
 */
function Step({ paid, kept }: { paid: string; kept?: PaymentAmountSelection }) {
  const [id, setId] = useState(paid);
  return (
    <PayCardSelectAmountSection
      cardsData={cards}
      card={cards.find((one) => one.id === id) as PayableCard}
      selectedAmountData={kept}
      onSelectCard={setId}
      onContinue={onContinue}
    />
  );
}
const open = (paid: string, kept?: PaymentAmountSelection) =>
  render(
    <PhoneScreen>
      <Step paid={paid} kept={kept} />
    </PhoneScreen>,
    { wrapper: AppProviders },
  );

/**
 * The text of a row includes its price, as in "Pago mínimo$450.00". The card list has radio rows
 * too, so tests that open it use toContain rather than an exact list.
 */
const chosen = () =>
  screen
    .getAllByRole("radio")
    .filter((row) => row.getAttribute("aria-checked") === "true")
    .map((row) => row.textContent);
/**
 * getByText matches the whole text, so "Pago mínimo" doesn't also find "Pago mínimo + MSI".
 */
const choose = (name: string) => fireEvent.click(screen.getByText(name));
const field = () => screen.getByRole<HTMLInputElement>("textbox", { name: FREE });
/**
 * Only changes the text. A test that wants the cents filled in has to blur the field itself.
 */
const type = (value: string) => fireEvent.change(field(), { target: { value } });
const proceed = () => fireEvent.click(screen.getByRole("button", { name: "Continuar" }));

// The mock is shared by the whole module, and calls from one test would otherwise count in the
// next.
afterEach(() => onContinue.mockClear());

test("the first amount that is due is chosen, and another card begins with its own", async () => {
  open("VANTA");
  expect(chosen()).toEqual([`${MINIMUM}$450.00`]);
  choose(WITH_MSI);
  proceed();
  // No waiting is needed: a fixed amount is handed over within the press.
  expect(onContinue).toHaveBeenLastCalledWith({
    selectedId: 1,
    label: WITH_MSI,
    value: "99.5",
    isOtherValue: false,
  });

  fireEvent.click(screen.getByTestId("payment-card-picker"));
  fireEvent.click(await screen.findByRole("radio", { name: /ORBEL/ }));
  expect(chosen()).toContain(`${TOTAL}$2,500.00`);
  // With a null total and minimums of 0 there is no fixed amount to choose, so the free row is.
  fireEvent.click(screen.getByRole("radio", { name: /MARVOSA/ }));
  expect(chosen()).toContain(FREE);
});

test("what was chosen before is chosen again; once it is no longer due, nothing is until the holder chooses", () => {
  const kept: PaymentAmountSelection = { selectedId: 0, label: MINIMUM, value: "450", isOtherValue: false };
  open("VANTA", { ...kept, selectedId: 3, value: "1234.50", isOtherValue: true });
  expect([chosen(), field().value]).toEqual([[FREE], "1234.50"]);
  // Removes the first screen, or the queries would find the rows of both.
  cleanup();
  // The kept choice is the minimum payment, which is 0 for this card. It isn't swapped for the
  // total, and Continue does nothing until the holder chooses.
  open("ORBEL", kept);
  expect(chosen()).toEqual([]);
  proceed();
  expect(onContinue).not.toHaveBeenCalled();
  choose(TOTAL);
  proceed();
  expect(onContinue).toHaveBeenCalledWith(expect.objectContaining({ selectedId: 4, value: "2500" }));
});

test("a free amount goes on once, exact to the cent; none or nothing at all doesn't", async () => {
  open("VANTA");
  // Zero is accepted while typing and refused on Continue.
  type("0");
  proceed();
  expect(field().getAttribute("aria-invalid")).toBe("true");
  type("1234567.8");
  fireEvent.blur(field());
  expect([chosen(), field().value]).toEqual([[FREE], "1,234,567.80"]);
  // Both presses fall within the debounce, so the list of calls below must hold exactly one, with
  // the commas gone and both decimals kept.
  proceed();
  proceed();
  await waitFor(() => expect(onContinue).toHaveBeenCalled());
  expect(onContinue.mock.calls).toEqual([
    [{ selectedId: 3, label: FREE, value: "1234567.80", isOtherValue: true }],
  ]);

  // Going to a fixed amount and back empties the field and clears the error. The error returns
  // only when Continue is pressed with nothing typed.
  choose(TOTAL);
  choose(FREE);
  expect([field().value, field().getAttribute("aria-invalid")]).toEqual(["", "false"]);
  proceed();
  expect(field().getAttribute("aria-invalid")).toBe("true");
});
