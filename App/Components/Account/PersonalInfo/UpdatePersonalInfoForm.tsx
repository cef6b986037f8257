/*
 * Edits a customer's four names and phone number, without a button of its own: the owner submits
 * through `formRef`. The given values are cleaned once into `stored`, which serves both as
 * Formik's start and as the second argument of the validation. Two small helpers build the field
 * properties, the one for names resting on the general one.
 */
import { PLACEHOLDER_NAME } from "@domain/session/placeholderName";
import { useFieldOrder } from "@hooks/useFieldOrder";
import { tailwind } from "@lib/pure/tailwind";
import { phoneNumber } from "@lib/pure/text/phoneNumber";
import { validateWith } from "@lib/pure/validateWith";
import { testProperties } from "@lib/testProperties";
import { Formik, type FormikProps } from "formik";
import { type Ref, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { MaskInputProps } from "react-native-mask-input";
import { FTextInput } from "../../DesignSystem/FTextInput/FTextInput";
import { PhoneField } from "../../DesignSystem/PhoneField/PhoneField";
import { LONGEST_NAME } from "../SignIn/registration";
import { type PersonalInfoValues, personalInfoFields, personalInfoRules } from "./personalInfo";

type UpdatePersonalInfoFormProps = {
  user: Partial<PersonalInfoValues>;
  onSubmit: (values: PersonalInfoValues) => unknown;
  /** The form has no button: its owner submits it. */
  formRef?: Ref<FormikProps<PersonalInfoValues>>;
};

export function UpdatePersonalInfoForm({ user, onSubmit, formRef }: UpdatePersonalInfoFormProps) {
  const { t } = useTranslation();
  const order = useFieldOrder(personalInfoFields);
  const { givenName, familyName } = PLACEHOLDER_NAME;
  // State without a setter freezes the first values, so a later `user` changes neither the fields
  // nor what the validation is given. Placeholder names become empty, and an absent or empty phone
  // number skips `phoneNumber`.
  const [stored] = useState<PersonalInfoValues>({
    firstName: user.firstName === givenName ? "" : user.firstName,
    secondName: user.secondName,
    lastName: user.lastName === familyName ? "" : user.lastName,
    mothersName: user.mothersName,
    phoneHome: user.phoneHome && phoneNumber(user.phoneHome),
  });

  // The `async` wrapper gives Formik a promise even if the owner returns nothing. Formik ends its
  // submitting state by itself only when it gets one.
  return (
    <Formik<PersonalInfoValues>
      innerRef={formRef}
      initialValues={stored}
      validate={validateWith(personalInfoRules(t), stored)}
      onSubmit={async (values) => onSubmit(values)}
    >
      {(formProps) => {
        // The input's properties and test name go through `order`, whose result is spread last and
        // so wins over the keys before it.
        const field = (inputKey: keyof PersonalInfoValues, testID: string, inputProps: MaskInputProps) => ({
          inputKey,
          formProps,
          ...order(inputKey, { ...inputProps, ...testProperties(testID, true) }),
        });
        // Adds what the names share: a label looked up by key, such as `form.label.firstName`, a
        // length limit and capitals at the start of words. The limit stops the typing itself, so a
        // longer name can't be entered.
        const name = (inputKey: keyof PersonalInfoValues, testID: string, autoComplete: NameHint) => ({
          label: t(`form.label.${inputKey}`),
          ...field(inputKey, testID, { maxLength: LONGEST_NAME, autoCapitalize: "words", autoComplete }),
        });
        // The drawing order should agree with `personalInfoFields`, which sets the focus order.
        return (
          <View role="form" aria-label={t("profile_details")} style={tailwind`gap-4`}>
            <FTextInput required {...name("firstName", "first_name", "given-name")} />
            <FTextInput {...name("secondName", "second_name", "additional-name")} />
            <FTextInput required {...name("lastName", "last_name", "family-name")} />
            <FTextInput {...name("mothersName", "mothers_name", "off")} />
            <PhoneField
              label={t("form.label.phoneNumber")}
              {...field("phoneHome", "phone_number", {
                placeholder: "55 5555 5555",
                returnKeyType: "next",
                submitBehavior: "submit",
              })}
            />
          </View>
        );
      }}
    </Formik>
  );
}

/**
 * Borrowed from the input's own type, so a hint that the input doesn't know fails to compile.
 */
type NameHint = MaskInputProps["autoComplete"];
