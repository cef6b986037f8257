import type { NavigationState, PartialState } from "@react-navigation/native";
import { Routes } from "../RootNavigation";
import { worldInFront } from "./isInCreditScreen";

/** On the others, such as movements and statements, the user may read as long as they like. */
const TIMED_SCREENS: readonly string[] = [
  Routes.Credit,
  Routes.Resume,
  Routes.CreditMore,
  Routes.CreditAccount,
  Routes.CreditPayments,
  Routes.CreditMoreNavigation,
  Routes.CreditPaymentDetail,
  Routes.Benefits,
  Routes.CreditPromotions,
  Routes.Insurance,
  Routes.CreditPoints,
  Routes.CreditPointsDetails,
  Routes.CreditDetails,
];

/** The card sign-in offers them to everybody. */
const OPEN_SCREENS: readonly string[] = [Routes.Benefits, Routes.CreditPromotions, Routes.Insurance];

/** Whether the screen in front is one on which the store-card session ends. */
export const isTimedScreen = (state: NavigationState | undefined) =>
  !!state && worldInFront(state) === Routes.Credit && TIMED_SCREENS.includes(nameInFront(state) ?? "");

/** Whether the screen in front may be seen only after the card sign-in. */
export const needsCardSignIn = (state: NavigationState | undefined) =>
  isTimedScreen(state) && !OPEN_SCREENS.includes(state?.routes[state.index]?.name ?? "");

/** Whether a payment is being made in front: nothing may come between the holder and their bank. */
export const isPaying = (state: NavigationState | undefined) =>
  !!state && nameInFront(state) === Routes.CreditPaymentWebView;

function nameInFront({ index, routes }: NavigationState | PartialState<NavigationState>): string | undefined {
  if (index === undefined) return undefined;
  const route = routes[index];
  // A state without a key is only a wish: its navigator isn't there yet.
  return route?.state?.key ? nameInFront(route.state) : route?.name;
}
