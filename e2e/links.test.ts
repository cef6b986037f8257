import assert from "node:assert/strict";
import { test } from "node:test";
import { openApp } from "./openApp.ts";

test("a category's page opens its list, also when its redirect comes late, and a reload shows it again", async (t) => {
  const { page, origin } = await openApp(t, {
    path: "/mujer/ropa/?utm_source=correo",
    prepare: ({ faults }) => faults.add({ service: "content", only: "Redirects", delay: 1000 }),
  });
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
