import assert from "node:assert/strict";
import { test } from "node:test";
import { openApp } from "./openApp.ts";
import { openStories } from "./openStories.ts";

test("every component story opens without an error", async (t) => {
  const { page, consoleErrors } = await openApp(t, { size: "tablet" });
  // Lying on its side: there the list stays beside the story.
  await page.setViewportSize({ width: 1366, height: 1024 });
  await openStories(page);

  const rows = page.getByRole("navigation").getByRole("button");
  const current = page.locator("[aria-current=true]");
  // The list draws only the rows that are near: the next one is looked for from the chosen one.
  const next = current.locator("xpath=following::*[@role='button'][ancestor::*[@role='navigation']][1]");
  const title = page.getByRole("main").getByRole("heading").first();
  let opened = 0;
  for (let row = rows.first(); await row.count(); row = next) {
    await row.click();
    opened++;
    // By the second frame its effects have run too.
    await page.evaluate("new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)))");
    assert.deepEqual(consoleErrors, [], `An error in ${await title.innerText()}`);
  }
  t.diagnostic(`${opened} stories`);
});

test("the catalogue is hidden after a start and shows the last story again", async (t) => {
  const { page } = await openApp(t);
  await openStories(page);
  await page.getByRole("searchbox", { name: "Search stories" }).fill("svg-icons");
  await page.getByRole("button", { name: "SVG icons" }).click();
  await page.getByRole("button", { name: "CheckMark", exact: true }).click();
  await page.getByText('Icon "CheckMark" successfully copied to the clipboard').waitFor();

  await page.reload();
  await openStories(page);
  await page.getByRole("button", { name: "CheckMark", exact: true }).waitFor();
  await page.keyboard.press("Escape");
  await page.getByRole("searchbox", { name: "Search stories" }).waitFor();
  await page.getByRole("button", { name: "Close" }).click();
  await page.getByRole("dialog").waitFor({ state: "detached" });
});
