import type { NavigationState, PartialState } from "@react-navigation/native";
import { Routes } from "../RootNavigation";
import { worldInFront } from "./isInCreditScreen";

/** Those of the root that only a card holder has a use for: the section, and what covers its tabs. */
const HOLDERS_SCREENS: readonly string[] = [
  Routes.Credit,
  Routes.AddNewCardModal,
  Routes.ConfirmPaymentOTP,
  Routes.HelpAddCard,
  Routes.PDFPreview,
];

export const isForCardHolders = (rootRoute = "") => HOLDERS_SCREENS.includes(rootRoute);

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

/** The receipt is shown only once. */
const PAYMENT_SCREENS: readonly string[] = [
  Routes.CreditPaymentWebView,
  Routes.CreditPaymentsConfirmationSuccess,
];

/** Whether the screen in front is one on which the store-card session ends. */
export const isTimedScreen = (state: NavigationState | undefined) =>
  !!state && worldInFront(state) === Routes.Credit && TIMED_SCREENS.includes(nameInFront(state) ?? "");

/** Whether a payment is being made or told in front: nothing may come between the holder and their bank. */
export const isPaying = (state: NavigationState | undefined) =>
  !!state && PAYMENT_SCREENS.includes(nameInFront(state) ?? "");

function nameInFront({ index, routes }: NavigationState | PartialState<NavigationState>): string | undefined {
  if (index === undefined) return undefined;
  const route = routes[index];
  // A state without a key is only a wish: its navigator isn't there yet.
  return route?.state?.key ? nameInFront(route.state) : route?.name;
}
