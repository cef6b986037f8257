/*
 * Checks that the values and the price a shopper sees are the ones that reach the bag or the
 * favourites, even while the storefront is slow, fails or answers out of order. The page is read
 * into a list of words by read, and the id that arrived is turned into the same kind of list by
 * told, so the two can be compared directly. Each kind of trouble runs the same three tests.
 * Inside them, choose lets the first value through undisturbed and puts the trouble on those that
 * follow.
 */
import assert from "node:assert/strict";
import { describe, test } from "node:test";
import type { ElementHandle, Page } from "playwright-core";
import type { Fault } from "../sandbox/faults.ts";
import type { Sandbox } from "../sandbox/server.ts";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { guestBag } from "./guestBag.ts";
import { openApp } from "./openApp.ts";
import { openCheckout } from "./signIn.ts";
import { quiet } from "./troubles.ts";

const variation = { service: "storefront", only: "Product-Variation" } as const;
/** What becomes of the storefront's word on each choice. A fault that is added later counts first. */
const storefronts: Record<string, Omit<Fault, "service">[]> = {
  "while the storefront is slow": [{ delay: 2000 }],
  "while the storefront fails": [{ status: 503 }],
  "while its answers overtake each other": [{ delay: 100 }, { delay: 900, times: 1 }],
};

const add = (page: Page) => page.getByTestId("pdp-add-to-bag").last();
const added = (page: Page) => page.getByRole("dialog", { name: "Agregado a la bolsa" });
const value = (page: Page, name: string) =>
  page.getByRole("radio", { name: new RegExp(`^${name}(,|$)`) }).last();

/** What the shopper reads: the chosen values, and the price. */
async function read(page: Page) {
  const chosen = await page
    .getByRole("radio", { checked: true })
    .evaluateAll((radios) => radios.map((radio) => radio.getAttribute("aria-label")?.split(",")[0]));
  const price = await page
    .getByTestId(/^pdp_(amount|discount)$/)
    .last()
    .innerText();
  // Sorting makes the order of the pickers on the page irrelevant. The price is added afterwards
  // and stays last.
  return [...chosen.sort(), price];
}

/** What the shop understands by an id, in the same words. */
function told({ world }: Sandbox, id = "") {
  // An unknown id gives just "$undefined", which equals no price on the page, so the comparison
  // fails instead of throwing here.
  const { product, sku } = world.catalogue.find(id) ?? {};
  const colour = product?.colours.find((one) => one.id === sku?.colour)?.name;
  const price = sku?.price.toLocaleString("en-US", { minimumFractionDigits: 2 });
  // Choices the product doesn't have are dropped. A sku of 1192 in Coral and XG gives "Coral",
  // "XG", "$1,192.00".
  return [...[colour, sku?.size, sku?.length, sku?.cut].filter(Boolean).sort(), `$${price}`];
}

for (const [when, faults] of Object.entries(storefronts)) {
  describe(`what is seen chosen is what happens, ${when}`, { concurrency: 2 }, () => {
    const trouble = (sandbox: Sandbox) => {
      for (const fault of faults) sandbox.faults.add({ ...variation, ...fault });
    };
    /** The storefront still answers to the first value, and has trouble with the others. */
    const choose = async (page: Page, sandbox: Sandbox, first: string, ...others: string[]) => {
      // Faults of an earlier choice are cleared first, and the trouble returns only once the
      // requests for the first value have settled.
      sandbox.faults.clear("storefront");
      await value(page, first).click();
      await quiet(sandbox.faults);
      trouble(sandbox);
      for (const name of others) await value(page, name).click();
    };

    test("into the bag", async (t) => {
      const bag = guestBag();
      const { page, sandbox, origin } = await openApp(t, {
        expectedErrors: /503/,
        prepare: bag.prepare,
      });
      const open = async (id: string) => {
        await page.goto(`${origin}/products/${id}`);
        await add(page).waitFor();
      };
      const buy = async () => {
        // The page is read before the tap, since what was seen at that moment is what has to be
        // bought.
        const seen = await read(page);
        const before = bag.lines().length;
        await add(page).click();
        await added(page).waitFor();
        // One tap must add one line. Its sku is then compared with what was read.
        assert.equal(bag.lines().length, before + 1);
        assert.deepEqual(told(sandbox, bag.lines().at(-1)?.skuId), seen);
        return seen;
      };

      await open(sampleIds.master);
      await value(page, "M").scrollIntoViewIfNeeded();
      // The place of one size is kept, to show that notices and prices that appear later don't
      // push the sizes away under the finger.
      const place = await value(page, "M").boundingBox();
      const isInPlace = async () =>
        assert.deepEqual(await value(page, "M").boundingBox(), place, "the next tap would miss its size");
      await choose(page, sandbox, "M");
      await isInPlace();
      await choose(page, sandbox, "M", "CH", "XG");
      await page.getByText("Quedan pocos").first().waitFor();
      await isInPlace();
      assert.deepEqual(await buy(), ["Coral", "XG", "$1,192.00"]);

      await open(sampleIds.dearerSizes);
      await choose(page, sandbox, "30 ml", "100 ml", "50 ml");
      assert.deepEqual(await buy(), ["50 ml", "$970.00"]);

      // Size 24 isn't made in this colour: another one is.
      await open(sampleIds.sizeFirst);
      await choose(page, sandbox, "Negro", "24", "Camel");
      await page.getByTestId("pdp-add-to-bag").getByText("Agotado").waitFor();
      assert(await add(page).isDisabled());
      // With a single value nothing is troubled until its answer is there, so the button can
      // recover from being sold out.
      await choose(page, sandbox, "23");
      assert.deepEqual(await buy(), ["23", "Camel", "$890.00"]);

      // What is due is asked for, whatever stands before it.
      await open(sampleIds.colourAndLength);
      await add(page).click();
      const sheet = page.getByRole("dialog", { name: "Selecciona Largo" });
      await sheet.getByRole("radio", { name: "45 cm" }).click();
      // The sheet closes the gap by itself: the length is chosen in it and bought from it, without
      // a return to the page.
      await sheet.getByRole("button", { name: "Añadir a la bolsa" }).click({ timeout: 8000 });
      await added(page).waitFor();
      assert.deepEqual(told(sandbox, bag.lines().at(-1)?.skuId), ["45 cm", "Plata", "$1,190.00"]);

      // 30 comes with another length: the one that was chosen gives way.
      await open(sampleIds.waistAndLength);
      const waist = page.getByTestId("va_list_size1_list");
      const length = page.getByTestId("va_list_size2_list");
      // The trouble is on before the first tap here, so no value gets an undisturbed answer.
      trouble(sandbox);
      await waist.getByRole("radio", { name: "28" }).click();
      await length.getByRole("radio", { name: "30" }).click();
      await waist.getByRole("radio", { name: "30" }).click();
      // Length 30 was chosen for waist 28 and must not stay marked for waist 30, or the page would
      // show a pair that can't be bought.
      assert.equal(await length.getByRole("radio", { checked: true }).count(), 0);
      await length.getByRole("radio", { name: "32" }).click();
      assert.deepEqual(await buy(), ["30", "32", "Azul", "$1,290.00"]);

      // The storefront's list of variants doesn't name this one's cut, which comes in one length alone.
      await open(sampleIds.fourChoices);
      await choose(page, sandbox, "Recto", "34");
      await length.getByRole("radio", { name: "30" }).click();
      await value(page, "Slim").click();
      // Slim comes in 32 alone, so the chosen 30 has to go.
      assert.equal(await length.getByRole("radio", { checked: true }).count(), 0);
      await length.getByRole("radio", { name: "32" }).click();
      assert.deepEqual(await buy(), ["32", "34", "Azul", "Slim", "$1,490.00"]);
    });

    test("of a set", async (t) => {
      const bag = guestBag();
      const { page, sandbox } = await openApp(t, {
        path: `/products/${sampleIds.set}`,
        expectedErrors: /503/,
        prepare: bag.prepare,
      });
      await page.getByTestId("set_select").nth(1).click();
      await choose(page, sandbox, "M", "CH");
      // As soon as the choice is seen.
      await value(page, "XG").evaluate(
        (size: HTMLElement, button) => {
          const press = new MutationObserver(() => {
            // The observer stops before it presses, so a further change of the attribute can't buy
            // a second time.
            press.disconnect();
            button?.click();
          });
          // The watch starts before the click, as the attribute may change during it.
          press.observe(size, { attributeFilter: ["aria-checked"] });
          size.click();
        },
        (await add(page).elementHandle()) as ElementHandle<HTMLElement> | null,
      );
      await added(page).waitFor();
      assert.deepEqual(
        bag.lines().map(({ skuId }) => told(sandbox, skuId)),
        [["Coral", "XG", "$1,192.00"]],
      );
    });

    test("among the favourites, and from there into the bag", async (t) => {
      // This opening signs a customer in, so the favourites and the bag can be looked up under her
      // id.
      const { page, sandbox, origin } = await openCheckout(t, /503/);
      const { wishlists, baskets } = sandbox.world;
      await page.goto(`${origin}/products/${sampleIds.master}`);
      await value(page, "M").waitFor();
      await choose(page, sandbox, "M", "CH", "XG");
      await page
        .getByTestId(/^pdp_favorite/)
        .last()
        .click();
      await page.getByText("Agregado a tus favoritos").waitFor();
      assert.deepEqual(told(sandbox, wishlists.of("abAna0001")?.items.at(-1)?.productId), [
        "Coral",
        "XG",
        "$1,192.00",
      ]);

      await page.goto(`${origin}/wishlist`);
      // The same product may be listed in other sizes, so the row is picked by its size as well.
      const row = page.getByRole("group", { name: "Vestido midi Alborada" }).filter({ hasText: "XG" });
      await row.getByRole("button", { name: "Añadir a la bolsa" }).click();
      await added(page).waitFor();
      assert.deepEqual(told(sandbox, baskets.of("abAna0001")[0]?.lines.at(-1)?.skuId), [
        "Coral",
        "XG",
        "$1,192.00",
      ]);
    });
  });
}
