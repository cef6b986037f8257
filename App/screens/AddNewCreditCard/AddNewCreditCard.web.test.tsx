import { queryClient } from "@domain/queryClient";
import { setAuthCredentials } from "@domain/session";
import { validateWith } from "@lib/validateWith";
import i18n from "@locales/i18n";
import { localTranslations } from "@locales/localTranslations";
import { Routes } from "@navigation/RootNavigation";
import type { RouteParams } from "@navigation/routeParams";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { PhoneScreen } from "../../../scripts/jest/PhoneScreen";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { addCardRules } from "./AddCardForm";
import { AddNewCreditCardContainer } from "./AddNewCreditCardContainer";

i18n.addResourceBundle("es", "translation", localTranslations.resources.es);
void i18n.changeLanguage("es");

const Stack = createStackNavigator<RouteParams>();
const year = String(new Date().getFullYear() + 1);
const card = {
  cardNumber: "6048310052769100",
  userFullName: "Ana Torres",
  month: "12",
  year,
  cardCvv: "123",
};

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
  const keys = ((key: string) => key) as typeof i18n.t;
  expect(validateWith(addCardRules(keys))({ ...card, ...change })).toEqual(errors);
});

test.each([
  ["005", Routes.AddNewCardModal, "La tarjeta está vinculada a otra cuenta"],
  ["999", Routes.AddNewCardModal, "Lo sentimos, ocurrió un error. Por favor, inténtalo más tarde"],
  ["002", Routes.HelpAddCard, undefined],
  ["100", Routes.ConfirmPaymentOTP, undefined],
])("a card that ends in %s leads to %s and the message %p", async (ending, route, text1) => {
  const toast = jest.spyOn(Toast, "show").mockImplementation();
  toast.mockClear();
  const sandbox = openSandbox();
  const session = sandbox.world.sessions.login("ana@marvosa.test", "Marvosa#2027");
  if (session) await setAuthCredentials(session, false);
  const navigation = createNavigationContainerRef<RouteParams>();
  render(
    <AppProviders>
      <NavigationContainer ref={navigation}>
        <PhoneScreen>
          <Stack.Navigator screenOptions={{ animation: "none" }}>
            <Stack.Screen name={Routes.AddNewCardModal} component={AddNewCreditCardContainer} />
            <Stack.Screen name={Routes.HelpAddCard}>{() => null}</Stack.Screen>
            <Stack.Screen name={Routes.ConfirmPaymentOTP}>{() => null}</Stack.Screen>
          </Stack.Navigator>
        </PhoneScreen>
      </NavigationContainer>
    </AppProviders>,
  );
  const fill = (part: string, value: string) =>
    fireEvent.change(screen.getByTestId(`resume-add-card-modal-${part}`), { target: { value } });
  const save = screen.getByTestId("resume-add-card-modal-save-button");
  fill("card-number-input", card.cardNumber.slice(0, 13) + ending);
  fill("user-full-name-input", card.userFullName);
  fill("month-picker", card.month);
  fill("year-picker", card.year);
  expect(save.getAttribute("aria-disabled")).toBe("true");
  fill("cvv-input", card.cardCvv);
  await waitFor(() => expect(save.getAttribute("aria-disabled")).toBeNull());
  fireEvent.click(save);
  fireEvent.click(save);

  await waitFor(() => expect(toast.mock.calls.length || navigation.getRootState()?.index).toBe(1));
  expect(navigation.getCurrentRoute()?.name).toBe(route);
  expect(toast.mock.calls[0]?.[0].text1).toBe(text1);
  const [enrolment] = [...sandbox.world.cards.enrolments.values()];
  expect(enrolment?.expirationDate).toBe(ending === "100" ? `${year}-12-31` : undefined);
  queryClient.clear();
});
