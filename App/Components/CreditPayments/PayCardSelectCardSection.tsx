/*
 * Lets the holder choose the debit card that pays, either from the saved ones or through the form
 * for a new one. One of the two forms is on screen at a time, and both report to the same validity
 * flag that opens the continue button. That button stands outside the forms, so it submits the
 * current one through its ref. The form then hands its values to `select`, which passes the choice
 * up and moves on to the next step. Loading the list and removing a card both cover the section
 * with the loader.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { tellFailure } from "@domain/clients/tellFailure";
import type {
  DebitCardSelection,
  NewDebitCard,
  PayableCard,
  PaymentAmountSelection,
} from "@domain/credit/payment.types";
import { useGetDebitCards, useRemoveDebitCard } from "@domain/credit/useGetDebitCards";
import { useDebounceCallback } from "@hooks/useDebounceCallback";
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import type { FormikProps } from "formik";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Button } from "../DesignSystem/Button/Button";
import KeyboardAwareScrollView from "../DesignSystem/KeyboardAwareScrollView/KeyboardAwareScrollView";
import { LoaderContainerComponent } from "../DesignSystem/LoaderContainerComponent/LoaderContainerComponent";
import { Text } from "../DesignSystem/Text/Text";
import TouchableLabel from "../DesignSystem/TouchableLabel/TouchableLabel";
import { TouchableOpacityUnderline } from "../DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";
import { DebitCardForm } from "./DebitCardForm";
import { PaidCardNumber } from "./PaidCardNumber";
import type { SecurityCode } from "./SavedDebitCardItem";
import { SavedDebitCardList } from "./SavedDebitCardList";

type PayCardSelectCardSectionProps = {
  /** Absent when another's card is paid. */
  card?: PayableCard;
  /**
   * Only its value is read here, for the total at the foot.
   */
  amountData: PaymentAmountSelection;
  /** What was chosen before, when the holder comes back. */
  selectedDebitCard?: DebitCardSelection;
  /**
   * Gets the whole choice, with the security code for a saved card, before `onContinue` runs.
   */
  onSelectDebitCard: (selection: DebitCardSelection) => void;
  /**
   * Runs only after a form has submitted, and through the debounce.
   */
  onContinue: () => void;
  /**
   * Goes with `card` to `PaidCardNumber`, which shows the card that is paid.
   */
  payForOtherCardNumber: string;
};

/** Which debit card pays: one that the server keeps, or a new one. */
export function PayCardSelectCardSection(props: PayCardSelectCardSectionProps) {
  const { card, amountData, selectedDebitCard, onSelectDebitCard, onContinue, payForOtherCardNumber } = props;
  const { t } = useTranslation();
  // Puts the common prefix before a key: "common.continue" becomes
  // "credit.paymentsDetail.common.continue".
  const text = (key: string) => t(`credit.paymentsDetail.${key}`);
  // The length of `debitCards` is read on the first render, so the hook has to give a list even
  // before the server has answered. `isLoading` holds back the new card form, while `isFetching`
  // drives the loader.
  const { data: debitCards, isLoading, isFetching, isLoadingError, refetch } = useGetDebitCards();
  const removal = useRemoveDebitCard();
  // Reads the earlier choice once, on mount: a holder who comes back from a new card finds that
  // form again, with its values. With no earlier choice it starts as false.
  const [wantsNewCard, setWantsNewCard] = useState(!!selectedDebitCard?.isNewCard);
  // Starts as false, so the button stays disabled until the form on screen reports that it is
  // valid.
  const [isValid, setValid] = useState(false);
  // Each ref points to a form only while that form is mounted, hence the optional call in
  // `submit`.
  const newCardForm = useRef<FormikProps<NewDebitCard>>(null);
  const codeForm = useRef<FormikProps<SecurityCode>>(null);
  const hasSavedCards = debitCards.length > 0;
  // An empty list forces the new card form, whatever the holder asked for. With one saved card and
  // `wantsNewCard` false the list shows; once that card is removed and the list comes back empty,
  // this turns true and the form takes its place with no state to reset. An empty list while
  // loading gives true as well, so the markup also checks `isLoading` before it shows the form or
  // its heading.
  const isNewCard = wantsNewCard || !hasSavedCards;

  // A second quick tap must not reach the button that pays: it stands at the same place.
  const proceed = useDebounceCallback(onContinue);
  // Both forms end here. The choice goes up first, so that it is already handed over when the step
  // changes. Only the move is debounced, not the selection.
  const select = (selection: DebitCardSelection) => {
    onSelectDebitCard(selection);
    proceed();
  };
  // Doesn't pay or move on by itself: it only asks the current form to submit.
  const submit = () => {
    void analyticsEvents.logInteraction("continuar", AnalyticsScreenNames.CreditPaymentsSelectCard);
    // Formik validates once more and calls the form's submit handler only when there are no
    // errors, which leads to `select`. If no form is mounted, nothing happens.
    void (isNewCard ? newCardForm : codeForm).current?.submitForm();
  };

  // When the first load fails, the alert offers a retry above the rest. As long as the list is
  // empty the new card form stands below it, so the holder can still pay. The switch between list
  // and form needs at least one saved card, as there is nothing to go back to otherwise.
  return (
    <LoaderContainerComponent loading={isFetching || removal.isPending}>
      <KeyboardAwareScrollView>
        <View style={tailwind`column px-4 py-8`}>
          <Text role="heading" className="pb-3 text-xs uppercase">
            {text(isNewCard && !isLoading ? "addNewCard" : "debitCard")}
          </Text>
          {hasSavedCards && (
            <View style={tailwind`items-center pb-4`}>
              <TouchableLabel
                title={text(isNewCard ? "backToSavedCard" : "addNewCard")}
                iconAsElement={isNewCard ? <Icons.CircleChevronLeftSolid /> : <Icons.CirclePlusSolid />}
                iconStyle="transparent"
                textColor="black"
                textPosition={isNewCard ? "right" : "left"}
                onPress={() => setWantsNewCard(!isNewCard)}
                testId="credit.paymentsDetail.addNewCard"
              />
            </View>
          )}
          {isLoadingError && (
            <View style={tailwind`flex-row flex-wrap items-center justify-between gap-4 pb-4`}>
              <Text role="alert" className="shrink text-xs">
                {t("credit.payments.savedCardsMissing")}
              </Text>
              <TouchableOpacityUnderline title={t("retry")} onPress={refetch} />
            </View>
          )}
          {isNewCard && !isLoading && (
            <DebitCardForm
              ref={newCardForm}
              valuesData={selectedDebitCard?.newDebitCard}
              onValidatedForm={setValid}
              onSubmitForm={(newDebitCard) => select({ isNewCard: true, newDebitCard })}
            />
          )}
          {!isNewCard && (
            <SavedDebitCardList
              ref={codeForm}
              debitCards={debitCards}
              selectedCard={selectedDebitCard?.savedDebitCard}
              onValidatedForm={setValid}
              onSelectDebitCard={(savedDebitCard) => select({ isNewCard: false, savedDebitCard })}
              onDeleteDebitCard={(token) => removal.mutate(token, { onError: tellFailure })}
            />
          )}
          <Text role="heading" className="pb-3 pt-8 text-xs uppercase">
            {text("youWillPay")}
          </Text>
          <View style={tailwind`gap-4 bg-white p-4`}>
            <View style={tailwind`flex-row gap-4`}>
              <Text className="flex-1">{text("totalAmount")}</Text>
              <Text fontWeight="medium">{formatCurrency(amountData.value)}</Text>
            </View>
            <View style={tailwind`flex-row items-center gap-4`}>
              <Text className="flex-1">{text("forYouMarvosaCard")}</Text>
              <PaidCardNumber card={card} payForOtherCardNumber={payForOtherCardNumber} />
            </View>
          </View>
          <Button
            title={text("common.continue")}
            disabled={!isValid}
            onPress={submit}
            containerClassName="mt-8"
            testID="payment-continue-button"
          />
        </View>
      </KeyboardAwareScrollView>
    </LoaderContainerComponent>
  );
}
