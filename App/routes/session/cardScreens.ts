import type { NavigationState, PartialState } from "@react-navigation/native";
import { Routes } from "../names";
import { placeOf } from "../places";
import { worldInFront } from "./isInCreditScreen";

/** Whether only a card holder has a use for it: the section, and what covers its tabs. */
export const isForCardHolders = (rootRoute = "") =>
  rootRoute === Routes.Credit || !!placeOf(rootRoute)?.forCardHolders;

/** Also behind what covers its tabs. Who reads a list or a product above them is shopping. */
export const isInCardSection = (state: NavigationState | undefined) =>
  !!state &&
  worldInFront(state) === Routes.Credit &&
  !placeOf(state.routes[state.index]?.name)?.in.includes("home");

/** A tab whose first screen isn't there yet. */
const TABS: readonly string[] = [Routes.Credit, Routes.CreditMoreNavigation];

const endsWithCard = (route = "") => TABS.includes(route) || !!placeOf(route)?.endsWithCard;

/** The receipt is shown only once. */
const PAYMENT_SCREENS: readonly string[] = [
  Routes.CreditPaymentWebView,
  Routes.CreditPaymentsConfirmationSuccess,
];

/** Whether the screen in front is one on which the store-card session ends. */
export const isTimedScreen = (state: NavigationState | undefined) =>
  !!state && worldInFront(state) === Routes.Credit && endsWithCard(screenInFront(state)?.name);

/** Whether a payment is being made or told in front: nothing may come between the holder and their bank. */
export const isPaying = (state: NavigationState | undefined) =>
  PAYMENT_SCREENS.includes(screenInFront(state)?.name ?? "");

type State = NavigationState | PartialState<NavigationState>;

export function screenInFront(state: State | undefined): State["routes"][number] | undefined {
  const route = state?.routes[state.index ?? -1];
  // A state without a key is only a wish: its navigator isn't there yet.
  return route?.state?.key ? screenInFront(route.state) : route;
}
