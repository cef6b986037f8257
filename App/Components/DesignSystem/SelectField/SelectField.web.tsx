import { Picker } from "@react-native-picker/picker";
import { StyleSheet, type TextStyle, View } from "react-native";
import { listEntries } from "./listEntries";
import type { SelectFieldComponent } from "./SelectField.types";

/** The browser's own list, unseen over the field. Browsers only tell when it gets and loses the focus. */
export const SelectField: SelectFieldComponent = (props) => {
  const {
    title,
    titleColor,
    items,
    value = "",
    onChoose,
    onOpen,
    onClose,
    errorId,
    children,
    testId,
  } = props;
  return (
    <View>
      <View aria-hidden>{children}</View>
      <Picker
        aria-label={title}
        {...(errorId && { "aria-invalid": true, "aria-describedby": errorId })}
        testID={testId}
        style={styles.list}
        selectedValue={value}
        onValueChange={onChoose}
        onFocus={onOpen}
        onBlur={onClose}
      >
        {listEntries(title, titleColor, items)}
      </Picker>
    </View>
  );
};

const styles = StyleSheet.create({
  // Transparent colours and not opacity, so that the focus is seen.
  list: {
    appearance: "none",
    position: "absolute",
    width: "100%",
    height: "100%",
    borderWidth: 0,
    backgroundColor: "transparent",
    color: "transparent",
    cursor: "pointer",
    outlineOffset: 3,
    fontSize: 16, // a smaller one makes phones zoom in
  } as TextStyle,
});
