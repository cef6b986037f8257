import { monthNames } from "@lib/pure/monthNames";

export type PickerOption = { key: string; text: string; value: string };

const YEARS = 10;

export const getOptionsMonth = (): PickerOption[] =>
  monthNames.map((month) => ({ key: month.slice(0, 3), text: month, value: month }));

/** This year and those in which a card of today can end. */
export const getOptionsYear = (): PickerOption[] =>
  Array.from({ length: YEARS }, (_, index) => {
    const year = String(new Date().getFullYear() + index);
    return { key: year, text: year, value: year };
  });
