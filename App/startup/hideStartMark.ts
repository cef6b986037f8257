/**
 * A browser has no splash screen: its page (public/index.html) shows a mark from before the app's code arrives
 * until there is something else to see.
 */
export const hideStartMark = () => globalThis.document?.getElementById("start-mark")?.remove();
