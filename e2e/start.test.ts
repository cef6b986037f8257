/*
 * Checks how the shop starts: for the first time, again, without a network, with slow services,
 * and with the code of other screens late, blocked or gone. Trouble is made in three places:
 * setOffline cuts the network, sandbox.faults slows the sandbox's services, and page.route holds
 * or refuses single requests in the browser. Tests of what is kept give the app time to write it,
 * then take the network away or slow the content and load again, so that what appears must come
 * from the device.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { setTimeout } from "node:timers/promises";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { guestBag } from "./guestBag.ts";
import { openApp } from "./openApp.ts";
import { PASSWORD } from "./signIn.ts";

const offlineErrors = /ERR_INTERNET_DISCONNECTED/;

test("a first start opens one guest session, the next start keeps it", async (t) => {
  const { page, sandbox } = await openApp(t);
  await page.getByRole("button", { name: "Nueva temporada" }).waitFor();
  // The home screen doesn't wait for the session; the basket is asked for with it.
  while (!sandbox.faults.requests("shopper").length) await setTimeout(50);
  // A shopper request has been seen by now, so the count isn't read before the login was sent.
  assert.equal(sandbox.faults.requests("graphql", "GUEST_LOGIN").length, 1);

  await page.reload();
  await page.getByRole("button", { name: "Nueva temporada" }).waitFor();
  await page.waitForLoadState("networkidle");
  // The log covers both starts, so still one means that the reload sent none.
  assert.equal(sandbox.faults.requests("graphql", "GUEST_LOGIN").length, 1);
});

test("a first start without a network speaks Spanish, and goes on when the network is back", async (t) => {
  const { page, setOffline } = await openApp(t, { offline: true, expectedErrors: offlineErrors });
  await page.getByText("Por favor revise su conexion a internet").waitFor();
  await setOffline(false);
  await page.getByRole("button", { name: "Nueva temporada" }).waitFor();
});

test("categories and the last list open at a start without a network, as they were", async (t) => {
  const options = { path: "/shop/mujer/mujer-ropa", offline: true, expectedErrors: offlineErrors };
  const { page, origin, setOffline } = await openApp(t, options);
  await setOffline(false);
  await page.goto(origin + options.path);
  await page.getByRole("button", { name: "Vestidos", exact: true }).click();
  const dress = page.getByText("Vestido midi Alborada");
  await dress.waitFor();
  // Going offline before the list is written would leave the reload nothing to show.
  await page.waitForFunction(() => Object.values(localStorage).some((text) => text.includes("Alborada")));

  await setOffline(true);
  await page.reload();
  await dress.waitFor();
  await page.getByTestId("plp-header-back-button").click();
  await page.getByRole("button", { name: "Calzado", exact: true }).waitFor();
});

/** Longer than a step of a journey may take. */
const LATE = 20_000;

test("the shop opens while its content and its configuration are slow, with its last home", async (t) => {
  const slow = { service: "content", delay: LATE } as const;
  const { page, sandbox, setOffline } = await openApp(t, {
    offline: true,
    expectedErrors: offlineErrors,
    prepare: ({ faults }) => faults.add(slow),
  });
  const configuration = "**/sandbox/api/remote-config";
  await page.route(configuration, (route) => void setTimeout(LATE).then(() => route.abort()));
  await setOffline(false);
  await page.reload();
  // Content and configuration are both still held back here, so the tab can't be waiting for
  // either.
  await page.getByRole("tab", { name: "Categorías" }).waitFor();

  // The content is quick again while the configuration stays slow, so that a home can be shown and
  // kept for the last start.
  sandbox.faults.clear();
  await page.reload();
  const banner = page.getByRole("button", { name: "Nueva temporada" });
  await banner.waitFor();
  await page.waitForFunction(() =>
    Object.values(localStorage).some((text) => text.includes("Nueva temporada")),
  );

  sandbox.faults.add(slow);
  await page.reload();
  await banner.waitFor();
});

test("without a network the last home is there and stays, also after a visit that ended in the card section", async (t) => {
  const { page, origin, setOffline } = await openApp(t, {
    offline: true,
    expectedErrors: offlineErrors,
    prepare({ world: { sessions } }) {
      const { openGuest, login } = sessions;
      // Gives the guest Ana's session, or a guest's if the login yields none. The original was
      // taken out above, as calling sessions.openGuest here would call this function again without
      // end.
      sessions.openGuest = (id) => login("ana@marvosa.test", PASSWORD, id) ?? openGuest(id);
    },
  });
  const banner = page.getByRole("button", { name: "Nueva temporada" });
  const notice = page.getByText("MARVOSA10");
  // Installed before the reload, so the page runs on this clock from its first script and the date
  // can be moved later.
  await page.clock.install();
  await setOffline(false);
  await page.reload();
  await Promise.all([banner.waitFor(), notice.waitFor()]);
  await page.waitForFunction(() => localStorage.getItem("mmkv.default\\user-id"));
  await page.evaluate(() => {
    localStorage.setItem("mmkv.default\\is-guest", "false");
    localStorage.setItem("mmkv.default\\credit-logged-in", "true");
    // 300,000 ms are five minutes, so the card login has run out when the clock moves on by three
    // days.
    localStorage.setItem("mmkv.default\\credit-login-lasts-until", `${Date.now() + 300_000}`);
  });
  await page.getByRole("tab", { name: "Tarjeta" }).click();
  await page.waitForURL(`${origin}/credit/resume`);
  await setTimeout(1500); // what is kept follows a second later

  await setOffline(true);
  await page.clock.setSystemTime(Date.now() + 3 * 86_400_000);
  await page.goto(origin);
  await Promise.all([banner.waitFor(), notice.waitFor()]);
  // Seeing the banner once isn't enough: a second later it must not have given way to something
  // else.
  await setTimeout(1000);
  assert(await banner.isVisible());
  assert(await notice.isVisible());
});

test("home comes without the library that moves what lies behind it", async (t) => {
  const { page } = await openApp(t, { prepare: guestBag(sampleIds.plain).prepare });
  const isRunning = () => page.evaluate(() => "__RUNTIME_KIND" in globalThis); // it leaves this mark
  for (const start of ["the first", "a later one"]) {
    await page.getByRole("button", { name: /^Mi bolsa, 1/ }).waitFor();
    // A picture that failed is complete too, but has no height, so the height is what proves that
    // it arrived.
    await page.waitForFunction(() =>
      [...document.images].some(({ src, naturalHeight }) => src.includes("home-1") && naturalHeight > 0),
    );
    assert.equal(await isRunning(), false, start);
    await page.reload();
  }
  await page.getByRole("button", { name: "Nueva temporada" }).click();
  await page.getByTestId("productName0").waitFor();
  // Shows that the mark can be found at all; otherwise the two checks above would pass even under
  // a wrong name.
  assert(await isRunning());
});

test("what home does without is no part of the first script", async (t) => {
  const { page } = await openApp(t);
  const script = await page.evaluate(() =>
    fetch(document.querySelector<HTMLScriptElement>('script[src*="/index-"]')?.src ?? "").then((it) =>
      it.text(),
    ),
  );
  // Guards the next check: a missing script or a page in its place would lack the word as well,
  // but is far shorter.
  assert(script.length > 1_000_000);
  assert(!script.includes("ROOT_MUTATION")); // the GraphQL client's own word
});

/** The screens that a start at home can do without. */
const otherScreens = /\/screens-\w+\.js$/;

test("a first start has home's pictures before it asks for the code of other screens", async (t) => {
  const { page } = await openApp(t, {
    prepare: ({ faults }) => faults.add({ service: "pictures", only: "/banner/home-1", delay: 2000 }),
  });
  // home-1 takes two seconds, so a request for other screens sent along with the first script
  // would find the picture incomplete.
  await page.waitForRequest(otherScreens);
  assert(
    await page
      .getByRole("button", { name: "Nueva temporada" })
      .locator("img")
      .evaluate(({ complete }: HTMLImageElement) => complete),
  );
});

test("a tab pressed before its code has arrived shows that it was heard, opens when it has, and leads back", async (t) => {
  const { page, origin } = await openApp(t, { expectedErrors: /ERR_FAILED/ });
  const banner = page.getByRole("button", { name: "Nueva temporada" });
  const account = page.getByRole("tab", { name: "Cuenta" });
  const waiting = page.getByLabel("Cargando");
  await banner.waitFor();
  await page.route(otherScreens, (route) => route.abort());
  await page.goto(origin);
  await account.click();
  await page.getByText("Algo salió mal").waitFor();

  await page.unroute(otherScreens);
  const { promise: arrival, resolve: arrive } = Promise.withResolvers<void>();
  // Holds the code until arrive() is called, so the waiting state lasts as long as the test needs.
  await page.route(otherScreens, async (route) => {
    await arrival;
    await route.continue();
  });
  await account.click();
  await waiting.waitFor();
  assert.equal(new URL(page.url()).pathname, "/home");
  // Pressing the current tab gives up the waiting one, and the indicator goes.
  await page.getByRole("tab", { name: "Inicio" }).click();
  await waiting.waitFor({ state: "hidden" });
  await account.click();

  arrive();
  await page.waitForURL(`${origin}/myaccount`);
  await page.getByRole("button", { name: "Iniciar sesión" }).first().waitFor();
  assert(await waiting.isHidden());
  await page.goBack();
  await page.waitForURL(`${origin}/home`);
  await banner.waitFor();
});

test("a tap whose code never arrives is told as failed, and the next one starts the page anew", async (t) => {
  const { page, origin } = await openApp(t);
  const account = page.getByRole("tab", { name: "Cuenta" });
  await account.waitFor();
  await page.clock.install();
  const asked = Promise.withResolvers<void>();
  // The request is noted but neither answered nor refused, so it hangs. Only the first is caught;
  // after the restart the code comes through.
  await page.route(otherScreens, () => asked.resolve(), { times: 1 });
  await page.goto(origin);
  await account.click();
  await asked.promise;
  const failure = page.getByText("Algo salió mal");
  await page.clock.fastForward(100_000); // a slow line may need as long
  await setTimeout(500);
  assert(await failure.isHidden());
  // 100 + 21 seconds: the failure must not be told by the end of the first jump, but must be after
  // the second, at about 121.
  await page.clock.fastForward(21_000);
  await failure.waitFor();

  // Listening starts before the press, as the load could otherwise be over before anyone waits for
  // it.
  const restart = page.waitForEvent("load");
  await account.click();
  await restart;
  await account.click();
  await page.waitForURL(`${origin}/myaccount`);
});

test("a link whose screen could not be loaded offers another try", async (t) => {
  const { page, origin } = await openApp(t, { expectedErrors: /ERR_FAILED/ });
  await page.route(otherScreens, (route) => route.abort());
  await page.goto(`${origin}/myaccount`);
  const retry = page.getByText("Reintentar");
  await retry.waitFor();
  await page.unroute(otherScreens);
  await retry.click();
  await page.getByRole("button", { name: "Iniciar sesión" }).first().waitFor();
});

test("a page from before a release, whose scripts the host no longer has, starts anew", async (t) => {
  const { page, origin } = await openApp(t, { expectedErrors: /404/ });
  const html = await (await fetch(origin)).text();
  const [script] = /\/_expo[^"]+\/index-\w+\.js/.exec(html) ?? [];
  let isOld = false;
  await page.context().grantPermissions(["local-network-access"]); // a page that a test hands out counts as foreign
  await page.route("**/index-old.js", (route) => route.continue({ url: origin + script }));
  await page.route(otherScreens, (route) => (isOld ? route.fulfill({ status: 404 }) : route.continue()));
  await page.route(`${origin}/myaccount`, async (route) => {
    if (!route.request().isNavigationRequest()) return route.continue();
    // The first navigation turns isOld on: the page names index-old, which gets the real script,
    // while other screens answer 404. When the app loads itself anew, the second turns it off and
    // the current page finds its code. Other requests for this address don't count, or the order
    // would flip.
    isOld = !isOld;
    await route.fulfill({
      contentType: "text/html",
      body: isOld ? html.replace(/index-\w+/, "index-old") : html,
    });
  });
  await page.goto(`${origin}/myaccount`);
  await page.getByRole("button", { name: "Iniciar sesión" }).first().waitFor();
});
