export type PickerOption = { key: string; text: string; value: string };

const months = [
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

const YEARS = 10;

export const getOptionsMonth = (): PickerOption[] =>
  months.map((month) => ({ key: month.slice(0, 3), text: month, value: month }));

/** This year and those in which a card of today can end. */
export const getOptionsYear = (): PickerOption[] =>
  Array.from({ length: YEARS }, (_, index) => {
    const year = String(new Date().getFullYear() + index);
    return { key: year, text: year, value: year };
  });

/** January is 1. */
export const monthNumber = (month: string) => months.indexOf(month) + 1;
