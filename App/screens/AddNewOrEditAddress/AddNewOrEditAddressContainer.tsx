import { useScreenTitle } from "@components/Headers/useScreenTitle";
import { type AddressFormValues, validateAddressFormSubmitValue } from "@domain/addresses/addressForm";
import { usePostAddress } from "@domain/addresses/addressQueries";
import { tellFailure } from "@domain/clients/tellFailure";
import { useUserInfo } from "@domain/session";
import { useOneAtATime } from "@hooks/useOneAtATime";
import { generateUUID } from "@lib/pure/generateUUID";
import { validateWith } from "@lib/pure/validateWith";
import type { ScreenProps } from "@routes/routeParams";
import { Formik, setNestedObjectValues } from "formik";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Keyboard } from "react-native";
import { AddressForm } from "./AddressForm";
import { getValidationSchema } from "./getValidationSchema";
import { initialValues } from "./initialValues";

/** A new delivery address, or a change of one. */
export function AddNewOrEditAddressContainer({
  navigation,
  route: { params },
}: ScreenProps<"AddNewOrEditAddressContainer">) {
  const { t } = useTranslation();
  const { userInfo, refetch } = useUserInfo();
  const post = usePostAddress();
  const edited = params?.type === "edit" ? params : undefined;
  useScreenTitle(navigation, t(edited ? "addressBook.screen.edit" : "addressBook.screen.add"));
  const [isPrimary, setPrimary] = useState(edited?.address.preferred);

  /** The same at each try: an address whose answer was lost isn't added once more. */
  const [addressId] = useState(() => edited?.address.address_id ?? generateUUID());

  const [stored] = useState(() => initialValues(edited?.address));
  const validate = validateWith(getValidationSchema(t), stored);
  const [errors] = useState(() => validate(stored));

  /** The form closes once the address is safe: what a server refused can still be mended. */
  const save = useOneAtATime(async (form: AddressFormValues) => {
    if (!navigation.isFocused()) return; // the second of two quick taps
    Keyboard.dismiss();
    const user = userInfo ?? (await refetch({ cancelRefetch: false })).data;
    if (!user?.customerId) return tellFailure();
    const command = validateAddressFormSubmitValue(form, !!edited, isPrimary, user.customerId, addressId);
    // Opened by a link, the form has no address book below that would add the address.
    const handleSubmit = params?.type === "addNew" ? params.handleSubmit : post.mutateAsync;
    const send = edited?.handleEdit ?? handleSubmit;
    try {
      await send(command);
    } catch {
      return; // a toast has told why
    }
    if (navigation.isFocused()) navigation.goBack();
  });

  return (
    <Formik
      initialValues={stored}
      initialErrors={errors}
      // A saved address may lack what the form asks for: the customer has to see where.
      initialTouched={edited && setNestedObjectValues(errors, true)}
      validate={validate}
      onSubmit={save}
    >
      {(formProps) => (
        <AddressForm
          formProps={formProps}
          isPrimary={isPrimary}
          onPrimaryChange={setPrimary}
          edited={edited}
          onClose={navigation.goBack}
        />
      )}
    </Formik>
  );
}
