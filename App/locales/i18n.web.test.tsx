/*
 * Checks the app's real i18n setup: the starting language, the texts for given values, and mounted
 * components that follow a change of language.
 */
import { act, render, screen } from "@testing-library/react";
import { Trans, useTranslation } from "react-i18next";
import { Text } from "react-native";
import i18n from "./i18n";

// The tests share one i18n instance, and the last one leaves it in English.
beforeEach(() => i18n.changeLanguage("es"));

test("the app starts in Spanish, whatever the phone's language", async () => {
  // With a Spanish browser the test would pass without proving anything.
  expect(navigator.language).toMatch(/^en/);
  // Without an argument, i18next asks the language detector.
  await i18n.changeLanguage();
  expect(i18n.language).toBe("es");
});

// Counts other than 1, also 0 and 2,000,000, take the `_other` text. "Select All" falls back to
// English, as Spanish lacks it. Markup and `$t(...)` within a name stay plain text. An unknown key
// comes back whole, though it holds a colon.
test.each([
  ["1 elemento", "items", { count: 1 }],
  ["0 elementos", "items", { count: 0 }],
  ["25,000 elementos", "items", { count: 25_000 }],
  ["2,000,000 elementos", "items", { count: 2_000_000 }],
  ["Añadir 3 a la bolsa", "pdp.set.addToBag", { count: 3 }],
  ["$500.00 - $1,500.00", "priceRange", { min: 500, max: 1500 }],
  ["Hola, <Ana> & $t(hello) {{x}}", "hello_account", { name: "<Ana> & $t(hello) {{x}}" }],
  ["Select All", "credit.actions.selectAll", {}],
  ["", "bag.options.shippingDeliveryMessage", {}],
  ["Buscar", "search", {}],
  ['Ver todos los resultados para: "bolsa"', "search.viewResult", { words: "bolsa" }],
  ["Error: 502 gateway", "Error: 502 gateway", {}],
])("%j is the Spanish text of %s with %j", (text, key, values) => {
  expect(i18n.t(key, values)).toBe(text);
});

/**
 * Shows one text through `t` and one through `Trans`; the role makes the marked part easy to find.
 */
function Hint() {
  const { t } = useTranslation();
  return (
    <Text>
      {t("search")}:{" "}
      <Trans
        i18nKey="shadowInventory.info"
        values={{ count: 2 }}
        components={{ bold: <Text role="note" /> }}
      />
    </Text>
  );
}

test("another language shows at once, also within marked texts", async () => {
  render(<Hint />);
  expect(screen.getByRole("note").textContent).toBe("2 unidades");
  await act(() => i18n.changeLanguage("en"));
  expect(screen.getByText(/^Search/).textContent).toBe("Search: Hurry! Only 2 left");
});
