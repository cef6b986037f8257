import { tailwind } from "@lib/pure/tailwind";
import { Metrics } from "@themes/Metrics";
import { StyleSheet } from "react-native";
import { VoucherList, type VouchersProps } from "./VoucherList";

export const VoucherCard = (props: VouchersProps) => (
  <VoucherList {...props} style={styles.column} voucherStyle={styles.voucher} />
);

const styles = StyleSheet.create({
  column: { ...tailwind`items-center bg-white`, paddingHorizontal: Metrics.basePadding },
  // 120 points high on the usual phone; elsewhere the picture keeps that shape. As wide as a tablet it could not be read.
  voucher: { width: "100%", maxWidth: 480, aspectRatio: 370 / 120, marginBottom: Metrics.doubleBaseMargin },
});
