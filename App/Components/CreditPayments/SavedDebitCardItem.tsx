/*
 * Shows one saved debit card as a radio row with a button to remove it, and opens a small form for
 * the security code below the row when the card is selected. The form belongs to Formik, and an
 * outer button can submit it through the ref. Validity travels up through `onValidatedForm`, and
 * the code itself through `onSubmitForm` after a successful submit. Selection is held by the
 * owner.
 */
import type { DebitCard } from "@domain/credit/payment.types";
import { shortCardNumber } from "@domain/credit/shortCardNumber";
import { tailwind } from "@lib/pure/tailwind";
import { validateWith } from "@lib/pure/validateWith";
import { testProperties } from "@lib/testProperties";
import { Icons } from "@themes/Icons";
import { Formik, type FormikProps } from "formik";
import type { Ref } from "react";
import { useTranslation } from "react-i18next";
import { TouchableOpacity, View } from "react-native";
import { object } from "yup";
import { Pressable } from "../DesignSystem/Pressable/Pressable";
import { Text } from "../DesignSystem/Text/Text";
import { getCreditPaymentCardIconByBrand, smallBrand } from "./cardIcons";
import { cardRules } from "./cardRules";
import { RadioRing } from "./RadioRing";
import { SecurityCodeField } from "./SecurityCodeField";
import { useValidityReport } from "./useValidityReport";

/**
 * The form's only value, kept as a string so that leading zeros survive: "012" stays "012".
 */
export type SecurityCode = { securityCode: string };

/**
 * What the row passes on untouched to the code form.
 */
type CodeFormProps = {
  /** The selected card's form: its owner submits it. */
  ref?: Ref<FormikProps<SecurityCode>>;
  /**
   * Gets the validity of the selected card's form, to enable or disable what submits it.
   */
  onValidatedForm: (isValid: boolean) => void;
  /**
   * Formik calls it only with a code that has passed the rules.
   */
  onSubmitForm: (code: SecurityCode) => void;
  onInfoPress: () => void;
};

type SavedDebitCardItemProps = CodeFormProps & {
  card: DebitCard;
  selected: boolean;
  onPress: () => void;
  onDeletePress: () => void;
};

/** A debit card that the server keeps. It pays with the code that only its holder knows. */
export function SavedDebitCardItem(props: SavedDebitCardItemProps) {
  // The rest, `ref` included, goes on to `CodeForm`. That one is mounted only for the selected
  // card, so the ref has one form to point to even when each row of a list gets the same ref.
  // Choosing another card unmounts the form and drops the typed code.
  const { card, selected, onPress, onDeletePress, ...codeForm } = props;
  const { t } = useTranslation();
  // The remove button stands beside the radio, not within it, so that pressing it doesn't select
  // the card. The year is expected with two digits: "30" is shown as "2030".
  return (
    <View style={tailwind`flex-row bg-white`}>
      <View
        {...testProperties("selected-indicator")}
        style={tailwind.style("w-0.5", selected ? "bg-accent" : "bg-white")}
      />
      <View style={tailwind`flex-1`}>
        <View style={tailwind`flex-row items-center`}>
          <TouchableOpacity
            accessibilityRole="radio"
            aria-checked={selected}
            onPress={onPress}
            {...testProperties("payment-selection-item")}
            style={tailwind`flex-1 flex-row items-center gap-3 p-4`}
          >
            <RadioRing selected={selected} />
            {getCreditPaymentCardIconByBrand(card.brand, smallBrand)}
            <View style={tailwind`flex-1 gap-1`}>
              <Text>{shortCardNumber(card.maskedCardNumber)}</Text>
              <Text className="text-xs text-gray74">
                {t("credit.paymentsDetail.debitCard.expires", {
                  expirationMonth: card.expirationMonth,
                  expirationYear: `20${card.expirationYear}`,
                })}
              </Text>
            </View>
          </TouchableOpacity>
          <Pressable
            aria-label={`${t("credit.paymentsDetail.debitCard.remove.title")} ${shortCardNumber(card.maskedCardNumber)}`}
            onPress={onDeletePress}
            style={tailwind`p-4`}
          >
            <Icons.Bin />
          </Pressable>
        </View>
        {selected && <CodeForm {...codeForm} />}
      </View>
    </View>
  );
}

/**
 * `ref` and `onSubmitForm` go to Formik; the other props go to the field inside it.
 */
function CodeForm({ ref, onSubmitForm, ...field }: CodeFormProps) {
  const { t } = useTranslation();
  // Takes just the code from the shared card rules. "12" is too short and "12a" isn't all digits,
  // while "123" passes.
  const { securityCode } = cardRules(t);
  // Formik takes a form without errors as valid. Without `validateOnMount` the empty code would
  // count as valid until the first change.
  return (
    <Formik
      innerRef={ref}
      initialValues={{ securityCode: "" }}
      validateOnMount
      validate={validateWith(object({ securityCode }))}
      onSubmit={onSubmitForm}
    >
      {(formProps) => <CodeField formProps={formProps} {...field} />}
    </Formik>
  );
}

type CodeFieldProps = Omit<CodeFormProps, "ref" | "onSubmitForm"> & { formProps: FormikProps<SecurityCode> };

/**
 * A component of its own because the validity hook needs `formProps`, which exist only inside
 * Formik's render function, where no hook should be called.
 */
function CodeField({ formProps, onValidatedForm, onInfoPress }: CodeFieldProps) {
  const { t } = useTranslation();
  // Carries the form's state out of Formik to the owner.
  useValidityReport(formProps.isValid, onValidatedForm);
  return (
    <SecurityCodeField
      inputKey="securityCode"
      formProps={formProps}
      label={t("credit.paymentsDetail.debitCard.cvv")}
      containerClassName="mb-4 ml-12 mr-4 mt-1 w-32"
      onInfoPress={onInfoPress}
      testID="payment-saved-card-cvv-input"
      infoTestID="payment-saved-card-cvv-info-action"
    />
  );
}
