import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import { TextAction } from "../HeaderElements";
import { creditStackHeaderOptions } from "../headers";
import { fullHeight } from "../headers/fullHeight";
import { PlaceholderScreen } from "../PlaceholderScreen";
import { Routes } from "../RootNavigation";
import type { PaymentsParams } from "../routeParams";
import { cardHeader } from "./cardHeader";
import { helpScreens } from "./helpScreens";

const Stack = createStackNavigator<PaymentsParams>();

/** Shows the summary and forgets the payment: the payments tab begins anew at its list. */
function leavePayment(navigation: Pick<NavigationProp<ParamListBase>, "getParent">) {
  navigation.getParent(Routes.CreditNavigation)?.dispatch((tabs) => {
    const others = tabs.routes.filter(({ name }) => name !== Routes.PaymentsNavigation);
    return CommonActions.reset({ index: 0, routes: others as PartialState<NavigationState>["routes"] });
  });
}

export function PaymentsNavigation() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      initialRouteName={Routes.CreditPayments}
      screenOptions={fullHeight}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen
        name={Routes.CreditPayments}
        component={PlaceholderScreen}
        options={cardHeader({ title: t("credit.payments.title") })}
      />
      <Stack.Screen
        name={Routes.CreditPaymentDetail}
        component={PlaceholderScreen}
        options={cardHeader({ title: "" })}
      />
      <Stack.Screen
        name={Routes.CreditPaymentWebView}
        component={PlaceholderScreen}
        options={creditStackHeaderOptions({ title: "", backButtonLikeBack: true })}
      />
      <Stack.Screen
        name={Routes.CreditPaymentsConfirmationSuccess}
        component={PlaceholderScreen}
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
