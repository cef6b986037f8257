/** A card's number as the screens show it. */
export const shortCardNumber = (number?: string | null) => (number ? `•••• ${number.slice(-4)}` : "");
