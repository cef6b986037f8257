import { HeaderRight } from "@components/Headers/HeaderRight";
import { ToastHelper } from "@lib/ToastHelper";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { spendTap } from "@platform/secondTap";
import { shareLink } from "@platform/shareLink";
import type { ScreenProps } from "@routes/routeParams";
import { useEffectEvent, useLayoutEffect } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from "react-native-reanimated";

type HeaderOptions = {
  navigation: Pick<ScreenProps<"PDP">["navigation"], "setOptions">;
  /** The product's page in the storefront, to be shared. */
  url?: string | null;
  /** Something has moved under the header, which floats over the top of the picture before. */
  isScrolled: SharedValue<boolean>;
};

export function useProductHeader({ navigation, url, isScrolled }: HeaderOptions) {
  const { t } = useTranslation();

  /** The header is set once: all headers and frames of the stack are drawn anew for it. */
  const share = useEffectEvent(async () => {
    if (!url) return;
    spendTap();
    const outcome = await shareLink(url).catch(notifyCrashMonitor);
    if (outcome === "copied") ToastHelper.success(t("share.copied"));
  });
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderRight showShare showSearch showBag onShare={() => share()} />,
      headerBackground: () => <Ground isShown={isScrolled} />,
    });
  }, [navigation, isScrolled]);
}

function Ground({ isShown }: { isShown: SharedValue<boolean> }) {
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isShown.get() ? 1 : 0, { duration: 150 }) }));
  return <Animated.View style={[styles.ground, fade]} />;
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: "white" } });
