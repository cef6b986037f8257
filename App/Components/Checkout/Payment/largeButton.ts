import { StyleSheet } from "react-native";

const styles = StyleSheet.create({
  button: { minHeight: 60 },
  title: { fontSize: 20, textTransform: "uppercase" },
});

/** The look of the button that ends a payment form. */
export const largeButton = { buttonStyle: styles.button, titleStyle: styles.title };
