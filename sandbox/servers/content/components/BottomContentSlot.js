// Shows a discount code in a bar over the screen, with a button to close it. It keeps no state:
// closing only calls the function it was given, and whoever renders the bar has to remove it.
define(["exports", "react", "react-native"], (exports, React, { Pressable, StyleSheet, Text, View }) => {
  const e = React.createElement;

  // The hitSlop of 4 on each side makes the 40 high button answer to touches over 48.
  exports.default = ({ onClose }) =>
    e(
      View,
      { style: styles.place },
      e(
        View,
        { style: styles.slot },
        e(
          Text,
          { numberOfLines: 2, style: styles.text },
          "10% en toda tu bolsa con ",
          e(Text, { style: styles.code }, "MARVOSA10"),
        ),
        e(
          Pressable,
          { onPress: onClose, role: "button", "aria-label": "Cerrar aviso", hitSlop: 4, style: styles.close },
          e(Text, { style: styles.cross }, "×"),
        ),
      ),
    );

  // With "box-none" the outer view lets touches beside the bar reach the screen below. Its margins
  // of 12 and the bar's limit of 536 add up to 560.
  const styles = StyleSheet.create({
    // Over the end of the screen, so that nothing moves when it comes and goes.
    place: {
      position: "absolute",
      left: 12,
      right: 12,
      bottom: 20,
      zIndex: 1,
      alignItems: "center",
      pointerEvents: "box-none",
    },
    slot: {
      width: "100%",
      maxWidth: 536,
      flexDirection: "row",
      alignItems: "center",
      borderRadius: 20,
      borderWidth: 1,
      borderColor: "#545454",
      backgroundColor: "#181818",
      boxShadow: "0 4px 16px rgba(0, 0, 0, 0.25)",
    },
    text: {
      flex: 1,
      paddingLeft: 20,
      fontFamily: "GothamBook",
      fontSize: 13,
      lineHeight: 18,
      color: "#FFFFFF",
    },
    code: { fontFamily: "GothamMedium", color: "#EBB349" },
    close: { width: 48, height: 40, alignItems: "center", justifyContent: "center" },
    cross: { fontSize: 22, lineHeight: 24, color: "#FFFFFF" },
  });
});
