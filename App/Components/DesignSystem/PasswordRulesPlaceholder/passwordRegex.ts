/** What a password needs. The forms that ask for a new one check the same table. */
export const passwordRegex = {
  minLength: 8,
  lowercase: /[a-z]/,
  uppercase: /[A-Z]/,
  number: /[0-9]/,
  specialCharacter: /[ !"#$%&()*+,\-./:;<=>@^_{}]/,
} as const;
