/*
 * Tries a product's pictures with touch events sent through a DevTools session: swiping, pinching
 * in the large view, the video, and the way back out. The touch helper puts fingers down, moves
 * them and returns a function that lifts them, so a test can look at the page in the middle of a
 * gesture. Where nothing is to be looked at midway, the swipe helper lifts the finger at once.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { openApp } from "./openApp.ts";

type Point = [x: number, y: number];

/** Moves fingers over the screen, all of them by `steps` steps from their start to their end. */
async function touch(page: Page, fingers: [from: Point, to: Point][], steps = 12) {
  const session = await page.context().newCDPSession(page);
  // Share runs from 0 to 1 along a finger's way: from x 330 to 60, a share of 0.5 gives 195. The
  // index serves as the id, so a finger stays the same one from event to event.
  const at = (share: number) =>
    fingers.map(([[x, y], [toX, toY]], id) => ({ id, x: x + (toX - x) * share, y: y + (toY - y) * share }));
  const send = (type: "touchStart" | "touchMove" | "touchEnd", touchPoints: ReturnType<typeof at>) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints });
  await send("touchStart", at(0));
  for (let step = 1; step <= steps; step++) {
    await send("touchMove", at(step / steps));
    await page.waitForTimeout(8);
  }
  // The fingers are still down here and stay so until the caller calls this. A touchEnd lists no
  // points, since none is left on the screen.
  return () => send("touchEnd", []);
}

const swipe = async (page: Page) =>
  (
    await touch(page, [
      [
        [330, 300],
        [60, 300],
      ],
    ])
  )();

test("a shopper looks at a shoe from all sides, closely, and in motion", async (t) => {
  const { page } = await openApp(t, { path: `/products/${sampleIds.manyPictures}` });
  const gallery = page.getByTestId("pdp-pagination_pagination").locator("..");
  const isShown = (index: number) =>
    gallery.locator(`[aria-current=true][aria-label="Imagen ${index}"]`).waitFor();
  // Labels count from 1 and test ids from 0, so picture 2 is carousel_image_1.
  const picture = (index: number) => gallery.getByTestId(`carousel_image_${index - 1}`).locator("img");
  await isShown(1);
  await page.waitForLoadState("networkidle");

  // The next picture is there before the finger leaves it.
  const release = await touch(page, [
    [
      [330, 300],
      [60, 300],
    ],
  ]);
  assert.ok(await picture(2).evaluate((image: HTMLImageElement) => image.complete && image.naturalWidth > 0));
  await release();
  await isShown(2);

  await gallery.getByRole("button", { name: "Ampliar la imagen 2" }).tap();
  const lightbox = page.getByRole("dialog", { name: "Imágenes del producto" });
  const close = lightbox.getByRole("button", { name: "Cerrar" });
  // A trial click presses nothing. It waits until the button could be clicked, so the large view
  // is open before its picture is measured.
  await close.click({ trial: true });
  const large = lightbox.locator("img[src]").nth(1);
  const width = async () => (await large.boundingBox())?.width ?? 0;
  const before = await width();
  // The fingers start 50 pixels apart (170 and 220) and end 210 apart (90 and 300), a spread of
  // 4.2 times, well over the 1.5 asked for below.
  const lift = await touch(page, [
    [
      [170, 400],
      [90, 400],
    ],
    [
      [220, 400],
      [300, 400],
    ],
  ]);
  assert.ok((await width()) > before * 1.5, "The picture grows under two fingers.");
  await lift();
  // After the fingers lift, the picture has to shrink back to its first width, give or take a
  // pixel, before the swipe begins.
  while ((await width()) > before + 1) await page.waitForTimeout(50);
  await swipe(page);
  await close.tap();
  await lightbox.waitFor({ state: "detached" });

  await gallery.getByRole("button", { name: "Imagen 12" }).click(); // a finger would be too quick to have seen it
  await page.frameLocator("iframe[title=Video]").locator("video").waitFor();

  const description = page.frameLocator("iframe[title=Detalles]").getByText("Espuma que devuelve energía");
  await description.scrollIntoViewIfNeeded();
  assert.ok(await description.isVisible());
});

test("the browser's back button closes the large pictures first, and then leaves the product", async (t) => {
  const { page } = await openApp(t, { path: "/plp/mujer/Mujer" });
  await page.getByText("Vestido midi Alborada").click();
  await page.getByRole("button", { name: "Ampliar la imagen 1" }).click();
  const lightbox = page.getByRole("dialog", { name: "Imágenes del producto" });
  await lightbox.getByRole("button", { name: "Cerrar" }).click({ trial: true });

  // It would wait for another page, and there is none.
  await page.goBack({ timeout: 500 }).catch(() => {});
  await lightbox.waitFor({ state: "detached" });
  // The product is still there and nothing covers its button, so the first step back closed the
  // large view alone.
  await page.getByRole("button", { name: "Añadir a la bolsa" }).click({ trial: true });
  await page.goBack();
  await page.waitForURL("**/plp/mujer/Mujer");
});
