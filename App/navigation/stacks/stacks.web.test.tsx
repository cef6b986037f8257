import "@locales/i18n";
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { act, fireEvent, render, screen } from "@testing-library/react";
import type { ComponentType } from "react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { CategoryNavigation } from "./CategoryNavigation";
import { CreditMoreNavigation } from "./CreditMoreNavigation";
import { PaymentsNavigation } from "./PaymentsNavigation";
import { ResumeNavigation } from "./ResumeNavigation";

const Tab = createBottomTabNavigator();

const open = (tabs: [string, ComponentType][]) =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Tab.Navigator id={Routes.CreditNavigation} screenOptions={{ headerShown: false }}>
        {tabs.map(([name, component]) => (
          <Tab.Screen key={name} name={name} component={component} />
        ))}
      </Tab.Navigator>
    </NavigationContainer>,
    { wrapper: AppProviders },
  );

beforeAll(() => void openSandbox());

type Navigate = typeof navigationRef.navigate;
const navigate: Navigate = (...target: Parameters<Navigate>) => act(() => navigationRef.navigate(...target));

/** The tab in front and its screens, the lowest first. */
const inFront = () => {
  const state = navigationRef.getRootState();
  const tab = state?.routes[state.index];
  return [tab?.name, ...(tab?.state?.routes.map(({ name }) => name) ?? [])];
};

test("a payment that is done is forgotten; the other tabs stay as they were", () => {
  open([
    [Routes.ResumeNavigation, ResumeNavigation],
    [Routes.PaymentsNavigation, PaymentsNavigation],
    [Routes.CreditMoreNavigation, CreditMoreNavigation],
  ]);
  navigate(Routes.CreditPoints);
  navigate(Routes.PaymentsNavigation);
  navigate(Routes.CreditPaymentDetail, { payOtherCard: true });
  navigate(Routes.CreditPaymentsConfirmationSuccess, {
    amount: "450",
    amountLabel: "other",
    card: { cardDescription: "Marvosa", cardMaskedNumber: "1234" },
    debitCard: { cardBrand: "VISA", cardNumber: "4242" },
    confirmationNumber: "1",
    confirmationTime: 0,
  });
  fireEvent.click(screen.getByText("Hecho"));
  expect(inFront()).toEqual([Routes.ResumeNavigation, Routes.Resume, Routes.CreditPoints]);

  navigate(Routes.PaymentsNavigation);
  expect(inFront()).toEqual([Routes.PaymentsNavigation, Routes.CreditPayments]);
});

test("help opens in the tab that asks for it", () => {
  open([
    [Routes.ResumeNavigation, ResumeNavigation],
    [Routes.CreditMoreNavigation, CreditMoreNavigation],
  ]);
  navigate(Routes.CreditMoreNavigation);
  fireEvent.click(screen.getAllByTestId("credit-header-help").at(-1) as HTMLElement);
  expect(inFront()).toEqual([Routes.CreditMoreNavigation, Routes.CreditMore, Routes.Help]);
});

test("another category's list opens above, a list that is below is gone back to", () => {
  open([[Routes.CategoryNavigation, CategoryNavigation]]);
  navigate(Routes.PLP, { categoryId: "shoes" });
  navigate(Routes.PLP, { categoryId: "bags" });
  expect(inFront()).toEqual([Routes.CategoryNavigation, Routes.CategoryList, Routes.PLP, Routes.PLP]);
  navigate(Routes.PLP, { categoryId: "shoes" });
  expect(inFront()).toEqual([Routes.CategoryNavigation, Routes.CategoryList, Routes.PLP]);
});
