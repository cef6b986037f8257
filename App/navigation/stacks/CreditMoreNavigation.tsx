import { createStackNavigator } from "@react-navigation/stack";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import { fullHeight } from "../headers/fullHeight";
import { PlaceholderScreen } from "../PlaceholderScreen";
import { Routes } from "../RootNavigation";
import type { CreditMoreParams } from "../routeParams";
import { cardHeader, untitled } from "./cardHeader";
import { helpScreens } from "./helpScreens";

const Stack = createStackNavigator<CreditMoreParams>();

export function CreditMoreNavigation() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      initialRouteName={Routes.CreditMore}
      screenOptions={fullHeight}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen
        name={Routes.CreditMore}
        component={PlaceholderScreen}
        options={cardHeader({ title: t("credit.header.moreOptions"), hideBackButton: true })}
      />
      <Stack.Group screenOptions={untitled}>
        <Stack.Screen name={Routes.CreditPromotions} component={PlaceholderScreen} />
        <Stack.Screen name={Routes.Insurance} component={PlaceholderScreen} />
        <Stack.Screen name={Routes.CardAcceptanceLocations} component={PlaceholderScreen} />
      </Stack.Group>
      <Stack.Screen
        name={Routes.Benefits}
        component={PlaceholderScreen}
        options={cardHeader({ hideTitle: true, backButtonLikeBack: true })}
      />
      {helpScreens}
    </Stack.Navigator>
  );
}
