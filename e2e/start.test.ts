import { test } from "node:test";
import { openApp } from "./openApp.ts";

test("the first screen shows products of the shop", async (t) => {
  const { page } = await openApp(t);
  await page.getByText("MARVOSA").first().waitFor();
  await page.getByRole("img").first().waitFor();
});
