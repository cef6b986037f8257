import { createStackNavigator } from "@react-navigation/stack";
import { BagContainer } from "@screens/Bag/BagContainer";
import { CheckoutContainer } from "@screens/Checkout/CheckoutContainer";
import { CheckoutConfirmationContainer } from "@screens/CheckoutConfirmation/CheckoutConfirmationContainer";
import { WebCheckoutContainer } from "@screens/WebCheckout/WebCheckoutContainer";
import { useTranslation } from "react-i18next";
import { PDPContainer } from "../../screens/PDP/PDPContainer";
import { backOrPush } from "../backOrPush";
import { HiddenHeaderOptions, PDPOptions, ShopOptions } from "../headers";
import { Routes } from "../RootNavigation";
import type { BagParams } from "../routeParams";
import { inBoundary } from "../ScreenBoundary";

const Stack = createStackNavigator<BagParams>();

export function BagNavigation() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      screenLayout={inBoundary}
      id={Routes.BagNavigation}
      initialRouteName={Routes.Bag}
      screenOptions={ShopOptions}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen
        name={Routes.Bag}
        getComponent={() => BagContainer}
        options={{ title: t("bag.header.title") }}
      />
      <Stack.Screen
        name={Routes.WebCheckout}
        getComponent={() => WebCheckoutContainer}
        options={{ title: t("checkout.header.title") }}
      />
      <Stack.Screen
        name={Routes.Checkout}
        getComponent={() => CheckoutContainer}
        options={HiddenHeaderOptions}
      />
      <Stack.Screen
        name={Routes.CheckoutConfirmation}
        getComponent={() => CheckoutConfirmationContainer}
        options={HiddenHeaderOptions}
      />
      <Stack.Screen name={Routes.PDP} getComponent={() => PDPContainer} options={PDPOptions()} />
    </Stack.Navigator>
  );
}
