/*
 * Opens the app at an address from outside, or sends it a message that carries a link, and checks
 * on which screen and address the visitor ends up. Each test starts through openApp, which can set
 * up delays before the page loads, and then waits for something visible and for the address in the
 * bar. The last test instead reads the sandbox's record of picture requests to judge the order in
 * which they were made.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { openApp } from "./openApp.ts";

test("a category's page opens its list, also when its redirect comes late, and a reload shows it again", async (t) => {
  const { page, origin } = await openApp(t, {
    path: "/mujer/ropa/?utm_source=correo",
    prepare: ({ faults }) => faults.add({ service: "content", only: "Redirects", delay: 1000 }),
  });
  // The first round does nothing, since openApp has already opened the link. The second reloads at
  // the /plp address that the first round ended on.
  for (const load of [() => {}, () => page.reload()]) {
    await load();
    await page.getByRole("heading", { name: "Ropa" }).waitFor();
    await page.waitForURL(`${origin}/plp/mujer-ropa/Ropa`);
  }
  await page.getByTestId("plp-header-back-button").click();
  await page.getByRole("button", { name: "Nueva temporada" }).waitFor();
  await page.waitForURL(`${origin}/home`);
});

test("a link to a card asks a guest for the sign-in and leaves no trace of the card", async (t) => {
  const { page, origin } = await openApp(t, { path: "/credit/paybill/4111111111111111" });
  await page.waitForURL(`${origin}/action/LoginContainer`);
  // The address is already LoginContainer here, so a reload has to come back to the sign-in
  // without the card's number.
  await page.reload();
  await page.waitForURL(`${origin}/action/LoginContainer`);
  assert.equal(await page.title(), "MarvosaStore");
});

test("an address that leads nowhere shows the home screen", async (t) => {
  const { page, origin } = await openApp(t, { path: "/no/existe" });
  await page.getByRole("button", { name: "Nueva temporada" }).waitFor();
  await page.waitForURL(`${origin}/home`);
});

test("a message's link is followed while the app runs", async (t) => {
  const { page, origin, sandbox } = await openApp(t);
  await page.getByRole("button", { name: "Nueva temporada" }).waitFor();
  await page.waitForLoadState("networkidle"); // by then it listens for messages
  // Nobody can tap a notification in a browser without a screen: this one taps itself.
  await page.evaluate(() => {
    // onclick is assigned only after the constructor has returned, so the tap has to wait for a
    // timer.
    window.Notification = class {
      static permission = "granted";
      onclick?: () => void;
      constructor() {
        setTimeout(() => this.onclick?.());
      }
    } as unknown as typeof Notification;
  });
  sandbox.world.push.send({ title: "Tu pedido", body: "", deepLink: "com.qzv.plenora://?action=Orders" });
  await page.waitForURL(`${origin}/myaccount`); // a guest signs in first
  const sheet = page.getByRole("dialog", { name: "Iniciar sesión" });
  await sheet.waitFor();
  await page.keyboard.press("Escape");
  await sheet.waitFor({ state: "hidden" });
  await page.goBack();
  await page.waitForURL(`${origin}/home`);
});

test("a product's link loads the product's first picture before any other, then home's, which lies below", async (t) => {
  const { page, sandbox } = await openApp(t, {
    path: `/products/${sampleIds.manyPictures}`,
    prepare: ({ faults }) => faults.add({ service: "pictures", only: "/1.png", delay: 3000, times: 1 }),
  });
  const asked = (part?: string) => sandbox.faults.requests("pictures", part);
  // The time at which the first picture was fully there: asked for at 10:00:00 and answered in
  // 3000 ms gives 10:00:03. Until it is answered there is no such time.
  const arrival = () => {
    const [first] = asked("/1.png");
    return first?.milliseconds ? Date.parse(first.time) + first.milliseconds : undefined;
  };
  // The later pictures must have been asked for at all, or the empty list below would prove
  // nothing.
  while (!arrival() || !asked("/2.png").length || !asked("/banner/").length) await page.waitForTimeout(100);
  const early = asked().filter(({ time }) => Date.parse(time) < (arrival() ?? 0));
  // Swatches may load beside the first picture, and so may a further request for that picture
  // itself.
  const beside = early.filter(({ path }) => !/\/1\.png$|\/swatch\//.test(path));
  assert.deepEqual(
    beside.map(({ path }) => path),
    [],
  );
});
