import assert from "node:assert/strict";
import { describe, test } from "node:test";
import { setTimeout } from "node:timers/promises";
import type { Page } from "playwright-core";
import { type Service, services } from "../sandbox/faults.ts";
import type { Sandbox } from "../sandbox/server.ts";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { openCardSection } from "./cardSection.ts";
import { crashesOf } from "./crashesOf.ts";

/** `EACH=1 node --test e2e/nulls.test.ts` spoils one list at a time, which takes long; otherwise a screen's all at once. */
const { EACH } = process.env;

/** Each group has an app of its own. */
const screens = {
  "the shop": [
    "/home",
    "/shop",
    "/shop/mujer",
    "/plp/mujer-ropa-vestidos/Vestidos",
    `/products/${sampleIds.plain}`,
    "/bag",
  ],
  "the account": [
    "/wishlist",
    "/store_locator",
    "/action/Orders",
    "/my_addresses",
    "/action/PaymentOptions",
    "/vouchers",
  ],
  "the store card": [
    "/faqs",
    "/help",
    "/credit/resume",
    "/credit/paybill",
    "/action/Benefits",
    "/action/CreditPromotions",
  ],
};

const asked = services.filter((service: Service) => !["pictures", "files", "storefront"].includes(service));

type IsMeant = (list: string) => boolean;

/** Puts a null into the lists that are meant, also into those inside of texts that hold JSON. */
function withNulls(value: unknown, name: string, isMeant: IsMeant): unknown {
  if (typeof value === "string" && /^\s*[[{]/.test(value)) {
    try {
      return JSON.stringify(withNulls(JSON.parse(value), name, isMeant));
    } catch {
      return value;
    }
  }
  if (Array.isArray(value)) {
    const items = value.map((item) => withNulls(item, `${name}[]`, isMeant));
    return isMeant(name) ? [null, ...items] : items;
  }
  if (typeof value !== "object" || !value) return value;
  const fields = Object.entries(value).map(([key, part]) => [
    key,
    withNulls(part, `${name}.${key}`, isMeant),
  ]);
  return Object.fromEntries(fields);
}

function spoil({ faults }: Sandbox, isMeant: IsMeant) {
  faults.clear();
  const spoilt = (answer: string, name: string) => withNulls(answer, name, isMeant) as string;
  for (const service of asked) faults.add({ service, spoil: spoilt });
}

/** What can be read, line by line, once it stays the same for a moment. */
async function read(page: Page) {
  let last = "";
  for (let same = 0; same < 5; await setTimeout(100)) {
    const text = await page.locator("body").innerText();
    same = text.trim() && text === last ? same + 1 : 0;
    last = text;
  }
  return last.split("\n");
}

/** What is missing on the screen, however long one waits. A failure that is told, with a way on, is fine. */
async function missing(page: Page, expected: string[]) {
  for (let tries = 0; ; tries++) {
    const shown = await read(page);
    const lines = expected.filter((line) => !shown.includes(line));
    if (!lines.length || shown.includes("REINTENTAR")) return [];
    if (tries === 10) return lines;
  }
}

describe("a null in a list takes nothing with it", { concurrency: true }, () => {
  for (const [name, paths] of Object.entries(screens)) {
    test(name, async (t) => {
      const { page, sandbox, origin } = await openCardSection(t, {
        prepare({ world: { baskets } }) {
          baskets.addItems(baskets.create("abAna0001"), [{ productId: sampleIds.plain, quantity: 1 }]);
        },
      });
      const open = async (path: string) => {
        await page.evaluate(() => localStorage.removeItem("mmkv.default\\query-cache"));
        await page.goto(origin + path);
      };
      const faults: Record<string, string[]> = {};
      for (const path of paths) {
        const lists = new Set<string>();
        spoil(sandbox, (list) => !lists.add(list));
        await open(path);
        const expected = await read(page);

        for (const meant of EACH ? [...lists].map((list) => [list]) : [[...lists]]) {
          spoil(sandbox, (list) => meant.includes(list));
          await open(path);
          const found = [...(await missing(page, expected)), ...(await crashesOf(page))];
          if (found.length) faults[`${path} ${meant}`] = found;
        }

        sandbox.faults.clear();
        await page.goto(origin + path);
        const lost = await missing(page, expected);
        if (lost.length) faults[`${path} at the next start`] = lost;
      }
      assert.deepEqual(faults, {});
    });
  }
});
