/*
 * Measures the safe area and the size of the page once, when the module loads; the export is that
 * snapshot.
 */
import type { Metrics } from "react-native-safe-area-context";

function measure(): Metrics {
  const probe = document.createElement("div");
  const inset = (side: string) => `env(safe-area-inset-${side}, 0px)`;
  // `env()` works only in CSS, so the probe takes the insets as padding, which is read back in
  // pixels: "47px" becomes 47.
  probe.style.cssText = `position:fixed;padding:${["top", "right", "bottom", "left"].map(inset).join(" ")}`;
  document.body.append(probe);
  // Read while the probe is attached: a detached element has no computed padding.
  const { paddingTop, paddingRight, paddingBottom, paddingLeft } = getComputedStyle(probe);
  const insets = {
    top: Number.parseFloat(paddingTop),
    right: Number.parseFloat(paddingRight),
    bottom: Number.parseFloat(paddingBottom),
    left: Number.parseFloat(paddingLeft),
  };
  probe.remove();
  const { offsetWidth: width, offsetHeight: height } = document.documentElement;
  return { insets, frame: { x: 0, y: 0, width, height } };
}

export const windowMetrics = measure();
