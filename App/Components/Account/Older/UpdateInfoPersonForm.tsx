/*
 * Lets a customer edit names, email address and phone number in one form. The customer record
 * becomes the starting values, with placeholder names blanked, and `useAccountForm` checks them
 * against the rules and supplies the button's state. Input attributes shared by the fields are
 * built in one helper, and the table of labels feeds the field type, the messages and the focus
 * order alike.
 */
import AppConfig from "@config/appConfig";
import type { ShopCustomer } from "@domain/clients/ocapi.types";
import { PLACEHOLDER_NAME } from "@domain/session/placeholderName";
import { useFieldOrder } from "@hooks/useFieldOrder";
import { regexp } from "@lib/pure/regexp";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { object, string } from "yup";
import { Button } from "../../DesignSystem/Legacy/Button";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { useAccountForm } from "./useAccountForm";

/**
 * The order of the keys counts: it is handed to `useFieldOrder`, so it must match the order in
 * which the inputs are drawn below.
 */
const labels = {
  firstName: "First Name",
  lastName: "Last Name",
  email: "Email",
  phoneHome: "Phone Number",
} as const;

type Field = keyof typeof labels;
type PersonValues = Record<Field, string>;

type UpdateInfoPersonFormProps = {
  user?: Partial<ShopCustomer>;
  uploading: boolean;
  /**
   * Gets the values as typed: "Ruiz " keeps its space.
   */
  onSubmit: (values: PersonValues) => void;
};

/**
 * The two limits work in different places: `min` is a rule with a message, while `max` just stops
 * the input from taking more characters.
 */
const { min, max } = AppConfig.phoneLength;
const required = (field: Field) => string().required(`${labels[field]} is required`);

/**
 * The digits rule stands before the length rule, so a number that breaks both is told about its
 * characters first. With a minimum of 10, "551234567" has nine digits and breaks the length rule
 * alone.
 */
const rules = object({
  firstName: required("firstName"),
  lastName: required("lastName"),
  email: required("email").email(),
  phoneHome: required("phoneHome")
    .matches(regexp.onlyDigits, `${labels.phoneHome} requires digits to be entered`)
    .min(min, `${labels.phoneHome} requires at least ${min} digits to be entered`),
});

/** An account that was created without a name bears a placeholder, which nobody should see. */
const unless = (placeholder: string, name = "") => (name === placeholder ? "" : name);

/** The customer's names, e-mail address and phone number. A later `user` changes the button alone. */
export function UpdateInfoPersonForm({ user = {}, uploading, onSubmit }: UpdateInfoPersonFormProps) {
  const { t } = useTranslation();
  const order = useFieldOrder(Object.keys(labels) as Field[]);
  // Kept in a variable because it also picks the button's title: a real name gives `save_changes`,
  // a missing or placeholder one `save_detail`.
  const firstName = unless(PLACEHOLDER_NAME.givenName, user.first_name);
  const { formProps, submitProps } = useAccountForm<PersonValues>({
    initialValues: {
      firstName,
      lastName: unless(PLACEHOLDER_NAME.familyName, user.last_name),
      email: user.email ?? "",
      phoneHome: user.phone_home ?? "",
    },
    rules,
    onSubmit,
  });

  // "submit" as `submitBehavior` keeps the input from losing focus on the return key, so the
  // keyboard doesn't close while `onSubmitEditing` moves on. `as const` keeps such strings as
  // literal types, which the input's properties ask for.
  const field = (name: Field) => {
    const { inputRef, onSubmitEditing } = order(name);
    return {
      formProps,
      name,
      label: labels[name],
      required: true,
      ref: inputRef,
      onSubmitEditing,
      returnKeyType: "next",
      submitBehavior: "submit",
    } as const;
  };

  return (
    <View>
      <LegacyInput
        {...field("firstName")}
        placeholder="Enter first name"
        autoCapitalize="words"
        autoComplete="given-name"
      />
      <LegacyInput
        {...field("lastName")}
        placeholder="Enter last name"
        autoCapitalize="words"
        autoComplete="family-name"
      />
      <LegacyInput
        {...field("email")}
        placeholder="Enter email address"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
      />
      <LegacyInput
        {...field("phoneHome")}
        placeholder="Enter phone number"
        keyboardType="number-pad"
        maxLength={max}
        autoComplete="tel-national"
      />
      <Button
        title={t(firstName ? "save_changes" : "save_detail")}
        containerStyle={{ marginTop: 20 }}
        loading={uploading}
        {...submitProps}
      />
    </View>
  );
}
