export const regexp = {
  /** A name as cards print it: no accents, and every sign between letters or blanks. */
  fullNameRegExp: /^[a-zA-Z](?:[a-zA-Z ]|[',.-][a-zA-Z ])*$/,
  onlyDigits: /^\d+$/,
  /** Whatever stands between them: a stored number may be from abroad. */
  tenDigits: /(\d\D*){10}/,
  emailRegExp:
    /^(?=.{1,320}$)([a-zA-Z0-9_$%/{}=?!|*+~#][a-zA-Z0-9_.$%/{}=?!\-|*+~#]{0,62}[a-zA-Z0-9_$%/{}=?!|*+~#])@(([a-zA-Z0-9][a-zA-Z0-9-]{0,252}[a-zA-Z0-9]\.)+[a-zA-Z]{2,})$/,
  /** A person's name in Spanish. */
  name: /^[a-zA-ZáéíóúüñÁÉÍÓÚÜÑ\s'-]+$/,
} as const;
