/*
 * Feeds handmade navigation states to followOpenWork one after the other and notes after each
 * whether work is open.
 */
import { openWork } from "@platform/openWork";
import type { NavigationState } from "@react-navigation/native";
import { followOpenWork } from "./followOpenWork";

/** Each text is a stack, its lowest screen first; each stack lies in a tab of its own. */
const tabs = (...stacks: string[]) => {
  const routesOf = (names: string) => names.split(" ").map((name) => ({ name, key: name }));
  const routes = stacks.map((names, at) => ({
    name: `${at}`,
    key: `${at}`,
    state: { routes: routesOf(names) },
  }));
  // The cast covers for index, routeNames and the like, which followOpenWork doesn't read: it
  // looks only at routes, names and nested states.
  return { routes: [{ name: "Main", key: "Main", state: { routes } }] } as unknown as NavigationState;
};

test("a payment, a checkout or a form is open until it is left, in other tabs and below others too", () => {
  const isOpen = [
    tabs("Home PDP"),
    tabs("Home PDP", "Bag WebCheckout"),
    tabs("Home", "Bag WebCheckout PDP"),
    tabs("Home", "Bag"),
    tabs("CreditPayments CreditPaymentDetail CreditPaymentWebView"),
    tabs("CreditPayments CreditPaymentsConfirmationSuccess"),
    tabs("CreditPayments"),
  ].map((state) => {
    // The states follow on from each other, as the module remembers the work it has begun: the
    // third goes on with the second's, and the fourth ends it.
    followOpenWork(state);
    return openWork.isOpen();
  });
  expect(isOpen).toEqual([false, true, true, false, true, true, false]);
});
