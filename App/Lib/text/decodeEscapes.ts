/** Titles come out of links; not every "%" in one is an escape. */
export function decodeEscapes(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
