import type { VoucherItem } from "@domain/content/screenReaders";
import { tailwind } from "@lib/tailwind";
import { Metrics } from "@themes/Metrics";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { ImageWithLogoPlaceholder } from "../Product/ImageWithLogoPlaceholder";

type VoucherCardProps = { items?: readonly VoucherItem[] | null; onPressVoucher?: (url: string) => void };

export const VoucherCard = ({ items, onPressVoucher }: VoucherCardProps) => (
  <View style={styles.column}>
    {items?.map(({ id, name, image, url }) => (
      <TouchableOpacity
        key={`key_${id}`}
        role="link"
        accessibilityLabel={name}
        onPress={() => onPressVoucher?.(url)}
        style={styles.voucher}
      >
        <ImageWithLogoPlaceholder source={image} resizeMode="stretch" />
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { ...tailwind`items-center bg-white`, paddingHorizontal: Metrics.basePadding },
  // On wide windows a picture as wide as they are could not be read.
  voucher: { width: "100%", maxWidth: 480, height: 120, marginBottom: Metrics.doubleBaseMargin },
});
