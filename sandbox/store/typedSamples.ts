/** What the app's forms take: nobody can guess it. */
export const typedSamples: [what: string, ...values: string[]][] = [
  ["Postal code", "03100", "44160", "64000"],
  ["Payment card", "4111 1111 1111 1111"],
  ["One that the bank refuses", "4000 0000 0000 0002"],
  ["Store card to add", "6048 3100 5276 9100"],
  ["Code by text message", "123456"],
  ["Promotion", "MARVOSA10"],
];

/** Goes for both kinds of cards. */
export const cardsNote = "Cards take any later month and any security code.";
