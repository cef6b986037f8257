const choice = (text: string) => ({ label: text, value: text });

/** The ends that a card can have, to choose from. */
export const dateVariables = {
  cardMonths: () => Array.from({ length: 12 }, (_, month) => choice(String(month + 1).padStart(2, "0"))),
  /** This year and as many more as asked for. */
  cardYears: (following = 10) =>
    Array.from({ length: following + 1 }, (_, year) => choice(String(new Date().getFullYear() + year))),
};
