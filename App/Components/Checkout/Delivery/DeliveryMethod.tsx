/*
 * Draws one shipping method as a large button with its name, price and, where known, the expected
 * delivery date. The `id` does double work: it goes back to the owner on a press, and
 * `deliveryEstimate` derives the shipping type and the date from it.
 */
import { toFixed } from "@lib/pure/amounts/toFixed";
import { tailwind } from "@lib/pure/tailwind";
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from "react-native";
import { Text } from "../../DesignSystem/Text/Text";
import { getDeliveryDate, getShippingType } from "./deliveryEstimate";

/** A way in which the order can be shipped. */
export type ShippingMethod = {
  id: string;
  name?: string;
  /**
   * An empty description is left out through `!!`, because a bare empty string outside a `Text`
   * isn't allowed in React Native.
   */
  description?: string;
  price?: number;
  currencySymbol?: string;
};

type DeliveryMethodProps = ShippingMethod & {
  onPress: (id: string) => void;
  style?: StyleProp<ViewStyle>;
};

const details = "text-xs text-[#3A4A59]";

/** Can be pressed anywhere: its bar only tells so. */
export function DeliveryMethod(props: DeliveryMethodProps) {
  // The "$" stands in for a missing symbol only; an empty string is kept as it is.
  const { id, name, description, price, currencySymbol = "$", onPress, style } = props;
  // Also decides whether the date is shown: without a shipping type the delivery line is left out.
  const shippingType = getShippingType(id);
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => onPress(id)} style={style}>
      <View style={tailwind`flex-row p-[10px]`}>
        <View style={tailwind`mr-[5px] shrink grow`}>
          <Text className="mb-[10px] text-[15px] text-dark1">{name}</Text>
          {!!description && <Text className={details}>{description}</Text>}
          {shippingType && (
            <Text className={details}>Your items will be delivered on {getDeliveryDate(id)}</Text>
          )}
        </View>
        <View style={tailwind`items-end`}>
          <Text className="mb-[10px] text-[15px] text-dark1">
            {currencySymbol} {toFixed(price)}
          </Text>
          <Text className="text-[11px] text-dark2">{shippingType}</Text>
        </View>
      </View>
      <View style={tailwind`my-5 h-11 items-center justify-center bg-[#2A3540]`}>
        <Text className="text-[17px] uppercase leading-[22px] text-white">Select</Text>
      </View>
      <View style={tailwind`h-px bg-gray5`} />
    </TouchableOpacity>
  );
}
