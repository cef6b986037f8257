export const regexp = {
  /** A name as cards print it: no accents, and every sign between letters or blanks. */
  fullNameRegExp: /^[a-zA-Z](?:[a-zA-Z ]|[',.-][a-zA-Z ])*$/,
  onlyDigits: /^\d+$/,
  tenDigits: /(\d\D*){10}/,
  /** As the fields write it: with more digits or a sign it isn't one of the country. */
  phoneNumber: /^\d\d \d{4} \d{4}$/,
  emailRegExp:
    /^(?=.{1,320}$)([a-zA-Z0-9_$%/{}=?!|*+~#][a-zA-Z0-9_.$%/{}=?!\-|*+~#]{0,62}[a-zA-Z0-9_$%/{}=?!|*+~#])@(([a-zA-Z0-9][a-zA-Z0-9-]{0,252}[a-zA-Z0-9]\.)+[a-zA-Z]{2,})$/,
  /** A person's name in Spanish. */
  name: /^[a-zA-ZáéíóúüñÁÉÍÓÚÜÑ\s'-]+$/,
} as const;
