export const monthNames = [
  "January",
  "February",
  "March",
  "April",
  "May",
  "June",
  "July",
  "August",
  "September",
  "October",
  "November",
  "December",
];

const short = (name: string) => name.slice(0, 3).toLowerCase();

/** Reads the English month of a card, "August" or "Aug": January is 1, and 0 is none. */
export const monthNumber = (name: string) =>
  monthNames.findIndex((month) => short(month) === short(name)) + 1;
