/*
 * Checks that a mounted hook follows a change of language: the formatter is read from
 * result.current again after the switch, since the earlier one keeps its locale.
 */
import i18n from "@locales/i18n";
import { act, renderHook } from "@testing-library/react";
import { useCurrencyFormatter } from "./useCurrencyFormatter";

test("pesos read as in Mexico, and as in English after a change of language", async () => {
  await act(() => i18n.changeLanguage("es"));
  const { result } = renderHook(() => useCurrencyFormatter());
  expect(result.current.format(1500.5)).toBe("$1,500.50");
  await act(() => i18n.changeLanguage("en"));
  expect(result.current.format(1500.5)).toBe("MX$1,500.50");
});
