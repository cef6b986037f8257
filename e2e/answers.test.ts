import assert from "node:assert/strict";
import { describe, test } from "node:test";
import { setTimeout } from "node:timers/promises";
import type { Page } from "playwright-core";
import { type Service, services } from "../sandbox/faults.ts";
import type { Sandbox } from "../sandbox/server.ts";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { openCardSection } from "./cardSection.ts";
import { crashesOf } from "./crashesOf.ts";

/** `EACH=1 node --test e2e/answers.test.ts` spoils one field at a time, which takes hours; otherwise a screen's all at once. */
const { EACH } = process.env;

/** What to press after the address, and what each record on the screen has, whatever is known of it. */
type Screen = [path: string, record?: string, ...presses: string[]];

const movements = "Consulta de movimientos";
/** Each group has an app of its own. */
const groups: Record<string, Screen[]> = {
  "the shop": [
    ["/home"],
    ["/shop", "role=button"],
    ["/shop/hombre", "role=button"],
    ["/plp/mujer-ropa-vestidos/Vestidos", "role=link"],
  ],
  "a purchase": [
    [`/products/${sampleIds.plain}`],
    [`/products/${sampleIds.master}`, "role=radio"],
    ["/bag", "role=group"],
    ["/wishlist", "role=group"],
  ],
  "the account": [
    ["/store_locator", "css=img", "Lista"],
    ["/action/Orders", "role=group"],
    ["/action/Orders", "role=group", "Ver detalles del pedido"],
    ["/my_addresses", "role=group"],
  ],
  "the account's rest": [
    ["/action/PaymentOptions", "role=group"],
    ["/personal_detail"],
    ["/vouchers"],
    ["/faqs"],
    ["/help", "role=link"],
  ],
  "the store card": [
    ["/credit/resume", "text=Saldo disponible"],
    ["/credit/resume", "text=Ver más", movements],
    ["/credit/resume", "role=combobox", movements, "Estados de cuenta"],
  ],
  "what a card brings": [
    ["/credit/paybill", "text=••••"],
    ["/action/CreditPoints", "text=Valor en pesos"],
    ["/action/Benefits", "role=radio"],
    ["/action/CreditPromotions"],
  ],
};

/** A record is nothing, or something else, without these. All others may be missing. */
const needed = namesIn(
  // What opens it, pays it, changes it or takes it away.
  "Product.id Variant.productId ProductSearchHit.productId WishlistItem.id WishlistItem.productId",
  "MarvosaCard.id MarvosaCard.cardNumber UserInfo.customerId customers.customer_id orders.order_no data.order_no",
  "baskets.basketId productItems.itemId productItems.productId data.address_id data.payment_instrument_id",
  "categories.id remote-banners.id faq.id data.remoteComponentPath",
  // Where and when it shows, and whether it is sold.
  "categories.parent_category_id categories.c_showInMenu remote-banners.location",
  "schedules.startDate schedules.endDate Inventory.orderable",
  // What it is, when there is nothing else to show.
  "data.payment_method_id faq.code data.label navigationItems.title errors.message",
  "variants.code variants.revision variants.signature",
);

/** On these hangs whether, where or how something else shows. */
const steering = namesIn(
  "ProductAvailability.ats ProductAvailability.productPrice ProductAvailability.productDiscount ProductType.variant",
  "Product.price Price.value Variant.price VariationValues.color VariationValues.size1 VariationAttribute.type",
  "VariationAttributeValue.type VariationAttributeValue.value VariationAttributeValue.isLowStock",
  "VariationAttributeValue.isSelected Promotion.enabled Promotion.rank SortingOption.id DeliveryTime.type",
  "Image.link ads.id categories.c_alternativeDisplayName items.title productItems.quantity product_items.price",
  "c_colorDetail.selectedName shipping_method.c_storePickupEnabled shipping_address.c_fluentStoreLocatorStoreID",
  "data.first_name data.last_name product_items.c_variantInfo",
  "MarvosaCard.cardStatus MarvosaCard.cardType MarvosaCardTransaction.type",
);

/** What nobody should read: a value that is none, a text's key, and that something has failed. */
const wrong = /undefined|\bnull\b|NaN|\[object|^[a-z]+(\.\w+)+$|tuvimos un problema|conexión a internet/i;

function namesIn(...lines: string[]) {
  return new Set(lines.flatMap((line) => line.split(" ")));
}

/** What becomes of a value. `field` names it by what holds it: "Product.name", "shipments.shipping_total". */
type Change = (value: unknown, field: string) => unknown;

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === "object" && !!value;

/** Changes all fields, from the innermost on, also those in texts that hold JSON. */
function changed(value: unknown, field: string, change: Change): unknown {
  if (typeof value === "string" && /^\s*[[{]/.test(value)) {
    try {
      return JSON.stringify(changed(JSON.parse(value), field, change));
    } catch {
      return value;
    }
  }
  const inside = (it: unknown): unknown => {
    if (Array.isArray(it)) return it.map(inside);
    if (!isRecord(it)) return it;
    const holder = it.__typename ?? field.split(".").at(-1);
    const parts = Object.entries(it).map(([name, part]) => [
      name,
      changed(part, `${holder}.${name}`, change),
    ]);
    return Object.fromEntries(parts);
  };
  return change(inside(value), field);
}

const asked = services.filter((service: Service) => !["pictures", "files", "storefront"].includes(service));

function spoil({ faults }: Sandbox, change: Change) {
  faults.clear();
  const spoilt = (answer: string, name: string) => {
    if (/^(Localization|Components)/.test(name)) return answer; // the app's own texts, and code that is signed
    const root = name.split("/").findLast((step) => !/\d/.test(step)) ?? name;
    return String(changed(answer, root, change) ?? answer);
  };
  for (const service of asked) faults.add({ service, spoil: spoilt });
}

/** A null in each list; numbers as texts and the other way round. All the same to who reads it. */
function writtenOtherwise(value: unknown) {
  if (Array.isArray(value)) return [null, ...value];
  if (typeof value === "number") return String(value);
  return typeof value === "string" && String(Number(value)) === value ? Number(value) : value;
}

const leftOut: Change = (value, field) =>
  isRecord(value) || needed.has(field) || !field.includes(".") ? value : undefined;

/** Amounts as the servers write them. */
const plain = (line: string) =>
  line
    .toLowerCase()
    .replace(/[$,]/g, "")
    .replace(/^-?[\d.]+$/, (amount) => String(Math.abs(Number(amount))));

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

describe("a screen shows what its answers tell, however they tell it", { concurrency: 3 }, () => {
  for (const [name, screens] of Object.entries(groups)) {
    test(name, async (t) => {
      const { page, sandbox, origin } = await openCardSection(t, {
        prepare({ world: { baskets, catalogue } }) {
          const dress = catalogue.products.get(sampleIds.master)?.skus[0]?.id ?? "";
          baskets.addItems(baskets.create("abAna0001"), [
            { productId: sampleIds.plain, quantity: 1 },
            { productId: dress, quantity: 2 },
          ]);
        },
      });
      // Saved answers would show in place of the spoilt ones. A page saves them as it closes: only the next can forget.
      await page.addInitScript(() => {
        const saved = Object.keys(localStorage).filter((key) => /query-cache|last-/.test(key));
        if (location.search === "?anew") for (const key of saved) localStorage.removeItem(key);
      });
      const faults: Record<string, string[]> = {};

      for (const [path, record, ...presses] of screens) {
        const open = async (search = "?anew") => {
          await page.goto(origin + path + search);
          const target = (label: string) =>
            page.getByRole("button", { name: label }).or(page.getByRole("tab", { name: label }));
          for (const label of presses) await target(label).first().click();
        };
        const records = () => (record ? page.locator(record).count() : 0);
        /** What is wrong on the screen, however long one waits. */
        const look = async (what: string, expected: string[], count: number) => {
          let found: string[] = [];
          for (const end = Date.now() + 10_000; Date.now() < end; await setTimeout(100)) {
            const shown = (await page.locator("body").innerText()).split("\n");
            const missing = expected.filter((line) => !shown.includes(line));
            found = [...missing, ...shown.filter((line) => wrong.test(line))];
            const left = await records();
            if (left < count) found.push(`${left} of ${count} records`);
            if (!found.length) break;
          }
          found.push(...(await crashesOf(page)));
          if (found.length) faults[`${[path, ...presses].join(" > ")}, ${what}`] = found;
        };

        sandbox.faults.clear();
        await open();
        const expected = await read(page);
        const count = await records();

        if (EACH) {
          const told = new Map<string, Set<string>>();
          spoil(sandbox, (value, field) => {
            const isLeaf = leftOut(value, field) === undefined && !steering.has(field);
            if (isLeaf || Array.isArray(value)) {
              told.set(field, (told.get(field) ?? new Set()).add(plain(String(value))));
            }
            return value;
          });
          await open();
          await read(page);
          for (const [field, own] of told) {
            const byOthers = expected.filter((line) => {
              const tellers = [...told.values()].filter((values) => values.has(plain(line)));
              return tellers.length > 0 && !tellers.includes(own);
            });
            spoil(sandbox, (value, name) => {
              if (name !== field) return value;
              return Array.isArray(value) ? [null, ...value] : undefined;
            });
            await open();
            await look(`without ${field}`, byOthers, 0);
          }
        }

        spoil(sandbox, leftOut);
        await open();
        await read(page);
        await look("with nothing but what is needed", [], count);
        spoil(sandbox, writtenOtherwise);
        await open();
        await look("written otherwise", expected, count);
        sandbox.faults.clear();
        await open("");
        await look("at the next start", expected, count);
      }
      assert.deepEqual(faults, {});
    });
  }
});
