/** The house's own monogram in a square of 100 units: fine strokes up, broad strokes down. */
export const monogram = (colour: string) =>
  `<path fill="${colour}" d="M12 20H32.3L53.4 62.2 70.3 20H88V22.2H83.5V77.8H89V80H64.5V77.8H70.3V29.2L50 80H47.6L21.8 28.4V77.8H29.5V80H11V77.8H18.8V22.2H12z"/>`;
