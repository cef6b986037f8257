/*
 * Shows the holder's store cards as a wallet, or a loader, a retry or an invitation to get a card
 * in its place. The card query decides which of these appears, and the card in front and the card
 * pressed shape the areas below. Pulling down and the retry button share one refresh. The
 * customer's record serves only the greeting in the title.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { CardsWallet } from "@components/CreditSection/CardsWallet/CardsWallet";
import { useFrontCard } from "@components/CreditSection/CardsWallet/useFrontCard";
import { CustomerBottomArea } from "@components/CreditSection/Resume/CustomerBottomArea";
import { NeedAnotherCard } from "@components/CreditSection/Resume/NeedAnotherCard";
import { NoCards } from "@components/CreditSection/Resume/NoCards";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { RefreshControl } from "@components/DesignSystem/RefreshControl/RefreshControl";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { useScreenTitle } from "@components/Headers/useScreenTitle";
import { refreshOrTell } from "@domain/clients/refreshOrTell";
import { useCreditDashboardScreenRemote } from "@domain/content/screenReaders";
import { useCreditCards } from "@domain/credit/useCreditCards";
import { useFreshCards } from "@domain/credit/useFreshCards";
import { useCustomer, useUserInfo } from "@domain/session";
import { greetedName } from "@domain/session/placeholderName";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { usePulledRefresh } from "@hooks/usePulledRefresh";
import { getCallByPhoneNumber } from "@lib/links/phone";
import { tailwind } from "@lib/pure/tailwind";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { showShop } from "@routes/switchWorld";
import { Colors } from "@themes";
import { useTranslation } from "react-i18next";
import { ActivityIndicator, ScrollView, useWindowDimensions, View } from "react-native";
import { cardFranchise } from "./cardFranchise";

/**
 * Logs under this screen's name and doesn't wait for the result, so navigation isn't held up.
 */
const log = (label: string) =>
  void analyticsEvents.logInteraction(label, AnalyticsScreenNames.MyMarvosaCards);

/** The first screen of the store-card section: the holder's cards. */
export function ResumeContainer({ navigation }: ScreenProps<"Resume">) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  // `data` is read below before any check for loading or failure, so this hook must supply an
  // object with `linkedCards` from the first render on.
  const { data, isLoading, isLoadingError, refetch } = useCreditCards();
  const { user } = useUserInfo();
  const { data: customer, refetch: refetchCustomer } = useCustomer(user?.customerId);
  const { phoneNumbers } = useCreditDashboardScreenRemote();
  // Two different cards: the one in front gives the franchise, the pressed one the masked number
  // and whether another card is offered. Either may be missing.
  const { frontCard, pressedCard, pressCard } = useFrontCard(data.linkedCards);
  useLogScreenAnalytics(AnalyticsScreenNames.MyMarvosaCards);
  useFreshCards();

  // Without a usable name the title falls back to a plain hello.
  const userFirstName = greetedName(customer?.first_name);
  useScreenTitle(
    navigation,
    userFirstName ? t("credit.header.helloAccountName", { userFirstName }) : t("hello"),
  );

  // Fetches the customer again only if the record is missing, and without waiting for it. The
  // returned promise follows the cards alone, so a slow greeting doesn't prolong the refresh.
  const refresh = () => {
    if (!customer) void refetchCustomer();
    return refreshOrTell(refetch);
  };
  const { isRefreshing, onRefresh } = usePulledRefresh(refresh);
  // Used by both the empty state and the offer of another card, which therefore log the same
  // label.
  const requestCard = () => {
    log("obtenla ahora");
    navigation.navigate(Routes.Request);
  };
  const requestStatus = () => {
    log("consulta el estatus de tu solicitud");
    navigation.navigate(Routes.CardStatusWebView);
  };
  const addCard = () => {
    log("agregar tarjeta marvosa");
    navigation.navigate(Routes.AddNewCardModal);
  };
  // `||` rather than `??`, so that an empty number from the remote content also gives way to the
  // translated hotline number.
  const activate = () => getCallByPhoneNumber(phoneNumbers?.activateCard || t("hotlinePhoneNumber"));

  // Failure is tested before `isNoCards`, so that a load that failed isn't presented as having no
  // cards. The wallet is reached only when the other three cases are ruled out.
  const cards = isLoading ? (
    // A wallet takes up the screen: what is below it must not be seen first, and then jump away.
    <View style={{ minHeight: height }}>
      <View style={tailwind`h-[300px] justify-center`}>
        <ActivityIndicator accessibilityLabel={t("_loading")} color={Colors.gold} />
      </View>
    </View>
  ) : isLoadingError ? (
    <LoadFailure title={t("credit.resume.marvosaCards")} onRetry={refresh} />
  ) : data.isNoCards ? (
    <NoCards onRequest={requestCard} onAddCard={addCard} onCheckMyCard={requestStatus} />
  ) : (
    <CardsWallet
      cardsList={data.linkedCards}
      frontCard={frontCard}
      secondaryCardsByParentId={data.secondaryCardsByParentId}
      onActivate={activate}
      onAddNew={addCard}
      onGoToShop={showShop}
      onPressCard={pressCard}
    />
  );

  // The bottom area is drawn in every state and gets empty texts while there is no card. The offer
  // of another card shows only when the pressed card is an "ADDITIONAL" one.
  return (
    <ScreenView containerClassName="bg-white">
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
      >
        {cards}
        <CustomerBottomArea
          maskedCard={pressedCard?.maskedCardNumber ?? ""}
          cardFranchise={frontCard ? cardFranchise(frontCard) : ""}
          navigation={navigation}
        />
        <NeedAnotherCard
          show={pressedCard?.cardType === "ADDITIONAL"}
          onPressRequestCard={requestCard}
          onPressCardStatus={requestStatus}
        />
      </ScrollView>
    </ScreenView>
  );
}
