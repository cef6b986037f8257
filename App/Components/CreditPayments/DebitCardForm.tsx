/*
 * Collects a new debit card with Formik and leaves the submit to its owner. The owner holds the
 * Formik instance through the ref, learns from onValidatedForm whether the fields make a valid
 * card, and gets the card from onSubmitForm once a submit passes validation. One schema, the
 * shared card rules plus an expiry check, judges both the starting values and each later change.
 */
import type { NewDebitCard } from "@domain/credit/payment.types";
import { tailwind } from "@lib/pure/tailwind";
import { validateWith } from "@lib/pure/validateWith";
import { testProperties } from "@lib/testProperties";
import { Formik, type FormikProps } from "formik";
import type { TFunction } from "i18next";
import { type Ref, useRef } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { boolean, object } from "yup";
import { FCheckbox } from "../DesignSystem/FCheckbox/FCheckbox";
import type { PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import { CardNumberField } from "./CardNumberField";
import { CVVInfoSheet } from "./CVVInfoSheet";
import { getCreditPaymentCardIconByNumber, smallBrand } from "./cardIcons";
import { cardRules } from "./cardRules";
import { ExpiryFields } from "./ExpiryFields";
import { SecurityCodeField } from "./SecurityCodeField";
import { useValidityReport } from "./useValidityReport";

type DebitCardFormProps = {
  /** Its owner submits it. */
  ref?: Ref<FormikProps<NewDebitCard>>;
  /** What was typed before, when the holder comes back. */
  valuesData?: NewDebitCard;
  onValidatedForm: (isValid: boolean) => void;
  onSubmitForm: (card: NewDebitCard) => void;
};

/**
 * The box for saving the card starts ticked, so the card is stored unless the holder unticks it.
 */
const empty: NewDebitCard = {
  cardNumber: "",
  expirationMonth: "",
  expirationYear: "",
  securityCode: "",
  storeCard: true,
};

/**
 * The tests find the fields by ids that begin with this, so a change here has to be made there
 * too.
 */
const TEST_ID = "resume-add-card-modal";

/** A debit card that pays and that the server doesn't know yet. */
export function DebitCardForm({ ref, valuesData, onValidatedForm, onSubmitForm }: DebitCardFormProps) {
  const { t } = useTranslation();
  const validate = validateWith(rules(t));
  // Formik reads these once by default, so a later valuesData doesn't overwrite what is being
  // typed. They are also validated for initialErrors: without that, an untouched empty form would
  // have no errors yet and count as valid.
  const initialValues = valuesData ?? empty;
  return (
    <Formik
      innerRef={ref}
      initialValues={initialValues}
      initialErrors={validate(initialValues)}
      validate={validate}
      onSubmit={onSubmitForm}
    >
      {(formProps) => <Fields formProps={formProps} onValidatedForm={onValidatedForm} />}
    </Formik>
  );
}

type FieldsProps = Pick<DebitCardFormProps, "onValidatedForm"> & { formProps: FormikProps<NewDebitCard> };

function Fields({ formProps, onValidatedForm }: FieldsProps) {
  const { t } = useTranslation();
  const text = (key: string) => t(`credit.paymentsDetail.debitCard.form.${key}`);
  const info = useRef<PageSheetHandle>(null);
  // The icon depends on the first digit alone but waits for four characters: "415" shows none,
  // "4152" is looked up by "4".
  const { cardNumber } = formProps.values;
  useValidityReport(formProps.isValid, onValidatedForm);

  return (
    <View style={tailwind`gap-6 bg-white p-4`}>
      <CardNumberField
        inputKey="cardNumber"
        formProps={formProps}
        label={text("cardNumber")}
        helperText={text("cardNumber.attention")}
        inputProps={testProperties(`${TEST_ID}-card-number-input`)}
        rightIcon={() =>
          cardNumber.length >= 4 && getCreditPaymentCardIconByNumber(cardNumber[0], smallBrand)
        }
      />
      <ExpiryFields
        formProps={formProps}
        monthKey="expirationMonth"
        yearKey="expirationYear"
        followingYears={17}
        text={text}
        testID={TEST_ID}
      />
      <SecurityCodeField
        inputKey="securityCode"
        formProps={formProps}
        label={text("cvv")}
        containerClassName="w-36"
        onInfoPress={() => info.current?.open()}
        testID={`${TEST_ID}-cvv-input`}
        infoTestID={`${TEST_ID}-cvv-info-action`}
      />
      <FCheckbox inputKey="storeCard" formProps={formProps} label={text("saveThisCard")} />
      <CVVInfoSheet ref={info} onClose={() => info.current?.close()} />
    </View>
  );
}

function rules(t: TFunction) {
  // The expiry check sits on the month but reads the year beside it. Formik validates all values
  // together, so choosing another year judges the month again.
  const { cardNumber, month, year, securityCode } = cardRules(t);
  return object({
    cardNumber,
    expirationMonth: month.test(
      "isNotExpired",
      t("credit.form.pleaseEnterValidMonth"),
      (chosen, { parent }) => isNotExpired(chosen, parent.expirationYear),
    ),
    expirationYear: year,
    securityCode,
    storeCard: boolean().required(),
  });
}

/** A card is good until its month ends. Without a year nothing is known yet. */
function isNotExpired(month = "", year = "") {
  // getMonth() counts from 0 and the chosen month from 1, so "greater than" still lets the current
  // month pass. In May 2027 the right side is 2027 * 12 + 4 = 24328: month 05 gives 24329 and is
  // good, month 04 gives 24328 and is not.
  const now = new Date();
  return !year || Number(year) * 12 + Number(month) > now.getFullYear() * 12 + now.getMonth();
}
