import type { BasketCoupon } from "@domain/bag/Basket";
import { type CouponStatusCode, CouponStatusCodes, InvalidCouponStatusCodes } from "@domain/bag/coupons";
import { tailwind } from "@lib/tailwind";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../DesignSystem/Icon/Icon";
import { Text } from "../DesignSystem/Text/Text";
import { Underline } from "../DesignSystem/Underline/Underline";

type PromoCodeItemProps = {
  coupon: BasketCoupon;
  onRemovePress?: (coupon: BasketCoupon) => void;
  containerClassName?: ClassInput;
};

const withoutDiscount: readonly CouponStatusCode[] = [
  CouponStatusCodes.NoApplicablePromotion,
  ...InvalidCouponStatusCodes,
];

/** A coupon of the bag, and whether it lowers the price. */
export function PromoCodeItem({ coupon, onRemovePress, containerClassName }: PromoCodeItemProps) {
  const { t } = useTranslation();
  const { code, statusCode } = coupon;
  return (
    <View
      style={tailwind.style("flex-row items-center bg-greenSuccessBackground px-4 py-3", containerClassName)}
    >
      <Icon iconName="CheckboxCircle" className="text-green2" />
      <View style={tailwind`mx-3 flex-1`}>
        <Text className="text-sm uppercase">
          {withoutDiscount.includes(statusCode)
            ? t("bag.promo.promoCodeAddedButNotApplied", { promoCodeName: code })
            : t("bag.promo.promoCodeApplied")}
        </Text>
        <Text className="text-xs text-gray15">{code}</Text>
      </View>
      <View {...testProperties("bag-promo-remove-action")}>
        <Underline onPress={() => onRemovePress?.(coupon)}>{t("bag.promo.remove")}</Underline>
      </View>
    </View>
  );
}
