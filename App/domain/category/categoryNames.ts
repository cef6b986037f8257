import type { CmsCategory } from "./MergedCategory";

/** Names may come percent-encoded; a "%" that encodes nothing stays. */
export function decodeName(name: string) {
  try {
    return decodeURI(name);
  } catch {
    return name;
  }
}

export const displayName = ({ c_alternativeDisplayName, name = "" }: CmsCategory) =>
  c_alternativeDisplayName || name;

/** The name as people read it. */
export const shownName = ({ c_alternativeDisplayName, name = "" }: CmsCategory) =>
  c_alternativeDisplayName ? decodeName(c_alternativeDisplayName) : name;
