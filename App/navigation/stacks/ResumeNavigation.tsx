import { tailwind } from "@lib/tailwind";
import { createStackNavigator } from "@react-navigation/stack";
import { useTranslation } from "react-i18next";
import { InboxMessageContainer } from "../../screens/InboxMessage/InboxMessageContainer";
import { backOrPush } from "../backOrPush";
import { creditStackHeaderOptions } from "../headers";
import { fullHeight } from "../headers/fullHeight";
import { PlaceholderScreen } from "../PlaceholderScreen";
import { Routes } from "../RootNavigation";
import type { ResumeParams } from "../routeParams";
import { cardHeader, untitled } from "./cardHeader";
import { helpScreens } from "./helpScreens";

const Stack = createStackNavigator<ResumeParams>();

/** The summary of the store cards, and what is known of each. */
export function ResumeNavigation() {
  const { t } = useTranslation();
  const backToSummary = { backButtonText: t("credit.tab.resume") };
  return (
    <Stack.Navigator initialRouteName={Routes.Resume} screenOptions={fullHeight} UNSTABLE_router={backOrPush}>
      <Stack.Screen
        name={Routes.Resume}
        component={PlaceholderScreen}
        options={cardHeader({ hideBackButton: true })}
      />
      <Stack.Group screenOptions={untitled}>
        <Stack.Screen name={Routes.Benefits} component={PlaceholderScreen} />
        <Stack.Screen name={Routes.BenefitsDetail} component={PlaceholderScreen} />
        <Stack.Screen name={Routes.CreditPromotions} component={PlaceholderScreen} />
        <Stack.Screen name={Routes.Insurance} component={PlaceholderScreen} />
      </Stack.Group>
      <Stack.Screen
        name={Routes.CreditDetails}
        component={PlaceholderScreen}
        options={cardHeader(backToSummary)}
      />
      <Stack.Screen
        name={Routes.BlockCard}
        component={PlaceholderScreen}
        options={creditStackHeaderOptions({})}
      />
      <Stack.Screen
        name={Routes.SecondaryCards}
        component={PlaceholderScreen}
        options={(props) => ({
          ...cardHeader({ ...backToSummary, title: "" })(props),
          cardStyle: tailwind`flex-1 bg-background`,
        })}
      />
      <Stack.Screen name={Routes.CardMovements} component={PlaceholderScreen} options={cardHeader({})} />
      <Stack.Screen name={Routes.CreditStatements} component={PlaceholderScreen} options={cardHeader({})} />
      <Stack.Screen
        name={Routes.CreditPoints}
        component={PlaceholderScreen}
        options={cardHeader(backToSummary)}
      />
      <Stack.Screen
        name={Routes.CreditPointsDetails}
        component={PlaceholderScreen}
        options={cardHeader({})}
      />
      {helpScreens}
      <Stack.Screen
        name={Routes.InboxMessage}
        getComponent={() => InboxMessageContainer}
        options={creditStackHeaderOptions({ title: "", backButtonLikeBack: true })}
      />
    </Stack.Navigator>
  );
}
