/**
 * Closes what lies over a screen: Android's back button, the Escape key in the browser. The handler that came
 * last is asked first; it answers whether it used the press. Returns the way to stop.
 */
export type OnBackPress = (handler: () => boolean) => () => void;
