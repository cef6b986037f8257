/*
 * Draws the address form over Formik's state: written fields, a dropdown of neighbourhoods, a
 * checkbox for the primary address and, for a saved one, its removal. Values, errors and
 * submission come in through formProps, while the primary flag is held by the parent and travels
 * beside them. usePlaceOfZipCode gets the same formProps and writes neighbourhood, municipality
 * and state into it once a postal code is found, so the last two are shown disabled. Saving needs
 * both a valid form and a place that fits the code.
 */
import { ConfirmRemoveAddressSheet } from "@components/Address/ConfirmRemoveAddressSheet";
import { WarningSheet } from "@components/Address/WarningSheet";
import { Button } from "@components/DesignSystem/Button/Button";
import { Checkbox } from "@components/DesignSystem/Checkbox/Checkbox";
import { DropdownField } from "@components/DesignSystem/DropdownField/DropdownField";
import { FTextInput } from "@components/DesignSystem/FTextInput/FTextInput";
import KeyboardAwareScrollView from "@components/DesignSystem/KeyboardAwareScrollView/KeyboardAwareScrollView";
import { LoaderContainerComponent } from "@components/DesignSystem/LoaderContainerComponent/LoaderContainerComponent";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { PhoneField } from "@components/DesignSystem/PhoneField/PhoneField";
import { TextInput } from "@components/DesignSystem/TextInput/TextInput";
import { TouchableOpacityUnderline } from "@components/DesignSystem/TouchableOpacityUnderline/TouchableOpacityUnderline";
import { settings } from "@config/settings";
import type { AddressFormValues } from "@domain/addresses/addressForm";
import { normalizeAddressByZipCode } from "@domain/addresses/normalizeAddressByZipCode";
import { useFieldOrder } from "@hooks/useFieldOrder";
import { openUrl } from "@lib/links/openUrl";
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import type { FormikProps } from "formik";
import { useRef } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { usePlaceOfZipCode } from "./usePlaceOfZipCode";

type AddressFormProps = {
  formProps: FormikProps<AddressFormValues>;
  /**
   * Not one of Formik's values, so no validation sees it. For a new address it starts undefined
   * and stays so until the checkbox is first touched.
   */
  isPrimary?: boolean;
  onPrimaryChange: (isPrimary: boolean) => void;
  /** Missing for a new address. */
  edited?: { address: { preferred?: boolean }; handleRemove: () => void };
  /**
   * Called here only after a removal. After a save it is the parent's submit handler that leaves
   * the screen.
   */
  onClose: () => void;
};

/**
 * The fields that the customer writes, in the order in which they stand on the screen.
 * Neighbourhood, municipality and state are absent because they are chosen or filled in. Through
 * "as const" the names become the key type of field(), so a field that isn't listed here doesn't
 * compile.
 */
const written = [
  "firstName",
  "secondName",
  "lastName",
  "mothersLastName",
  "phone",
  "postalCode_as_zip",
  "addressLine1_as_street",
  "outside",
  "inside",
  "recipientName_as_instructions",
] as const;

const onFindZipCode = () => openUrl(`${settings.postalService}/SSLServicios/ConsultaCP/Descarga.aspx`);

export function AddressForm({ formProps, isPrimary, onPrimaryChange, edited, onClose }: AddressFormProps) {
  const { t } = useTranslation();
  const order = useFieldOrder(written);
  // Its two error flags exclude each other, since one needs isError and the other its absence, so
  // the postal code shows one lookup message at most.
  const place = usePlaceOfZipCode(formProps);
  const confirmSheet = useRef<PageSheetHandle>(null);
  const warningSheet = useRef<PageSheetHandle>(null);

  // Gathers the props that the written fields share; field("outside", "noOutside") takes its label
  // from addressBook.form.noOutside. What order() returns is spread last and wins over the props
  // above it. In the JSX the same holds for props after the spread: the postal code's lookup
  // errors and its onBlur must stay below field(), or they would be overwritten.
  const field = (
    inputKey: (typeof written)[number],
    label: string,
    inputProps?: Parameters<typeof order>[1],
  ) => ({
    inputKey,
    formProps,
    label: t(`addressBook.form.${label}`),
    ...order(inputKey, inputProps),
  });
  // "as const" keeps the literal type; as a plain string it wouldn't fit autoCapitalize.
  const name = { autoCapitalize: "words" } as const;
  // A saved address has a neighbourhood before the lookup has brought any options. The dropdown
  // then finds no match and shows the stored value by way of normalizeAddressByZipCode; an empty
  // value shows nothing chosen.
  const colonia = formProps.values.addressLine2_as_cologne;

  // Goes by the flag as it was saved, not by the checkbox: unticking the box without saving
  // doesn't open the way to removal. The warning sheet's confirm button merely closes it, so a
  // primary address can't be removed from here.
  const handleRemoveAddress = () => (edited?.address.preferred ? warningSheet : confirmSheet).current?.open();

  // The save button needs isKnown besides isValid. When 64710 is typed over 66220, the form still
  // holds the place of 66220 and may be valid, yet the codes differ and the button stays off until
  // the new place is filled in. In an empty new form both codes are "", so isKnown is true and it
  // is the missing required fields that hold the button back.
  return (
    <LoaderContainerComponent
      loading={place.isLoading || formProps.isSubmitting}
      variant="small"
      containerClassName="bg-white"
      safeEdges={["left", "right", "bottom"]}
    >
      <KeyboardAwareScrollView contentContainerStyle={tailwind`column px-4 pb-8 pt-4`}>
        <View
          role="form"
          aria-label={t(edited ? "addressBook.screen.edit" : "addressBook.screen.add")}
          style={tailwind`gap-4`}
        >
          <TextInput
            disabled
            label="Mexico"
            rightIcon={({ color }) => <Icons.ChevronDownDisabled color={color} />}
          />
          <FTextInput
            required
            {...field("firstName", "firstName", { ...name, autoComplete: "given-name" })}
          />
          <FTextInput {...field("secondName", "secondName", { ...name, autoComplete: "additional-name" })} />
          <FTextInput required {...field("lastName", "lastName", { ...name, autoComplete: "family-name" })} />
          <FTextInput {...field("mothersLastName", "mothersLastName", name)} />
          <PhoneField {...field("phone", "phoneNumber")} />
          <FTextInput
            required
            {...field("postalCode_as_zip", "zipCode", {
              keyboardType: "number-pad",
              autoComplete: "postal-code",
            })}
            {...(place.isNotFound && { error: t("form.validation.error.zipCodeNotFound") })}
            {...(place.isLookupFailed && { error: t("form.validation.error.zipCodeLookupFailed") })}
            onBlur={place.handleSubmitZip}
          />
          <TouchableOpacityUnderline title={t("addressBook.form.dontKnowZipCode")} onPress={onFindZipCode} />
          <FTextInput
            required
            {...field("addressLine1_as_street", "street", { ...name, autoComplete: "address-line1" })}
          />
          <View style={tailwind`flex-row gap-4`}>
            <FTextInput required {...field("outside", "noOutside")} containerClassName="flex-1" />
            <FTextInput {...field("inside", "noInside")} containerClassName="flex-1" />
          </View>
          <DropdownField
            required
            label={t("addressBook.form.cologne")}
            options={place.options}
            value={
              place.options.find(({ value }) => value === colonia) ??
              (colonia ? normalizeAddressByZipCode(colonia) : undefined)
            }
            onOptionChange={(option) =>
              option && formProps.setFieldValue("addressLine2_as_cologne", option.value)
            }
            disabled={place.options.length === 0}
            containerClassName="-mb-3 mt-2" // its line keeps the distance that the others have
          />
          <TextInput
            disabled
            label={t("addressBook.form.municipalityOrDelegation")}
            value={formProps.values.city_as_municipality}
          />
          <TextInput disabled label={t("addressBook.form.stateOrCity")} value={formProps.values.state} />
          <FTextInput
            {...field("recipientName_as_instructions", "addReferenceOrInstructions", {
              autoCapitalize: "sentences",
            })}
            helperText={t("addressBook.form.addReferenceOrInstructionsHelperText")}
          />
          <Checkbox
            checked={isPrimary}
            onValueChange={onPrimaryChange}
            label={t("addressBook.makePrimary")}
            containerClassName="my-4"
          />
          <Button
            title={t(edited ? "addressBook.saveChanges" : "addressBook.save")}
            onPress={formProps.submitForm}
            disabled={!formProps.isValid || !place.isKnown}
          />
          {edited && (
            <TouchableOpacityUnderline
              title={t("addressBook.delete")}
              onPress={handleRemoveAddress}
              className="mt-2 justify-center"
            />
          )}
        </View>
      </KeyboardAwareScrollView>
      {edited && (
        <>
          <ConfirmRemoveAddressSheet
            ref={confirmSheet}
            onRemove={() => {
              confirmSheet.current?.close();
              // Starts the deletion with the mutation of the address book, which lies below this
              // screen. Nothing is awaited: the form closes at once and the book shows its loader
              // until the answer comes.
              edited.handleRemove();
              onClose();
            }}
            onCancel={() => confirmSheet.current?.close()}
          />
          <WarningSheet ref={warningSheet} onConfirm={() => warningSheet.current?.close()} />
        </>
      )}
    </LoaderContainerComponent>
  );
}
