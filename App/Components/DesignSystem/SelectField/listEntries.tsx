/*
 * Turns the items into picker entries, with the title ahead of them. Values double as React keys,
 * so they must be unique and not empty.
 */
import { Picker } from "@react-native-picker/picker";
import { Colors } from "@themes/Colors";
import type { ColorValue } from "react-native";
import type { SelectItem } from "./SelectField.types";

export const listEntries = (
  title: string,
  titleColor: ColorValue | undefined,
  items: readonly SelectItem[],
) => [
  <Picker.Item key="" label={title} value="" color={titleColor as string} />,
  ...items.map(({ label, value }) => (
    <Picker.Item key={value} label={label} value={value} color={Colors.black} />
  )),
];
