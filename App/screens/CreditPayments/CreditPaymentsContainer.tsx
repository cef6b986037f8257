/*
 * Lists the holder's cards and opens the payment of the one pressed, with an entry for another's
 * card as the footer. The footer doesn't depend on the list, so that card can be paid even when
 * loading failed. Params can also send the holder straight on, to a card's payment or to another
 * screen, through effects that follow the param and not the focus.
 */
import { AnalyticsScreenNames } from "@analytics";
import { EmptyPaymentCards, PaymentCardItem } from "@components/CreditPayments";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { RefreshControl } from "@components/DesignSystem/RefreshControl/RefreshControl";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { Text } from "@components/DesignSystem/Text/Text";
import { refreshOrTell } from "@domain/clients/refreshOrTell";
import { usePaymentsCreditCards } from "@domain/credit/usePaymentsCreditCards";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { moveTo, wayOfAction } from "@routes/linking/actions";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { FlatList, View } from "react-native";
import { PayOtherCardItem } from "./PayOtherCardItem";

/** What can be paid: the holder's own cards, or any other by its number. */
export function CreditPaymentsContainer({ navigation, route }: ScreenProps<"CreditPayments">) {
  const { t } = useTranslation();
  const { cardId, redirectToScreenName } = route.params ?? {};
  const { data, isLoading, isLoadingError, refetch } = usePaymentsCreditCards();
  useLogScreenAnalytics(AnalyticsScreenNames.CreditPayments);

  // Coming back from the payment leaves cardId in the params but doesn't run this again, so the
  // holder isn't thrown forward. A second link to the same card therefore changes nothing, while
  // one to a different card opens it.
  useEffect(() => {
    if (cardId) navigation.navigate(Routes.CreditPaymentDetail, { cardId });
  }, [navigation, cardId]);
  useEffect(() => {
    if (redirectToScreenName) navigation.dispatch(moveTo(wayOfAction(redirectToScreenName)));
  }, [navigation, redirectToScreenName]);

  const refresh = () => refreshOrTell(refetch);
  // A failed load must not read as having no cards, so it gets a retry instead. While loading, the
  // list shows a blank filler and neither of these.
  const nothing = isLoadingError ? <LoadFailure onRetry={refresh} /> : <EmptyPaymentCards />;

  return (
    <ScreenView containerClassName="bg-background">
      <FlatList
        data={data.cardsList}
        keyExtractor={({ id }) => `credit_payment_card_#${id}`}
        renderItem={({ item }) => (
          <PaymentCardItem
            data={item}
            onPress={() => navigation.navigate(Routes.CreditPaymentDetail, { cardId: item.id })}
          />
        )}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          data.isNoCards ? undefined : (
            <Text role="heading" className="px-4 pb-3 pt-6 text-xs uppercase">
              {t("credit.payments.selectTheCardToPay")}
            </Text>
          )
        }
        ListEmptyComponent={isLoading ? <View style={tailwind`grow`} /> : nothing}
        ListFooterComponent={
          <PayOtherCardItem
            onPress={() => navigation.navigate(Routes.CreditPaymentDetail, { payOtherCard: true })}
          />
        }
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={refresh} />}
        contentContainerStyle={tailwind`column grow pb-8`}
      />
    </ScreenView>
  );
}

/**
 * Kept outside the component so that its identity is stable; defined inside, each render would
 * make a new type and remount every separator. Being a const below its use is fine, as it is read
 * only on rendering.
 */
const Gap = () => <View style={tailwind`h-0.5`} />;
