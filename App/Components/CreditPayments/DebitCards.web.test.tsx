/*
 * Runs the step that selects the paying debit card against a sandboxed server, with the app's
 * Spanish texts. Each test opens the section as a screen, acts on it through test ids, roles and
 * visible words, and then looks at the rows, the Continue button and the two mocks. The tests
 * cover paying with a saved card, deleting cards, and typing a new one. Server failures are
 * injected as faults that strike once.
 */
import "../../../scripts/jest/spanish";
import type { DebitCardSelection } from "@domain/credit/payment.types";
import { queryClient } from "@domain/queryClient";
import { ToastHelper } from "@lib/ToastHelper";
import { Routes } from "@routes/RootNavigation";
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { PayCardSelectCardSection } from "./PayCardSelectCardSection";

let sandbox: Sandbox;
const onSelect = jest.fn<void, [DebitCardSelection]>();
const onContinue = jest.fn();

const amount = { selectedId: 0, label: "Pago mínimo", value: "450", isOtherValue: false } as const;
/**
 * Without an argument the step opens fresh; with a selection it opens as it does for a holder who
 * comes back.
 */
const open = (selected?: DebitCardSelection) =>
  openScreens({
    [Routes.CreditPaymentDetail]: () => (
      <PayCardSelectCardSection
        amountData={amount}
        selectedDebitCard={selected}
        onSelectDebitCard={onSelect}
        onContinue={onContinue}
        payForOtherCardNumber="6048110059037248"
      />
    ),
  });

/**
 * The same prefix that the new card form puts before its test ids.
 */
const PART = "resume-add-card-modal";
/**
 * The blur follows the change as it does when someone leaves a field, so messages that wait for a
 * visited field can appear.
 */
const type = (testId: string, value: string) => {
  const field = screen.getByTestId(testId);
  fireEvent.change(field, { target: { value } });
  fireEvent.blur(field);
};
/** Time goes on. */
const setToday = (now: Date) =>
  jest.useFakeTimers({
    now,
    doNotFake: [
      ...(["setTimeout", "clearTimeout", "setInterval", "clearInterval", "setImmediate"] as const),
      ...(["clearImmediate", "queueMicrotask", "nextTick", "performance"] as const),
      ...(["requestAnimationFrame", "cancelAnimationFrame"] as const),
    ],
  });
/**
 * Reads the ARIA state, which is what the tests can see of a disabled button here.
 */
const canContinue = () => proceed().getAttribute("aria-disabled") !== "true";
/**
 * Looked up anew at each use, so a render in between can't leave a test holding an old element.
 */
const proceed = () => screen.getByRole("button", { name: "Continuar" });
/**
 * The query variant gives an empty list when no row is left, where getAllByTestId would throw. The
 * deletion test counts down to 0 with it.
 */
const rows = () => screen.queryAllByTestId("payment-selection-item").map((row) => row.textContent);

// The query client is shared by the tests, so its cache is emptied before signing in; otherwise
// cards loaded by one test could show up in the next.
beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await signIn(sandbox);
  jest.clearAllMocks();
});

test("a saved card pays with its code, and the code is asked for again with every choice", async () => {
  open();
  await waitFor(() => expect(rows()).toEqual(["•••• 5520Vence: 08/2029", "•••• 8834Vence: 03/2031"]));
  const CODE = "payment-saved-card-cvv-input";
  // A letter makes the code invalid, which must both show the message and block the button.
  type(CODE, "12a");
  await screen.findByText("Ingresar un CVV/CVC válido");
  expect(canContinue()).toBe(false);
  type(CODE, "123");
  await waitFor(() => expect(canContinue()).toBe(true));

  // The code typed for the first card must not count for the second, so the button is blocked
  // again until a new code is there.
  fireEvent.click(screen.getByText("•••• 8834"));
  await waitFor(() => expect(canContinue()).toBe(false));
  type(CODE, "4321");
  await waitFor(() => expect(canContinue()).toBe(true));
  // Two presses in a row must lead to one onContinue.
  fireEvent.click(proceed());
  fireEvent.click(proceed());
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1));
  // The year goes out with two digits, "31", although the row shows 2031.
  expect(onSelect).toHaveBeenLastCalledWith({
    isNewCard: false,
    savedDebitCard: {
      cardToken: sandbox.world.cards.debitCardsOf("abAna0001")[1]?.token,
      maskedCardNumber: expect.stringMatching(/8834$/),
      cardBrand: "MASTERCARD",
      expirationMonth: "03",
      expirationYear: "31",
      securityCode: "4321",
    },
  });
});

test("cards are deleted one by one; one that the server keeps stays, and the last leaves the form", async () => {
  open();
  await waitFor(() => expect(rows()).toHaveLength(2));
  // Takes the first row each time and confirms in the sheet. As the list shrinks, the next card
  // moves up to index 0.
  const remove = async () => {
    fireEvent.click(screen.getAllByRole("button", { name: /^Borrar tarjeta/ })[0] as HTMLElement);
    fireEvent.click(await screen.findByRole("button", { name: "Sí, Borrar" }));
  };
  const tell = jest.spyOn(ToastHelper, "error");
  // Only the first deletion fails, so the same helper succeeds in the two that follow.
  sandbox.faults.add({ service: "graphql", only: "RemoveDebitCard", status: 500, times: 1 });
  await remove();
  await waitFor(() => expect(tell).toHaveBeenCalled());
  expect(rows()).toHaveLength(2);

  await remove();
  await waitFor(() => expect(rows()).toHaveLength(1));
  // The card that is left isn't chosen by itself: there is no code field and no way on until the
  // holder picks it.
  expect(screen.queryByTestId("payment-saved-card-cvv-input")).toBeNull();
  expect(canContinue()).toBe(false);
  await remove();
  await waitFor(() => expect(rows()).toHaveLength(0));
  // getByTestId throws when nothing is found, so this line is itself the check that the form is
  // shown.
  screen.getByTestId(`${PART}-card-number-input`);
});

test("a new card is good until its month ends, and is filled in again on the way back", async () => {
  // Months count from 0 in Date, so this is 31 May 2027, the last day on which a card ending
  // 05/2027 is good.
  setToday(new Date(2027, 4, 31));
  sandbox.faults.add({ service: "graphql", only: "GetDebitCards", status: 500, times: 1 });
  open();
  await screen.findByText("No pudimos mostrar tus tarjetas guardadas.");
  // The first child isn't a year, so the years begin at index 1. The last is 2027 + 17 = 2044.
  const years = [...screen.getByTestId(`${PART}-year-picker`).children].map(({ textContent }) => textContent);
  expect([years[1], years.at(-1)]).toEqual(["2027", "2044"]);

  // Fifteen digits, one too few.
  type(`${PART}-card-number-input`, "415231000011223");
  await screen.findByText("El campo de número de tarjeta debe tener al menos 16 dígitos");
  type(`${PART}-card-number-input`, "4152310000112233");
  type(`${PART}-year-picker`, "2027");
  // April is over on 31 May, so 04/2027 is refused while 05/2027 below is accepted.
  type(`${PART}-month-picker`, "04");
  type(`${PART}-cvv-input`, "123");
  await screen.findByText("Por favor, introduzca un mes válido");
  expect(canContinue()).toBe(false);
  type(`${PART}-month-picker`, "05");
  await waitFor(() => expect(canContinue()).toBe(true));
  await act(async () => void fireEvent.click(proceed()));
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1));
  const [selection] = onSelect.mock.lastCall ?? [];
  expect(selection?.newDebitCard).toEqual({
    cardNumber: "4152310000112233",
    expirationMonth: "05",
    expirationYear: "2027",
    securityCode: "123",
    storeCard: true,
  });

  // The first screen is unmounted so that the second starts only from the selection handed over,
  // and nothing is typed again.
  cleanup();
  open(selection);
  await waitFor(() => expect(canContinue()).toBe(true));
  jest.useRealTimers();
});
