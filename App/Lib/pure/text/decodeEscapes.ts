/** Not every "%" in a text is an escape. */
export function decodeEscapes(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
