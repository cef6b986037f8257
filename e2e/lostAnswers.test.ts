import assert from "node:assert/strict";
import { describe, type TestContext, test } from "node:test";
import type { Fault, Faults, Service } from "../sandbox/faults.ts";
import type { Sandbox } from "../sandbox/server.ts";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { guestBag } from "./guestBag.ts";
import { openApp } from "./openApp.ts";

/** Spoils the next request of this name. A walk that sends none fails. */
type Spoil = (sandbox: Sandbox, service: Service, only: string) => void;

const troubles: Record<string, Partial<Fault>> = {
  "its answer is lost": { lose: true },
  "it reaches the server twice": { repeat: true },
};

/** What the shop did and what the screen says agree, and pressing once more never does a thing twice. */
const changes: Record<string, (t: TestContext, spoil: Spoil) => Promise<void>> = {
  async "a line of the bag"(t, spoil) {
    const bag = guestBag(sampleIds.plain);
    const { page, sandbox } = await openApp(t, { path: "/bag", expectedErrors, prepare: bag.prepare });
    const sheet = page.getByRole("dialog");

    spoil(sandbox, "shopper", "/items/");
    await page.getByTestId("bag-product-quantity-dropdown").click();
    await sheet.getByRole("radio", { name: "3", exact: true }).click();
    await sheet.getByRole("button", { name: "Selecciona" }).click();
    await page.getByText("3 elementos").waitFor();
    assert.deepEqual(
      bag.lines().map(({ quantity }) => quantity),
      [3],
    );

    spoil(sandbox, "shopper", "/items/");
    await page.getByRole("button", { name: "Eliminar" }).click();
    await sheet.getByRole("button", { name: "Confirmar" }).click();
    await page.getByText("Tu bolsa está vacía.").waitFor();
    assert.deepEqual(bag.lines(), []);
  },
};

/** What a broken connection leaves in the browser's console. */
const expectedErrors = /ERR_FAILED|CORS policy|status of 4\d\d|frame-ancestors/;

describe("a change keeps its word when", { concurrency: true }, () => {
  for (const [when, trouble] of Object.entries(troubles)) {
    for (const [what, change] of Object.entries(changes)) {
      test(`${when}: ${what}`, async (t) => {
        const spoilt = new Set<Faults>();
        await change(t, ({ faults }, service, only) => {
          assert.equal(faults.active().length, 0, "the last request was never sent");
          faults.add({ service, only, times: 1, ...trouble });
          spoilt.add(faults);
        });
        for (const faults of spoilt) assert.equal(faults.active().length, 0, "a request was never sent");
      });
    }
  }
});
