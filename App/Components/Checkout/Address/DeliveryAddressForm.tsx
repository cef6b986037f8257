/*
 * Draws the address step: typed fields, pickers for phone code and state, a street field with
 * suggestions, and checkboxes. The values live in the form object from the delivery address hook,
 * which receives all the properties; the one piece of state kept here is the last text typed as a
 * street. Typing there calls the owner, who answers with new suggestions. The pickers likewise
 * only tell the owner that they were pressed. The button at the foot submits the same form object
 * that the fields write to.
 */
import AppConfig from "@config/appConfig";
import { useSignedInCustomer } from "@domain/clients/asker";
import { useFieldOrder } from "@hooks/useFieldOrder";
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Images } from "@themes/Images";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Image, Pressable, View } from "react-native";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { LegacyPickerField } from "../../DesignSystem/Legacy/LegacyPickerField";
import { Text } from "../../DesignSystem/Text/Text";
import { type ButtonSubmitProps, SubmitButton } from "../form/SubmitButton";
import { AddressHeading } from "./AddressHeading";
import { AddressStep, stepButton } from "./AddressStep";
import { type AddressSuggestion, AutoComplete } from "./AutoComplete";
import type { CheckoutAddress } from "./CheckoutAddress";
import { type DeliveryAddressOptions, LONGEST_POSTAL_CODE, useDeliveryAddress } from "./useDeliveryAddress";

export type DeliveryAddressFormProps = DeliveryAddressOptions & {
  /** Leaves out the question whether the address is the billing address too. */
  isBilling?: boolean;
  /** True gives the heading of a delivery address. */
  isbillingAddress?: boolean;
  buttonSubmitProps?: ButtonSubmitProps;
  /** Called with each text that is typed as a street. */
  searchAddress?: (text: string) => void;
  /** Called when the street is emptied. */
  onResetAddresses?: () => void;
  addresses?: readonly AddressSuggestion[];
  /**
   * While true, an open suggestion panel shows a spinner, and the message that nothing was found
   * is held back.
   */
  fetchingMap?: boolean;
  /** The owner looks it up and hands the result in as `selectedAddress`. */
  onSelectAddress?: (address: AddressSuggestion) => void;
  /**
   * Passed on as the street field's hidden flag, which works against its name: true lets the
   * suggestions show, false lets the panel for an empty result show.
   */
  hideAutoComplete?: boolean;
  onHide?: () => void;
  /** The owner hands the choice in as `selectedState`. */
  onOpenStatesModal?: () => void;
  /** The owner hands the choice in as `selectedCountry`. */
  onOpenPhoneModal?: () => void;
};

/**
 * In characters, for the first and the last name separately.
 */
const LONGEST_NAME = 50;
/**
 * In the order in which the fields stand on the screen, which the field order hook is given to
 * link them. The phone code and the state are left out because they are picked, not typed. A new
 * text field has to be added here as well, or the field helper won't accept its name.
 */
const typed = [
  "firstName",
  "lastName",
  "email",
  "phone",
  "countryCode",
  "address1",
  "address2",
  "city",
  "postalCode",
] as const;

/** Asks for a delivery or a billing address. It looks nothing up: its owner answers with new properties. */
export function DeliveryAddressForm(props: DeliveryAddressFormProps) {
  // Two separate switches in spite of their names: the first governs the checkbox at the end, the
  // second the heading. Setting one doesn't affect the other.
  const { isBilling = false, isbillingAddress = false, searchAddress, onResetAddresses } = props;
  const { t } = useTranslation();
  // The hook gives two forms of the phone code: one is the text shown in the picker, the other
  // goes to the phone field.
  const { form, dialCode, phoneCode } = useDeliveryAddress(props);
  // Guests alone see the checkbox for creating an account.
  const isGuest = !useSignedInCustomer();
  // Compared with the street in the form to tell whether that text was typed and searched for.
  // With "Main" typed and "Main" in the form, an empty result may be reported; once the form holds
  // "Main St" from elsewhere, the two differ and the message stays away.
  const [term, setTerm] = useState("");
  const order = useFieldOrder(typed);

  // Ties a field or picker to the form by name. The label is the end of a translation key, so
  // "city" reads "form.label.city"; the phone number has none, as the picker above it carries the
  // label. Each field is marked required here, and the second address line takes that back by
  // setting it to false after the spread.
  const bound = (name: keyof CheckoutAddress, label?: string) =>
    ({ formProps: form, name, label: label && t(`form.label.${label}`), required: true }) as const;
  // Adds to the binding what a typed field needs for the keyboard and for its place in the order.
  // These are defaults, so a property written after the spread wins: the email turns capitals off,
  // and the street replaces the return key and drops the submit handler, so that the key closes
  // the keyboard there.
  const field = (name: (typeof typed)[number], label?: string) => {
    const { inputRef, onSubmitEditing, inputProps } = order(name);
    const { returnKeyType, submitBehavior } = inputProps;
    const keyboard = { returnKeyType, submitBehavior, autoCapitalize: "words" } as const;
    return { ...bound(name, label), ...keyboard, ref: inputRef, onSubmitEditing };
  };
  // Runs on each change of the street, with no delay of its own: typing "Ma" asks the owner for
  // "M" and then for "Ma". Emptying the field resets the suggestions instead of searching for an
  // empty text.
  const search = (text: string) => {
    setTerm(text);
    if (text) searchAddress?.(text);
    else onResetAddresses?.();
  };
  // A value that isn't set yet counts as unchecked. The choice is written straight into the form,
  // so it is submitted along with the fields.
  const box = (name: "createAccount" | "billingAddressSame", label: string) => (
    <PictureBox
      label={label}
      checked={form.values[name] ?? false}
      onChange={(checked) => form.setFieldValue(name, checked)}
    />
  );

  return (
    <AddressStep
      contentStyle={tailwind`pb-10`}
      footer={
        <SubmitButton
          form={form}
          title="CONTINUE"
          {...stepButton}
          buttonSubmitProps={props.buttonSubmitProps}
        />
      }
    >
      <AddressHeading title={isbillingAddress ? "Delivery Address" : "Billing Address"} />
      <Text className="mb-5 text-[13px] text-gray15">* field is required</Text>
      <LegacyInput
        {...field("firstName", "firstName")}
        placeholder="Enter first name"
        autoComplete="given-name"
        maxLength={LONGEST_NAME}
      />
      <LegacyInput
        {...field("lastName", "lastName")}
        placeholder="Enter last name"
        autoComplete="family-name"
        maxLength={LONGEST_NAME}
      />
      <LegacyInput
        {...field("email", "email")}
        placeholder="Enter email"
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
      />
      <LegacyPickerField
        {...bound("phoneCode", "phone")}
        placeholder="Phone code"
        valueState={phoneCode}
        onPress={props.onOpenPhoneModal}
      />
      <LegacyInput
        {...field("phone")}
        placeholder="Enter phone"
        type="phone"
        phoneCode={dialCode}
        keyboardType="number-pad"
        autoComplete="tel-national"
        maxLength={AppConfig.phoneLength.max}
      />
      <LegacyInput {...field("countryCode", "countryRegion")} placeholder="Enter Country" />
      <AutoComplete
        {...field("address1", "address")}
        placeholder="Enter street address"
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        onSubmitEditing={undefined}
        onChangeText={search}
        termSearched={term !== "" && term === form.values.address1}
        addresses={props.addresses}
        fetching={props.fetchingMap}
        hidden={props.hideAutoComplete}
        onSelectAddress={props.onSelectAddress}
        onHide={props.onHide}
      />
      <LegacyInput
        {...field("address2")}
        placeholder="Enter Apartment, Suite, Floor (optional)"
        required={false}
      />
      <LegacyInput {...field("city", "city")} placeholder="Enter city" />
      <LegacyPickerField
        {...bound("stateCode", "state")}
        placeholder="Select state"
        onPress={props.onOpenStatesModal}
      />
      <LegacyInput
        {...field("postalCode", "postalOrZIPCode")}
        placeholder="Enter ZIP"
        autoComplete="postal-code"
        maxLength={LONGEST_POSTAL_CODE}
      />
      {isGuest && box("createAccount", "Create My Account")}
      <View style={tailwind`h-5`} />
      {!isBilling && box("billingAddressSame", "Use as Billing Address")}
    </AddressStep>
  );
}

type PictureBoxProps = { label: string; checked: boolean; onChange: (checked: boolean) => void };

/**
 * Holds no state: a press reports the opposite of the current value, and the picture changes once
 * the new value comes back as a property. The role and the checked state sit on the pressable, so
 * a screen reader learns from them what the picture shows.
 */
const PictureBox = ({ label, checked, onChange }: PictureBoxProps) => (
  <Pressable
    role="checkbox"
    aria-checked={checked}
    onPress={() => onChange(!checked)}
    style={tailwind`min-h-11 flex-row items-center gap-2`}
  >
    <Image
      source={checked ? Images.ic_check_square : Images.ic_square}
      tintColor={checked ? Colors.pink : Colors.grey}
      style={tailwind`h-5 w-5`}
    />
    <Text className="shrink text-[13px]">{label}</Text>
  </Pressable>
);
