// Shows a titled article whose sections may each have a heading, a text and numbered steps. The
// server puts JSON in place of the word CONTENT before delivery, so the content is fixed when the
// code runs and the component needs no props.
define(["exports", "react", "react-native"], (exports, React, { ScrollView, StyleSheet, Text, View }) => {
  const e = React.createElement;
  const { title, sections, scrolls } = CONTENT;

  // A missing heading or text leaves no gap, and missing steps count as an empty list. Positions
  // start at 0, so the first step is numbered 1.
  const section = ({ heading, text, steps = [] }, index) =>
    e(
      View,
      { key: index, style: styles.section },
      heading && e(Text, { role: "heading", style: styles.heading }, heading),
      text && e(Text, { style: styles.text }, text),
      ...steps.map((step, position) =>
        e(
          View,
          { key: position, style: styles.step },
          e(Text, { style: styles.number }, position + 1),
          e(Text, { style: [styles.text, styles.grows] }, step),
        ),
      ),
    );

  // A ScrollView lays out its children in an inner container, so gap and padding go there and the
  // background stays outside.
  exports.default = () =>
    e(
      scrolls ? ScrollView : View,
      scrolls
        ? { style: styles.page, contentContainerStyle: [styles.content, styles.column] }
        : { style: [styles.page, styles.content] },
      e(Text, { role: "heading", style: styles.title }, title),
      sections.map(section),
    );

  const styles = StyleSheet.create({
    page: { backgroundColor: "#FFFFFF" },
    content: { gap: 24, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 40 },
    column: { width: "100%", maxWidth: 560, alignSelf: "center" },
    title: { fontFamily: "GothamMedium", fontSize: 20, lineHeight: 26, color: "#181818" },
    section: { gap: 8 },
    heading: { fontFamily: "GothamMedium", fontSize: 14, lineHeight: 20, color: "#181818" },
    text: { fontFamily: "GothamBook", fontSize: 14, lineHeight: 21, color: "#3B3B3B" },
    step: { flexDirection: "row", gap: 12 },
    number: { width: 16, fontFamily: "GothamMedium", fontSize: 14, lineHeight: 21, color: "#8C6A2F" },
    grows: { flex: 1 },
  });
});
