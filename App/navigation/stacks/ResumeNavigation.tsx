/*
 * Lays out the stack of the store-card summary: each route name is paired with a screen fetched
 * through `screen(...)` and with the header it gets. Options set on the navigator reach all the
 * screens, those on a group reach its members, and those on a screen itself win over both. The
 * screens shared with other stacks come in through `helpScreens`, and `backOrPush` is handed to
 * the navigator to adapt how its router answers.
 */
import { creditStackHeaderOptions } from "@components/Headers";
import { creditHeader, untitled } from "@components/Headers/creditHeader";
import { fullHeight } from "@components/Headers/fullHeight";
import { tailwind } from "@lib/pure/tailwind";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import type { ScreensIn } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { backOrPush } from "../backOrPush";
import { inBoundary } from "../ScreenBoundary";
import { screen } from "../screenLoader";
import { helpScreens } from "./helpScreens";

/**
 * `ScreensIn<"summary">` limits the names and parameters accepted here to those of this stack, so
 * a screen that doesn't belong to it fails to compile.
 */
const Stack = createStackNavigator<ScreensIn<"summary">>();

/** The summary of the store cards, and what is known of each. */
export function ResumeNavigation() {
  const { t } = useTranslation();
  // Spread into the headers of three screens, with an empty title beside it. The points details
  // don't use it: their back button carries the title of the points instead.
  const backToSummary = { backButtonText: t("credit.tab.resume") };
  // `creditHeader(...)` returns a function of the screen's props. Most screens hand it over as it
  // is; the secondary cards call it themselves, because they add a `cardStyle` to its result.
  return (
    <Stack.Navigator
      screenLayout={inBoundary}
      initialRouteName={Routes.Resume}
      screenOptions={fullHeight}
      UNSTABLE_router={backOrPush}
    >
      <Stack.Screen
        name={Routes.Resume}
        getComponent={screen("ResumeContainer")}
        options={creditHeader({ hideBackButton: true })}
      />
      <Stack.Group screenOptions={untitled}>
        <Stack.Screen name={Routes.Benefits} getComponent={screen("BenefitsContainer")} />
        <Stack.Screen name={Routes.BenefitsDetail} getComponent={screen("DetailContainer")} />
        <Stack.Screen name={Routes.CreditPromotions} getComponent={screen("CreditPromotionsContainer")} />
        <Stack.Screen name={Routes.Insurance} getComponent={screen("InsurancesContainer")} />
      </Stack.Group>
      <Stack.Screen
        name={Routes.CreditDetails}
        getComponent={screen("CreditDetailsContainer")}
        options={creditHeader({ ...backToSummary, title: "" })}
      />
      <Stack.Screen
        name={Routes.BlockCard}
        getComponent={screen("BlockCardContainer")}
        options={creditStackHeaderOptions({
          title: t("credit.blockCard.title"),
          headerBackTitleVisible: false,
        })}
      />
      <Stack.Screen
        name={Routes.SecondaryCards}
        getComponent={screen("SecondaryCardsContainer")}
        options={(props) => ({
          ...creditHeader({ ...backToSummary, title: "" })(props),
          cardStyle: tailwind`flex-1 bg-background`,
        })}
      />
      <Stack.Group screenOptions={creditHeader({ title: "" })}>
        <Stack.Screen name={Routes.CardMovements} getComponent={screen("CardMovements")} />
        <Stack.Screen name={Routes.CreditStatements} getComponent={screen("CreditStatementsContainer")} />
      </Stack.Group>
      <Stack.Screen
        name={Routes.CreditPoints}
        getComponent={screen("PointsContainer")}
        options={creditHeader({ ...backToSummary, title: "" })}
      />
      <Stack.Screen
        name={Routes.CreditPointsDetails}
        getComponent={screen("PointsDetailsContainer")}
        options={creditHeader({ backButtonText: t("points.title"), title: "" })}
      />
      {helpScreens}
      <Stack.Screen
        name={Routes.InboxMessage}
        getComponent={screen("InboxMessageContainer")}
        options={creditStackHeaderOptions({ title: "", backButtonLikeBack: true })}
      />
    </Stack.Navigator>
  );
}
