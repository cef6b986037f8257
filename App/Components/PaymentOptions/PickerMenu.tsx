/*
 * Pairs a form field that can't be typed in with a sheet of options. A press on the field opens
 * the sheet, and a press on an option writes its value to the form and closes the sheet again. The
 * chosen value lives in the form alone, under the field's name, and the sheet is driven through a
 * ref, so this component keeps no state of its own.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Fonts } from "@themes/Fonts";
import { Icons } from "@themes/Icons";
import { useRef } from "react";
import { type StyleProp, StyleSheet, Text, TouchableHighlight, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { LegacyInputProps } from "../DesignSystem/Legacy/LegacyInput";
import { LegacyPickerField } from "../DesignSystem/Legacy/LegacyPickerField";
import PageSheet, { type PageSheetHandle } from "../DesignSystem/PageSheet/PageSheet";
import type { PickerOption } from "./expiry";

type PickerMenuProps = {
  options?: readonly PickerOption[];
  /**
   * Goes to the field whole, while its `name` and `formProps` also say which value the menu
   * writes.
   */
  textFieldProps: LegacyInputProps;
  iconRightVariant?: "arrow-down" | "arrow-right";
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the field's own `containerStyle`, so it wins where both set the same thing.
   */
  textFieldStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
};

/** A field of an older form that takes its value from a menu at the foot of the screen. */
export function PickerMenu({
  options = [],
  textFieldProps,
  iconRightVariant = "arrow-right",
  style,
  textFieldStyle,
  inputContainerStyle,
  iconStyle,
}: PickerMenuProps) {
  const { name, formProps, placeholder = "" } = textFieldProps;
  const { bottom } = useSafeAreaInsets();
  const menu = useRef<PageSheetHandle>(null);
  // The form's values have no known shape here, so the field is looked up by its name as text that
  // may be null.
  const value = (formProps.values as Record<string, string | null>)[name];
  const Chevron = iconRightVariant === "arrow-down" ? Icons.ChevronDown : Icons.ChevronRight;

  // What is stored is the option's `value`; its `text` is only what the menu shows. The two may
  // differ, so rules and initial values must go by `value`.
  const choose = (option: PickerOption) => {
    formProps.setFieldValue(name, option.value);
    menu.current?.close();
  };

  // The bottom inset pads the scrolled content and not the panel, so the last option can be
  // scrolled clear of the screen's edge while the panel's black reaches down to it. The
  // placeholder doubles as the menu's label.
  return (
    <>
      <LegacyPickerField
        {...textFieldProps}
        onPress={() => menu.current?.open()}
        style={style}
        containerStyle={[textFieldProps.containerStyle, textFieldStyle]}
        inputContainerStyle={inputContainerStyle}
        rightIcon={<Chevron width={20} height={20} color={Colors.grey} style={iconStyle} />}
      />
      <PageSheet
        ref={menu}
        aria-label={placeholder}
        modalHeight={150}
        modalStyle={styles.panel}
        withHandle={false}
        onClose={() => {
          if (value === null) formProps.setFieldTouched(name);
        }}
        scrollViewProps={{ contentContainerStyle: { paddingBottom: bottom } }}
      >
        {options.map((option) => (
          <TouchableHighlight
            key={option.key}
            role="button"
            activeOpacity={0.5}
            underlayColor="#1e1e1e"
            onPress={() => choose(option)}
            style={tailwind`min-h-11 justify-center`}
          >
            <Text style={styles.option}>{option.text}</Text>
          </TouchableHighlight>
        ))}
      </PageSheet>
    </>
  );
}

/**
 * In `option` the font's style is spread first, so that the alignment and the white set after it
 * hold against the black panel.
 */
const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: Colors.black },
  option: { ...Fonts.style.h4, textAlign: "center", color: Colors.white },
});
