/*
 * Runs the screen of saved payments against a sandbox that stands in for the services, and checks
 * what a customer sees, which requests went out and what was stored. Each test signs somebody in,
 * opens the screen and works it by its labels; faults added to the sandbox make requests fail or
 * come late. The last group leaves the screen out and calls the mutation that puts a card in the
 * basket.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { clearStoredData } from "@domain/session";
import { store } from "@legacyState";
import { usePostCreditCardToBagMutation } from "@legacyState/checkoutMutations";
import i18n from "@locales/i18n";
import { isSecondTap } from "@platform/secondTap";
import { Routes } from "@routes/RootNavigation";
import { fireEvent, renderHook, screen, waitFor } from "@testing-library/react";
import Toast, { type ToastShowParams } from "react-native-toast-message";
import { sampleIds } from "../../../sandbox/store/catalogue/sampleIds.ts";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { PaymentOptionsContainer } from "./PaymentOptionsContainer";

const CARD = "4111111111111111";
const toast = jest.spyOn(Toast, "show");
let sandbox: Sandbox;

const messages = () => toast.mock.calls.map(([options]) => (options as ToastShowParams).text1);
/**
 * Counts what the sandbox was asked for, so a request that failed counts as well.
 */
const requests = (method: string) =>
  sandbox.faults.requests("proxy", "/payment_instruments").filter((request) => request.method === method);
const rows = () => screen.queryAllByRole("group").map((row) => row.getAttribute("aria-label"));
const button = (name: string) => screen.findByRole("button", { name });
/**
 * A button can be found while it is still disabled, and a click would then be lost; so the click
 * waits until it is enabled.
 */
async function press(name: string) {
  const found = await button(name);
  await waitFor(() => expect(found.getAttribute("aria-disabled")).not.toBe("true"));
  fireEvent.click(found);
}
const type = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } });

/**
 * The customers differ in what they have saved: Ana four payments, Bruno one card, Carla none.
 */
async function openScreen(customer = "ana") {
  await signIn(sandbox, customer);
  openScreens({ [Routes.PaymentOptions]: PaymentOptionsContainer });
}

/**
 * The year is always the next one, so the card can't expire as time goes by.
 */
async function fillInCard(number: string) {
  await press("Agregar");
  await press("Debit/Credit");
  await type("Card Holder Name", "Ana Torres");
  await type("Card Number", number);
  await press("Select Month");
  await press("December");
  await press("Select Year");
  await press(String(new Date().getFullYear() + 1));
}

// The query cache and the stored data outlive a test, so they are emptied along with opening a new
// sandbox. `mockClear` forgets the toasts shown but keeps the spy.
beforeEach(async () => {
  sandbox = openSandbox();
  queryClient.clear();
  await clearStoredData();
  toast.mockClear();
});

test("a refused card stays in its form; corrected, it is saved once and its number kept nowhere", async () => {
  await openScreen("carla");
  await screen.findByText("You haven't add any payment");
  await fillInCard("4111111111111112");
  await press("SAVE CARD");
  await waitFor(() => expect(messages()).toEqual(["El número de tarjeta no es válido."]));

  await type("Card Number", CARD);
  // The button is looked up once and clicked twice with no wait between, as a hasty double tap
  // would do.
  const save = await button("SAVE CARD");
  fireEvent.click(save);
  fireEvent.click(save);
  await waitFor(() => expect(rows()).toEqual(["Visa **** 1111"]));
  await waitFor(() => expect(screen.queryByLabelText("Card Number")).toBeNull());
  expect(sandbox.world.people.all.get("abCarla0003")?.paymentInstruments).toMatchObject([
    { payment_card: { expiration_month: 12, expiration_year: new Date().getFullYear() + 1 } },
  ]);
  // One request for the refused number and one for the corrected one: the second click sent none.
  expect(requests("POST")).toHaveLength(2);
  // The full number could linger in the state of a mutation or in the store, so both are searched
  // as text.
  const mutations = queryClient.getMutationCache().getAll();
  expect(JSON.stringify([mutations.map(({ state }) => state), store.getState()])).not.toContain(CARD);
});

test.each([
  ["also when the list could not be had", false],
  ["nor when the list has come by itself since", true],
])("a card that was saved without a word isn't saved again, %s", async (_, comesByItself) => {
  await openScreen("carla");
  await fillInCard(CARD);
  sandbox.faults.add({ service: "proxy", only: "payment_instruments", status: 503, times: 1 });
  sandbox.faults.add({ service: "proxy", only: "payment_instruments", lose: true, times: 1 });
  await press("SAVE CARD");
  // The customer is told of a failure here, although the card has been saved.
  await waitFor(() => expect(messages()).toEqual([i18n.t("something_went_wrong")]));

  // The card appears before the second press, which shows that the first one saved it. That press
  // then has to close the form without adding another.
  if (comesByItself) {
    await queryClient.refetchQueries({ type: "active" });
    await waitFor(() => expect(rows()).toHaveLength(1));
  }
  await press("SAVE CARD");
  await waitFor(() => expect(screen.queryByLabelText("Card Number")).toBeNull());
  await waitFor(() => expect(rows()).toEqual(["Visa **** 1111"]));
  expect(sandbox.world.people.all.get("abCarla0003")?.paymentInstruments).toHaveLength(1);
});

test("a card whose saving is answered after a change of customer isn't shown to the next one", async () => {
  await openScreen("carla");
  await fillInCard(CARD);
  sandbox.faults.add({ service: "proxy", only: "payment_instruments", delay: 500, times: 1 });
  await press("SAVE CARD");
  // The customer may change only once the request has left, or the late answer wouldn't be put to
  // the test.
  await waitFor(() => expect(requests("POST")).toHaveLength(1));
  await signIn(sandbox, "bruno");
  await waitFor(() => expect(rows()).toEqual(["Visa **** 3054"]));

  // Only after the late answer has come does the last check of the rows prove anything. The longer
  // timeout leaves room for the delay of 500 ms, as `waitFor` gives up after 1000 ms by default.
  await waitFor(() => expect(queryClient.isMutating()).toBe(0), { timeout: 3000 });
  expect(sandbox.world.people.all.get("abCarla0003")?.paymentInstruments).toHaveLength(1);
  expect(rows()).toEqual(["Visa **** 3054"]);
});

test("a PayPal account that isn't saved is told, since its sheet has gone", async () => {
  await openScreen();
  await waitFor(() => expect(rows()).toHaveLength(4));
  await press("Agregar");
  await press("Paypal");
  await type("PayPal Email", "ana@correo.test");
  await type("PayPal Phone", "5512345678");
  sandbox.faults.add({ service: "proxy", only: "payment_instruments", drop: true });
  await press("ALLOW CONNECTION");
  // The toast is the only sign of the failure, and the list keeps its four rows.
  await waitFor(() => expect(messages()).toEqual([i18n.t("something_went_wrong")]));
  expect(rows()).toHaveLength(4);
});

test("the second of two quick taps deletes nothing, nor reaches the card that moves up; what is deleted stays away", async () => {
  await openScreen();
  await waitFor(() => expect(rows()).toHaveLength(4));
  sandbox.faults.add({ service: "proxy", only: "payment_instruments", status: 500 });
  sandbox.faults.add({ service: "proxy", only: "payment_instruments/", delay: 1 });
  // Looks for the first button anew at each press. Once the top row has gone, the same spot
  // belongs to the next card, which a second tap would delete: two rows would be left instead of
  // three.
  const pressFirst = () =>
    fireEvent.click(screen.getAllByRole("button", { name: "Delete" })[0] as HTMLElement);
  pressFirst();
  const left = ["Master Card **** 7730", "Visa **** 1196", "Paypal ana@marvosa.test"];
  pressFirst();
  await waitFor(() => expect(rows()).toEqual(left));
  await waitFor(() => expect(isSecondTap()).toBe(true));
  // The second GET is the list being asked for again after the deletion; the rows are checked once
  // more after it, as the deleted card must not return.
  await waitFor(() => expect(requests("GET")).toHaveLength(2));
  expect(requests("DELETE")).toHaveLength(1);
  expect(rows()).toEqual(left);
});

test("the card to pay with first is remembered for its customer alone", async () => {
  await openScreen();
  await waitFor(() => expect(rows()).toHaveLength(4));
  const switches = () => screen.getAllByRole<HTMLInputElement>("switch");
  const chosen = () => switches().map(({ checked }) => checked);
  // Chooses the second of Ana's four payments, so the choice can't be mistaken for a default on
  // the first.
  fireEvent.click(switches()[1] as HTMLElement);
  await waitFor(() => expect(chosen()).toEqual([false, true, false, false]));

  await signIn(sandbox, "bruno");
  await waitFor(() => expect(rows()).toEqual(["Visa **** 3054"]));
  // Bruno's only card stays off: Ana's choice must neither carry over to him nor be lost when she
  // returns.
  expect(chosen()).toEqual([false]);
  await signIn(sandbox);
  await waitFor(() => expect(chosen()).toEqual([false, true, false, false]));
});

test("a list that can't be loaded isn't shown as an empty one", async () => {
  // Only the first request fails, so the retry button must show up, and pressing it brings the
  // four rows.
  sandbox.faults.add({ service: "proxy", only: "payment_instruments", status: 500, times: 1 });
  await openScreen();
  await press(i18n.t("retry"));
  await waitFor(() => expect(rows()).toHaveLength(4));
});

describe("a card for the basket", () => {
  // Puts one product in a new basket and pays with the given card. A refusal is swallowed, since
  // the tests look at the toasts and the store and not at the promise.
  async function pay(cardNumber: string) {
    await signIn(sandbox);
    const { world } = sandbox;
    const { skus = [] } = world.catalogue.find(sampleIds.plain)?.product ?? {};
    const basket = world.baskets.create("abAna0001");
    world.baskets.addItems(basket, [{ productId: skus[0]?.id ?? "", quantity: 1 }]);
    const { result } = renderHook(usePostCreditCardToBagMutation, { wrapper: AppProviders });
    const card = { cardHolderName: "Ana", cardNumber, cvv: "123", expiryMonth: 12, expiryYear: 2090 };
    await result.current.mutateAsync({ basketId: basket.id, amount: 10, ...card }).catch(() => undefined);
  }

  test("is in the bag, also when its products can't be had", async () => {
    sandbox.faults.add({ service: "proxy", only: "/products/", status: 500 });
    await pay(CARD);
    expect(messages()).toEqual([]);
    // Only the quantity and the card's last digits are compared; the bag has to hold both without
    // the products' details.
    expect(store.getState().bag.data).toMatchObject({
      productItems: [{ quantity: 1 }],
      paymentInstruments: [{ paymentCard: { numberLastDigits: "1111" } }],
    });
  });

  test("is told to be wrong", async () => {
    await pay("4111111111111112");
    expect(messages()).toEqual(["Enter the valid card number"]);
  });
});
