// Shows a horizontal row of round pictures with names, each of them a link. The server puts the
// list in place of CONTENT, and a press is passed on to the caller instead of being opened here.
define(["exports", "react", "react-native"], (
  exports,
  React,
  { Image, Pressable, ScrollView, StyleSheet, Text },
) => {
  const e = React.createElement;
  const shortcuts = CONTENT;

  exports.default = ({ onPress }) =>
    e(
      ScrollView,
      { horizontal: true, showsHorizontalScrollIndicator: false, contentContainerStyle: styles.row },
      shortcuts.map(({ name, image, url }) =>
        e(
          Pressable,
          {
            key: url,
            role: "link",
            "aria-label": name,
            // The link is wrapped in an object, the form its caller expects. It is also the React
            // key, so two shortcuts in a row need different links.
            onPress: () => onPress({ url }),
            style: styles.shortcut,
          },
          e(Image, { source: { uri: image }, style: styles.picture }),
          e(Text, { numberOfLines: 1, style: styles.name }, name),
        ),
      ),
    );

  const styles = StyleSheet.create({
    row: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
    shortcut: { width: 72, alignItems: "center", gap: 6 },
    picture: { width: 72, height: 72, borderRadius: 36, backgroundColor: "#F3F2F0" },
    name: { fontFamily: "GothamBook", fontSize: 12, lineHeight: 16, color: "#181818" },
  });
});
