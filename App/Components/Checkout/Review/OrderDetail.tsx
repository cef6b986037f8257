/*
 * Lays out the costs of an order as rows of caption and amount, with the total in a frame and the
 * saving centred beneath. No figure is worked out from another, so the owner has to hand in
 * amounts that agree.
 */
import { toFixed } from "@lib/pure/amounts/toFixed";
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";

type Amount = number | string;

type OrderDetailProps = {
  /** Before coupon, shipping and tax. */
  subTotal?: Amount;
  /**
   * Given without a sign, as its row writes the minus: 5 reads "-$ 5", and -5 would read "-$ -5".
   */
  coupon?: Amount;
  shipping?: Amount;
  tax?: Amount;
  total?: Amount;
  totalSaving?: Amount;
  currencySymbol?: string;
};

/** What an order costs. Only the subtotal and the total get decimals. */
export function OrderDetail(props: OrderDetailProps) {
  const { subTotal, coupon, shipping, tax, total, totalSaving, currencySymbol = "$" } = props;
  // A missing amount leaves the symbol alone and its row in place, while 0 reads "$ 0".
  const write = (amount: Amount = "") => `${currencySymbol} ${amount}`;
  const saving = { fontWeight: "semibold", style: { color: Colors.silverTree } } as const;
  return (
    <ScrollView contentContainerStyle={tailwind`gap-[10px] px-[10px]`}>
      <Row caption="Sub-total" amount={write(toFixed(subTotal))} />
      <Row caption="1 Coupon Applied" amount={`-${write(coupon)}`} amountStyle={{ color: Colors.neptune }} />
      <Row caption="Express Shipping" amount={write(shipping)} />
      <Row caption="Tax" amount={write(tax)} />
      <Row caption="Total" amount={write(toFixed(total))} isTotal />
      <View style={tailwind`flex-row justify-center gap-[5px]`}>
        <Text {...saving}>Total Saving</Text>
        <Text {...saving}>{write(totalSaving)}</Text>
      </View>
    </ScrollView>
  );
}

type RowProps = { caption: string; amount: string; amountStyle?: StyleProp<TextStyle>; isTotal?: boolean };

const framed: ViewStyle = {
  paddingVertical: 20,
  borderTopWidth: 0.5,
  borderBottomWidth: 0.5,
  borderColor: Colors.lightGray,
};

/**
 * For rows other than the total, isTotal && framed leaves false in the style array, which React
 * Native skips.
 */
const Row = ({ caption, amount, amountStyle, isTotal = false }: RowProps) => (
  <View style={[tailwind`flex-row justify-between gap-[10px]`, isTotal && framed]}>
    <Text className="capitalize">{caption}</Text>
    <Text fontWeight={isTotal ? "semibold" : "regular"} style={amountStyle}>
      {amount}
    </Text>
  </View>
);
