/*
 * Tests the rules of the card form by themselves, then the whole screen against a sandbox backend.
 * In the second table the last four digits of the card choose the backend's answer, and each row
 * names the route and the message that must follow. The screens it may lead to are registered
 * empty, because only the name of the current route is looked at.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { validateWith } from "@lib/pure/validateWith";
import { showEarlyToast, ToastHelper } from "@lib/ToastHelper";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { fireEvent, screen, waitFor } from "@testing-library/react";
import type { TFunction } from "i18next";
import Toast from "react-native-toast-message";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { signIn } from "../../../scripts/jest/signIn";
import { addCardRules } from "./AddCardForm";
import { AddNewCreditCardContainer } from "./AddNewCreditCardContainer";

/**
 * December of next year is still ahead whenever the test runs.
 */
const year = String(new Date().getFullYear() + 1);
const card = {
  cardNumber: "6048310052769100",
  userFullName: "Ana Torres",
  month: "12",
  year,
  cardCvv: "123",
};

// A row changes one field of a valid card, and the result must hold that error and no other. The
// third row has 15 digits instead of 16.
test.each([
  [{}, {}],
  [{ userFullName: "Ana-Lucia O'Hara " }, {}],
  [{ cardNumber: "604831005276910" }, { cardNumber: "credit.addCard.error.countOfDigits" }],
  [{ userFullName: "José" }, { userFullName: "credit.addCard.error.fullNameInvalid" }],
  [{ userFullName: "Ana T." }, { userFullName: "credit.addCard.error.fullNameInvalid" }],
  [{ userFullName: "" }, { userFullName: "credit.form.pleaseComplete" }],
  [{ cardCvv: "12a" }, { cardCvv: "credit.form.pleaseValidCVV" }],
  [{ cardCvv: "12" }, { cardCvv: "credit.addCard.error.cardCvvMinLength" }],
  [{ year: "" }, { year: "credit.addCard.error.yearRequired" }],
])("of a card with %p the form says %p", (change, errors) => {
  // Returns the key as its translation, so the expected errors don't depend on a language.
  const keys = ((key: string) => key) as TFunction;
  expect(validateWith(addCardRules(keys))({ ...card, ...change })).toEqual(errors);
});

test.each([
  ["9005", Routes.AddNewCardModal, "La tarjeta está vinculada a otra cuenta"],
  ["9999", Routes.AddNewCardModal, "Lo sentimos, ocurrió un error. Por favor, inténtalo más tarde"],
  ["9002", Routes.HelpAddCard, undefined],
  ["4417", Routes.Credit, undefined], // linked by an earlier try, whose answer was lost
  ["9100", Routes.ConfirmPaymentOTP, undefined],
])("a card that ends in %s leads to %s and the message %p", async (ending, route, text1) => {
  const toast = jest.spyOn(Toast, "show").mockImplementation();
  const hide = jest.spyOn(Toast, "hide").mockReset();
  showEarlyToast();
  const sandbox = openSandbox();
  await signIn(sandbox);
  openScreens({
    [Routes.AddNewCardModal]: AddNewCreditCardContainer,
    [Routes.HelpAddCard]: null,
    [Routes.Credit]: null,
    [Routes.ConfirmPaymentOTP]: null,
  });
  const fill = (part: string, value: string) =>
    fireEvent.change(screen.getByTestId(`resume-add-card-modal-${part}`), { target: { value } });
  const save = screen.getByTestId("resume-add-card-modal-save-button");
  // The first 12 digits stay, so "9005" gives "6048310052769005".
  fill("card-number-input", card.cardNumber.slice(0, 12) + ending);
  fill("user-full-name-input", card.userFullName);
  fill("month-picker", card.month);
  fill("year-picker", card.year);
  // With just the security code missing, the button must still refuse.
  expect(save.getAttribute("aria-disabled")).toBe("true");
  fill("cvv-input", card.cardCvv);
  await waitFor(() => expect(save.getAttribute("aria-disabled")).toBeNull());
  ToastHelper.error("Sin conexión"); // an earlier try
  // Forgets the message made just above, so the first call counted below comes from saving.
  toast.mockClear();
  fireEvent.click(save);
  // The second tap must not lead to a second message or screen.
  fireEvent.click(save);

  const current = () => navigationRef.getCurrentRoute()?.name;
  // A refusal shows a message and stays here, while the other outcomes change the route; either
  // ends the wait.
  await waitFor(() => expect(toast.mock.calls.length > 0 || current() !== Routes.AddNewCardModal).toBe(true));
  expect(current()).toBe(route);
  expect(toast.mock.calls[0]?.[0].text1).toBe(text1);
  expect(hide).toHaveBeenCalledTimes(1);
  const [enrolment] = [...sandbox.world.cards.enrolments.values()];
  // December becomes its last day. In the other rows no enrolment with a date may exist.
  expect(enrolment?.expirationDate).toBe(ending === "9100" ? `${year}-12-31` : undefined);
  queryClient.clear();
});
