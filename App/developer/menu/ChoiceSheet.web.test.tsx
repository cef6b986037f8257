/*
 * Opens a sheet with two options twice through its ref: the first round picks an option and
 * closes, the second picks again and confirms. Both rounds share one rendered sheet and one onSave
 * mock, so the second also shows what the first left behind.
 */
import "@locales/i18n";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { createRef } from "react";
import { PhoneScreen } from "../../../scripts/jest/PhoneScreen";
import { ChoiceSheet } from "./ChoiceSheet";

test("a choice counts once it is confirmed, and is forgotten when the sheet is closed", async () => {
  const sheet = createRef<PageSheetHandle>();
  const onSave = jest.fn();
  render(
    <PhoneScreen>
      <ChoiceSheet ref={sheet} title="Idioma" options={["es", "en"]} value="es" onSave={onSave} />
    </PhoneScreen>,
  );
  const chosen = () => screen.getByRole("radio", { checked: true }).textContent;
  const isGone = () => waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());

  sheet.current?.open();
  fireEvent.click(await screen.findByRole("radio", { name: "en" }));
  expect(chosen()).toBe("en");
  sheet.current?.close();
  await isGone();
  expect(onSave).not.toHaveBeenCalled();

  sheet.current?.open();
  await screen.findByRole("dialog");
  // The value prop has stayed "es" all along, so a leftover "en" from the first round would show
  // here.
  expect(chosen()).toBe("es");
  fireEvent.click(screen.getByRole("radio", { name: "en" }));
  fireEvent.click(screen.getByRole("button", { name: "Confirm" }));
  // Comparing the whole list of calls proves a single save over both rounds.
  expect(onSave.mock.calls).toEqual([["en"]]);
  await isGone();
});
