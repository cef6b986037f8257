/*
 * Lets Ana use the whole app on one page, makes her leave in one of several ways, and then looks
 * for anything of hers, first as a guest and then as Bruno. `thingsOf` turns the sandbox's records
 * and the words she typed into a finder, and every screen's text goes through it. Screens are
 * opened by links in push messages, so the app keeps running and whatever it holds in memory stays
 * there to be found. A last test checks the opposite: a guest who signs in loses nothing.
 */
import assert from "node:assert/strict";
import { readFileSync } from "node:fs";
import { describe, type TestContext, test } from "node:test";
import type { Page } from "playwright-core";
import { sampleIds } from "../sandbox/store/catalogue/sampleIds.ts";
import { openApp } from "./openApp.ts";
import { fillInAll, screenText } from "./screenText.ts";
import { signIn } from "./signIn.ts";
import { thingsOf } from "./thingsOf.ts";

/** What Ana types. */
const MARK = "zqmark17";
/** Only a search for it finds this product: who reads its name, reads it because of her. */
const HER_PRODUCT = "Telescopio Órbita 90";

const rows = readFileSync(`${import.meta.dirname}/../App/routes/places.ts`, "utf8");
/**
 * Takes the routes from the source text, so a new one is covered without a change here. A line
 * indented by two spaces, such as `  Orders: … byAction`, gives `["action/Orders"]`; a different
 * indentation would go unnoticed.
 */
const actions = Array.from(rows.matchAll(/^ {2}(\w+): .*byAction/gm), ([, name]) => [`action/${name}`]);

/** Screens that no action opens: a link, and what to press there. */
const forAll = [
  ["search"],
  ["shop/mujer"],
  ["plp/mujer-ropa-vestidos/Vestidos", "Filtrar por"],
  [`products/${sampleIds.master}`],
  [`products/${sampleIds.plain}`, "Añadir a la bolsa"],
  ["bag", "Agregar código promocional"],
  ["credit/inbox"],
];
/**
 * The first item is the link, and the rest are the names to press there, in that order.
 */
const forCustomers = [
  ["my_addresses", "Editar"],
  ["action/Orders", "Ver detalles del pedido"],
  ["credit/paybill", "VANTA"],
  ["action/CreditPoints", "Detalles"],
];

/** What Ana leaves open in the shop's tabs, and on some ways in the card section. */
const leftOpen = [
  ["home"],
  ["search/telescopio", "Añadir a la bolsa"],
  ["bag", "Agregar código promocional"],
  ["shop"],
  [`search/${MARK}`],
];
const card = ["home", "Tarjeta", "Consulta de movimientos", "Mostrar el número de tarjeta", "Mi Cuenta"];

type App = Awaited<ReturnType<typeof openPhone>>;

/**
 * Screens below stay in the document but are inert, so their buttons have to be left out. Of
 * several that remain the last one counts.
 */
const inFront = (page: Page, name: string) =>
  page
    .getByRole("button", { name })
    .or(page.getByRole("tab", { name }))
    .and(page.locator(":not([inert] *)"))
    .locator("visible=true")
    .last();

async function openPhone(t: TestContext, path?: string) {
  const app = await openApp(t, {
    path,
    expectedErrors: /status of 40[0134]|frame-ancestors|Blocked script/,
    prepare: ({ faults }) => faults.add({ service: "pictures", status: 404 }), // they take time, and nobody reads them
  });
  const { page, sandbox } = app;
  /** Nobody can tap a notification in a browser without a screen: these tap themselves. */
  const tapMessages = () => {
    window.Notification = class {
      static permission = "granted";
      onclick?: () => void;
      constructor() {
        setTimeout(() => this.onclick?.());
      }
    } as unknown as typeof Notification;
  };
  // The init script reaches only documents that load later, so the one already open gets the same
  // replacement by hand in the next step.
  await page.context().addInitScript(tapMessages);
  await page.evaluate(tapMessages);
  return {
    ...app,
    /** Follows a message's link, as the app runs, and presses what stands there. */
    async open([link = "", ...presses]: string[]) {
      // The replaced notification taps itself, and that is what makes the app follow the link.
      sandbox.world.push.send({ title: "Ir", body: "", deepLink: `com.qzv.plenora://${link}` });
      await page.waitForTimeout(100);
      let text = await screenText(page);
      for (const name of presses) {
        await inFront(page, name).dispatchEvent("click"); // a sheet that has just closed would take a tap
        text = await screenText(page);
      }
      return text;
    },
  };
}

async function signOut(page: Page) {
  await inFront(page, "Cerrar sesión").click();
  await page.getByRole("dialog").getByRole("button", { name: "Cerrar sesión" }).click();
  await inFront(page, "Iniciar sesión").waitFor();
}

const departures: Record<string, (app: App) => Promise<unknown>> = {
  async "by the shop's button, with her card open below"({ page, open }) {
    await open([...card, "Tiendas", "Cuenta"]);
    await signOut(page);
  },
  async "by the card section's button"({ page, open }) {
    await open(card);
    await signOut(page);
  },
  async "as the server ends the session"({ page, open, sandbox }) {
    // With the refresh tokens gone as well, the app can't renew the session quietly and has to
    // tell her that it ended.
    sandbox.world.sessions.expireAll({ refreshTokensToo: true });
    await open([`search/${MARK}%20azul`]);
    await page.getByText("Tu sesión expiró").waitFor();
    const hers = page.getByText(`No encontramos resultados para “${MARK} azul”`);
    await hers.and(page.locator(":not([inert] *)")).waitFor(); // she can go on
    await inFront(page, "Inicio").click(); // and doesn't
  },
  async "from another page"({ page, origin }) {
    const other = await page.context().newPage();
    await other.goto(`${origin}/myaccount`);
    // Signing out elsewhere makes this page load again by itself, so the wait has to begin before
    // that happens.
    const restart = page.waitForEvent("load");
    await signOut(other);
    await other.close();
    await restart;
    await page.waitForLoadState("networkidle"); // by then it listens for messages
  },
};

/** Gives what was read of hers, and where. */
async function lookAround(
  { page, open, origin }: App,
  hers: ReturnType<typeof thingsOf>,
  next: "a guest" | "Bruno",
) {
  const found = new Set<string>();
  const look = async (way: string, text?: string) => {
    // Uses the text that `open` has already read, if there is one, and reads the screen itself
    // otherwise.
    const things = hers(text ?? (await screenText(page)));
    const place = decodeURIComponent(page.url().replace(origin, ""));
    if (things.length) found.add(`${next}, ${way}, ${place}: ${things.slice(0, 5).join(", ")}`);
  };
  // Tells whether there was anywhere to go, which ends the loop below at either end of the
  // history.
  const go = (way: "back" | "forward") =>
    page.evaluate((to) => {
      const { navigation } = window as unknown as { navigation: Record<string, boolean> };
      const can = navigation[to === "back" ? "canGoBack" : "canGoForward"];
      if (can) history[to]();
      return can;
    }, way);

  await look("at once");
  for (const name of ["Inicio", "Categorías", "Favoritos", "Cuenta"]) {
    const tab = inFront(page, name);
    if (!(await tab.count())) continue; // the card's sign-in has none
    await tab.dispatchEvent("click");
    await look(`tab "${name}"`);
  }
  // A guest's reload would end the ways back before Bruno takes them.
  const isLast = next === "Bruno";
  if (isLast) {
    for (const way of ["back", "forward"] as const) {
      // Each step is looked at after it is taken. The limit of 50 keeps a history that never ends
      // from hanging the test.
      for (let steps = 0; steps < 50 && (await go(way)); steps++) await look(way);
    }
    // Only the link is followed here; the presses listed for Ana are dropped.
    for (const [link = ""] of [...forCustomers, ...actions]) await look("link", await open([link]));
  }
  for (const way of forAll) await look(way.join(" › "), await open(way));
  if (isLast) {
    await page.reload();
    await look("reload");
  }
  return [...found];
}

describe("nobody finds what Ana left when she went", { concurrency: true }, () => {
  for (const [how, leave] of Object.entries(departures)) {
    test(how, async (t) => {
      const app = await openPhone(t, "/action/LoginContainer");
      const { page, open, sandbox } = app;
      await inFront(page, "Iniciar sesión").click();
      await signIn(page);
      await inFront(page, "Consulta de movimientos").waitFor();
      sandbox.world.push.send({ title: `Para Ana ${MARK}`, body: "" });
      // The finder is made once, while Ana is signed in, and both later visitors are measured
      // against it.
      const hers = thingsOf("abAna0001", sandbox.world, [MARK, HER_PRODUCT]);

      const read = new Set<string>();
      for (const way of [...actions, ...forCustomers, ...forAll, ...leftOpen]) {
        for (const thing of hers(await open(way))) read.add(thing);
        await fillInAll(page, MARK);
      }
      // Proves that the finder works: if it recognised nothing even for Ana, the empty lists at
      // the end would mean nothing. At least 16 different things have to turn up.
      assert(read.size > 15, `of her own things Ana could read only ${[...read]}`);
      await leave(app);

      // The guest has to come first, on the page just as Ana left it, before Bruno's sign-in
      // changes it.
      const byGuest = await lookAround(app, hers, "a guest");
      await open(["myaccount"]);
      await inFront(page, "Iniciar sesión").dispatchEvent("click");
      await signIn(page, "bruno");
      await inFront(page, "Cerrar sesión").waitFor();
      const byBruno = await lookAround(app, hers, "Bruno");
      assert.deepEqual([...byGuest, ...byBruno], []);
    });
  }
});

test("a guest who signs in finds everything as it was", async (t) => {
  const { page, open } = await openPhone(t, "/home");
  // Without `checked` it finds the radio in either state; with `true` it finds only a chosen one,
  // so waiting for it is the check.
  const radio = (name: string, checked?: boolean) => page.getByRole("radio", { name, exact: true, checked });
  const field = page.getByTestId("searchScreen_searchInput").and(page.locator(":not([inert] *)"));
  const tab = (name: string) => inFront(page, name).click();
  await inFront(page, "Nueva temporada").waitFor();
  await page.waitForLoadState("networkidle"); // by then it listens for messages

  // Leaves a choice on three screens: an order in the list, a colour and size on the product above
  // it, and a word in the search. After the sign-in they are visited from the top down.
  await open(["plp/mujer-ropa-vestidos/Vestidos", "Ordenar por"]);
  await radio("Precio: Menor A Mayor").click();
  await open([`products/${sampleIds.master}`]);
  for (const name of ["Marfil", "M"]) await radio(name).click();
  await open(["shop"]);
  await open(["search"]);
  await field.fill(MARK);

  await tab("Cuenta");
  await inFront(page, "Iniciar sesión").click();
  await signIn(page);
  await inFront(page, "Cerrar sesión").waitFor();

  await tab("Categorías");
  assert.equal(await field.inputValue(), MARK);
  await tab("Inicio");
  for (const name of ["Marfil", "M"]) await radio(name, true).waitFor();
  await inFront(page, "Atrás").click();
  await inFront(page, "Ordenar por").click();
  await radio("Precio: Menor A Mayor", true).waitFor();
});
