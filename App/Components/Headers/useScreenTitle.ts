import { useLayoutEffect } from "react";

type Navigation = { setOptions(options: { title: string }): void };

/** Titles the screen's header with what is only known once the screen shows. Any other title stands in its stack. */
export function useScreenTitle(navigation: Navigation, title: string) {
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
}
