/**
 * Accepts what the URL parser reads without a base address, so app schemes pass too.
 */
export const isValidUrl = (text: string) => URL.canParse(text);
