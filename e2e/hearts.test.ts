/*
 * Checks the hearts in a product list against the wishlist that the sandbox holds. The tests share
 * a start: a guest opens the list, signs in on the way to the checkout and comes back, which must
 * turn Ana's favourites on. From there they slow the shop down or bring trouble, and compare what
 * is drawn with how many items are saved.
 */
import assert from "node:assert/strict";
import { type TestContext, test } from "node:test";
import type { Locator, Page } from "playwright-core";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { guestBag } from "./guestBag.ts";
import { openApp } from "./openApp.ts";
import { signInToPay } from "./signIn.ts";
import { describeInTrouble, errorsOf, pressIn } from "./troubles.ts";

/**
 * The state is part of the test id, so waiting for a heart in one state is waiting for the change
 * itself.
 */
const heart = (page: Page, position: number, state: "active" | "inactive") =>
  page.getByTestId(`favorite${position}-${state}`);

/** Places in the list: one of Ana's favourites, and a product that isn't. */
const DRESS = 0;
const PURSE = 3;

/** Opens a list for a guest, who then signs in as Ana on the way to the checkout and comes back. */
async function openList(t: TestContext, expectedErrors?: RegExp) {
  const app = await openApp(t, {
    expectedErrors,
    path: "/plp/mujer/Mujer",
    prepare: guestBag(sampleIds.plain).prepare,
  });
  const { page, sandbox } = app;
  await page.getByTestId(`productName${PURSE}`).waitFor();
  assert.equal(await heart(page, DRESS, "inactive").count(), 0);

  await page.getByRole("button", { name: "Mi bolsa, 1 artículo" }).click();
  await signInToPay(page);
  await page.goBack();
  // Two steps lead back, from the checkout to the bag and from there to the list. The second has
  // to start from the bag, so its address is awaited first.
  await page.waitForURL(/bag/);
  await page.goBack();
  await heart(page, DRESS, "active").waitFor();

  const favorites = () => sandbox.world.wishlists.of("abAna0001")?.items.length;
  assert.equal(favorites(), 7);
  return { ...app, favorites };
}

/** Milliseconds from a tap on an empty heart until a full one is drawn. */
const answerTime = (empty: Locator) =>
  empty.evaluate(async (icon) => {
    // Turns favorite3-inactive into favorite3-active. Tap and clock both run inside the page, so
    // the way between test and browser isn't measured.
    const full = `[data-testid="${icon.getAttribute("data-testid")?.replace("inactive", "active")}"]`;
    const start = performance.now();
    icon.dispatchEvent(new MouseEvent("click", { bubbles: true }));
    // Looks once per frame, so the time found is right to about a frame.
    while (!document.querySelector(full)) await new Promise(requestAnimationFrame);
    return performance.now() - start;
  });

test("hearts are right after the sign-in, on a tap at once, and right after a reload", async (t) => {
  const { page, sandbox, favorites } = await openList(t);
  sandbox.faults.add({ service: "graphql", only: "AddProductToWishlist", delay: 500 });
  // The shop's answer is held back for 500 ms, so a heart that is full in under 400 was drawn
  // without waiting for it. The shop itself still has seven items then.
  assert((await answerTime(heart(page, PURSE, "inactive"))) < 400);
  assert.equal(favorites(), 7);
  await page.getByText("Agregado a tus favoritos").waitFor();
  assert.equal(favorites(), 8);

  // The wishlist's answer is held back for 20 seconds, so that hearts seen soon after the reload
  // don't owe their state to it.
  sandbox.faults.add({ service: "graphql", only: "GetCustomerWishlist", delay: 20_000 });
  await page.reload();
  await heart(page, DRESS, "active").waitFor();
  await heart(page, PURSE, "active").waitFor();
});

test("two quick taps on a slow network end as they began", async (t) => {
  const { page, sandbox, favorites } = await openList(t);
  // With 300 ms on the shop's answers, the second tap can come while the first is still on its
  // way.
  sandbox.faults.add({ service: "graphql", delay: 300 });
  await heart(page, PURSE, "inactive").click();
  await heart(page, PURSE, "active").click();
  await heart(page, PURSE, "inactive").waitFor();
  await page.getByText("Eliminado de tus favoritos").waitFor();
  assert.equal(favorites(), 7);
  assert.equal(await heart(page, PURSE, "active").count(), 0);
});

describeInTrouble("a heart goes on and off, and says so", async (t, trouble) => {
  const app = await openList(t, errorsOf(trouble));
  const { page, favorites } = app;
  const press = pressIn(app, { ...trouble, taps: 1 }); // two would be on and off
  const failed = "Algo salió mal";
  await press(heart(page, PURSE, "inactive"), page.getByText("Agregado a tus favoritos"), failed);
  // Exactly one more than the seven at the start: a repeated request must not save the purse
  // twice.
  assert.equal(favorites(), 8);
  await press(heart(page, PURSE, "active"), page.getByText("Eliminado de tus favoritos"), failed);
  assert.equal(favorites(), 7);
  await heart(page, PURSE, "inactive").waitFor();
});
