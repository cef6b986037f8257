import { AnalyticsScreenNames, analyticsEvents } from "@analytics";
import { LoaderContainerComponent } from "@components/DesignSystem/LoaderContainerComponent/LoaderContainerComponent";
import { useStartAddMarvosaCardMutation } from "@domain/graphql/operations.generated";
import { getCardErrorCode } from "@domain/storeCard/cardErrorCodes";
import { formatDateWithMonthYear } from "@domain/storeCard/formatDate";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { ToastHelper } from "@lib/ToastHelper";
import { validateWith } from "@lib/validateWith";
import { useScreenTitle } from "@navigation/headers/useScreenTitle";
import { Routes } from "@navigation/RootNavigation";
import type { ScreenProps } from "@navigation/routeParams";
import { Formik, type FormikHelpers } from "formik";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Keyboard } from "react-native";
import { AddCardForm, type AddCardFormValues, addCardRules, emptyCard } from "./AddCardForm";
import { cardRefusalText, NO_PHONE_ON_FILE } from "./enrolmentErrors";

type Form = FormikHelpers<AddCardFormValues>;

/** Links one more store card. Its phone gets a code, which the next screen asks for. */
export function AddNewCreditCardContainer({ navigation }: ScreenProps<"AddNewCardModal">) {
  const { t } = useTranslation();
  const [startAdd, { loading }] = useStartAddMarvosaCardMutation({ fetchPolicy: "no-cache" });
  const [timesCleared, setTimesCleared] = useState(0);
  useLogScreenAnalytics(AnalyticsScreenNames.AddNewCard);
  useScreenTitle(navigation, t("credit.addCard.title"));

  const onAddNewCard = async ({ cardNumber, month, year, cardCvv }: AddCardFormValues) => {
    const input = {
      cardNumber: cardNumber.replace(/\s/g, ""),
      cardExpiration: formatDateWithMonthYear(month, year),
      cardCvv,
    };
    const { data } = await startAdd({ variables: { input } });
    const { otpId, phone } = data?.startAddMarvosaCard ?? {};
    if (!otpId) throw new Error("no otpId founded");
    return { otpId, phone };
  };

  const handleSubmit = useOneAtATime(async (values: AddCardFormValues, form: Form) => {
    if (!navigation.isFocused()) return; // the second of two quick taps
    Keyboard.dismiss();
    try {
      const sent = await onAddNewCard(values);
      if (!navigation.isFocused()) return;
      navigation.navigate(Routes.ConfirmPaymentOTP, {
        ...sent,
        onResend: (onSent) =>
          onAddNewCard(values).then(onSent, () => ToastHelper.error(t(cardRefusalText()))),
        onAddSuccessfully({ card }) {
          void analyticsEvents.logInteraction("guardar", AnalyticsScreenNames.AddNewCard, {
            tipo_tarjeta2: card?.cardDescription?.toLowerCase(),
          });
          form.resetForm();
          setTimesCleared((times) => times + 1);
        },
      });
    } catch (error) {
      if (!navigation.isFocused()) return;
      if (getCardErrorCode(error) === NO_PHONE_ON_FILE) navigation.navigate(Routes.HelpAddCard);
      else ToastHelper.error(t(cardRefusalText(error)));
    }
  });

  const validate = validateWith(addCardRules(t));
  return (
    <LoaderContainerComponent
      loading={loading}
      containerClassName="bg-white"
      safeEdges={["left", "right", "bottom"]}
    >
      <Formik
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
