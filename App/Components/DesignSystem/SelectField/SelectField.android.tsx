import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { Picker } from "@react-native-picker/picker";
import { useEffect, useRef } from "react";
import { Pressable, View } from "react-native";
import { listEntries } from "./listEntries";
import type { SelectFieldComponent } from "./SelectField.types";

/** The system tells of a choice and of the closing at once; a form has to see the choice first. */
const CLOSING_MS = 300;

/** The list is a dialog of the system. */
export const SelectField: SelectFieldComponent = (props) => {
  const { title, titleColor, items, value = "", onChoose, onOpen, onClose, children, testId } = props;
  const picker = useRef<Picker<string>>(null);
  const closed = useRef(onClose);

  useEffect(() => {
    closed.current = onClose;
  }, [onClose]);

  return (
    <Pressable
      role="combobox"
      aria-label={title}
      aria-valuetext={items.find((item) => item.value === value)?.label}
      onPress={() => picker.current?.focus()}
      {...testProperties(testId)}
    >
      {children}
      <View aria-hidden pointerEvents="none" style={tailwind`absolute inset-0 overflow-hidden opacity-0`}>
        <Picker
          ref={picker}
          prompt={title}
          selectedValue={value}
          onValueChange={onChoose}
          onFocus={onOpen}
          onBlur={() => setTimeout(() => closed.current?.(), CLOSING_MS)}
        >
          {listEntries(title, titleColor, items)}
        </Picker>
      </View>
    </Pressable>
  );
};
