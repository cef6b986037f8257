/*
 * Browser tests of linking a card, from the section that `openCardSection` opens. They fill in the
 * form through `formOf` and `fillIn`, and confirm with a code. The first looks at the points, then
 * goes through a wrong code, a resent one and the right one, and counts the sandbox's enrolments.
 * The second cancels while the answer is still on its way and watches what that answer does to the
 * form for the next card.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { openCardSection } from "./cardSection.ts";

/**
 * Bound to a page, gives a finder that needs only the last part of a field's test id.
 */
const formOf = (page: Page) => (part: string) => page.getByTestId(`resume-add-card-modal-${part}`);

async function fillIn(page: Page, cardNumber: string) {
  const field = formOf(page);
  await field("card-number-input").fill(cardNumber);
  await field("user-full-name-input").fill("Ana Torres");
  await field("month-picker").selectOption("12");
  // Chosen by position, the third entry, so the test names no year that would go out of date.
  await field("year-picker").selectOption({ index: 2 });
  await field("cvv-input").fill("123");
}

test("a holder looks at their points and links another card with the code that its phone gets", async (t) => {
  const { page, sandbox } = await openCardSection(t);
  const { enrolments } = sandbox.world.cards;
  const field = formOf(page);
  // Takes the last match in the document, as more than one button can bear the name.
  const press = (name: string) => page.getByRole("button", { name, exact: true }).last().click();

  await press("Ver detalles");
  await page.getByTestId("credit-points-card-selector").click();
  await page.getByTestId("droplist").selectOption("Tarjeta *2806");
  await page.getByText("Listo").click();
  await page.getByText("6,310.00").waitFor();
  await press("Detalles");
  await page.getByText("Puntos Marvosa por vencer").waitFor();
  await page.getByTestId("credit-points-card-selector").getByText("*2806").last().waitFor();
  await page.getByTestId("credit-header-back").last().click();
  await page.getByTestId("credit-header-back").last().click();

  await press("Agregar Tarjeta");
  // The form puts the cursor there itself, once it stands still.
  await field("card-number-input").and(page.locator(":focus")).waitFor();
  await fillIn(page, "6048310052769100");
  await field("save-button").dblclick();

  const code = page.getByRole("textbox", { name: "Código de verificación" });
  // One digit off: 123455 is refused, and the 6 typed into the last cell later makes it 123456.
  // The space shows that the field takes a code written in groups.
  await code.fill("123 455");
  assert.equal(enrolments.size, 1, "one code is sent, however often the button is pressed");
  await press("Confirmar");
  await page.getByText("El código no es correcto").waitFor();

  await press("Reenviar");
  await page.getByTestId("credit-otp-resent-code-sheet-close-action").click();
  // The click and the digit that follow are meant for the code's cells, so the notice has to be
  // gone first.
  await page.getByRole("heading", { name: "Código reenviado" }).waitFor({ state: "hidden" });
  // The last cell: only its digit is typed anew.
  await page.getByTestId("credit-otp-code-cell").last().click();
  await page.keyboard.type("6");
  await press("Confirmar");
  await page.getByText("9100").last().waitFor();

  await field("card-number-input").waitFor({ state: "detached" });
  assert.equal(enrolments.size, 1, "the newest code is the one that counts");
});

test("a card that is linked or refused late is told of, and leaves the next one's form alone", async (t) => {
  const { page, sandbox } = await openCardSection(t);
  const field = formOf(page);
  await page.getByTestId("resume-add-new-card-action").click();
  await field("card-number-input").and(page.locator(":focus")).waitFor();
  // Confirms a code and cancels before the answer comes. The delay of 2,500 ms holds for one call
  // and is set just before the confirmation, so that it falls on this card. `Cancelar` leads back
  // to the form, which the next `fillIn` uses without opening it again.
  const linkLate = async (cardNumber: string, code: string) => {
    await fillIn(page, cardNumber);
    await field("save-button").click();
    await page.getByRole("textbox", { name: "Código de verificación" }).fill(code);
    sandbox.faults.add({ service: "graphql", only: "CompleteAddMarvosaCard", delay: 2500, times: 1 });
    await page.getByTestId("credit-otp-confirm-button").click();
    await page.getByText("Cancelar", { exact: true }).last().click();
  };
  // This card is refused for its code; the message has to name it by its last digits, as its own
  // step is closed by then.
  await linkLate("6048310052769300", "000000");
  await page.getByText("•••• 9300: ").waitFor();
  await linkLate("6048310052769100", "123456");
  // Typed while the answer for 9100 is still out. Once its notice shows, the form must still hold
  // 9200 and its security code.
  await fillIn(page, "6048310052769200");
  await page.getByText("Agregamos tu tarjeta •••• 9100").waitFor();
  // The last four digits are enough, and stay the same if the field puts spaces between groups.
  assert.equal((await field("card-number-input").inputValue()).slice(-4), "9200");
  assert.equal(await field("cvv-input").inputValue(), "123");
});
