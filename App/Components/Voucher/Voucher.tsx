/*
 * Lays vouchers out in a centred column, sized by the screen; VoucherList does the drawing.
 */
import { Metrics } from "@themes/Metrics";
import { StyleSheet } from "react-native";
import { VoucherList, type VouchersProps } from "./VoucherList";

/** Vouchers as high as a quarter of the screen. */
export const Voucher = (props: VouchersProps) => (
  <VoucherList {...props} style={styles.column} voucherStyle={styles.voucher} />
);

/**
 * On a screen of 400 by 800 a voucher is 380 wide, or as wide as the column if that is narrower,
 * and 184 high.
 */
const styles = StyleSheet.create({
  column: { alignItems: "center", marginHorizontal: Metrics.baseMargin },
  voucher: {
    width: 0.95 * Metrics.screenWidth,
    maxWidth: "100%",
    height: 0.23 * Metrics.screenHeight,
    marginBottom: Metrics.smallMargin,
  },
});
