/*
 * Runs the questions screen against a sandbox, in Spanish, and checks the accordion, the search
 * and the recovery from a failed load. The helpers work through roles and names, so what is
 * checked is what the page exposes to its users.
 */
import "../../../scripts/jest/spanish";
import { queryClient } from "@domain/queryClient";
import { Routes } from "@routes/RootNavigation";
import { fireEvent, screen } from "@testing-library/react";
import { openScreens } from "../../../scripts/jest/openScreens";
import { openSandbox } from "../../../scripts/jest/sandbox";
import { FAQs } from "./FAQs";

const open = () => openScreens({ [Routes.FAQs]: FAQs });

const opened = () =>
  screen.queryAllByRole("button", { expanded: true }).map(({ textContent }) => textContent);
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
/**
 * Typing alone filters nothing: the screen takes the search when it is submitted, hence the Enter
 * key.
 */
function search(text: string) {
  const field = screen.getByRole("searchbox");
  fireEvent.change(field, { target: { value: text } });
  fireEvent.keyDown(field, { key: "Enter" });
}

test("one section is open at a time; a search opens what stands in its place then", async () => {
  openSandbox();
  open();
  await screen.findByText("¿Cuánto tarda mi pedido?");
  expect(opened()).toEqual(["Pedidos y envíos"]);

  press("Cambios y devoluciones");
  expect(opened()).toEqual(["Cambios y devoluciones"]);

  // The open place is kept through the search, so another title is open without a press.
  search("pro"); // finds "promociones" and "productos"
  expect(opened()).toEqual(["Tallas y productos"]);

  press("Tallas y productos");
  expect(opened()).toEqual([]);

  search("nada");
  expect(screen.getByText("No encontramos nada con ese nombre")).toBeTruthy();
  search("");
  expect(screen.getByRole("button", { name: "Mi cuenta" })).toBeTruthy();
});

test("without the questions there is another try, and still the way to ask somebody", async () => {
  // The client is shared with the test above, whose cached questions would hide the failure.
  queryClient.clear();
  // The fault strikes once, so the press on the retry button gets a good answer.
  openSandbox().faults.add({ service: "content", status: 503, times: 1 });
  open();
  const retry = await screen.findByRole("button", { name: "Reintentar" });
  expect(screen.getByRole("button", { name: "Talk to Us" })).toBeTruthy();
  fireEvent.click(retry);
  await screen.findByText("¿Cuánto tarda mi pedido?");
});
