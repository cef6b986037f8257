/*
 * Stacks the steps of a card payment, from the list of payments to the confirmation. The name
 * CreditPaymentWebView counts beyond this stack: isPaying compares the screen in front with it,
 * and the card clock sets no timer while they match. The confirmation has no back button and no
 * swipe back, and its header offers an action that calls leavePayment instead.
 */
import { creditStackHeaderOptions } from "@components/Headers";
import { creditHeader } from "@components/Headers/creditHeader";
import { fullHeight } from "@components/Headers/fullHeight";
import { BackButton, TextAction } from "@components/Headers/HeaderElements";
import { createStackNavigator } from "@react-navigation/stack";
import { leavePayment } from "@routes/leavePayment";
import { Routes } from "@routes/RootNavigation";
import type { ScreensIn } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import { inBoundary } from "../ScreenBoundary";
import { screen } from "../screenLoader";
import { helpScreens } from "./helpScreens";

const Stack = createStackNavigator<ScreensIn<"payments">>();

export function PaymentsNavigation() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      screenLayout={inBoundary}
      initialRouteName={Routes.CreditPayments}
      screenOptions={fullHeight}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen
        name={Routes.CreditPayments}
        getComponent={screen("CreditPaymentsContainer")}
        options={(props) => ({
          ...creditHeader({ title: t("credit.payments.title") })(props),
          // creditHeader returns a function, which has to be called with the props before its
          // result can be spread. This key follows the spread and so replaces the left part made
          // there.
          headerLeft: () => <BackButton testID="credit-header-back" />,
          headerLeftContainerStyle: undefined, // The title stands beside the chevron.
        })}
      />
      <Stack.Screen
        name={Routes.CreditPaymentDetail}
        getComponent={screen("CreditPaymentDetailContainer")}
        options={creditHeader({ title: "" })}
      />
      <Stack.Screen
        name={Routes.CreditPaymentWebView}
        getComponent={screen("CreditPaymentWebViewContainer")}
        options={creditStackHeaderOptions({ title: "", backButtonLikeBack: true })}
      />
      <Stack.Screen
        name={Routes.CreditPaymentsConfirmationSuccess}
        getComponent={screen("CreditPaymentsConfirmationSuccessContainer")}
        options={({ navigation }) => ({
          ...creditStackHeaderOptions({ title: "", hideBackButton: true }),
          gestureEnabled: false,
          // The arrow passes this screen's own navigation to leavePayment, so nothing that the
          // button hands to onClick can take its place.
          headerRight: () => (
            <TextAction
              title={t("credit.confirmationSuccess.done")}
              onClick={() => leavePayment(navigation)}
            />
          ),
        })}
      />
      {helpScreens}
    </Stack.Navigator>
  );
}
