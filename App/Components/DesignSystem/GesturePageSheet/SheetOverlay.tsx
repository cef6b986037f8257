/*
 * Lays two layers behind a sheet: a shade that takes no touches, and an invisible press area that
 * closes the sheet. They are separate because the shade follows the height, while the press area
 * follows the state.
 */
import { tailwind } from "@lib/pure/tailwind";
import { testProperties } from "@lib/testProperties";
import { useTranslation } from "react-i18next";
import { Pressable } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { HandlerState } from "./HandlerState";
import { shareOpen } from "./sheetRules";
import type { SheetMotion } from "./useSheetMotion";

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/**
 * Without `closeOnTap` the area still covers the screen while the sheet is open, but a tap does
 * nothing and screen readers skip it.
 */
type SheetOverlayProps = { motion: SheetMotion; closeOnTap?: boolean; testID?: string };

/** Dims the screen behind a sheet. A closing sheet gives the screen back while the shade still fades. */
export function SheetOverlay({ motion, closeOnTap = true, testID }: SheetOverlayProps) {
  const { t } = useTranslation();
  const { height, state, target, close } = motion;
  const area = useAnimatedStyle(() => ({ height: state.get() === HandlerState.CLOSED ? 0 : "100%" }));
  // At a height of 100 out of 400 the shade has a quarter of its strength.
  const shade = useAnimatedStyle(() => ({ opacity: shareOpen(height.get(), target()) }));

  return (
    <>
      <Animated.View style={[tailwind`absolute inset-0 bg-shadowColor`, shade]} pointerEvents="none" />
      <AnimatedPressable
        role="button"
        accessibilityLabel={t("_close")}
        {...testProperties(testID, closeOnTap)}
        aria-hidden={!closeOnTap}
        tabIndex={-1} // a keyboard has the Escape key
        onPress={closeOnTap ? close : undefined}
        style={[tailwind`absolute inset-x-0 top-0 cursor-auto`, area]}
      />
    </>
  );
}
