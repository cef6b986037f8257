/*
 * Follows the shop's categories by taps and by links, and checks the address at the stops on the
 * way. Categories lead to deeper categories, to a landing page with banners (clp) or to a product
 * list (plp). The later tests delay, extend or fail the answers that the categories are built
 * from, with faults set before the app opens.
 */
import { test } from "node:test";
import { openApp } from "./openApp.ts";

test("the categories lead down to a product list, and back up", async (t) => {
  const { page, origin } = await openApp(t, { path: "/shop" });
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  await button("Mujer").click();
  await button("Ropa").click();
  await button("Vestidos").click();
  await page.getByText("Vestido midi Alborada").waitFor();
  await page.waitForURL(`${origin}/shop/plp/mujer-ropa-vestidos/Vestidos`);

  await page.getByTestId("plp-header-back-button").click();
  await page.waitForURL(`${origin}/shop/mujer/mujer-ropa`);
  await page.getByTestId("categoryBack").last().click();
  await button("Looks de noche").click();
  // The address holds the category's full id, though it was opened from a higher level, and the
  // name with its spaces encoded.
  await page.waitForURL(`${origin}/shop/plp/mujer-ropa-vestidos-vestidos-de-noche/Looks%20de%20noche`);
});

test("a category with banners of its own opens them before its list", async (t) => {
  const { page, origin } = await openApp(t, { path: "/shop" });
  await page.getByRole("button", { name: "Hogar", exact: true }).click();
  await page.getByRole("heading", { name: "Hogar" }).waitFor();
  await page.waitForURL(`${origin}/shop/clp/hogar/Hogar`);
  await page.getByRole("button", { name: "Salas", exact: true }).click();
  await page.waitForURL(`${origin}/shop/plp/hogar-muebles-salas/Salas`);
  // Back from the list leads to the landing page again, not past it to the shop.
  await page.getByTestId("plp-header-back-button").click();
  await page.waitForURL(`${origin}/shop/clp/hogar/Hogar`);
});

test("a link opens its category on a cold start", async (t) => {
  // The link writes MUJER in capitals, unlike the addresses the app makes itself, and must open
  // all the same.
  const { page, origin } = await openApp(t, { path: "/shop/MUJER/mujer-ropa" });
  await page.getByRole("button", { name: "Trajes de baño" }).waitFor();
  // Nothing was opened before this page, so back has no earlier screen to return to and leads to
  // the shop.
  await page.getByTestId("categoryBack").click();
  await page.waitForURL(`${origin}/shop`);
});

test("a link waits for banners that come late; back from its landing page leads past it", async (t) => {
  const { page, origin } = await openApp(t, {
    path: "/shop/mujer/nuevo",
    // The banners come 1.5 seconds late. Only they tell that this link belongs to a landing page,
    // so the app must not settle on a plain list before.
    prepare: ({ faults }) => faults.add({ service: "content", only: "banners", delay: 1500 }),
  });
  await page.getByRole("heading", { name: "Mujer" }).waitFor();
  await page.waitForURL(`${origin}/shop/clp/mujer_000/Mujer`);
  await page.getByTestId("categoryBack").click();
  await page.waitForURL(`${origin}/shop`);
});

test("a link waits for a category that only the content server has", async (t) => {
  // Without a parent the field is undefined and JSON.stringify leaves it out: "verano" stands at
  // the top, and "playa" below it.
  const own = (id: string, parentId?: string) => ({ id, parentId, name: id, local: true, hide: false });
  const added = { verano: own("verano"), playa: own("playa", "verano") };
  const { page } = await openApp(t, {
    path: "/shop/verano",
    prepare: ({ faults }) =>
      faults.add({
        service: "content",
        only: "remote-categories",
        delay: 4000,
        // The real answer is kept and the two categories are added under their ids. They exist
        // nowhere else, so the link can't be resolved until this answer comes, after 4 seconds.
        spoil: (answer) => JSON.stringify({ ...JSON.parse(answer), ...added }),
      }),
  });
  await page.getByRole("button", { name: "playa" }).waitFor();
});

test("categories that didn't arrive can be asked for again", async (t) => {
  const { page } = await openApp(t, {
    path: "/shop",
    // The fault is used up by the first request, so the retry gets a real answer.
    prepare: ({ faults }) => faults.add({ service: "proxy", only: "categories", status: 500, times: 1 }),
    expectedErrors: /categories/,
  });
  await page.getByRole("button", { name: "Reintentar" }).click();
  await page.getByRole("button", { name: "Mujer", exact: true }).waitFor();
});
