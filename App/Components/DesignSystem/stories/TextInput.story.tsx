/*
 * Shows the text field in its default, error and disabled states, with an icon, and with a masked
 * input in place of its usual one. The first four samples share one text through field, so typing
 * in one changes the others. The masked sample keeps its own state, because its change handler
 * needs the second argument.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { AppConstants } from "@lib/AppConstants";
import { Icons } from "@themes/Icons";
import { useState } from "react";
import MaskInput from "react-native-mask-input";
import { TextInput } from "../TextInput/TextInput";

function Styles() {
  const [text, setText] = useState("Input Label");
  const [cardNumber, setCardNumber] = useState("");
  // MaskInput reports the masked text first and the bare one second: with a mask that groups by
  // four, "1234 5678" and "12345678". Only the bare digits are stored, and the mask is applied to
  // them again for display.
  const onCardNumberChange = (_masked: string, digits: string) => setCardNumber(digits);
  // Spread first in each sample, so that a prop written after it wins.
  const field = {
    required: true,
    label: "Input Label",
    value: text,
    helperText: "Helper Text",
    onChange: setText,
  };
  return (
    <Story>
      <UseCase text="Default">
        <TextInput {...field} />
      </UseCase>
      <UseCase text="Error" usage="Pass error prop to the component.">
        <TextInput {...field} error="Please enter the 16 digits" />
      </UseCase>
      <UseCase text="Disabled" usage="Pass disabled prop to the component.">
        <TextInput {...field} disabled />
      </UseCase>
      <UseCase text="Right icon" usage="Pass rightIcon prop to the component.">
        <TextInput {...field} rightIcon={(style) => <Icons.ChevronRight {...style} />} />
      </UseCase>
      <UseCase text="Custom Input Component" usage="Pass inputComponent prop to the component.">
        <TextInput
          required
          label="Input Label"
          value={cardNumber}
          onChange={onCardNumberChange}
          helperText="16 digits, no dashes or spaces"
          inputComponent={MaskInput}
          inputProps={{
            mask: AppConstants.CREDIT_CARD_INPUT_MASK,
            keyboardType: "numeric",
            placeholderFillCharacter: "",
          }}
        />
      </UseCase>
    </Story>
  );
}

export default { group: "TextInput", stories: { Styles } } satisfies StoryFile;
