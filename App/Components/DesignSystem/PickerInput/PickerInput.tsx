/*
 * Joins a select field, its face and the error note below into one input. A choice passes through
 * `choose`, which moves the title, remembers the choice and then tells the caller. Opening and
 * closing are tracked here for the underline and passed on to the caller as well.
 */
import { Colors } from "@themes/Colors";
import { useEffect, useId, useState } from "react";
import { View } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { SelectFace, titleTo } from "../SelectField/SelectFace";
import { SelectField } from "../SelectField/SelectField";
import type { SelectItem } from "../SelectField/SelectField.types";
import { FieldNotes } from "../TextInput/FieldNotes";

export type PickerInputProps = {
  title: string;
  data: readonly SelectItem[];
  value?: string;
  error?: string;
  onOpen?: () => void;
  onClose?: () => void;
  /** Gets "" when the choice is taken back. */
  onValueChange?: (value: string) => void;
  testId?: string;
};

/** Shows the chosen value itself, so items have the same text as label and value. */
export function PickerInput(props: PickerInputProps) {
  const { title, data, value, error, onOpen, onClose, onValueChange, testId } = props;
  const [isOpen, setIsOpen] = useState(false);
  // Keeps the choice for callers that give no `value`. The select field prefers `value` and falls
  // back to this only for undefined or null, so a `value` of "" still counts as given.
  const [chosen, setChosen] = useState(value);
  const animationText = useSharedValue(0);
  // Ties the note to the field for screen readers; the field gets the id only while there is an
  // error.
  const errorId = useId();

  // Covers a value that is there from the start or arrives later, without passing through
  // `choose`. An empty one leaves the title alone.
  useEffect(() => {
    if (value) animationText.set(titleTo(true));
  }, [value, animationText]);

  // Taking the choice back arrives as "": the title gets the state of an empty field, and the
  // caller hears "" too.
  const choose = (choice: string) => {
    animationText.set(titleTo(choice !== ""));
    setChosen(choice);
    onValueChange?.(choice);
  };
  const open = () => {
    setIsOpen(true);
    onOpen?.();
  };
  const close = () => {
    setIsOpen(false);
    onClose?.();
  };

  // Seen only without an error, whose colour replaces it whether the field is open or closed.
  const underline = isOpen ? "border-accent" : "border-gray9";
  return (
    <View>
      <SelectField
        title={title}
        titleColor={Colors.gray}
        items={data}
        value={value ?? chosen}
        onChoose={choose}
        onOpen={open}
        onClose={close}
        errorId={error && errorId}
        testId={testId}
      >
        <SelectFace
          title={title}
          choice={chosen}
          animationText={animationText}
          className={error ? "border-service-error" : underline}
        />
      </SelectField>
      <FieldNotes ids={{ error: errorId, helper: "" }} error={error} disabled={false} />
    </View>
  );
}
