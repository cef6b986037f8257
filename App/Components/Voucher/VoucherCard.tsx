import { tailwind } from "@lib/tailwind";
import { Metrics } from "@themes/Metrics";
import { StyleSheet } from "react-native";
import { VoucherList, type VouchersProps } from "./VoucherList";

export const VoucherCard = (props: VouchersProps) => (
  <VoucherList {...props} style={styles.column} voucherStyle={styles.voucher} />
);

const styles = StyleSheet.create({
  column: { ...tailwind`items-center bg-white`, paddingHorizontal: Metrics.basePadding },
  // On wide windows a picture as wide as they are could not be read.
  voucher: { width: "100%", maxWidth: 480, height: 120, marginBottom: Metrics.doubleBaseMargin },
});
