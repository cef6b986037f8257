/*
 * Lists the holder's cards together with the secondary ones, and opens the toggle sheet or the
 * movements screen for the card that is pressed. The state of the cards query decides what fills
 * the screen: a loader, a notice with a retry button, or the list that `listedCards` picks. The
 * sheet stands beside that content and is reached through a ref, so it stays mounted when the
 * content switches.
 */
import { CardsNotice } from "@components/CreditSection/CreditCardList/CardsNotice";
import { CreditCardList } from "@components/CreditSection/CreditCardList/CreditCardList";
import { ToggleCardSheet, type ToggleCardSheetHandle } from "@components/CreditSection/ToggleCardSheet";
import { Button } from "@components/DesignSystem/Button/Button";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import OverlayLoader from "@components/Loader/Loader";
import { useCreditCards } from "@domain/credit/useCreditCards";
import { useFreshCards } from "@domain/credit/useFreshCards";
import { usePulledRefresh } from "@hooks/usePulledRefresh";
import { tailwind } from "@lib/pure/tailwind";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { listedCards } from "./listedCards";

/** The cards that other people have on the holder's account. */
export function SecondaryCardsContainer({ navigation, route }: ScreenProps<"SecondaryCards">) {
  const { t } = useTranslation();
  const { data, isLoading, isError, isFetching, refetch } = useCreditCards();
  const { isRefreshing, onRefresh } = usePulledRefresh(refetch);
  const sheet = useRef<ToggleCardSheetHandle>(null);
  useFreshCards();

  // The order matters: loading and failure are dealt with first, so that `data` is there when the
  // list reads it.
  const content = () => {
    if (isLoading) return <OverlayLoader />;
    // `isFetching` keeps the retry button in its loading state while a new request runs and the
    // notice is still up.
    if (isError) return <SecondaryCardsError isRetrying={isFetching} onRetry={refetch} />;
    // With a card in the params the list is narrowed to that one. An id that isn't among the
    // linked cards gives an empty list, not the full one.
    return (
      <CreditCardList
        cards={listedCards(data, route.params?.card?.id)}
        secondaryCardsByParentId={data.secondaryCardsByParentId}
        onTogglePress={(card) => sheet.current?.open(card)}
        onMovementsPress={(card) => navigation.navigate(Routes.CardMovements, { card })}
        refreshing={isRefreshing}
        onRefresh={onRefresh}
        contentContainerStyle={tailwind`p-4`}
      />
    );
  };

  return (
    <ScreenView>
      <View style={tailwind`bg-white`}>
        <Text role="heading" className="column p-4 text-lg uppercase">
          {t("credit.resume.secondaryCards")}
        </Text>
      </View>
      <View style={tailwind`flex-1`}>{content()}</View>
      <ToggleCardSheet ref={sheet} />
    </ScreenView>
  );
}

/**
 * `isRetrying` affects just the button; how long the notice stays is up to the caller.
 */
type SecondaryCardsErrorProps = { isRetrying: boolean; onRetry: () => void };

function SecondaryCardsError({ isRetrying, onRetry }: SecondaryCardsErrorProps) {
  const { t } = useTranslation();
  return (
    <CardsNotice
      title={t("credit.secondaryCards.errorTitle")}
      message={t("credit.secondaryCards.errorMessage")}
    >
      <Button
        title={t("retry")}
        variant="tertiary"
        loading={isRetrying}
        onPress={onRetry}
        containerClassName="px-8"
      />
    </CardsNotice>
  );
}
