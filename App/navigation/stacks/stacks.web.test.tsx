/*
 * Mounts the stacks inside a real tab navigator and checks what navigation state results. One test
 * compares the screens registered in each stack with the `places` table; the others walk through a
 * payment, the help button and product lists. They share `navigationRef`, which `open` attaches to
 * a new container, so `open` has to come before any navigation or reading of state.
 */
import "@locales/i18n";
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { places, type StackName } from "@routes/places";
import { navigationRef, Routes } from "@routes/RootNavigation";
import { fireEvent, render, screen } from "@testing-library/react";
import type { ComponentType } from "react";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { navigate } from "../../../scripts/jest/navigate";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { AccountNavigation } from "./AccountNavigation";
import { BagNavigation } from "./BagNavigation";
import { CategoryNavigation } from "./CategoryNavigation";
import { CreditAccountNavigation } from "./CreditAccountNavigation";
import { CreditMoreNavigation } from "./CreditMoreNavigation";
import { FavoritesNavigation } from "./FavoritesNavigation";
import { HomeNavigation } from "./HomeNavigation";
import { PaymentsNavigation } from "./PaymentsNavigation";
import { PrimaryStack } from "./PrimaryStack";
import { ResumeNavigation } from "./ResumeNavigation";

const Tab = createBottomTabNavigator();

/**
 * Takes pairs of tab name and component, so that a test mounts just the tabs it needs. The first
 * pair is in front at the start.
 */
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

// `void` drops whatever `openSandbox` returns, so Jest waits for nothing here.
beforeAll(() => void openSandbox());

/** The tab in front and its screens, the lowest first. */
const inFront = () => {
  // A tab has no nested state until its stack has been drawn; the result is then the tab's name
  // alone.
  const state = navigationRef.getRootState();
  const tab = state?.routes[state.index];
  return [tab?.name, ...(tab?.state?.routes.map(({ name }) => name) ?? [])];
};

/**
 * The `Record` type asks for a component for every `StackName`: a stack added to the table without
 * one here fails to compile.
 */
const holders: Record<StackName, ComponentType> = {
  root: PrimaryStack,
  home: HomeNavigation,
  categories: CategoryNavigation,
  favorites: FavoritesNavigation,
  account: AccountNavigation,
  bag: BagNavigation,
  summary: ResumeNavigation,
  payments: PaymentsNavigation,
  more: CreditMoreNavigation,
  cardAccount: CreditAccountNavigation,
};

test.each(Object.entries(holders))("the stack %s holds the screens that the table names", (name, Stack) => {
  open([["Tab", Stack]]);
  // `routeNames` lists all the screens registered in the stack, opened or not.
  const held = navigationRef.getRootState()?.routes[0]?.state?.routeNames ?? [];
  // These two are taken out of what the stack holds, not out of what the table names.
  const worlds: string[] = [Routes.Main, Routes.Credit];
  const named = Object.entries(places).filter(([, { in: stacks }]) =>
    (stacks as readonly string[]).includes(name),
  );
  // Both sides are sorted, so the order of registration doesn't matter.
  expect(held.filter((route) => !worlds.includes(route)).sort()).toEqual(
    named.map(([screen]) => screen).sort(),
  );
});

test("a payment that is done is forgotten; the other tabs stay as they were", () => {
  open([
    [Routes.ResumeNavigation, ResumeNavigation],
    [Routes.PaymentsNavigation, PaymentsNavigation],
    [Routes.CreditMoreNavigation, CreditMoreNavigation],
  ]);
  // Leaves a second screen in the summary tab, to show later that the payment doesn't disturb it.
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

  // Returning to the tab shows its first screen alone: the detail and the confirmation are gone
  // from its stack.
  navigate(Routes.PaymentsNavigation);
  expect(inFront()).toEqual([Routes.PaymentsNavigation, Routes.CreditPayments]);
});

test("help opens in the tab that asks for it", () => {
  open([
    [Routes.ResumeNavigation, ResumeNavigation],
    [Routes.CreditMoreNavigation, CreditMoreNavigation],
  ]);
  navigate(Routes.CreditMoreNavigation);
  // Tabs opened earlier stay mounted, so several headers may hold this button. The last in the
  // document belongs to the tab listed second.
  fireEvent.click(screen.getAllByTestId("credit-header-help").at(-1) as HTMLElement);
  expect(inFront()).toEqual([Routes.CreditMoreNavigation, Routes.CreditMore, Routes.Help]);
});

test("another category's list opens above, a list that is below is gone back to", () => {
  open([[Routes.CategoryNavigation, CategoryNavigation]]);
  navigate(Routes.PLP, { categoryId: "shoes" });
  navigate(Routes.PLP, { categoryId: "bags" });
  expect(inFront()).toEqual([Routes.CategoryNavigation, Routes.CategoryList, Routes.PLP, Routes.PLP]);
  // Only names are compared, but the single list left shows that "bags" was removed and no third
  // list was put on top.
  navigate(Routes.PLP, { categoryId: "shoes" });
  expect(inFront()).toEqual([Routes.CategoryNavigation, Routes.CategoryList, Routes.PLP]);
});
