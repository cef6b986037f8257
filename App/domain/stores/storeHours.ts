import i18n from "@locales/i18n";

export type StoreHoursRow = { day?: string; start: string; end: string };

type Time = number | string;

/** Only keys: the texts arrive after the code, and change with the language. */
const dayNames = new Map([
  ["mon", "dayName.monday"],
  ["tue", "dayName.tuesday"],
  ["wed", "dayName.wednesday"],
  ["thu", "dayName.thursday"],
  ["fri", "dayName.friday"],
  ["sat", "dayName.saturday"],
  ["sun", "dayName.sunday"],
]);

/** Opening hours, a row for each day in the order of the text. A day without times keeps its place. */
export function parseStoreWorkTime(text: string): StoreHoursRow[] {
  return Object.entries(daysOf(text)).map(([key, times]) => ({
    day: dayName(key),
    start: formatStoreHours(times?.start),
    end: formatStoreHours(times?.end),
  }));
}

/** 930 is 09:30. */
export function formatStoreHours(value?: Time) {
  const digits = String(value ?? "");
  const pairs = (digits.length < 2 ? `0${digits}` : digits.padStart(4, "0")).match(/../g);
  return pairs?.join(":") ?? "";
}

function dayName(key: string) {
  const name = dayNames.get(key);
  return name && i18n.t(name);
}

/** The shop's staff writes this text: a slip in it costs the hours, not the screen. */
function daysOf(text: string): Record<string, { start?: Time; end?: Time } | null> {
  try {
    const days = JSON.parse(text);
    return days && typeof days === "object" ? days : {};
  } catch {
    return {};
  }
}
