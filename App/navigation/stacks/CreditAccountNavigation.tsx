/*
 * Gives the card account page a stack of its own, and with it a header built from the screen's
 * props.
 */
import { creditAccountRootConfig, creditStackHeaderOptions } from "@components/Headers";
import { fullHeight } from "@components/Headers/fullHeight";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { ScreensIn } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import { inBoundary } from "../ScreenBoundary";
import { screen } from "../screenLoader";

const Stack = createStackNavigator<ScreensIn<"cardAccount">>();

export function CreditAccountNavigation() {
  // The options function below closes over t. When a change of language renders this component
  // again, the function is a new one and the header gets its title in the new language.
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenLayout={inBoundary} screenOptions={fullHeight} UNSTABLE_router={backOrPush}>
      <Stack.Screen
        name={Routes.CreditAccount}
        getComponent={screen("AccountContainer")}
        options={(props) => creditStackHeaderOptions(creditAccountRootConfig(props, t("credit.tab.account")))}
      />
    </Stack.Navigator>
  );
}
