/*
 * Lists the amounts of an order as the order states them; nothing is added up here, so a changed
 * amount doesn't alter the total shown.
 */
import type { CurrentOrder } from "@domain/checkout/order";
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import { Colors } from "@themes/Colors";
import { View } from "react-native";
import { BlockTitle, DetailRow, Rule } from "./DetailRow";

/**
 * Sets the dollar sign and two decimals for all rows of the summary, so they can't differ in form.
 */
const format = (amount?: number | null) => formatCurrency(amount, "$", 2);

/** What an order costs and how it is paid. */
export function PaymentSummary({ data }: { data: Partial<CurrentOrder> }) {
  // Takes the first payment instrument, as the discount row takes the first coupon. Without a
  // method the row is dropped, while the amounts' rows stay.
  const method = data.paymentInstruments?.[0]?.paymentMethodId;
  return (
    <View>
      <BlockTitle title="Payment Summary" />
      {!!method && <DetailRow label="Payment Method" value={method} />}
      <DetailRow label="Order Value" value={format(data.productSubTotal)} />
      <DetailRow
        label="Discount"
        value={format(data.coupons?.[0]?.price)}
        valueStyle={{ color: Colors.error }}
      />
      <DetailRow label="Shipping" value={format(data.shippingTotal)} />
      <DetailRow label="Taxes" value={format(data.taxTotal)} />
      <Rule />
      <DetailRow label="TOTAL" value={format(data.orderTotal)} />
    </View>
  );
}
