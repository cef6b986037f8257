import { openWork } from "@platform/openWork";
import type { NavigationState, PartialState } from "@react-navigation/native";
import { Routes } from "../RootNavigation";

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
];

const holdsWork = ({ routes }: NavigationState | PartialState<NavigationState>): boolean =>
  routes.some(({ name, state }) => WORK_SCREENS.includes(name) || (!!state && holdsWork(state)));

let end: (() => void) | undefined;

/** A half-filled form counts below another screen and in another tab too: it is still there on the way back. */
export function followOpenWork(state: NavigationState | undefined) {
  if (state && holdsWork(state)) {
    end ??= openWork.begin();
  } else {
    end?.();
    end = undefined;
  }
}
