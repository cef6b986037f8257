/*
 * Picks the name to show: the alternative one, or the plain name when that is missing or empty.
 */
import type { CmsCategory } from "./MergedCategory";

export const displayName = ({ c_alternativeDisplayName, name = "" }: CmsCategory) =>
  c_alternativeDisplayName || name;
