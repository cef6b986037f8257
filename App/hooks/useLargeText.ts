import { useTextScale } from "@platform/textScale";

/** From here on, words that usually share a phone's width no longer fit side by side. */
const LARGE = 1.4;

export const useLargeText = () => useTextScale() >= LARGE;
