/*
 * Gives children a fixed 400 by 800 frame without insets from the first render, with no measuring
 * to wait for. The portal host sits inside the safe area provider, so what it shows can read those
 * metrics too.
 */
import { PortalHost } from "@components/DesignSystem/Portal/Portal";
import type { PropsWithChildren } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";

const metrics = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** What sheets need around them. */
export const PhoneScreen = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <PortalHost>{children}</PortalHost>
  </SafeAreaProvider>
);
