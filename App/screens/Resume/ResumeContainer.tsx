import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { CardsWallet } from "@components/CreditSection/CardsWallet/CardsWallet";
import { sortCardsByStatus } from "@components/CreditSection/CardsWallet/cardOrder";
import { CustomerBottomArea } from "@components/CreditSection/Resume/CustomerBottomArea";
import { NeedAnotherCard } from "@components/CreditSection/Resume/NeedAnotherCard";
import { NoCards } from "@components/CreditSection/Resume/NoCards";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { RefreshControl } from "@components/DesignSystem/RefreshControl/RefreshControl";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { useScreenTitle } from "@components/Headers/useScreenTitle";
import { refreshOrTell } from "@domain/clients/refreshOrTell";
import { useCreditDashboardScreenRemote } from "@domain/content/screenReaders";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { useCreditCards } from "@domain/credit/useCreditCards";
import { useCustomer, useUserInfo } from "@domain/session";
import { greetedName } from "@domain/session/placeholderName";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { getCallByPhoneNumber } from "@lib/links/phone";
import { tailwind } from "@lib/tailwind";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { showShop } from "@routes/switchWorld";
import { Colors } from "@themes";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ActivityIndicator, ScrollView, useWindowDimensions, View } from "react-native";
import { cardFranchise } from "./cardFranchise";

const log = (label: string) =>
  void analyticsEvents.logInteraction(label, AnalyticsScreenNames.MyMarvosaCards);

/** The first screen of the store-card section: the holder's cards. */
export function ResumeContainer({ navigation }: ScreenProps<"Resume">) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const { data, isLoading, isLoadingError, isRefetching, refetch } = useCreditCards();
  const { user } = useUserInfo();
  const { data: customer, refetch: refetchCustomer } = useCustomer(user?.customerId);
  const { phoneNumbers } = useCreditDashboardScreenRemote();
  const [pressedCard, setPressedCard] = useState<MarvosaCard>();
  const [firstCard, setFirstCard] = useState<MarvosaCard>();
  useLogScreenAnalytics(AnalyticsScreenNames.MyMarvosaCards);

  const userFirstName = greetedName(customer?.first_name);
  useScreenTitle(
    navigation,
    userFirstName ? t("credit.header.helloAccountName", { userFirstName }) : t("hello"),
  );

  // Only the first list counts: what is in front later was chosen.
  if (!firstCard && data.linkedCards.length > 0)
    setFirstCard(sortCardsByStatus([...data.linkedCards]).at(-1));
  const chosenCard = pressedCard ?? firstCard;

  const refresh = () => {
    if (!customer) void refetchCustomer();
    return refreshOrTell(refetch);
  };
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
  const activate = () => getCallByPhoneNumber(phoneNumbers?.activateCard || t("hotlinePhoneNumber"));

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
      frontCardId={pressedCard?.id}
      secondaryCardsByParentId={data.secondaryCardsByParentId}
      onActivate={activate}
      onAddNew={addCard}
      onGoToShop={showShop}
      onSelectedCard={setPressedCard}
    />
  );

  return (
    <ScreenView containerClassName="bg-white">
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={isRefetching} onRefresh={refresh} />}
      >
        {cards}
        <CustomerBottomArea
          maskedCard={pressedCard?.maskedCardNumber ?? ""}
          cardFranchise={chosenCard ? cardFranchise(chosenCard) : ""}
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
