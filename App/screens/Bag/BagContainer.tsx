/*
 * Draws the bag from useBag and leads from it to the web checkout. The line edits come from
 * useBagLineActions, and their pending state joins the bag's own loading in isBusy, which disables
 * the lines and the checkout button. A press on that button goes through useCheckoutGate, which
 * refreshes the bag first and then opens the sign-in sheet for a guest or the checkout for a
 * signed-in shopper. A refusal comes back through checkoutEvents and is kept in checkoutError,
 * above the lines, until the next checkout opens or a line is removed.
 */
import { AnalyticsScreenNames } from "@analytics";
import {
  SignInOrCreateAccountModal,
  type SignInOrCreateAccountModalHandle,
} from "@components/Account/SignIn/SignInOrCreateAccountModal";
import { CartLevelActions } from "@components/Bag/CartLevelActions";
import { PromoCodeSheet, type PromoCodeSheetHandle } from "@components/Bag/PromoCodeSheet";
import { Counter } from "@components/DesignSystem/Counter/Counter";
import ScreenView from "@components/DesignSystem/ScreenView/ScreenView";
import {
  type BasketLine,
  InvalidCouponStatusCodes,
  useAddCouponToBasket,
  useBag,
  useRemoveCouponFromBasket,
} from "@domain/bag";
import { currentBasket, freshBasket } from "@domain/bag/basketQuery";
import { checkoutEvents } from "@domain/bag/checkoutEvents";
import { useViewCartAnalytics } from "@domain/bag/useViewCartAnalytics";
import { useSignedInCustomer } from "@domain/clients/asker";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { noop } from "@lib/pure/noop";
import { tailwind } from "@lib/pure/tailwind";
import { useIsFocused } from "@react-navigation/native";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { type FlatList, View } from "react-native";
import { BagErrors } from "./BagErrors";
import { BagFooter } from "./BagFooter";
import { BagItems } from "./BagItems";
import { EmptyList } from "./EmptyList";
import { useBagLineActions } from "./useBagLineActions";
import { useCheckoutGate } from "./useCheckoutGate";

/** The shopper's bag, and the way from it to the checkout. */
export function BagContainer({ navigation }: ScreenProps<"Bag">) {
  const isGuest = !useSignedInCustomer();
  const { bag, bagItems, isEmpty, isLoading, refreshBag, ...state } = useBag();
  const [checkoutError, setCheckoutError] = useState("");
  const list = useRef<FlatList<BasketLine>>(null);
  const signInSheet = useRef<SignInOrCreateAccountModalHandle>(null);
  const promoCodeSheet = useRef<PromoCodeSheetHandle>(null);

  const { isChanging, quantityChange, actions } = useBagLineActions(navigation);
  const addCoupon = useAddCouponToBasket();
  const removeCoupon = useRemoveCouponFromBasket();
  // Shared by the footer and the promo code sheet, so the one mutation's pending state fades the
  // coupon in the first and shows as loading in the second.
  const removeCouponById = (couponItemId: string) => removeCoupon.mutate({ couponItemId });

  const isBusy = isLoading || isChanging;
  const coupons = bag?.couponItems ?? [];
  const hasInvalidCoupon = coupons.some(({ statusCode }) => InvalidCouponStatusCodes.includes(statusCode));
  // Kept apart from isBusy because the two end differently: an obstacle needs the shopper to
  // change something, while being busy passes by itself. Both hold up the checkout through
  // isBlocked, but an obstacle alone makes the list scroll to its top.
  const hasObstacle = hasInvalidCoupon || state.hasUnavailableItems || state.isUnableToShip;
  const isBlocked = hasObstacle || isBusy;

  /** What failed shows in the bag itself. */
  const refresh = () => refreshBag().catch(noop);
  /** What failed a while ago may work by now; and nobody shall miss what they chose for an answer that was wrong. */
  const lookAgain = useEffectEvent(() => {
    // A load that is under way will bring the answer anyway, so no second one is started.
    if (isLoading) return;
    if (!state.isSuccess) void refresh();
    else void (isEmpty ? freshBasket() : currentBasket()).catch(noop);
  });
  const isInFront = useIsFocused();
  // Runs on mount and whenever the focus changes. lookAgain is an effect event, so it reads the
  // bag of the latest render without being a dependency; if the bag's state were one, each answer
  // could set off the next question.
  useEffect(() => {
    if (isInFront) lookAgain();
  }, [isInFront]);

  const openCheckout = () => {
    setCheckoutError(""); // of the attempt before: it must not stand over a bag that is paid now
    navigation.navigate(Routes.WebCheckout);
  };
  // The refresh comes first, so that the text stands over the bag as it is after the refusal.
  // Since refresh swallows its own failure, the text is set even when the bag can't be reached.
  const showRefusal = useEffectEvent((text: string) => void refresh().then(() => setCheckoutError(text)));
  // Subscribes once per mount, and hands what `on` returns to React as the cleanup. The effect
  // event keeps showRefusal current in spite of the empty dependency list.
  useEffect(() => checkoutEvents.on("refused", (text) => showRefusal(text)), []);

  // A guest passes the gate too, but ends at the sign-in sheet. Its onSignIn calls requestCheckout
  // again, so the bag is refreshed a second time, and with isGuest now false the same callback
  // opens the checkout.
  const { isCheckoutPending, requestCheckout } = useCheckoutGate(isBlocked, () =>
    isGuest ? signInSheet.current?.open() : openCheckout(),
  );

  // What keeps the shopper from paying stands above the lines.
  const isHeldUp = !!checkoutError || (isCheckoutPending && hasObstacle);
  // Scrolls when isHeldUp turns true, not on each render, so the shopper can scroll away from the
  // message. An invalid coupon by itself doesn't move the list; it does once a checkout has been
  // asked for and is waiting.
  useEffect(() => {
    if (isHeldUp) list.current?.scrollToOffset({ offset: 0 });
  }, [isHeldUp]);

  const completeItems = state.isCalculationComplete ? bagItems : undefined; // before that, lines lack their products
  useLogScreenAnalytics(AnalyticsScreenNames.Bag);
  // Products are undefined while the calculation is incomplete, and an empty list while another
  // screen is in front, so lines are handed over just when they are complete and the bag is seen.
  useViewCartAnalytics({
    total: bag?.productTotal,
    products: isInFront ? completeItems : [],
    productDetailsById: state.productDetailsById,
  });

  // The pull-to-refresh spinner is kept to a bag with lines, since EmptyList shows a loader of its
  // own while an empty one loads. The checkout bar is left out when there is nothing to pay for.
  return (
    <ScreenView>
      <View aria-live="polite" style={tailwind`min-h-8 bg-white py-2`}>
        {bag && <Counter count={state.count} />}
      </View>
      <BagItems
        {...actions}
        ref={list}
        onRemovePress={(itemId, productId) => {
          // The refusal was about the bag with this line in it, so it goes as soon as the shopper
          // acts on it.
          setCheckoutError("");
          actions.onRemovePress(itemId, productId);
        }}
        data={bagItems}
        quantityChange={quantityChange}
        refreshing={isLoading && !isEmpty}
        onRefresh={() => void refresh()}
        isFetchedProductDetails={state.isSuccess}
        disableActions={isBusy}
        style={tailwind.style("flex-1", isEmpty ? "bg-white" : "bg-background")}
        contentContainerStyle={tailwind`column grow`}
        ListHeaderComponent={<BagErrors checkoutError={checkoutError} hasInvalidCoupon={hasInvalidCoupon} />}
        ListEmptyComponent={<EmptyList onRetry={refresh} />}
        ListFooterComponent={
          isEmpty ? undefined : (
            <BagFooter
              bag={bag}
              removedCouponId={removeCoupon.isPending ? removeCoupon.variables.couponItemId : undefined}
              onAddPromotionCodePress={() => promoCodeSheet.current?.open()}
              onRemoveCouponPress={removeCouponById}
            />
          )
        }
      />
      {!isEmpty && (
        <CartLevelActions
          estimatedTotal={bag?.productTotal}
          isCheckoutDisable={isBlocked}
          loading={isBusy || isCheckoutPending}
          onCheckoutPress={requestCheckout}
        />
      )}
      <PromoCodeSheet
        ref={promoCodeSheet}
        coupons={coupons}
        onApplyPress={(code) => addCoupon.mutate({ code })}
        onRemovePress={removeCouponById}
        isLoading={addCoupon.isPending || removeCoupon.isPending}
        error={addCoupon.error?.title}
      />
      <SignInOrCreateAccountModal ref={signInSheet} onSignIn={requestCheckout} />
    </ScreenView>
  );
}
