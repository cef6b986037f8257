import { useEffect } from "react";
import { Platform } from "react-native";

/**
 * In a browser the navigator hides a covered screen from screen readers alone: the Tab key would walk through all of
 * it first. Whoever comes back goes on where they left.
 */
export function useCoveredScreens() {
  useEffect(() => {
    if (Platform.OS !== "web") return;
    const left = new WeakMap<Node, HTMLElement>();
    const observer = new MutationObserver((changes) => {
      for (const { target } of changes) {
        const screen = target as HTMLElement;
        const focused = document.activeElement as HTMLElement;
        const isCovered = screen.ariaHidden === "true";
        if (isCovered && screen.contains(focused)) left.set(screen, focused);
        screen.inert = isCovered;
        if (!isCovered && focused === document.body) left.get(screen)?.focus({ preventScroll: true });
      }
    });
    observer.observe(document.body, { attributeFilter: ["aria-hidden"], subtree: true });
    return () => observer.disconnect();
  }, []);
}
