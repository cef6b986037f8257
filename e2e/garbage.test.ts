import assert from "node:assert/strict";
import { describe, test } from "node:test";
import { setTimeout } from "node:timers/promises";
import type { Page } from "playwright-core";
import type { Faults, Service } from "../sandbox/faults.ts";
import { spoilt } from "../sandbox/garbage.ts";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { createRandom } from "../sandbox/store/random.ts";
import { crashesOf } from "./crashesOf.ts";
import { guestBag } from "./guestBag.ts";
import { openApp } from "./openApp.ts";

/** `WALKS=300 SEED=1 node --test e2e/garbage.test.ts` takes as many walks as you like. A seed repeats its walk. */
const { WALKS = 3, SEED = 1 } = process.env;
const SPOILT_SHARE = 0.4;
const services: Service[] = ["graphql", "shopper", "proxy", "content", "visual", "maps", "storefront"];

/** What becomes of an answer follows from the seed and from what was asked for how often, whoever asks first. */
function spoilAnswers(faults: Faults, seed: number) {
  const counts = new Map<string, number>();
  const spoil = (answer: string, name: string) => {
    const count = (counts.get(name) ?? 0) + 1;
    counts.set(name, count);
    let hash = seed;
    for (const sign of `${name} ${count}`) hash = Math.imul(hash ^ sign.charCodeAt(0), 16777619);
    const random = createRandom(hash);
    return random.chance(SPOILT_SHARE) ? spoilt(answer, random) : answer;
  };
  for (const service of services) faults.add({ service, spoil });
}

/** Until nothing new is asked for. Some answers make the app ask again and again, so not for ever. */
async function quiet(faults: Faults) {
  const end = Date.now() + 3000;
  const state = () =>
    faults
      .requests()
      .map(({ status }) => Boolean(status))
      .join();
  for (let last = ""; last !== state() && Date.now() < end; await setTimeout(300)) last = state();
}

type Step = { target: (page: Page) => ReturnType<Page["locator"]>; path: string };

/** What a person taps, and the address of the same place for when that isn't there. */
const road: Step[] = [
  { target: (page) => page.getByRole("button", { name: "Nueva temporada" }), path: "/plp/mujer/MUJER" },
  { target: (page) => page.getByTestId("productName0").last(), path: `/products/${sampleIds.plain}` },
  { target: (page) => page.getByRole("button", { name: /^Mi bolsa/ }).last(), path: "/bag" },
  { target: (page) => page.getByRole("tab", { name: "Mi Cuenta" }), path: "/myaccount" },
];

describe("no answer takes the app down", { concurrency: 4 }, () => {
  for (let seed = Number(SEED); seed < Number(SEED) + Number(WALKS); seed++) {
    test(`walk ${seed}`, async (t) => {
      const bag = guestBag(sampleIds.plain);
      const { page, sandbox, origin, consoleErrors } = await openApp(t, {
        expectedErrors: /./,
        prepare(sandbox) {
          bag.prepare(sandbox);
          spoilAnswers(sandbox.faults, seed);
        },
      });
      const crashes: string[] = [];
      const look = async (path: string) => {
        await quiet(sandbox.faults);
        crashes.push(...(await crashesOf(page)).map((crash) => `${path}: ${crash}`));
      };
      await look("/home");
      for (const { target, path } of road) {
        await target(page)
          .click({ timeout: 1500 })
          .catch(() => page.goto(origin + path));
        await look(path);
      }
      crashes.push(...consoleErrors.filter((text) => /^(Type|Range|Syntax|Reference)Error/.test(text)));
      assert.deepEqual(crashes, []);

      // The servers are well again, and so is the next start.
      sandbox.faults.clear();
      await page.goto(origin);
      await page.getByRole("button", { name: "Nueva temporada" }).click();
      await page.getByTestId("productName0").last().click();
      await page.getByTestId("pdp-add-to-bag").last().waitFor();
    });
  }
});

test("a saved answer that a screen can't bear takes down that screen alone, and is thrown away", async (t) => {
  const list = "/plp/mujer-ropa-vestidos/Vestidos";
  const { page, sandbox, origin } = await openApp(t, {
    path: list,
    expectedErrors: /TypeError|status of 503/,
  });
  const product = page.getByTestId("productName0");
  await product.waitFor();

  // As it was saved, but for a category that is nothing. A page without the app leaves it alone.
  const CACHE = "mmkv.default\\query-cache";
  await page.waitForFunction((key) => localStorage.getItem(key)?.includes("cmsCategories"), CACHE);
  await page.route(`${origin}/empty`, (route) => route.fulfill({ contentType: "text/html", body: "" }));
  await page.goto(`${origin}/empty`);
  await page.evaluate((key) => {
    const cache = JSON.parse(localStorage.getItem(key) ?? "");
    for (const { queryKey, state } of cache.clientState.queries) {
      if (queryKey[0] === "cmsCategories") state.data.broken = null;
    }
    localStorage.setItem(key, JSON.stringify(cache));
  }, CACHE);

  sandbox.faults.add({ service: "content", status: 503 });
  await page.goto(origin + list);
  const retry = page.getByRole("button", { name: "Reintentar" });
  await retry.waitFor();
  assert.match((await crashesOf(page)).join(), /TypeError/);
  await page.getByRole("tab", { name: "Inicio" }).waitFor();
  await page.getByRole("button", { name: "Atrás" }).waitFor();
  await page.screenshot({ path: ".cache/journeys/boundary.png" });

  await retry.click();
  await product.waitFor();
  await page.goto(origin + list);
  await product.waitFor();
});
