/*
 * Walks a card payment through amount, debit card and confirmation, keeping every choice in this
 * component so that the sections stay replaceable views of it. Each section hands its result up
 * through a callback, which stores it and moves the step; the last one navigates to the bank
 * screen with all that was gathered. The same steps serve a listed card and, with payOtherCard, a
 * card known only by its typed number. A guest, or a card that isn't in the loaded list, is sent
 * elsewhere on focus. If the debt stops matching the chosen amount at step 3, the flow falls back
 * to step 1.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import {
  PayCardConfirmPaymentSection,
  PayCardSelectAmountSection,
  PayCardSelectCardSection,
  PaymentAmountVariants,
  type PaymentStep,
  PaymentSteps,
} from "@components/CreditPayments";
import { CancelPaymentSheet } from "@components/CreditPayments/CancelPaymentSheet";
import { LoaderContainerComponent } from "@components/DesignSystem/LoaderContainerComponent/LoaderContainerComponent";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { Text } from "@components/DesignSystem/Text/Text";
import { BackButton } from "@components/Headers/HeaderElements/BackButton";
import { useSignedInCustomer } from "@domain/clients/asker";
import type { DebitCardSelection, PaymentAmountSelection } from "@domain/credit/payment.types";
import { isOwed } from "@domain/credit/paymentAmounts";
import { usePaymentsCreditCard } from "@domain/credit/usePaymentsCreditCards";
import { usePhoneOnItsSide } from "@hooks/usePhoneOnItsSide";
import { tailwind } from "@lib/pure/tailwind";
import { useFocusEffect } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { showStoreCard } from "@routes/switchWorld";
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { PayOtherCardSelectAmountSection } from "./PayOtherCardSelectAmountSection";
import { useStepBack } from "./useStepBack";

/**
 * Keyed by the step itself, so a new step needs an entry here and in backTexts.
 */
const screenNames = {
  1: AnalyticsScreenNames.CreditPaymentsSelectAmount,
  2: AnalyticsScreenNames.CreditPaymentsSelectCard,
  3: AnalyticsScreenNames.CreditPaymentsConfirmPayment,
};

/** Pays a store card in three steps: how much, with which debit card, and a last look. */
export function CreditPaymentDetailContainer({ navigation, route }: ScreenProps<"CreditPaymentDetail">) {
  // A route opened without params counts as a listed card with no id, not as another's card.
  const { cardId, payOtherCard = false } = route.params ?? {};
  const { t } = useTranslation();
  const isGuest = !useSignedInCustomer();
  const { cardsList, selectedCard, onSelectCardId, loading } = usePaymentsCreditCard(cardId);
  const [step, setStep] = useState<PaymentStep>(1);
  // Amount and debit card outlive their sections, which are unmounted on every step; that is how a
  // choice is shown again after stepping back.
  const [amount, setAmount] = useState<PaymentAmountSelection>();
  /** The card whose debt is no longer the one that was chosen. */
  const [changedCardId, setChangedCardId] = useState<string>();
  const [debitCard, setDebitCard] = useState<DebitCardSelection>();
  // Stays empty for a listed card. The request and the receipt take a non-empty number here before
  // the selected card.
  const [payForOtherCardNumber, setPayForOtherCardNumber] = useState("");
  const isOnItsSide = usePhoneOnItsSide();
  const cancelSheet = useRef<PageSheetHandle>(null);
  // The same function steps back and, once the sheet is confirmed, leaves; the sheet is reached
  // through its ref only when asked for.
  const leave = useStepBack({ navigation, step, setStep, askToLeave: () => cancelSheet.current?.open() });

  const backTexts = {
    1: t("credit.header.back"),
    2: t("credit.paymentsDetail.selectAmount"),
    3: t("credit.paymentsDetail.cardNumber", { cardNumber: selectedCard?.maskedCardNumber ?? "" }),
  };
  const backText = backTexts[step];
  // A layout effect, so the header gets its new text before the step is painted. The text is a
  // plain string in the dependencies, so other renders leave the header alone.
  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <BackButton text={backText} testID="credit-header-back" /> });
  }, [navigation, backText]);

  // Depends on the step alone: going back from 2 to 1 logs the amount screen again, while typing
  // or choosing logs nothing.
  useEffect(() => analyticsEvents.logScreenView({ screenName: screenNames[step] }), [step]);

  // Loading has to be over first; otherwise a valid card would count as missing until the list
  // arrived, and the screen would leave at once.
  const isMissing = !selectedCard && !payOtherCard && !loading;
  useFocusEffect(
    useCallback(() => {
      // The guest comes first, since for a guest the card may be missing too and both moves would
      // compete.
      if (isGuest) showStoreCard();
      else if (isMissing) navigation.navigate(Routes.CreditPayments);
    }, [navigation, isGuest, isMissing]),
  );

  // What was reviewed has been paid elsewhere, or more was bought.
  if (step === 3 && selectedCard && amount && !isOwed(selectedCard, amount)) {
    // State is set while rendering, so React renders again before showing the outdated
    // confirmation. It can't loop, because step is then 1 and the condition fails. The amount is
    // kept, and the card's id makes step 1 say that the debt has changed.
    setStep(1);
    setChangedCardId(selectedCard.id);
  }

  // A fresh choice answers the notice about a changed debt, so the notice goes with it.
  const choose = (selection: PaymentAmountSelection) => {
    setAmount(selection);
    setChangedCardId(undefined);
    setStep(2);
  };
  // Both values come as arguments because only the render condition of step 3 proves that they are
  // set.
  const pay = (payment: { amount: PaymentAmountSelection; debitCard: DebitCardSelection }) => {
    void analyticsEvents.logInteraction(
      "pagar tarjeta marvosa",
      AnalyticsScreenNames.CreditPaymentsConfirmPayment,
    );
    navigation.navigate(Routes.CreditPaymentWebView, {
      ...payment,
      creditCard: selectedCard,
      payForOtherCardNumber,
    });
  };

  // Must stay below the hooks, which have to run on every render. It also covers the time in which
  // a listed card is still loading.
  if (!selectedCard && !payOtherCard) return null;
  return (
    <LoaderContainerComponent loading={loading} containerClassName="bg-background">
      {!isOnItsSide && (
        <>
          <View style={tailwind`bg-white`}>
            <Text role="heading" fontWeight="medium" className="column p-4 text-base uppercase">
              {t("credit.paymentsDetail.subTitle")}
            </Text>
          </View>
          <PaymentSteps step={step} />
        </>
      )}
      {step === 1 && selectedCard && (
        <PayCardSelectAmountSection
          cardsData={cardsList}
          card={selectedCard}
          selectedAmountData={amount}
          hasChanged={selectedCard.id === changedCardId}
          onSelectCard={onSelectCardId}
          onContinue={choose}
        />
      )}
      {step === 1 && !selectedCard && (
        <PayOtherCardSelectAmountSection
          selectedAmountData={amount}
          payForOtherCardNumber={payForOtherCardNumber}
          onContinue={({ cardNumber, amount: typed }) => {
            setPayForOtherCardNumber(cardNumber);
            // A typed amount takes the shape of a listed choice, with its value as text: 1099.5
            // becomes "1099.5".
            choose({
              selectedId: PaymentAmountVariants.OTHER_AMOUNT,
              label: "other",
              value: String(typed),
              isOtherValue: true,
            });
          }}
        />
      )}
      {step === 2 && amount && (
        <PayCardSelectCardSection
          card={selectedCard}
          amountData={amount}
          selectedDebitCard={debitCard}
          onSelectDebitCard={setDebitCard}
          onContinue={() => setStep(3)}
          payForOtherCardNumber={payForOtherCardNumber}
        />
      )}
      {step === 3 && amount && debitCard && (
        <PayCardConfirmPaymentSection
          card={selectedCard}
          amountData={amount}
          debitCard={debitCard}
          onContinue={() => pay({ amount, debitCard })}
          payForOtherCardNumber={payForOtherCardNumber}
        />
      )}
      <CancelPaymentSheet
        ref={cancelSheet}
        onClose={() => cancelSheet.current?.close()}
        onCancel={() => cancelSheet.current?.close()}
        onConfirm={() => {
          // The sheet closes before the step is left, while its ref still points to it.
          cancelSheet.current?.close();
          leave();
        }}
      />
    </LoaderContainerComponent>
  );
}
