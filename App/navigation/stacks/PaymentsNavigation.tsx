import { createStackNavigator } from "@react-navigation/stack";
import { useTranslation } from "react-i18next";
import { CreditPaymentDetailContainer } from "../../screens/CreditPayments/CreditPaymentDetailContainer";
import { CreditPaymentsConfirmationSuccessContainer } from "../../screens/CreditPayments/CreditPaymentsConfirmationSuccessContainer";
import { CreditPaymentsContainer } from "../../screens/CreditPayments/CreditPaymentsContainer";
import { CreditPaymentWebViewContainer } from "../../screens/CreditPayments/CreditPaymentWebViewContainer";
import { backOrPush } from "../backOrPush";
import { creditStackHeaderOptions } from "../headers";
import { creditHeader } from "../headers/creditHeader";
import { fullHeight } from "../headers/fullHeight";
import { BackButton, TextAction } from "../headers/HeaderElements";
import { leavePayment } from "../leavePayment";
import { Routes } from "../RootNavigation";
import type { PaymentsParams } from "../routeParams";
import { inBoundary } from "../ScreenBoundary";
import { helpScreens } from "./helpScreens";

const Stack = createStackNavigator<PaymentsParams>();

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
        getComponent={() => CreditPaymentsContainer}
        options={(props) => ({
          ...creditHeader({ title: t("credit.payments.title") })(props),
          headerLeft: () => <BackButton testID="credit-header-back" />,
          headerLeftContainerStyle: undefined, // The title stands beside the chevron.
        })}
      />
      <Stack.Screen
        name={Routes.CreditPaymentDetail}
        getComponent={() => CreditPaymentDetailContainer}
        options={creditHeader({ title: "" })}
      />
      <Stack.Screen
        name={Routes.CreditPaymentWebView}
        getComponent={() => CreditPaymentWebViewContainer}
        options={creditStackHeaderOptions({ title: "", backButtonLikeBack: true })}
      />
      <Stack.Screen
        name={Routes.CreditPaymentsConfirmationSuccess}
        getComponent={() => CreditPaymentsConfirmationSuccessContainer}
        options={({ navigation }) => ({
          ...creditStackHeaderOptions({ title: "", hideBackButton: true }),
          gestureEnabled: false,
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
