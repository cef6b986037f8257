/*
 * Shows a card's movements by month, a page at a time, under a title that scrolls with them. The
 * card comes from the route, and one query supplies the rows, the refresh and the next page. The
 * first load has a loader over the screen, while later pages report their progress and failure to
 * the list itself.
 */
import { AnalyticsScreenNames } from "@analytics";
import { EmptyMovements } from "@components/CreditSection/Movements/EmptyMovements";
import { MovementsList } from "@components/CreditSection/Movements/MovementsList";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { useBackLabel } from "@components/Headers/useBackLabel";
import OverlayLoader from "@components/Loader/Loader";
import { useMovements } from "@domain/credit/useMovements";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import type { ScreenProps } from "@routes/routeParams";
import { useTranslation } from "react-i18next";
import { View } from "react-native";

/** Everything that was bought with a card or paid to it. */
export function CardMovements({ navigation, route }: ScreenProps<"CardMovements">) {
  const { t } = useTranslation();
  const { card } = route.params;
  const movements = useMovements({ cardToken: card.id });
  useLogScreenAnalytics(AnalyticsScreenNames.CreditMovements);

  // A card with "4417" as its `maskedCardNumber` gets a label that ends in "*4417".
  useBackLabel(navigation, `${t("credit.cardMovements.backBtn")} *${card.maskedCardNumber}`);

  // The order of the checks for an empty list matters. A failed first load comes first and offers
  // a retry, so that it can't pass for a card without movements. While loading the slot stays
  // undefined, since the loader covers the screen, and `EmptyMovements` is left for a load that
  // brought nothing.
  return (
    <ScreenView containerClassName="bg-background">
      <MovementsList
        movements={movements.movementsGroupedByMonth}
        isRefreshing={movements.isRefetching}
        onRefresh={movements.refresh}
        isLoading={movements.isFetchingNextPage}
        hasFailed={movements.isFetchNextPageError}
        loadMore={movements.fetchNextPage}
        listHeaderComponent={
          <View style={tailwind`bg-white`}>
            <Text role="heading" className="column px-[18px] py-6 text-lg leading-[22px] uppercase">
              {t("credit.cardMovements.title")}
            </Text>
          </View>
        }
        listEmptyComponent={
          movements.isLoadingError ? (
            <LoadFailure onRetry={() => void movements.refetch()} />
          ) : movements.isLoading ? undefined : (
            <EmptyMovements />
          )
        }
        contentContainerStyle={tailwind`pb-[140px]`}
      />
      {movements.isLoading && <OverlayLoader />}
    </ScreenView>
  );
}
