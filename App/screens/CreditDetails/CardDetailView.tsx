/*
 * Shows one card with its actions and recent movements, and runs the two sheets for further
 * options and for removal. Everything above the movements is the list's header, so it scrolls
 * along with them. Control passes from sheet to sheet through refs: the title row opens the
 * options, the options open the removal question, and its answer closes that question again.
 * Downloading the contract, removing the card and fetching movements share one overlay loader.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { CardActionButtons } from "@components/CreditSection/CardActions/CardActionButtons";
import { CreditCardMoreOptionsSheet } from "@components/CreditSection/CardActions/CreditCardMoreOptionsSheet";
import { RemoveCreditCardSheet } from "@components/CreditSection/CardActions/RemoveCreditCardSheet";
import { EmptyMovements } from "@components/CreditSection/Movements/EmptyMovements";
import { MovementsList } from "@components/CreditSection/Movements/MovementsList";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { Pressable } from "@components/DesignSystem/Pressable/Pressable";
import { Text } from "@components/DesignSystem/Text/Text";
import OverlayLoader from "@components/Loader/Loader";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { useContractDownload } from "@domain/credit/useContractDownload";
import { useMovements } from "@domain/credit/useMovements";
import { useCreditActions } from "@hooks/useCreditActions";
import { usePulledRefresh } from "@hooks/usePulledRefresh";
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { Icons } from "@themes/Icons";
import { type ComponentType, useRef } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { useCardRemoval } from "./useCardRemoval";

type CardDetailViewProps = {
  title: string;
  card: MarvosaCard;
  secondaryCards: MarvosaCard[];
  /**
   * Passed in as a component, not as an element: this view renders it and gives it the card.
   */
  CreditCardArea: ComponentType<{ card: MarvosaCard }>;
};

/** With more movements than these there is a way to all of them. */
const FEW = 5;
/**
 * The result is dropped with void, so a press never waits for its logging.
 */
const log = (label: string) => void analyticsEvents.logInteraction(label, AnalyticsScreenNames.CreditDetails);

export function CardDetailView({ title, card, secondaryCards, CreditCardArea }: CardDetailViewProps) {
  // One query feeds the list, the "view all" link and the empty state. With no rows, a failed
  // first load offers a retry, a running one shows nothing because the overlay is already up, and
  // only a finished one says that there are no movements.
  const movements = useMovements({ cardToken: card.id, limit: 10 });
  // Spread into the list below, so its keys have to match the props MovementsList takes.
  const pulledRefresh = usePulledRefresh(movements.refresh);
  const moreOptionsSheet = useRef<PageSheetHandle>(null);
  const removeSheet = useRef<PageSheetHandle>(null);
  const creditActions = useCreditActions();
  const { downloadContract, isDownloading } = useContractDownload();
  // Bound to the card shown here; isRemoving keeps the overlay up for as long as the hook says so.
  const { removeCard, isRemoving } = useCardRemoval(card);

  // Both answers to the removal question end here. They are logged under the removal screen's
  // name, not under CreditDetails like the other presses, together with the card's description in
  // lower case, or undefined when it has none.
  const endRemoval = (label: string) => {
    void analyticsEvents.logInteraction(label, AnalyticsScreenNames.CreditRemoveCard, {
      tipo_tarjeta2: card.cardDescription?.toLowerCase(),
    });
    removeSheet.current?.close();
  };

  return (
    <View style={tailwind`flex-1`}>
      <MovementsList
        movements={movements.movementsGroupedByMonth}
        {...pulledRefresh}
        listHeaderComponent={
          <>
            <View style={tailwind`bg-white`}>
              <TitleRow title={title} onMorePress={() => moreOptionsSheet.current?.open()} />
              <CreditCardArea card={card} />
              <CardActionButtons
                card={card}
                secondaryCards={secondaryCards}
                className="column px-4 pb-6 pt-8"
                {...creditActions}
              />
            </View>
            <RecentMovementsBar card={card} hasMore={movements.count > FEW} />
          </>
        }
        listEmptyComponent={
          movements.isLoadingError ? (
            <LoadFailure onRetry={() => void movements.refetch()} />
          ) : movements.isLoading ? undefined : (
            <EmptyMovements isSmall />
          )
        }
      />
      {(isDownloading || isRemoving || movements.isFetching) && <OverlayLoader />}
      <CreditCardMoreOptionsSheet
        ref={moreOptionsSheet}
        handleDownloadContract={downloadContract}
        handleRemoveCard={() => removeSheet.current?.open()}
      />
      <RemoveCreditCardSheet
        ref={removeSheet}
        card={card}
        secondaryCards={secondaryCards}
        onCancel={() => endRemoval("cancelar")}
        onRemove={() => {
          // The question is closed before the request starts, so the overlay isn't competing with
          // an open sheet. Nothing awaits removeCard, as it reports success and failure itself.
          endRemoval("borrar");
          void removeCard();
        }}
      />
    </View>
  );
}

/**
 * Heading and the button for further options. The press is logged here, while opening the sheet is
 * left to the parent, which holds its ref.
 */
function TitleRow({ title, onMorePress }: { title: string; onMorePress: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={tailwind`column flex-row items-center justify-between gap-4 px-4 py-5`}>
      <Text role="heading" className="shrink text-lg uppercase">
        {title}
      </Text>
      <Pressable
        aria-label={t("credit.moreOption.moreOptions")}
        {...testProperties("credit-card-details-open-more-sheet")}
        onPress={() => {
          log("mas opciones");
          onMorePress();
        }}
      >
        <Icons.CircleMoreInfo />
      </Pressable>
    </View>
  );
}

/**
 * Heading over the list. The link to all movements depends on the parent's count: 5 movements show
 * none, 6 do. It stands in the list header, so it stays in place while the rows below change.
 */
function RecentMovementsBar({ card, hasMore }: { card: MarvosaCard; hasMore: boolean }) {
  const { t } = useTranslation();
  // Typed for CreditDetails, so this bar belongs inside that screen.
  const navigation = useNavigation<ScreenProps<"CreditDetails">["navigation"]>();
  const showAll = () => {
    log("ver todos");
    // The whole card travels along as a parameter, not just its id.
    navigation.navigate(Routes.CardMovements, { card });
  };
  return (
    <View style={tailwind`column flex-row flex-wrap items-center justify-between gap-x-4 gap-y-2 px-4 pt-10`}>
      <Text role="heading" className="shrink text-lg uppercase">
        {t("credit.resume.recentMovements")}
      </Text>
      {hasMore && (
        <Pressable
          {...testProperties("credit-card-details-view-all-action")}
          onPress={showAll}
          style={tailwind`ml-auto flex-row items-center gap-1`}
        >
          <Text className="text-sm capitalize">{t("credit.resume.viewAll")}</Text>
          <Icons.ViewAllMovements />
        </Pressable>
      )}
    </View>
  );
}
