/*
 * Shows how and where an order is shipped. Without a shipment the block and its labels still
 * appear.
 */
import type { CurrentOrder } from "@domain/checkout/order";
import { View } from "react-native";
import { BlockTitle, DetailRow, Rule } from "./DetailRow";

type Shipment = NonNullable<CurrentOrder["shipments"]>[number];

export function ShipmentInfo({ data }: { data?: Shipment }) {
  // The method's `description` fills the "Delivery Date" row, so that row reads whatever the
  // method says, not a computed date.
  const { name, description } = data?.shippingMethod ?? {};
  const { address1, city, stateCode, postalCode, countryCode } = data?.shippingAddress ?? {};
  // State and postal code form one part: "AB" and "123" read "AB 123" between the city and the
  // country.
  const place = [address1, city, `${stateCode ?? ""} ${postalCode ?? ""}`, countryCode].join(", ");
  return (
    <View>
      <BlockTitle title="Shipment Info" />
      <DetailRow label="Service" value={name} />
      <DetailRow label="Delivery Date" value={description} />
      <DetailRow label="Delivery Address" value={place} />
      <Rule />
    </View>
  );
}
