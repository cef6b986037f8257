/*
 * Fills the place of an empty voucher list with a ticket picture and a hint on how to add a code.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Images } from "@themes/Images";
import { Image, View } from "react-native";
import { Text } from "../DesignSystem/Text/Text";

/**
 * The blank view at the end is part of the centred block, so its 70 points lift the visible part
 * by 35.
 */
export const EmptyVoucher = () => (
  <View style={tailwind`grow items-center justify-center bg-white p-4`}>
    <Image source={Images.ic_ticket} style={{ width: 74, height: 74 }} tintColor={Colors.lightGray3} />
    <Text fontWeight="medium" className="mb-2 mt-6 text-center text-base">
      You don’t have any voucher
    </Text>
    <Text className="text-center text-gray15">
      Tap “<Text style={{ color: Colors.pink }}> + </Text>“ if you have the coupon{"\n"}code
    </Text>
    <View style={{ height: 70 }} />
  </View>
);
