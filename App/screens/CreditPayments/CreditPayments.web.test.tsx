/*
 * Checks the list of payable cards against a sandbox server and the form for another's card on its
 * own. The list tests sign a customer in, open the screens, and then read the rows or the route in
 * front; faults added to the sandbox before opening change what the server answers. Labels and
 * messages are matched in Spanish, which the first import is there for.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { clearStoredData } from "@domain/session";
import { navigationRef, Routes } from "@routes/RootNavigation";
import type { RouteParams } from "@routes/routeParams";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { navigate } from "../../../scripts/jest/navigate";
import { openScreens } from "../../../scripts/jest/openScreens";
import { PhoneScreen } from "../../../scripts/jest/PhoneScreen";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { CreditPaymentsContainer } from "./CreditPaymentsContainer";
import { PayOtherCardSelectAmountSection } from "./PayOtherCardSelectAmountSection";

const OTHER = /Pagar otra tarjeta/i;

/**
 * Replaced before each test, so a fault added in one can't reach the next.
 */
let sandbox: Sandbox;

const rows = () => screen.getAllByTestId("payment-card-item").map((row) => row.textContent);
/**
 * Name and params together, so a test also sees which card was opened. Before navigation is ready
 * both are undefined.
 */
const inFront = () => {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return [name, params];
};
const openPayments = (params: RouteParams["CreditPayments"]) => navigate(Routes.CreditPayments, params);

/**
 * Signing in comes first, so the list asks for this customer's cards. The detail route gets null
 * for its component, as only its name and params are checked.
 */
async function openList(customer: string) {
  await signIn(sandbox, customer);
  openScreens({ [Routes.CreditPayments]: CreditPaymentsContainer, [Routes.CreditPaymentDetail]: null });
}

// Cached answers and stored data outlive a test within the same process; left in place, they could
// show cards without asking the new sandbox.
beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
});

test("every card is listed once, and a link to one opens its payment once", async () => {
  await openList("ana");
  await waitFor(() => expect(rows()).toHaveLength(8));
  // The second row is an additional card, with its due date and amount in one run of text. Only
  // the month is fixed, so the year may move on.
  expect(rows()[1]).toMatch(/^VANTAAdicional•••• 4425Fecha de vencimiento: 07\/\d{4}de \$310.00$/);

  openPayments({ cardId: "sc-vanta-4417" });
  expect(inFront()).toEqual([Routes.CreditPaymentDetail, { cardId: "sc-vanta-4417" }]);
  act(() => navigationRef.goBack());
  // The same id again leaves the effect's dependencies unchanged, so the list stays in front. The
  // other id below does change them and opens its payment.
  openPayments({ cardId: "sc-vanta-4417" });
  expect(inFront()[0]).toBe(Routes.CreditPayments);
  openPayments({ cardId: "sc-orbel-2806" });
  expect(inFront()).toEqual([Routes.CreditPaymentDetail, { cardId: "sc-orbel-2806" }]);
});

test("an amount that isn't known is not 0, and a card without its number can't be paid", async () => {
  // Without the g flag each replace touches one match: the first minimum payment turns null, and
  // the card ending in 4425 loses its cardNumber key. That makes 7 rows of 8, and the first row
  // ends after its date, with no "$0.00".
  const spoil = (answer: string) =>
    answer
      .replace(/"minimumPayment":"[^"]+"/, '"minimumPayment":null')
      .replace(/"cardNumber":"\d+4425"/, '"a":1');
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCards", spoil });
  await openList("ana");
  await waitFor(() => expect(rows()).toHaveLength(7));
  expect(rows()[0]).toMatch(/^VANTA•••• 4417Fecha de vencimiento: 07\/\d{4}$/);
});

test("cards that can't be loaded aren't told to be none, and another's card can be paid meanwhile", async () => {
  // The fault is spent after one request, so the retry below finds all 8 cards.
  sandbox.faults.add({ service: "graphql", only: "GetMarvosaCards", status: 500, times: 1 });
  await openList("ana");
  const retry = await screen.findByRole("button", { name: "Reintentar" });
  expect(screen.queryByText("Aún no hay tarjetas")).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: OTHER }));
  expect(inFront()).toEqual([Routes.CreditPaymentDetail, { payOtherCard: true }]);
  act(() => navigationRef.goBack());
  fireEvent.click(retry);
  await waitFor(() => expect(rows()).toHaveLength(8));
});

test("another's card is paid when its number was typed twice alike and the amount is above zero", async () => {
  const onContinue = jest.fn();
  render(
    <PhoneScreen>
      <PayOtherCardSelectAmountSection onContinue={onContinue} payForOtherCardNumber="" />
    </PhoneScreen>,
    { wrapper: AppProviders },
  );
  // Blurring marks the field as visited so that its message may show. With no message given,
  // undefined is expected, which is what a missing alert yields. The returned value is the text
  // after formatting.
  const type = async (label: string, value: string, message?: string) => {
    const field = screen.getByRole<HTMLInputElement>("textbox", { name: label });
    fireEvent.change(field, { target: { value } });
    fireEvent.blur(field);
    await waitFor(() => expect(screen.queryByRole("alert")?.textContent).toBe(message));
    return field.value;
  };
  const proceed = () => screen.getByRole("button", { name: "Continuar" });
  const [number, again, amount] = [
    "Ingresa el número de la Tarjeta Marvosa",
    "Ingresa nuevamente el número",
    "Valor a pagar",
  ] as const;

  await type(
    number,
    "6048-1100",
    "El número de la tarjeta de campo debe tener al menos 16 caracteres de longitud",
  );
  await type(number, "6048110059037248");
  // Differs from the first number in its last digit only, 9 for 8.
  await type(again, "6048110059037249", "Los números de tarjeta deben coincidir");
  await type(again, "6048110059037248");
  await type(amount, "$0.00", "Por favor, rellene este campo");
  expect(proceed().getAttribute("aria-disabled")).toBe("true");
  // The third decimal is dropped and the thousands are grouped while typing.
  expect(await type(amount, "1099.505")).toBe("$1,099.50");
  fireEvent.click(proceed());
  // Formik submits asynchronously, so the call has to be waited for. The amount arrives as the
  // number 1099.5, without sign or comma.
  await waitFor(() =>
    expect(onContinue).toHaveBeenCalledWith({ cardNumber: "6048110059037248", amount: 1099.5 }),
  );
});
