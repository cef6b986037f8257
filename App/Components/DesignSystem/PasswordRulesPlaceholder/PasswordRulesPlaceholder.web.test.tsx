/*
 * Renders the rules for a password and a touched flag, then reads the computed text colour of the
 * five rows. The colours are translated into names, so the table shows which rules are met,
 * missing or not yet judged.
 */
import "@locales/i18n";
import { render, screen } from "@testing-library/react";
import { PasswordRulesPlaceholder } from "./PasswordRulesPlaceholder";

/**
 * Keys are written as `getComputedStyle` reports them. A colour that isn't listed becomes
 * undefined and fails the comparison.
 */
const colors: Record<string, string> = {
  "rgb(55, 161, 10)": "green",
  "rgb(116, 116, 116)": "grey",
  "rgb(186, 0, 0)": "red",
};

const [green, grey, red] = ["green", "grey", "red"];

/** In this order: length, number, capital, lower case, special character. */
test.each([
  ["", true, [grey, grey, grey, grey, grey], "nothing is wrong before the first letter"],
  ["abc", false, [grey, grey, grey, green, grey], "nobody is corrected while typing"],
  ["abc", true, [red, red, red, green, red], "after leaving the field, what is missing"],
  ["Secreto1?", true, [green, green, green, green, red], "a question mark is not among the signs"],
  ["Secreto 1", true, [green, green, green, green, green], "a blank is"],
  ["áéíóúñüé", true, [green, red, red, red, red], "accented letters count for the length alone"],
])("rules of the password %j, touched: %p", (value, touched, expected) => {
  render(<PasswordRulesPlaceholder passwordMetaProps={{ value, touched }} />);
  // The sign comes first in a row and the text last; only the text's colour is read.
  const rows = screen.getAllByRole("listitem").map((row) => row.lastElementChild as Element);
  expect(rows.map((text) => colors[getComputedStyle(text).color])).toEqual(expected);
});
