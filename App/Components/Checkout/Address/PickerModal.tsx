/*
 * Lets a form's field be filled from a list that opens over the whole screen. A press on the field
 * opens the list; a press on an item writes its `Value` into the form under `name` and closes it.
 * The form holds the value, and only the open state and the searched text are kept here. Closing
 * without a choice can mark the field as touched, so that its error may show.
 */
import { noop } from "@lib/pure/noop";
import { tailwind } from "@lib/pure/tailwind";
import { plain } from "@lib/pure/text/plain";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { useState } from "react";
import { FlatList, Modal, type StyleProp, TouchableOpacity, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { FormProps, LegacyInputProps } from "../../DesignSystem/Legacy/LegacyInput";
import { LegacyPickerField } from "../../DesignSystem/Legacy/LegacyPickerField";
import { Text } from "../../DesignSystem/Text/Text";
import { ListSearch } from "../ListSearch";

/** Only a text can be chosen into the form. */
export type PickerItem = { Name: string; Value: unknown; Id?: string | number };

type PickerModalProps = {
  /** The form's field that takes the chosen `Value`. */
  name?: string;
  formProps?: FormProps;
  items?: readonly PickerItem[];
  textFieldProps?: Omit<LegacyInputProps, "name" | "formProps">;
  style?: StyleProp<ViewStyle>;
};

/**
 * Without a form the field is still drawn and its list opens, but a choice goes nowhere.
 */
const noForm: FormProps = { values: {}, errors: {}, touched: {}, setFieldTouched: noop, setFieldValue: noop };

/** A field that takes its value from a list on a screen of its own, where it can be searched for. */
export function PickerModal(props: PickerModalProps) {
  const { name = "", formProps = noForm, items = [], textFieldProps, style } = props;
  const [isOpen, setIsOpen] = useState(false);

  const choose = ({ Value }: PickerItem) => {
    // A `Value` of 7 closes the list and leaves the form as it was.
    if (typeof Value === "string") formProps.setFieldValue(name, Value);
    setIsOpen(false);
  };
  // Serves both the list's own close button and the system's request to close, such as Android's
  // back button.
  const leave = () => {
    // Only null marks the field: with "" or undefined the list is left without a trace.
    if ((formProps.values as Record<string, unknown>)[name] === null) formProps.setFieldTouched(name);
    setIsOpen(false);
  };

  return (
    <View style={[tailwind`w-full`, style]}>
      <LegacyPickerField
        {...textFieldProps}
        name={name}
        formProps={formProps}
        onPress={() => setIsOpen(items.length > 0)}
        rightIcon={<Icons.ChevronDown width={20} height={20} color={Colors.grey} />}
      />
      <Modal
        animationType="slide"
        visible={isOpen}
        onRequestClose={leave}
        supportedOrientations={["portrait", "landscape"]}
      >
        <SearchableList items={items} onChoose={choose} onClose={leave} />
      </Modal>
    </View>
  );
}

type SearchableListProps = {
  items: readonly PickerItem[];
  onChoose: (item: PickerItem) => void;
  onClose: () => void;
};

/** Stands only while the list is open: each time the search begins anew. */
function SearchableList({ items, onChoose, onClose }: SearchableListProps) {
  const { top, bottom } = useSafeAreaInsets();
  const [searched, setSearched] = useState("");
  // Both sides go through `plain`, so case doesn't count: "wASH" finds "WA - Washington". While
  // nothing is typed, the whole list is shown.
  const matches = items.filter(({ Name }) => plain(Name).includes(plain(searched)));

  // Items without an `Id` are keyed by `Name`, so those names must differ from each other. Taps
  // are handled while the keyboard is up, otherwise the first one after a search would only close
  // it. The insets keep the search and the last row clear of the screen's edges.
  return (
    <View style={[tailwind`flex-1 bg-white`, { paddingTop: top }]}>
      <ListSearch
        value={searched}
        placeholder="Search..."
        onChange={setSearched}
        onClose={onClose}
        style={tailwind`py-2 pl-4`}
      />
      <FlatList
        data={matches}
        keyExtractor={({ Name, Id = Name }) => String(Id)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
        renderItem={({ item }) => (
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => onChoose(item)}
            style={tailwind`min-h-12 justify-center border-b border-gray5 px-4`}
          >
            <Text>{item.Name}</Text>
          </TouchableOpacity>
        )}
      />
    </View>
  );
}
