/*
 * Stacks the bag, the checkout screens and the confirmation, with the shared product screens
 * beside them. Bag and WebCheckout keep the header of ShopOptions and add a translated title,
 * while Checkout and CheckoutConfirmation take HiddenHeaderOptions. The id lets a screen further
 * in reach this navigator with getParent(Routes.BagNavigation).
 */
import { HiddenHeaderOptions, ShopOptions } from "@components/Headers";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { ScreensIn } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import { inBoundary } from "../ScreenBoundary";
import { screen } from "../screenLoader";
import { productScreens } from "./productScreens";

/**
 * Made once, outside the component: a navigator created during a render would be a new type each
 * time, and its screens would lose their state.
 */
const Stack = createStackNavigator<ScreensIn<"bag">>();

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
        getComponent={screen("BagContainer")}
        options={{ title: t("bag.header.title") }}
      />
      <Stack.Screen
        name={Routes.WebCheckout}
        getComponent={screen("WebCheckoutContainer")}
        options={{ title: t("checkout.header.title") }}
      />
      <Stack.Screen
        name={Routes.Checkout}
        getComponent={screen("CheckoutContainer")}
        options={HiddenHeaderOptions}
      />
      <Stack.Screen
        name={Routes.CheckoutConfirmation}
        getComponent={screen("CheckoutConfirmationContainer")}
        options={HiddenHeaderOptions}
      />
      {productScreens}
    </Stack.Navigator>
  );
}
