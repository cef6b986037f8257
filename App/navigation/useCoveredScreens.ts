import { useEffect } from "react";
import { Platform } from "react-native";

/** Screens that a link puts under another are covered from their first moment. */
const BORN_COVERED = '[aria-hidden="true"][style*="visibility"]';

/**
 * In a browser the navigator hides a covered screen from screen readers alone: the Tab key would walk through all of
 * it first. Whoever comes back goes on where they left.
 */
export function useCoveredScreens() {
  useEffect(() => {
    if (Platform.OS !== "web") return;
    const left = new WeakMap<Node, HTMLElement>();
    const follow = (screen: HTMLElement) => {
      const focused = document.activeElement as HTMLElement;
      const isCovered = screen.ariaHidden === "true";
      if (isCovered && screen.contains(focused)) left.set(screen, focused);
      screen.inert = isCovered;
      if (!isCovered && focused === document.body) left.get(screen)?.focus({ preventScroll: true });
    };
    const cover = (place: HTMLElement) => place.querySelectorAll<HTMLElement>(BORN_COVERED).forEach(follow);
    const observer = new MutationObserver((changes) => {
      for (const { type, target, addedNodes } of changes) {
        if (type === "attributes") follow(target as HTMLElement);
        for (const node of addedNodes) if (node instanceof HTMLElement) cover(node);
      }
    });
    cover(document.body);
    observer.observe(document.body, { attributeFilter: ["aria-hidden"], childList: true, subtree: true });
    return () => observer.disconnect();
  }, []);
}
