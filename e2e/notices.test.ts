/*
 * Checks what the shop's remote settings put in front of a visitor: a maintenance message, a
 * different set of tabs, or the notice of a new version. The tests change the settings in
 * sandbox.world, before the start or while the app is open, and then reload or come back to it.
 * Some also hold an answer back, because a setting or notice may arrive after the screen is
 * already drawn.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { setTimeout } from "node:timers/promises";
import type { Route } from "playwright-core";
import { comeBack } from "./comeBack.ts";
import { openApp } from "./openApp.ts";

test("during maintenance there is a message instead of the shop, whatever link was opened", async (t) => {
  const { page, sandbox } = await openApp(t, {
    path: "/bag",
    prepare: ({ world }) => world.remoteConfig.set("SHOW_MAINTENANCE_SCREEN", true),
  });
  await page.getByText("Estamos en mantenimiento").waitFor();
  // The message replaces the shop, tabs included, although the link asked for the bag.
  assert.equal(await page.getByRole("tab").count(), 0);

  // The next start, too, hears at once how things stand.
  sandbox.world.remoteConfig.delete("SHOW_MAINTENANCE_SCREEN");
  await page.reload();
  await page.getByText("Tu bolsa está vacía").waitFor();
  sandbox.world.remoteConfig.set("SHOW_MAINTENANCE_SCREEN", true);
  await page.reload();
  await page.getByText("Estamos en mantenimiento").waitFor();

  // Nor does it need a start to end.
  sandbox.world.remoteConfig.delete("SHOW_MAINTENANCE_SCREEN");
  await comeBack(page);
  await page.getByText("Tu bolsa está vacía").waitFor();

  // Developers reach their menu nevertheless: an override may be what closed the shop.
  sandbox.world.remoteConfig.set("SHOW_MAINTENANCE_SCREEN", true).set("SHOW_DEVELOPER_MENU", true);
  await page.reload();
  await page.getByRole("button", { name: "Menú para desarrolladores" }).click();
  await page.getByText("Remote Config").click();
  await page.getByRole("textbox", { name: "Search" }).fill("maintenance");
  await page.getByRole("switch", { name: /Global/ }).click();
  // Three presses leave the override on, and with it the message has to come back.
  for (const _change of ["on", "off", "on"]) await page.getByRole("switch", { name: /_SCREEN$/ }).click();
  await page.getByText("Estamos en mantenimiento").waitFor();
});

test("a card section that is switched off or on changes the tabs at once, and screens still end at the bar", async (t) => {
  const { page, sandbox } = await openApp(t);
  // Runs inside the page, so the count is handed over as an argument. From a point in the middle
  // of the screen it climbs to the nearest element that scrolls, whose lower edge must meet the
  // upper edge of the bar. With no bar there is no number of tabs either, so the answer is false.
  const areThere = (count: number) =>
    page.waitForFunction((count) => {
      const bar = document.querySelector("[role=tablist]");
      let list = document.elementFromPoint(200, 600);
      while (list && list.scrollHeight <= list.clientHeight) list = list.parentElement;
      const isWhole = list?.getBoundingClientRect().bottom === bar?.getBoundingClientRect().top;
      return bar?.querySelectorAll("[role=tab]").length === count && isWhole;
    }, count);

  await areThere(5);
  for (const [before, after] of [
    [5, 4],
    [4, 5],
  ] as const) {
    sandbox.world.remoteConfig.set("ENABLE_CREDIT_SECTION", after === 5);
    // Holds the new setting back until the old number of tabs is seen: the app must start with
    // what it last knew. One that waited for the answer before drawing its tabs would hang here.
    const answerLate = async (route: Route) => {
      await areThere(before);
      await route.continue();
    };
    await page.route(/remote-config/, answerLate, { times: 1 });
    await page.reload();
    await areThere(after);
  }
});

test("a new version is announced once, with what it brings", async (t) => {
  const { page, sandbox } = await openApp(t, {
    prepare: ({ world }) => world.remoteConfig.set("LATEST_APP_VERSION", "3.0.0"),
  });
  await page.getByText("Estrenamos versión").waitFor();
  await page.getByText("Encuentra más rápido").waitFor();

  // The wait for the new page starts together with the click, since a page that opened before
  // anyone listened would be missed.
  const [store] = await Promise.all([
    page.context().waitForEvent("page"),
    page.getByRole("button", { name: "Actualizar" }).click(),
  ]);
  assert.equal(new URL(store.url()).pathname, "/app-store/com.qzv.plenora");
  await store.close();

  await page.getByRole("button", { name: "Ahora no" }).click();
  await page.getByRole("tab").first().waitFor();
  await page.reload();
  await page.getByRole("tab").first().waitFor();
  // A notice could still come late, so the count of zero means something only once the requests
  // have ended.
  await page.waitForLoadState("networkidle");
  assert.equal(await page.getByText("Estrenamos versión").count(), 0);
  assert.deepEqual(
    sandbox.faults.requests("content").filter(({ status }) => status !== 200),
    [],
  );
});

test("a notice lies over what a link has opened, whether it comes late or at once", async (t) => {
  const { page } = await openApp(t, {
    path: "/plp/mujer-ropa/Ropa",
    prepare({ world, faults }) {
      world.remoteConfig.set("LATEST_APP_VERSION", "3.0.0");
      // With 0 minutes between notices, the reload below brings it again; the test before this
      // one, without that setting, sees it only once.
      world.remoteConfig.set("UPDATE_NOTIFICATION_TIMEOUT_IN_MINUTES", 0);
      faults.add({ service: "content", only: "UpdateNotification", delay: 2000 });
    },
  });
  const list = page.getByRole("heading", { name: "Ropa" });
  await list.waitFor();
  await page.getByRole("button", { name: "Ahora no" }).click();
  await list.waitFor();
  await page.reload(); // by now the device knows the newest version
  await page.getByRole("button", { name: "Ahora no" }).click();
  await list.waitFor();
});

test("a notice waits for whoever signs in or fills in a form", async (t) => {
  const { page } = await openApp(t, {
    path: "/personal_detail", // a guest signs in first
    prepare: ({ world }) => world.remoteConfig.set("LATEST_APP_VERSION", "3.0.0"),
  });
  const email = page.getByRole("form", { name: "Iniciar sesión" }).getByLabel("Correo electrónico");
  const later = page.getByRole("button", { name: "Ahora no" });
  // Keeps the answer about the version back until the e-mail is typed, so that the notice falls
  // due in the middle of the form.
  const { promise: isFilledIn, resolve: go } = Promise.withResolvers<void>();
  await page.route(/app-store/, async (route) => {
    await isFilledIn;
    await route.continue();
  });
  await email.fill("ana@marvosa.test");
  // Listens before go() lets the answer through, or it could slip by unseen.
  const version = page.waitForResponse(/app-store/);
  go();
  await version;
  // isHidden answers at once without waiting, so the notice first gets two seconds in which it
  // could wrongly appear.
  await setTimeout(2000);
  assert(await later.isHidden());

  // Closing the sign-in ends the wait: the click below succeeds only if the notice was put off and
  // not dropped.
  await page.keyboard.press("Escape");
  await later.click();
});
