/*
 * Searches the questions, fills in the contact form by keyboard and reads the message from the
 * address of the window that opens.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { openApp } from "./openApp.ts";

test("who finds no answer among the questions writes to the shop's people, and goes on to the bag", async (t) => {
  const { page } = await openApp(t, { path: "/faqs" });
  await page.getByRole("searchbox", { name: "Buscar" }).fill("cuenta");
  await page.keyboard.press("Enter");
  await page.getByText("¿Cómo elimino mi cuenta?").waitFor();
  await page.getByRole("button", { name: "Write Email" }).click();

  const form = page.getByRole("form", { name: "Message Us" });
  await form.getByRole("button", { name: "SUBMIT" }).click();
  // Sent empty, the form complains four times, as often as there are texts to fill in below.
  assert.equal(await form.getByRole("alert").count(), 4);

  await form.getByLabel("Name").focus();
  for (const text of ["Ana", "ana@marvosa.test", "Mi cuenta", "¿Puedo tener dos?"]) {
    await page.keyboard.type(text);
    // The return key leads to the next field. The message is the last one and gets none.
    if (text !== "¿Puedo tener dos?") await page.keyboard.press("Enter");
  }
  // The wait starts before the click, or the window could open unnoticed.
  const opening = page.waitForEvent("popup");
  await form.getByRole("button", { name: "SUBMIT" }).click();
  const chat = await opening;
  const text = new URL(chat.url()).searchParams.get("text");
  assert.equal(text, "Mi cuenta\n\n¿Puedo tener dos?\n\nAna\nana@marvosa.test");

  await page.getByRole("button", { name: "Mi bolsa" }).click();
  await page.waitForURL(/\/bag$/);
});
