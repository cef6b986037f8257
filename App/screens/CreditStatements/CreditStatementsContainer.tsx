/*
 * Shows what is owed on the card given by the route and opens a monthly statement of it as a PDF.
 * Two queries feed the screen, one for the card and one for its details: while either loads there
 * is a loader, and if either brings nothing usable a failure takes the whole screen. `mapFields`
 * then turns both answers into rows for the sections and months for the picker. The month picked
 * stays in `StatementBox`, where it enables the button and becomes part of the address given to
 * the PDF preview.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { startTrace, TraceName } from "@analytics/traces";
import { Button } from "@components/DesignSystem/Button/Button";
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import { StatementDatePicker } from "@components/DesignSystem/StatementDatePicker/StatementDatePicker";
import { Text } from "@components/DesignSystem/Text/Text";
import { useBackLabel } from "@components/Headers/useBackLabel";
import { getEnvironmentValues } from "@config/appConfig";
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { generatePDFStatementFileName } from "@domain/credit/statementNames";
import { useCreditCardDetails } from "@domain/credit/useCreditCardDetails";
import { useLatestCard } from "@domain/credit/useLatestCard";
import { writeDay } from "@domain/credit/writeDay";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { isEmptyObject } from "@lib/pure/isRecord";
import { tailwind } from "@lib/pure/tailwind";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { Icons } from "@themes/Icons";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, View } from "react-native";
import { StatementSection } from "./StatementSection";
import { mapFields } from "./statementFields";

/** What is owed on a card, and the way to its monthly statements. */
export function CreditStatementsContainer({ navigation, route }: ScreenProps<"CreditStatements">) {
  const { t } = useTranslation();
  const { card, isLoading, isLoadingError, refetch: refetchCards } = useLatestCard(route.params.card);
  // Hooks have to run on every render, so they stand above the early returns. `card` is therefore
  // read while its query is still loading and must be there from the first render.
  const { cardDetails, loading, refetch } = useCreditCardDetails(card.id);
  useLogScreenAnalytics(AnalyticsScreenNames.CreditStatements);

  useBackLabel(navigation, t("points.card.label", { label: card.maskedCardNumber }));

  // This check comes before the one for empty details, because details that are still loading
  // would otherwise pass for a failure.
  if (loading || isLoading) {
    return (
      <ScreenView containerClassName="bg-white">
        <View style={tailwind`flex-1 justify-center`}>
          <Loader />
        </View>
      </ScreenView>
    );
  }
  // An answer can come without them: amounts of 0, or from before a payment, would be untrue.
  const hasNoDetails = isEmptyObject(cardDetails);
  if (hasNoDetails || isLoadingError) {
    return (
      <ScreenView containerClassName="bg-white">
        <LoadFailure
          onRetry={() => {
            // Only what failed is asked for again: if the cards failed but the details came, the
            // details are left alone. Both can run on one press.
            if (isLoadingError) void refetchCards();
            if (hasNoDetails) void refetch();
          }}
        />
      </ScreenView>
    );
  }

  const { paymentDueDate, balanceDetails, paymentDetails, datePicker } = mapFields(cardDetails, card);

  return (
    <ScreenView containerClassName="bg-background">
      <View style={tailwind`bg-white`}>
        <Text role="heading" className="column px-4 py-6 text-lg uppercase">
          {t("credit.statements.title")}
        </Text>
      </View>
      <ScrollView contentContainerStyle={tailwind`column px-4 pb-28 pt-8`}>
        <View style={tailwind`mb-3 flex-row justify-between gap-4`}>
          <Text className="shrink text-sm uppercase">{t("credit.statements.paymentDueDate")}</Text>
          <Text className="text-sm uppercase">{writeDay(paymentDueDate, "dd/MM/yyyy")}</Text>
        </View>
        <StatementSection title={t("credit.statements.balanceDetails")} rows={balanceDetails} />
        <StatementSection title={t("credit.statements.paymentDetails")} rows={paymentDetails} />
        <StatementBox card={card} months={datePicker} />
      </ScrollView>
    </ScreenView>
  );
}

/**
 * The months take their type from `mapFields`, so a change of their shape there shows up here when
 * types are checked.
 */
type StatementBoxProps = { card: MarvosaCard; months: ReturnType<typeof mapFields>["datePicker"] };

function StatementBox({ card, months }: StatementBoxProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [submitted, setSubmitted] = useState<string>();
  // The choice is looked up among the present months on each render. If "05-2025" was submitted
  // and a newer list lacks it, `chosen` is undefined and the button is disabled again.
  const chosen = months.find(({ value }) => value === submitted)?.value; // the oldest go when new ones come

  const viewStatement = () => {
    if (!chosen) return;
    const trace = startTrace(TraceName.GENERATE_STATEMENT_PDF);
    const uri = `${getEnvironmentValues().urls.statementsPdfUrl}/${card.id}/${chosen}`;
    // "05-2027" gives month "05" and year "2027". The defaults are there for the type:
    // `getMonthesList` lets through only values that parse as "MM-yyyy".
    const [month = "", year = ""] = chosen.split("-");
    void trace.then((running) => running.stop());
    // Not awaited, so the preview opens without waiting for analytics.
    void analyticsEvents.logInteraction(
      `${month} ${year}:ver estado de cuenta`,
      AnalyticsScreenNames.CreditStatements,
    );
    navigation.navigate(Routes.PDFPreview, { uri, fileName: generatePDFStatementFileName(month, year) });
  };

  return (
    <View style={tailwind`mt-[30px] bg-white p-4`}>
      <Text role="heading" className="mb-3 text-sm uppercase">
        {t("credit.statements.accountStatements")}
      </Text>
      <StatementDatePicker data={months} onSubmit={setSubmitted} />
      <Button
        title={t("credit.statements.viewStatement")}
        leftIcon={Icons.DocDownload}
        disabled={!chosen}
        onPress={viewStatement}
      />
    </View>
  );
}
