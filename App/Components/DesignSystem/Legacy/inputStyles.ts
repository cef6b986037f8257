/*
 * Holds the look of the older form's fields: the label, the underlined row with its states, the
 * messages and the phone code. The focus and error styles contain only what differs from `row`, so
 * they have to come after it in a style array. Both set `borderColor`, so the later of the two
 * decides the line's colour.
 */
import { Colors, Fonts, Metrics, R } from "@themes";
import { StyleSheet } from "react-native";

const ink = "#2A3540";
/**
 * Shared by the row's underline and the divider of the phone code, which change together.
 */
const line = "#ACB7BF";
/**
 * Only the family: each text that spreads it sets its own size, and `input` leaves it out.
 */
const face = { fontFamily: Fonts.type.gothamBook };

export const inputStyles = StyleSheet.create({
  container: { paddingHorizontal: 0, marginBottom: Metrics.baseMargin },
  labelRow: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  label: { ...face, fontSize: 13, color: ink, marginBottom: Metrics.smallMargin },
  required: { ...face, fontSize: 13, fontStyle: "normal", color: "#E52E2E" },
  /** Not for passwords: the system's own type has better dots. */
  face,
  row: {
    flexDirection: "row",
    alignItems: "center",
    borderWidth: 0,
    borderBottomWidth: 1,
    borderColor: line,
    borderRadius: 0,
  },
  rowWithError: { borderColor: Colors.error },
  rowFocused: { backgroundColor: "#EDF0F2", borderColor: "#431782" },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingLeft: Metrics.smallPadding,
    fontSize: 15,
    color: ink,
    // The row shows the focus.
    outlineWidth: 0,
    outlineStyle: "solid",
  },
  rightIcon: { height: 40, paddingRight: 4, justifyContent: "center" },
  error: {
    minHeight: 14,
    marginVertical: 5,
    marginLeft: 0,
    ...face,
    fontSize: 11,
    color: "#E52E2E",
  },
  info: { marginVertical: Metrics.baseMargin, ...face, fontSize: 11, color: "#2F80ED" },
  phone: { flexDirection: "row", alignItems: "center" },
  phoneCode: {
    height: R.verticalScale(35),
    marginHorizontal: 15,
    alignItems: "center",
    justifyContent: "center",
  },
  phoneLine: { width: 1, height: 28, backgroundColor: line },
});
