/*
 * Shows a bottom sheet that holds either a field for a promo code or the list of coupons already
 * in the bag, never both. The parent opens and closes it through a ref and supplies the coupons,
 * the loading flag and the error. The typed code is the only state kept here. Applying and
 * removing are passed up, and the result comes back as new props.
 */
import type { BasketCoupon } from "@domain/bag/Basket";
import { useLargeText } from "@hooks/useLargeText";
import { tailwind } from "@lib/pure/tailwind";
import { BagScreenIds } from "@lib/testIds";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { Keyboard, ScrollView, useWindowDimensions, View } from "react-native";
import { Button } from "../DesignSystem/Button/Button";
import GesturePageSheet, {
  type GesturePageSheetHandle,
} from "../DesignSystem/GesturePageSheet/GesturePageSheet";
import { Text } from "../DesignSystem/Text/Text";
import { TextInput } from "../DesignSystem/TextInput/TextInput";
import OverlayLoader from "../Loader/Loader";
import { PromoCodeItem } from "./PromoCodeItem";

/**
 * What a parent can do through the ref; the inner sheet's own handle stays hidden.
 */
export type PromoCodeSheetHandle = { open: () => void; close: () => void };

type PromoCodeSheetProps = {
  ref?: Ref<PromoCodeSheetHandle>;
  /**
   * One coupon is enough to replace the input field with the list.
   */
  coupons?: readonly BasketCoupon[];
  onApplyPress?: (code: string) => void;
  /**
   * Gets the coupon's item id, not the code that the shopper typed.
   */
  onRemovePress?: (couponItemId: string) => void;
  isLoading?: boolean;
  error?: string;
};

/** Where a code is entered, or taken back. */
export function PromoCodeSheet({
  ref,
  coupons = [],
  onApplyPress,
  onRemovePress,
  isLoading = false,
  error,
}: PromoCodeSheetProps) {
  const { t } = useTranslation();
  // The sheet takes 70% of the window, so 560 of a height of 800, and follows rotation because the
  // hook renders again.
  const { height } = useWindowDimensions();
  const sheet = useRef<GesturePageSheetHandle>(null);
  const isLarge = useLargeText();
  const [code, setCode] = useState("");
  // Setting state while rendering makes React render again at once. The check on the code ends
  // this after one extra pass, as the code is empty by then. Without the reset, the old code would
  // be back in the field once the coupon is removed.
  if (coupons.length && code) setCode(""); // it was accepted

  // Without a dependency list the handle is rebuilt on each render. The inner ref is read at the
  // time of the call, so a call before the sheet is mounted does nothing.
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.open(),
    close: () => sheet.current?.close(),
  }));

  // Shared by the button and the keyboard's submit key. The code goes up exactly as typed, even
  // when empty, and stays in the field so that it can be corrected after an error.
  const apply = () => {
    onApplyPress?.(code);
    Keyboard.dismiss();
  };
  // Turns the coupon that the list item reports into the id that the parent expects.
  const remove = ({ couponItemId }: BasketCoupon) => onRemovePress?.(couponItemId);

  return (
    <GesturePageSheet ref={sheet} modalHeight={height * 0.7} aria-label={t("bag.promo.promoCodes")}>
      <View style={tailwind`flex-1`}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={tailwind`px-4 pb-8 pt-4`}
        >
          <Text role="heading" className="mb-6 text-center text-lg uppercase">
            {t("bag.promo.promoCodes")}
          </Text>
          {coupons.length ? (
            coupons.map((coupon) => (
              <PromoCodeItem
                key={coupon.couponItemId}
                coupon={coupon}
                onRemovePress={remove}
                containerClassName="mb-2"
              />
            ))
          ) : (
            <View style={tailwind.style("gap-4", !isLarge && "flex-row items-start")}>
              <TextInput
                label={t("bag.promo.addAPromoCode")}
                value={code}
                onChange={setCode}
                error={error}
                onSubmitEditing={apply}
                inputProps={{ testID: BagScreenIds.promoCodeSheetInput }}
                containerClassName={!isLarge && "flex-1"}
              />
              <Button
                title={t("bag.promo.apply")}
                onPress={apply}
                containerClassName="px-6"
                testID="apply-coupon-code-button"
              />
            </View>
          )}
          <Text className="mb-2 mt-8 text-sm uppercase">{t("bag.promo.needToKnow")}</Text>
          <Text className="text-xs text-gray15">{t("bag.promo.needToKnowMessage")}</Text>
        </ScrollView>
        {isLoading && <OverlayLoader />}
      </View>
    </GesturePageSheet>
  );
}
