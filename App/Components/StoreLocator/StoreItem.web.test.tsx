/*
 * Checks how a store's hours are summed up in the Spanish texts. Each case turns its days into the
 * JSON text that a store carries, renders the row as the main screen and compares the lines in
 * their order.
 */
import "../../../scripts/jest/spanish";
import { Routes } from "@routes/RootNavigation";
import { screen } from "@testing-library/react";
import { openScreens } from "../../../scripts/jest/openScreens";
import { StoreItem } from "./StoreItem";

/**
 * Hours and minutes in one number: 1100 reads 11:00 and 2000 reads 20:00.
 */
const open = { start: 1100, end: 2000 };
const week = { mon: open, tue: open, wed: open, thu: open, fri: open, sat: open, sun: open };
const closed = { mon: null, tue: null, wed: null, thu: null, fri: null, sat: null, sun: null };

test.each([
  [{ ...week, mon: null }, ["Lun - Sáb: 11:00 - 20:00", "Domingo: 11:00 - 20:00"]],
  [{ tue: open, sun: { start: 1200, end: 1900 } }, ["Lun - Sáb: 11:00 - 20:00", "Domingo: 12:00 - 19:00"]],
  [{ ...week, sun: null }, ["Lun - Sáb: 11:00 - 20:00", "Domingo: Cerrado"]],
  [closed, ["Cerrado"]],
])("%j reads %j", async (days, lines) => {
  const store = { id: "101", name: "Marvosa Centro", store_hours: JSON.stringify(days) };
  openScreens({
    [Routes.Main]: () => <StoreItem store={store} openLocationInExternalApp={async () => {}} />,
  });
  // The queries below do not wait, so the row has to be there first.
  await screen.findByRole("button", { name: "Marvosa Centro" });
  expect(screen.getAllByText(/Lun|Domingo|Cerrado/).map((line) => line.textContent)).toEqual(lines);
});
