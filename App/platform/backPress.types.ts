/**
 * Closes what lies over a screen: Android's back button; in the browser its own, and the Escape key. The handler that
 * came last is asked first; it answers whether it used the press. Returns the way to stop.
 */
export type OnBackPress = (handler: (isEscape?: boolean) => boolean) => () => void;
