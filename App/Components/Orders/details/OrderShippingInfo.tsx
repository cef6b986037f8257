/*
 * Shows where an order is sent and by which method, as two titled blocks. The method's id picks a
 * translation, with the shop's own name for it as the fallback, and the price follows on a second
 * line.
 */
import type { ShopAddress, ShopShippingMethod } from "@domain/clients/ocapi.types";
import { getOrdersAddressFormat } from "@domain/orders/getOrdersAddressFormat";
import { formatPrice } from "@lib/pure/amounts/formatPrice";
import { tailwind } from "@lib/pure/tailwind";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { TitledText } from "./TitledText";

type OrderShippingInfoProps = { shippingAddress?: ShopAddress; shippingMethod?: ShopShippingMethod };

export function OrderShippingInfo({ shippingAddress, shippingMethod }: OrderShippingInfoProps) {
  const { t } = useTranslation();
  // An id of "Express" looks up the key that ends in "shipping.express". A missing or empty id is
  // treated as the standard method.
  const method = shippingMethod?.id?.toLowerCase() || "standard";
  // A price of 0 and a missing price both read as free.
  const price = shippingMethod?.price;
  return (
    <View style={tailwind`gap-6 bg-white p-4`}>
      <TitledText
        title={t("account.orderDetails.shipTo")}
        lines={[shippingAddress?.full_name, getOrdersAddressFormat(shippingAddress)]}
      />
      <TitledText
        title={t("account.orderDetails.shippingMethod")}
        lines={[
          t(`account.orderDetails.shipping.${method}`, {
            defaultValue: shippingMethod?.name || shippingMethod?.id,
          }),
          price ? formatPrice(price) : t("account.orderDetails.free"),
        ]}
      />
    </View>
  );
}
