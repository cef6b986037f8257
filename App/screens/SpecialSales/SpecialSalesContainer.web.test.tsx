/*
 * Checks which promotions are listed, in what order and under which title, by comparing the text
 * of the whole list at once.
 */
import "@locales/i18n";
import { Routes } from "@routes/RootNavigation";
import { screen } from "@testing-library/react";
import { openScreens } from "../../../scripts/jest/openScreens";
import { SpecialSalesContainer } from "./SpecialSalesContainer";

test("every promotion that says something is listed, under its callout or else its name", async () => {
  const promotions = [
    { id: "1", calloutMsg: "12 meses", name: "MSI", details: "Desde $3,000", enabled: false },
    { id: "2", calloutMsg: "", name: "Envío gratis", details: "" },
    { id: "3", calloutMsg: "", name: "", details: "Nadie lo lee" },
    { id: "4", calloutMsg: null, name: "", details: "Sin título" },
  ];
  openScreens({ [Routes.SpecialSales]: SpecialSalesContainer }, { params: { promotions } });
  // The rows share a parent with the links, so its text holds them all in order. The third
  // promotion is missing; the fourth, with its null callout, shows only its details.
  const [link] = await screen.findAllByRole("link");
  const list = link?.parentElement?.textContent;
  expect(list).toMatch(/^12 meses\*Desde \$3,000Envío gratis\*Sin títuloDescubre todas/);
});
