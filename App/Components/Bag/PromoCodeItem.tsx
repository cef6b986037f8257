/*
 * Shows one coupon as a strip with an icon, a notice, its code and a remove link. The notice is
 * chosen from the coupon's status code by a function that is exported, so other code can word the
 * same coupon alike. The component only reports a press on the link; the owner of the coupon has
 * to take it away.
 */
import type { BasketCoupon } from "@domain/bag/Basket";
import { type CouponStatusCode, CouponStatusCodes, InvalidCouponStatusCodes } from "@domain/bag/coupons";
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { testProperties } from "@lib/testProperties";
import type { TFunction } from "i18next";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import type { ClassInput } from "twrnc";
import { Icon } from "../DesignSystem/Icon/Icon";
import { Text } from "../DesignSystem/Text/Text";
import { Underline } from "../DesignSystem/Underline/Underline";

type PromoCodeItemProps = {
  coupon: BasketCoupon;
  /**
   * Receives the whole coupon, so the caller picks the identifier it needs.
   */
  onRemovePress?: (coupon: BasketCoupon) => void;
  containerClassName?: ClassInput;
};

/**
 * A status outside this list counts as applied, so a new status that gives no discount has to be
 * added here or to the invalid ones.
 */
const withoutDiscount: readonly CouponStatusCode[] = [
  CouponStatusCodes.NoApplicablePromotion,
  ...InvalidCouponStatusCodes,
];

/** Whether the coupon lowers the price. */
export const couponNotice = ({ code, statusCode }: BasketCoupon, t: TFunction) =>
  withoutDiscount.includes(statusCode)
    ? t("bag.promo.promoCodeAddedButNotApplied", { promoCodeName: code })
    : t("bag.promo.promoCodeApplied");

/** A coupon of the bag. */
export function PromoCodeItem({ coupon, onRemovePress, containerClassName }: PromoCodeItemProps) {
  const { t } = useTranslation();
  // With large text the words take four fifths of the width, which pushes the remove link onto a
  // line of its own, aligned right by the automatic margin. Otherwise the words take what the link
  // leaves free.
  const isLarge = useLargeText();
  return (
    <View
      style={tailwind.style(
        "flex-row flex-wrap items-center bg-greenSuccessBackground px-4 py-3",
        containerClassName,
      )}
    >
      <Icon iconName="CheckboxCircle" className="text-green2" />
      <View style={tailwind.style("mx-3", isLarge ? "w-4/5" : "flex-1")}>
        <Text className="text-sm uppercase">{couponNotice(coupon, t)}</Text>
        <Text className="text-xs text-gray15">{coupon.code}</Text>
      </View>
      <View style={isLarge && tailwind`ml-auto mt-3`} {...testProperties(BagScreenIds.promoRemoveAction)}>
        <Underline onPress={() => onRemovePress?.(coupon)}>{t("bag.promo.remove")}</Underline>
      </View>
    </View>
  );
}
