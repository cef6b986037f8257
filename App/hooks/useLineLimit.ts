import { useLargeText } from "./useLargeText";

/** For names: large type needs more lines for the same words. */
export const useLineLimit = (lines: number) => (useLargeText() ? 2 * lines : lines);
