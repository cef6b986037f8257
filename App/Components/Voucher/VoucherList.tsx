/*
 * Draws a column of pressable voucher pictures and reports the url of the one pressed. The callers
 * supply the styles of the column and of each box.
 */
import type { VoucherItem } from "@domain/content/screenReaders";
import { TouchableOpacity, View, type ViewStyle } from "react-native";
import { ImageWithLogoPlaceholder } from "../Product/ImageWithLogoPlaceholder";

export type VouchersProps = {
  /**
   * Null, undefined and an empty list all leave just the empty column.
   */
  items?: readonly VoucherItem[] | null;
  /**
   * Without it the vouchers still show, and a press does nothing.
   */
  onPressVoucher?: (url: string) => void;
};

type VoucherListProps = VouchersProps & { style: ViewStyle; voucherStyle: ViewStyle };

/** Vouchers are pictures: each fills its box, and leads to its page. */
export const VoucherList = ({ items, onPressVoucher, style, voucherStyle }: VoucherListProps) => (
  <View style={style}>
    {items?.map(({ id, name, image, url }, index) => (
      <TouchableOpacity
        key={id ?? index}
        accessibilityRole="link"
        accessibilityLabel={name}
        onPress={() => onPressVoucher?.(url)}
        style={voucherStyle}
      >
        <ImageWithLogoPlaceholder source={image} resizeMode="stretch" />
      </TouchableOpacity>
    ))}
  </View>
);
