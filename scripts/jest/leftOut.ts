/** For `faults.add({ spoil })`: the server leaves out these fields wherever they stand, and writes numbers as texts. */
export const leftOut =
  (...names: string[]) =>
  (answer: string) =>
    answer &&
    JSON.stringify(JSON.parse(answer), (name, value) => {
      if (names.includes(name)) return undefined;
      return typeof value === "number" ? String(value) : value;
    });
