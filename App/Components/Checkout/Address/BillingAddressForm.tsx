/*
 * Collects a billing address in a single form and hands the values to the owner's submit callback.
 * The starting values and the rules go into the checkout form hook, and the form object it returns
 * is shared by the fields, the state picker and the submit button. A field is tied to its value
 * and its rule by name, so a renamed field has to change in the type, the blank values, the rules
 * and the markup.
 */
import AppConfig from "@config/appConfig";
import { getPickerModalStates } from "@domain/addresses/usStates";
import { tailwind } from "@lib/pure/tailwind";
import { Platform, View } from "react-native";
import { object, string } from "yup";
import { LegacyInput } from "../../DesignSystem/Legacy/LegacyInput";
import { phoneNumber, required } from "../form/rules";
import { type ButtonSubmitProps, SubmitButton } from "../form/SubmitButton";
import { useCheckoutForm } from "../form/useCheckoutForm";
import { PickerModal } from "./PickerModal";

type BillingAddressValues = {
  fullName?: string;
  streetAddress?: string;
  aptSuiteFloor?: string;
  zip?: string;
  /** The two letters of a state. */
  state?: string | null;
  city?: string;
  phone?: string;
};

type BillingAddressFormProps = {
  onSubmit: (values: BillingAddressValues) => void;
  /** In place of the empty ones, as a whole. */
  values?: BillingAddressValues;
  buttonSubmitProps?: ButtonSubmitProps;
};

/**
 * The starting point when the owner gives no values: empty strings for the typed fields, and null
 * for a state not yet picked.
 */
const blank: BillingAddressValues = {
  fullName: "",
  streetAddress: "",
  aptSuiteFloor: "",
  zip: "",
  state: null,
  city: "",
  phone: "",
};

/**
 * The apartment line has no rule, which is what makes it optional. The zip pattern wants digits,
 * with at most one hyphen between digits: "12345" and "12345-6789" pass, "12345-" and "12 345"
 * don't. It sets no length; the field's limit of 11 characters does that.
 */
const rules = object({
  fullName: required("Full Name"),
  streetAddress: required("Street Address"),
  zip: string()
    .matches(/^\d+(-\d+)?$/, "Zip Code  only digits and hyphen are allowed")
    .required("Zip Code is required"),
  state: required("State"),
  city: required("City"),
  phone: phoneNumber("Phone Number"),
});

/**
 * Built once when the module loads and shared by every render.
 */
const states = getPickerModalStates();

/** A billing address in the United States, in one short form. */
export function BillingAddressForm({ onSubmit, values, buttonSubmitProps }: BillingAddressFormProps) {
  // An empty object counts as no values, so the form starts from the blank ones. Anything else is
  // used without merging: an object with just a city leaves the other fields undefined.
  const isGiven = !!values && Object.keys(values).length > 0;
  const formProps = useCheckoutForm({ initialValues: isGiven ? values : blank, rules, onSubmit });
  // The properties that the text fields share. The placeholder doubles as the accessible label, so
  // a screen reader still has a name for the field once it is filled.
  const field = (name: keyof BillingAddressValues, placeholder: string) => ({
    formProps,
    name,
    placeholder,
    accessibilityLabel: placeholder,
  });

  return (
    <View style={tailwind`grow`}>
      <LegacyInput {...field("fullName", "Full Name")} />
      <LegacyInput {...field("streetAddress", "Street Address")} />
      <LegacyInput {...field("aptSuiteFloor", "Apt, Suite, Floor (optional)")} />
      <View style={tailwind`flex-row gap-[10px]`}>
        <LegacyInput
          {...field("zip", "Zip Code")}
          keyboardType={Platform.OS === "ios" ? "numbers-and-punctuation" : "number-pad"}
          maxLength={11}
          containerStyle={tailwind`flex-1`}
        />
        <PickerModal
          name="state"
          formProps={formProps}
          items={states}
          textFieldProps={{ placeholder: "State" }}
          style={tailwind`w-auto flex-1`}
        />
      </View>
      <LegacyInput {...field("city", "City")} />
      <LegacyInput
        {...field("phone", "Phone Number")}
        keyboardType="number-pad"
        maxLength={AppConfig.phoneLength.max}
      />
      <SubmitButton form={formProps} title="SAVE ADDRESS" buttonSubmitProps={buttonSubmitProps} />
    </View>
  );
}
