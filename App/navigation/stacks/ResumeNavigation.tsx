import { tailwind } from "@lib/tailwind";
import { createStackNavigator } from "@react-navigation/stack";
import { useTranslation } from "react-i18next";
import { BenefitsContainer } from "../../screens/Benefits/BenefitsContainer";
import { DetailContainer } from "../../screens/Benefits/DetailContainer";
import { BlockCardContainer } from "../../screens/BlockCard/BlockCardContainer";
import { CardMovements } from "../../screens/CardMovements/CardMovements";
import { InsurancesContainer } from "../../screens/CardPages/InsurancesContainer";
import { CreditDetailsContainer } from "../../screens/CreditDetails/CreditDetailsContainer";
import { PointsContainer } from "../../screens/CreditPoints/PointsContainer";
import { PointsDetailsContainer } from "../../screens/CreditPoints/PointsDetailsContainer";
import { CreditPromotionsContainer } from "../../screens/CreditPromotions/CreditPromotionsContainer";
import { CreditStatementsContainer } from "../../screens/CreditStatements/CreditStatementsContainer";
import { InboxMessageContainer } from "../../screens/InboxMessage/InboxMessageContainer";
import { ResumeContainer } from "../../screens/Resume/ResumeContainer";
import { SecondaryCardsContainer } from "../../screens/SecondaryCards/SecondaryCardsContainer";
import { backOrPush } from "../backOrPush";
import { creditStackHeaderOptions } from "../headers";
import { creditHeader, untitled } from "../headers/creditHeader";
import { fullHeight } from "../headers/fullHeight";
import { Routes } from "../RootNavigation";
import type { ResumeParams } from "../routeParams";
import { inBoundary } from "../ScreenBoundary";
import { helpScreens } from "./helpScreens";

const Stack = createStackNavigator<ResumeParams>();

/** The summary of the store cards, and what is known of each. */
export function ResumeNavigation() {
  const { t } = useTranslation();
  const backToSummary = { backButtonText: t("credit.tab.resume") };
  return (
    <Stack.Navigator
      screenLayout={inBoundary}
      initialRouteName={Routes.Resume}
      screenOptions={fullHeight}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen
        name={Routes.Resume}
        getComponent={() => ResumeContainer}
        options={creditHeader({ hideBackButton: true })}
      />
      <Stack.Group screenOptions={untitled}>
        <Stack.Screen name={Routes.Benefits} getComponent={() => BenefitsContainer} />
        <Stack.Screen name={Routes.BenefitsDetail} getComponent={() => DetailContainer} />
        <Stack.Screen name={Routes.CreditPromotions} getComponent={() => CreditPromotionsContainer} />
        <Stack.Screen name={Routes.Insurance} getComponent={() => InsurancesContainer} />
      </Stack.Group>
      <Stack.Screen
        name={Routes.CreditDetails}
        getComponent={() => CreditDetailsContainer}
        options={creditHeader({ ...backToSummary, title: "" })}
      />
      <Stack.Screen
        name={Routes.BlockCard}
        getComponent={() => BlockCardContainer}
        options={creditStackHeaderOptions({
          title: t("credit.blockCard.title"),
          headerBackTitleVisible: false,
        })}
      />
      <Stack.Screen
        name={Routes.SecondaryCards}
        getComponent={() => SecondaryCardsContainer}
        options={(props) => ({
          ...creditHeader({ ...backToSummary, title: "" })(props),
          cardStyle: tailwind`flex-1 bg-background`,
        })}
      />
      <Stack.Group screenOptions={creditHeader({ title: "" })}>
        <Stack.Screen name={Routes.CardMovements} getComponent={() => CardMovements} />
        <Stack.Screen name={Routes.CreditStatements} getComponent={() => CreditStatementsContainer} />
      </Stack.Group>
      <Stack.Screen
        name={Routes.CreditPoints}
        getComponent={() => PointsContainer}
        options={creditHeader({ ...backToSummary, title: "" })}
      />
      <Stack.Screen
        name={Routes.CreditPointsDetails}
        getComponent={() => PointsDetailsContainer}
        options={creditHeader({ backButtonText: t("points.title"), title: "" })}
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
