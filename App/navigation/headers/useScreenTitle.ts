import { useLayoutEffect } from "react";

type Navigation = { setOptions(options: { title: string }): void };

/** Titles the screen's header with a text that is only known, or translated, once the screen shows. */
export function useScreenTitle(navigation: Navigation, title: string) {
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
}
