/*
 * Sends a new card to the backend and leads on by the answer: to the screen for the code, to the
 * wallet, to a help page, or to an error message on the same form. The code screen receives
 * callbacks for sending again and for success, so this screen still clears its form after the
 * customer has moved on. Since its holder can leave during a request, the focus is checked again
 * after the waits, before anything navigates.
 */
import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { showWallet } from "@components/CreditSection/showWallet";
import { LoaderContainerComponent } from "@components/DesignSystem/LoaderContainerComponent/LoaderContainerComponent";
import { getCardErrorCode } from "@domain/credit/cardErrorCodes";
import { creditKeys } from "@domain/credit/creditKeys";
import { cardRefusalText, LINKED_ALREADY, NO_PHONE_ON_FILE } from "@domain/credit/enrolmentErrors";
import { formatDate } from "@domain/credit/formatDate";
import { findLinkedCard } from "@domain/credit/useLinkCard";
import { useStartAddMarvosaCardMutation } from "@domain/graphql/documents.generated";
import { queryClient } from "@domain/queryClient";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { noop } from "@lib/pure/noop";
import { validateWith } from "@lib/pure/validateWith";
import { hideError, ToastHelper } from "@lib/ToastHelper";
import { Routes } from "@routes/RootNavigation";
import type { LinkedCard, ScreenProps } from "@routes/routeParams";
import { Formik, type FormikProps } from "formik";
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { Keyboard } from "react-native";
import { AddCardForm, type AddCardFormValues, addCardRules, emptyCard } from "./AddCardForm";

/** Links one more store card. Its phone gets a code, which the next screen asks for. */
export function AddNewCreditCardContainer({ navigation }: ScreenProps<"AddNewCardModal">) {
  const { t } = useTranslation();
  // Keeps the answer out of Apollo's cache; it travels on as route parameters.
  const [startAdd, { loading }] = useStartAddMarvosaCardMutation({ fetchPolicy: "no-cache" });
  const form = useRef<FormikProps<AddCardFormValues>>(null);
  const [timesCleared, setTimesCleared] = useState(0);
  useLogScreenAnalytics(AnalyticsScreenNames.AddNewCard);

  // Used for the first code and for each one sent again. An answer without an otpId is thrown as
  // an error, so both callers handle it like a refusal.
  const onAddNewCard = async ({ cardNumber, month, year, cardCvv }: AddCardFormValues) => {
    hideError();
    const input = {
      cardNumber,
      cardExpiration: formatDate.formatDateWithMonthYear(month, year),
      cardCvv,
    };
    const { data } = await startAdd({ variables: { input } });
    const { otpId, phone } = data?.startAddMarvosaCard ?? {};
    if (!otpId) throw new Error("no otpId founded");
    return { otpId, phone };
  };

  const handleSubmit = useOneAtATime(async (typed: AddCardFormValues) => {
    if (!navigation.isFocused()) return; // the second of two quick taps
    Keyboard.dismiss();
    // "6048 3100 5276 9100" is sent as "6048310052769100". The typed form is kept as well, to
    // compare with the field later.
    const cardNumber = typed.cardNumber.replace(/\s/g, "");
    const values = { ...typed, cardNumber };
    // May run long after the submit, when the code is confirmed. The success is logged in any
    // case, but the form is cleared only if it still holds the number as it was typed.
    const onAddSuccessfully = ({ card }: { card: LinkedCard }) => {
      void analyticsEvents.logInteraction("guardar", AnalyticsScreenNames.AddNewCard, {
        tipo_tarjeta2: card?.cardDescription?.toLowerCase(),
      });
      // Its holder may have gone back, and be typing the next one.
      if (form.current?.values.cardNumber !== typed.cardNumber) return;
      form.current.resetForm();
      // Counts from the latest state, because this callback can belong to an older render.
      setTimesCleared((times) => times + 1);
    };
    try {
      const sent = await onAddNewCard(values);
      if (!navigation.isFocused()) return;
      navigation.navigate(Routes.ConfirmPaymentOTP, {
        ...sent,
        cardNumber,
        // Sends the values of this submit again, even if the form has changed since. A failure
        // ends in a message, and onSent isn't called.
        onResend: (onSent) =>
          onAddNewCard(values).then(onSent, () => ToastHelper.error(t(cardRefusalText()))),
        onAddSuccessfully,
      });
    } catch (error) {
      const code = getCardErrorCode(error);
      // Maybe by an earlier try here, whose answer was lost.
      const card = code === LINKED_ALREADY && (await findLinkedCard(cardNumber).catch(noop));
      // Looking for the card took time as well, so the focus is checked once more. If the search
      // failed or found nothing, the refusal is shown below.
      if (!navigation.isFocused()) return;
      if (card) {
        // The stored credit data doesn't know of this card yet; its refresh isn't waited for.
        void queryClient.invalidateQueries({ queryKey: creditKeys.credit });
        onAddSuccessfully({ card });
        showWallet(navigation);
      } else if (code === NO_PHONE_ON_FILE) navigation.navigate(Routes.HelpAddCard);
      else ToastHelper.error(t(cardRefusalText(error)));
    }
  });

  // Also gives the initial errors. Without them Formik would take the untouched form for valid,
  // and the save button would be enabled over empty fields.
  const validate = validateWith(addCardRules(t));
  return (
    <LoaderContainerComponent
      loading={loading}
      containerClassName="bg-white"
      safeEdges={["left", "right", "bottom"]}
    >
      <Formik
        innerRef={form}
        initialValues={emptyCard}
        initialErrors={validate(emptyCard)}
        validate={validate}
        onSubmit={handleSubmit}
      >
        {(formProps) => <AddCardForm formProps={formProps} timesCleared={timesCleared} />}
      </Formik>
    </LoaderContainerComponent>
  );
}
