/*
 * Frames a payment step: the children scroll, and the continue button floats below them. The
 * measured height of the button's bar goes back into the scroll view, as padding at its end and as
 * the offset kept from the keyboard, so a taller bar doesn't cover the content.
 */
import { usePhoneOnItsSide } from "@hooks/usePhoneOnItsSide";
import { useReanimatedLayout } from "@hooks/useReanimatedLayout";
import { tailwind } from "@lib/pure/tailwind";
import { Spacing } from "@themes/tailwind";
import { type ComponentRef, type PropsWithChildren, useEffect, useRef } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { useDerivedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "../DesignSystem/Button/Button";
import { KeyboardAwareFloatingBottomView } from "../DesignSystem/KeyboardAwareFloatingBottomView/KeyboardAwareFloatingBottomView";
import KeyboardAwareScrollView from "../DesignSystem/KeyboardAwareScrollView/KeyboardAwareScrollView";

type AmountStepFrameProps = PropsWithChildren<{
  disabled?: boolean;
  /** What the holder types stands last: a phone on its side scrolls there. */
  isTypedLast?: boolean;
  onContinue: () => void;
}>;

const COLUMN = "column px-4";

/** What is filled in scrolls; the way on stays in reach. */
export function AmountStepFrame({ disabled, isTypedLast, onContinue, children }: AmountStepFrameProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { onLayout, layout, reanimatedLayout } = useReanimatedLayout();
  const bottomOffset = useDerivedValue(() => reanimatedLayout.height.get() + Spacing[7]);
  const scroll = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  // The hook has to stand first: after the && it would be skipped whenever isTypedLast is false,
  // and React needs the same hooks in each render.
  const isOutOfSight = usePhoneOnItsSide() && isTypedLast;

  // Runs on mounting and when the value changes, not with each render, so a holder who scrolls
  // back up isn't pulled down again while typing.
  useEffect(() => {
    if (isOutOfSight) scroll.current?.scrollToEnd({ animated: false });
  }, [isOutOfSight]);

  return (
    <View style={tailwind`flex-1`}>
      <KeyboardAwareScrollView
        ref={scroll}
        bottomOffset={bottomOffset}
        contentContainerStyle={{ paddingBottom: layout.height + bottom }}
      >
        <View style={tailwind.style(COLUMN, "pb-[160px] pt-8")}>{children}</View>
      </KeyboardAwareScrollView>
      <KeyboardAwareFloatingBottomView onLayout={onLayout} className="bg-background">
        <View style={tailwind.style(COLUMN, "py-4")}>
          <Button
            title={t("credit.paymentsDetail.common.continue")}
            disabled={disabled}
            onPress={onContinue}
            testID="payment-continue-button"
          />
        </View>
      </KeyboardAwareFloatingBottomView>
    </View>
  );
}
