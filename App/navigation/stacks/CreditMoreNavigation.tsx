/*
 * Builds the stack of further card options, which starts at CreditMore without a back button.
 * Three screens share the untitled header through a group, Benefits builds its own, and
 * helpScreens are added as they are. CreditPromotions, Insurance and Benefits also exist in the
 * root stack under the same names; React Navigation offers an action to the nearest navigator
 * first, so from within this stack the entries here are asked before those.
 */
import { creditHeader, untitled } from "@components/Headers/creditHeader";
import { fullHeight } from "@components/Headers/fullHeight";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { ScreensIn } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import { inBoundary } from "../ScreenBoundary";
import { screen } from "../screenLoader";
import { helpScreens } from "./helpScreens";

/**
 * The type argument limits the screen names to those of "more", so a route of another stack fails
 * at type checking.
 */
const Stack = createStackNavigator<ScreensIn<"more">>();

export function CreditMoreNavigation() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      screenLayout={inBoundary}
      initialRouteName={Routes.CreditMore}
      screenOptions={fullHeight}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen
        name={Routes.CreditMore}
        getComponent={screen("MoreOptionsContainer")}
        options={creditHeader({ title: t("credit.header.moreOptions"), hideBackButton: true })}
      />
      <Stack.Group screenOptions={untitled}>
        <Stack.Screen name={Routes.CreditPromotions} getComponent={screen("CreditPromotionsContainer")} />
        <Stack.Screen name={Routes.Insurance} getComponent={screen("InsurancesContainer")} />
        <Stack.Screen
          name={Routes.CardAcceptanceLocations}
          getComponent={screen("CardAcceptanceLocationsContainer")}
        />
      </Stack.Group>
      <Stack.Screen
        name={Routes.Benefits}
        getComponent={screen("BenefitsContainer")}
        options={creditHeader({ hideTitle: true, backButtonLikeBack: true })}
      />
      {helpScreens}
    </Stack.Navigator>
  );
}
