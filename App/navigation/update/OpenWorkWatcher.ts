import { openWork } from "@platform/openWork";
import type { NavigationState, PartialState } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { useEffect } from "react";
import { useRootState } from "../session/useRootState";

/** Screens on which money moves or something is written. Sheets speak for themselves. */
const WORK_SCREENS: readonly string[] = [
  Routes.WebCheckout,
  Routes.CreditPaymentDetail,
  Routes.CreditPaymentWebView,
  Routes.CreditPaymentsConfirmationSuccess, // shown only once
  Routes.AddNewCardModal,
  Routes.ConfirmPaymentOTP,
  Routes.BlockCard,
  Routes.Request,
  Routes.CardStatusWebView,
  Routes.AddNewOrEditAddress,
  Routes.AddressBookWebView,
  Routes.PaymentMethodsWebView,
  Routes.PersonalDetail,
  Routes.ChangePasswordModal,
  Routes.ChangePasswordWebView,
  Routes.ForgotPassword,
  Routes.SubscriptionPreferences,
  Routes.CustomerSupport,
  Routes.CommonWebView, // the page that deletes the account, and whatever else links open
];

const holdsWork = ({ routes }: NavigationState | PartialState<NavigationState>): boolean =>
  routes.some(({ name, state }) => WORK_SCREENS.includes(name) || (!!state && holdsWork(state)));

/**
 * Stands beside the screens and goes with them, so that nothing is held open when an error has taken them away. A
 * half-filled form counts below another screen and in another tab too: it is still there on the way back.
 */
export function OpenWorkWatcher() {
  const state = useRootState();
  const isOpen = !!state && holdsWork(state);
  useEffect(() => (isOpen ? openWork.begin() : undefined), [isOpen]);
  return null;
}
