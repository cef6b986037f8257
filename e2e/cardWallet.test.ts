/*
 * Checks the wallet's switch against the sandbox's own cards. The first test turns a card on and
 * follows it to its movements. The second changes cards behind the app's back and presses the
 * switch just as the news arrives: those presses must send nothing, and a later one must reach the
 * new card.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openCardSection } from "./cardSection.ts";

test("a card is found in the wallet, turned on and in use", async (t) => {
  const { page, sandbox } = await openCardSection(t);
  const strip = (name: string) => page.getByRole("button", { name });
  await strip("Apagada ORBEL").click();
  await page.getByRole("button", { name: "Encender" }).click();
  await page.getByText("Tu tarjeta ha sido encendida").waitFor();
  await page.getByTestId("card-toggle-success-cancel-button").click();

  // It stayed in front. The keyboard passes by what lies under it, and reaches its own buttons.
  await strip("VANTA").focus();
  for (const key of ["Tab", "Tab", "Tab", "Enter"]) await page.keyboard.press(key);
  await page.getByText("6048 2200 7115 2806").waitFor();
  await strip("VANTA").click();
  await page.getByRole("button", { name: "Consulta de movimientos" }).click();
  await page.getByText("Detalle de tu tarjeta").waitFor();
  await page.getByText("4417").last().waitFor();
  // The address must carry no query, so nothing about the card can be read from it.
  assert.equal(new URL(page.url()).search, "");
  assert.equal(sandbox.world.cards.get("sc-orbel-2806", "abAna0001")?.status, "ACTIVE");
});

test("a press on the switch is for the card that was seen, and never for one that has just come", async (t) => {
  const { page, sandbox } = await openCardSection(t);
  const { cards } = sandbox.world;
  const turnedOff = () => cards.of("abAna0001").filter(({ status }) => status === "FROZEN").length;
  // Both names are matched because the label changes with the card's state.
  const toggle = page.getByRole("button", { name: /^(Apagar|Encender)$/ });
  await toggle.waitFor();
  await page.evaluate(() => localStorage.setItem("mmkv.default\\credit-turned-off-initiated", "true"));

  /** Somebody does it elsewhere; the wallet hears of it a moment after it has come to the front. */
  const comeBackDuring = async (change: () => void) => {
    await page.getByTestId("resume-benefits-button").click();
    await page.getByRole("heading", { name: "Beneficios" }).first().waitFor();
    change();
    // The delay holds for one request and is set before the way back, so the wallet shows its old
    // state for 1.5 seconds before it learns of the change.
    sandbox.faults.add({ service: "graphql", only: "GetMarvosaCards", delay: 1500, times: 1 });
    await page.getByTestId("credit-header-back").last().click();
  };
  const front = cards.get("sc-vanta-4417", "abAna0001");
  assert(front);
  await comeBackDuring(() => {
    front.status = "FROZEN";
  });
  await toggle.hover();
  // The button goes down while the old state is shown and comes up after the label has become
  // "Encender". Such a press must not count.
  await page.mouse.down();
  await page.getByRole("button", { name: "Encender" }).waitFor();
  await page.mouse.up();
  const before = turnedOff();

  await comeBackDuring(() => cards.link("abAna0001", "6048310052769100", "2030-12-31"));
  // A handle stays with this one element, whereas the locator would look for the switch anew.
  const button = await toggle.elementHandle();
  await page.waitForFunction((switchOff) => {
    // Looking and clicking happen in one step inside the page, so the click falls in the very
    // check that first finds the new number.
    if (!document.body.textContent.includes("9100")) return false;
    (switchOff as HTMLElement).click(); // sooner than any finger
    return true;
  }, button);
  assert.equal(sandbox.faults.requests("graphql", "ToggleCard").length, 0);

  await page.waitForTimeout(600);
  await toggle.click();
  await page.getByText("•••• 9100").waitFor();
  assert.equal(cards.byNumber("6048310052769100")?.status, "FROZEN");
  // The card frozen from outside is already in the earlier count, so one more can only be the new
  // card.
  assert.equal(turnedOff(), before + 1);
});
