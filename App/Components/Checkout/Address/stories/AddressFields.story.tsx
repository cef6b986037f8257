/*
 * Shows the street field with a suggestion and the state picker, each in a small Formik form of
 * its own, so that a choice really ends up in the field. Nothing is searched for or submitted.
 */
import { defaultStory, type StoryFile } from "@developer/storyKit";
import { getPickerModalStates } from "@domain/addresses/usStates";
import { noop } from "@lib/pure/noop";
import { useFormik } from "formik";
import { View } from "react-native";
import { AutoComplete } from "../AutoComplete";
import { PickerModal } from "../PickerModal";

const address = {
  formattedAddress: "350 Sample Street, Springfield, IL 62701, USA",
  placeId: "sample",
  location: { lat: 39.8017, lng: -89.6436 },
};

/**
 * The field doesn't fill itself here: `onSelectAddress` writes the chosen text into the form,
 * under the same "Test" that `name` gives.
 */
function Street() {
  const formProps = useFormik({ initialValues: { Test: "" }, onSubmit: noop });
  return (
    <View style={{ minHeight: 120 }}>
      <AutoComplete
        formProps={formProps}
        name="Test"
        placeholder="Enter street address"
        addresses={[address]}
        hidden
        onSelectAddress={({ formattedAddress }) => formProps.setFieldValue("Test", formattedAddress)}
      />
    </View>
  );
}

function State() {
  // Null and not "": only then does leaving the list without a choice mark the field as touched.
  const formProps = useFormik({ initialValues: { state: null }, onSubmit: noop });
  return (
    <PickerModal
      formProps={formProps}
      name="state"
      items={getPickerModalStates()}
      textFieldProps={{ placeholder: "State" }}
    />
  );
}

export default {
  group: "Checkout",
  stories: { AutoComplete: defaultStory(<Street />), PickerModal: defaultStory(<State />) },
} satisfies StoryFile;
