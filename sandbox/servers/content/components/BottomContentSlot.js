define(["exports", "react", "react-native"], (exports, React, { Pressable, StyleSheet, Text, View }) => {
  const e = React.createElement;

  exports.default = ({ onClose }) =>
    e(
      View,
      { style: styles.slot },
      e(
        View,
        { style: styles.texts },
        e(Text, { style: styles.title }, "10% en toda tu bolsa"),
        e(Text, { style: styles.text }, "Escribe el código MARVOSA10 antes de pagar."),
      ),
      e(
        Pressable,
        { onPress: onClose, role: "button", "aria-label": "Cerrar aviso", style: styles.close },
        e(Text, { style: styles.cross }, "×"),
      ),
    );

  const styles = StyleSheet.create({
    slot: { flexDirection: "row", alignItems: "center", backgroundColor: "#F3F2F0" },
    texts: { flex: 1, gap: 2, paddingVertical: 12, paddingLeft: 16 },
    title: { fontFamily: "GothamMedium", fontSize: 14, lineHeight: 18, color: "#181818" },
    text: { fontFamily: "GothamBook", fontSize: 12, lineHeight: 16, color: "#181818" },
    close: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
    cross: { fontSize: 22, lineHeight: 24, color: "#181818" },
  });
});
