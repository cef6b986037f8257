/*
 * Gives the screens of a card one handler for each action, most of which log the interaction and
 * then navigate. The screens for secondary cards, statements, movements and blocking get the whole
 * card, the points only its id, and the payments nothing.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useTranslation } from "react-i18next";

const { CreditDetails, MyMarvosaCards } = AnalyticsScreenNames;
/**
 * The result is dropped, so navigation never waits for the analytics.
 */
const log = (label: string, screenName: string) => void analyticsEvents.logInteraction(label, screenName);

/** Where the actions of a card lead. */
export function useCreditActions() {
  const { t } = useTranslation();
  const navigation = useNavigation<ScreenProps<"Resume">["navigation"]>();

  return {
    // The one action here that isn't logged.
    onSecondaryCardsPress: (card: MarvosaCard) => navigation.navigate(Routes.SecondaryCards, { card }),
    onCreditStatementPress(card: MarvosaCard) {
      // This label is a translated text, so it varies with the language of the app.
      log(t("credit.resume.cardStatements"), CreditDetails);
      navigation.navigate(Routes.CreditStatements, { card });
    },
    onGoToPointsPress(card: MarvosaCard) {
      log(t("credit.resume.marvosaPoints"), CreditDetails);
      navigation.navigate(Routes.CreditPoints, { cardToken: card.id });
    },
    onGoToPaymentsPress() {
      log(t("credit.resume.payYourCard"), CreditDetails);
      navigation.navigate(Routes.PaymentsNavigation);
    },
    onTransactionsPress(card: MarvosaCard) {
      // A fixed label, the same in every language, as for blocking a card below.
      log("consultar movimientos", MyMarvosaCards);
      navigation.navigate(Routes.CardMovements, { card });
    },
    onBlockCardPress(card: MarvosaCard) {
      log("bloquear tarjeta", MyMarvosaCards);
      navigation.navigate(Routes.BlockCard, { card });
    },
  };
}
