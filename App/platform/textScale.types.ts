import type { TextStyle } from "react-native";

/** How much larger than usual the person wants to read: 1 to about 3. For the app's texts, or for those of pages. */
export type UseTextScale = () => number;

/** What keeps a text to `maxFontSizeMultiplier` where the system doesn't do that itself. */
export type LimitText = (most?: number | null) => TextStyle | undefined;
