/*
 * Follows one holder through the pages of a card: movements, statements and removal. The data is
 * arranged in the sandbox first, and later changed there while a statement is open, to see that
 * the pages behind it are brought up to date.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openCardSection } from "./cardSection.ts";

const DAY = 86_400_000;

test("a holder looks back through a card's movements, reads a statement and removes the card", async (t) => {
  const { page, sandbox } = await openCardSection(t, {
    prepare({ world }) {
      const movements = world.cards.get("sc-vanta-4417", "abAna0001")?.transactions;
      // splice(0) empties the shop's own array in place, and the push below refills that same
      // array, so the shop serves the new dates. Seven movements are kept: six from the last six
      // days and one 800 days old, which only the full list may show.
      const newest = movements?.splice(0).slice(0, 7) ?? [];
      const days = [1, 2, 3, 4, 5, 6, 800];
      movements?.push(
        ...newest.map((movement, index) => ({
          ...movement,
          department: `Hace ${days[index]} días`,
          date: new Date(Date.now() - (days[index] ?? 0) * DAY).toISOString(),
        })),
      );
    },
  });
  // The closed sheet holds the buttons of the row a second time.
  const press = (name: string) => page.getByRole("button", { name, exact: true }).first().click();

  await press("Consulta de movimientos");
  await page.getByText("Hace 6 días").waitFor();
  assert.equal(await page.getByText("Hace 800 días").count(), 0);
  await press("Ver todos");
  // Without a scroll: a short list has none.
  await page.getByText("Hace 800 días").waitFor();
  await page.getByTestId("credit-header-back").last().click();
  await page.getByRole("button", { name: "Ver todos" }).waitFor();

  const months = page.getByRole("combobox").locator("option");
  const newestMonth = () => months.nth(1).getAttribute("value");
  await press("Estados de cuenta");
  await page.getByRole("combobox").selectOption({ index: 1 });
  const lastMonth = await newestMonth();
  await press("Ver estado de cuenta");
  await page.getByTitle("PDF").waitFor();
  assert.equal(new URL(page.url()).search, "");
  // A month ends, and the card is used elsewhere: both answers tell what is owed.
  const card = sandbox.world.cards.get("sc-vanta-4417", "abAna0001");
  // The balance of $18,450.75 grows by 5,000 to the $23,450.75 awaited below. Moving the clock by
  // 31 days always reaches another calendar month.
  if (card) sandbox.world.cards.charge(card, 5000, "Centro");
  sandbox.world.clock.shift(31 * DAY);
  await page.getByTestId("credit-modal-header-close").click();
  await page.getByText("$23,450.75").nth(1).waitFor({ state: "attached" });
  assert.notEqual(await newestMonth(), lastMonth);
  await page.getByTestId("credit-header-back").last().click();

  await page.getByRole("button", { name: "Más opciones" }).click();
  await press("Borrar tarjeta");
  await press("Sí, borrar");
  await page.getByText("Borramos tu tarjeta de la app.").waitFor();
  await press("Agregar Tarjeta");
  // The card must be gone from the shop's records as well as from the screen.
  assert.equal(sandbox.world.cards.get("sc-vanta-4417", "abAna0001"), undefined);
});
