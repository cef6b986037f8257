import { Colors, Metrics, R } from "@themes";
import { StyleSheet } from "react-native";

const ink = "#2A3540";
const line = "#ACB7BF";

export const inputStyles = StyleSheet.create({
  container: { paddingHorizontal: 0, marginBottom: Metrics.baseMargin },
  labelRow: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  label: { fontSize: 13, fontWeight: "300", color: ink, marginBottom: Metrics.smallMargin },
  required: { fontSize: 13, fontWeight: "300", fontStyle: "normal", color: "#E52E2E" },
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
    fontWeight: "300",
    color: ink,
  },
  rightIcon: { height: 40, paddingRight: 4, justifyContent: "center" },
  error: {
    minHeight: 14,
    marginVertical: 5,
    marginLeft: 0,
    fontSize: 11,
    fontWeight: "300",
    color: "#E52E2E",
  },
  info: { marginVertical: Metrics.baseMargin, fontSize: 11, fontWeight: "300", color: "#2F80ED" },
  phone: { flexDirection: "row", alignItems: "center" },
  phoneCode: {
    height: R.verticalScale(35),
    marginHorizontal: 15,
    alignItems: "center",
    justifyContent: "center",
  },
  phoneLine: { width: 1, height: 28, backgroundColor: line },
});
