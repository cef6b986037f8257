/*
 * Shows what follows the lines of the bag: its coupons or an invitation to add one, the totals,
 * and help. It holds no state: adding and removing coupons is passed up to the caller, and the
 * changed bag comes back down as a prop. Help is the exception, for it navigates from here.
 */
import { analyticsEvents } from "@analytics";
import { AddPromotionCodeCallout } from "@components/Bag/AddPromotionCodeCallout";
import { CustomerServiceContent } from "@components/Bag/CustomerServiceContent";
import { HelpContent } from "@components/Bag/HelpContent";
import { OrderSummary } from "@components/Bag/OrderSummary";
import { PromoCodeItem } from "@components/Bag/PromoCodeItem";
import type { Basket } from "@domain/bag";
import type { BagHelpRow } from "@domain/content/screenReaders";
import { tailwind } from "@lib/pure/tailwind";
import { useNavigation } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import { View } from "react-native";

type BagFooterProps = {
  bag?: Basket;
  /** On its way out of the bag. */
  removedCouponId?: string;
  onAddPromotionCodePress: () => void;
  onRemoveCouponPress: (couponItemId: string) => void;
};

/** Below the lines: coupons, what it all comes to, and help. */
export function BagFooter({
  bag,
  removedCouponId,
  onAddPromotionCodePress,
  onRemoveCouponPress,
}: BagFooterProps) {
  const navigation = useNavigation();
  // Without a bag this is empty too, so the callout to add a code shows while the totals are left
  // out.
  const coupons = bag?.couponItems ?? [];

  // The rows share one route and differ by slug, so each logs its own screenName before it opens.
  const openHelp = ({ screenName, contentSlug }: BagHelpRow) => {
    analyticsEvents.logScreenView({ screenName });
    navigation.navigate(Routes.RemoteWebView, { slug: contentSlug });
  };

  // A coupon being removed stays in place at 40% opacity until a bag without it arrives, or
  // returns to full strength if the removal ends without that.
  return (
    <View style={tailwind`mt-2 bg-white`}>
      {coupons.length ? (
        <View style={tailwind`gap-2 p-4 pb-0`}>
          {coupons.map((coupon) => (
            <PromoCodeItem
              key={coupon.couponItemId}
              coupon={coupon}
              onRemovePress={({ couponItemId }) => onRemoveCouponPress(couponItemId)}
              containerClassName={coupon.couponItemId === removedCouponId && "opacity-40"}
            />
          ))}
        </View>
      ) : (
        <AddPromotionCodeCallout
          onAddPromotionCodePress={onAddPromotionCodePress}
          containerClassName="mx-4"
        />
      )}
      {bag && (
        <OrderSummary
          subTotal={bag.productSubTotal}
          estimatedTotal={bag.productTotal}
          containerClassName="p-4"
        />
      )}
      <CustomerServiceContent />
      <HelpContent onHelpContentItemPress={openHelp} />
    </View>
  );
}
