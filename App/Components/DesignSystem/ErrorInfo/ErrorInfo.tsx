/*
 * Fills the free space with a centred message about the missing connection and a button to retry.
 * It neither watches the connection nor loads anything: `onRefresh` has to do that.
 */
import { Colors } from "@themes/Colors";
import { Fonts } from "@themes/Fonts";
import { Metrics } from "@themes/Metrics";
import { useTranslation } from "react-i18next";
import { StyleSheet, Text, TouchableOpacity, View } from "react-native";

/** In place of content that can't be had without a connection. */
export function ErrorInfo({ onRefresh }: { onRefresh: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.area}>
      <Text role="alert" style={styles.message}>
        {t("noConnection")}
      </Text>
      <TouchableOpacity accessibilityRole="button" onPress={onRefresh} style={styles.button}>
        <Text style={Fonts.style.h2_gotham}>{t("retry")}</Text>
      </TouchableOpacity>
    </View>
  );
}

/** Around the button's text, so that a finger finds it. */
const REACH = 14;

/**
 * The button's padding of 14 is taken back by a margin of -14, so the touch area grows while the
 * text stays put. `marginTop` replaces that margin at the top, leaving `smallMargin` above the
 * text.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: Colors.white },
  message: {
    ...Fonts.style.h2_gotham,
    color: Colors.black,
    fontSize: Fonts.size.medium,
    marginBottom: Metrics.baseMargin,
    textAlign: "center",
  },
  button: { padding: REACH, margin: -REACH, marginTop: Metrics.smallMargin - REACH },
});
