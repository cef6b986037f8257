// Shows the customer service block of an account screen, with one or two buttons that open a
// WhatsApp conversation. It is built from the app's own modules for translation, analytics and
// components. The factory receives them by position, so the list of names and the list of
// parameters must keep the same order.
define([
  "exports",
  "react",
  "react-native",
  "react-i18next",
  "@analytics",
  "@components",
  "@hooks/useOpenWhatsappByPhoneNumber",
], (
  exports,
  React,
  { StyleSheet, Text, View },
  { useTranslation },
  { analyticsEvents },
  { Icon, TouchableLabel },
  { useOpenHotlineWhatsapp, useOpenHotlineProtectionWhatsapp },
) => {
  const e = React.createElement;

  exports.default = ({ showProtection, analyticsScreenName }) => {
    const { t } = useTranslation();
    // A plain function, not a component, so it must not call hooks. The title is a translation
    // key, while the label goes to analytics untranslated and stays the same in every language.
    const line = (title, iconName, label, testId, open) =>
      e(TouchableLabel, {
        title: t(title),
        iconStyle: "dark",
        iconAsElement: e(Icon, { iconName, width: 24, height: 24 }),
        textColor: "#181818",
        testId,
        // The press is logged before the app is left for the conversation.
        onPress() {
          analyticsEvents.logInteraction(label, analyticsScreenName);
          open();
        },
      });
    const hotline = useOpenHotlineWhatsapp();
    // Called even when the protection line is hidden, because React needs the same hooks in the
    // same order on each render.
    const protection = useOpenHotlineProtectionWhatsapp();

    return e(
      View,
      { style: styles.ground, testID: "customer-service-section" },
      e(
        View,
        { style: styles.block },
        e(Text, { role: "heading", style: styles.title }, t("customer_support")),
        e(Text, { style: styles.text }, t("bag.customerService.scheduleMessage")),
        e(
          View,
          { style: styles.lines },
          line(
            "credit.resume.hotLine",
            "PhoneInBlackCircle",
            "linea marvosa",
            "resume-customer-service-hot-line",
            hotline,
          ),
          showProtection &&
            line(
              "credit.resume.protection",
              "ShieldInBlackCircle",
              "contrata proteccion marvosa",
              "resume-customer-service-protect-line",
              protection,
            ),
        ),
      ),
    );
  };

  const styles = StyleSheet.create({
    ground: { backgroundColor: "#F3F2F0" },
    // As wide as the app's own lists, at most.
    block: {
      width: "100%",
      maxWidth: 560,
      alignSelf: "center",
      gap: 8,
      paddingHorizontal: 16,
      paddingVertical: 24,
    },
    title: {
      fontFamily: "GothamMedium",
      fontSize: 20,
      lineHeight: 26,
      textTransform: "uppercase",
      color: "#181818",
    },
    text: { fontFamily: "GothamBook", fontSize: 14, lineHeight: 21, color: "#3B3B3B" },
    lines: { flexDirection: "row", flexWrap: "wrap", columnGap: 32, rowGap: 16, marginTop: 8 },
  });
});
