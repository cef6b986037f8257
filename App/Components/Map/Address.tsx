/*
 * Shows a places address on two lines beside a location icon, with an optional line below. Without
 * an address the icon and layout stay and the texts are empty.
 */
import type { PlacesAddress } from "@domain/places/getPlacesAddress";
import { tailwind } from "@lib/pure/tailwind";
import { Images } from "@themes";
import { Image, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

type AddressProps = { address?: PlacesAddress; borderBottom?: boolean };

export function Address({ address, borderBottom = false }: AddressProps) {
  const { addressLine1, city, stateCode, postalCode, country } = address ?? {};
  // Empty parts drop out before joining: a city Ponce, postal code 00716 and country Puerto Rico
  // without a state give "Ponce, 00716, Puerto Rico". The state code appears only together with a
  // postal code.
  const parts = [
    city && `${city},`,
    postalCode && `${stateCode ?? ""} ${postalCode},`,
    country && ` ${country}`,
  ];
  return (
    <View style={tailwind`flex-row items-center gap-3`}>
      <Image source={Images.ic_location} style={tailwind`h-5 w-5`} />
      <View style={tailwind.style("min-h-12 flex-1 py-2", borderBottom && "border-b border-border")}>
        <Text className="text-sm">{addressLine1}</Text>
        <Text className="text-xs text-gray15">{parts.filter(Boolean).join("")}</Text>
      </View>
    </View>
  );
}
