/*
 * Lets the user pick one of the given items. The caller owns the selection: it passes
 * `selectedValue` in and has to update it when `onValueChange` reports another.
 */
import { Picker } from "@react-native-picker/picker";
import { Colors } from "@themes/Colors";
import { useTranslation } from "react-i18next";
import { Platform } from "react-native";
import type { SelectItem } from "../SelectField/SelectField.types";

type DroplistProps = {
  items: readonly SelectItem[];
  selectedValue?: string;
  /**
   * `position` is the index of the chosen item in `items`.
   */
  onValueChange?: (value: string, position: number) => void;
  "aria-label"?: string;
};

// Phones draw a wheel or a list of their own.
const browserLook = Platform.OS === "web" && {
  height: 48,
  paddingHorizontal: 12,
  borderColor: Colors.gray9,
  backgroundColor: Colors.white,
  color: Colors.black,
  fontFamily: "GothamBook",
  fontSize: 16,
};

/** The platform's plain picker. */
export function Droplist({ items, selectedValue, onValueChange, "aria-label": label }: DroplistProps) {
  // Names the picker when the caller gives no label. Inside the loop over the items, `label` is
  // the item's own and hides this outer one.
  const { t } = useTranslation();
  return (
    <Picker
      testID="droplist"
      accessibilityLabel={label ?? t("select")}
      style={browserLook}
      selectedValue={selectedValue}
      onValueChange={onValueChange}
    >
      {items.map(({ label, value }) => (
        <Picker.Item key={value} label={label} value={value} />
      ))}
    </Picker>
  );
}
