/*
 * Runs the whole sandbox through its request handler, without a network, and follows visitors
 * through checkout, account pages, postal codes and the password gate of other hosts. `visit`
 * builds a sandbox with one session, and its helpers send requests with that session's cookie.
 * Many tests then look into `world` directly, to see that an answer matches what was stored.
 * Checkout tests call `fill` first, since they need a bag with something in it.
 */
import { createSandbox } from "../../server.ts";
import type { Sku } from "../../store/types.ts";
import { SESSION_COOKIE } from "../sessionCookies.ts";

/**
 * A prefix rather than a whole path: "-Begin" or "-PlaceOrder" is added for checkout, and
 * "AddressServices-…" for the postal code lookup.
 */
const BEGIN = "/on/demandware.store/Zurad-eruzuza-DE-Duva/es_MX/Checkout";
const PASSWORD = "Marvosa#2027";

/** A visitor with a session of the app: `ask` fetches a page, or sends a form to it. */
function visit(email?: string) {
  // A new world for each visit keeps stock, baskets and changed passwords from leaking into other
  // tests.
  const { app, world } = createSandbox("http://localhost:4780");
  const session = email ? world.sessions.login(email, PASSWORD) : world.sessions.openGuest("guest");
  if (!session) throw new Error(`No customer ${email}`);
  // The presence of a form decides between GET and POST. Extra cookies follow the session's, so a
  // test can add the app's marks without losing the session.
  const ask = (path: string, form?: Record<string, string>, cookies = "") =>
    app.request(path, {
      method: form ? "POST" : "GET",
      body: form && new URLSearchParams(form),
      headers: { cookie: `${SESSION_COOKIE}=${session.token}; ${cookies}` },
    });
  const text = async (path: string, cookies?: string) => (await ask(path, undefined, cookies)).text();

  // Puts one unit of the first SKU in stock that meets the condition into the bag, leaving out
  // sets. It reuses the customer's basket if there is one, and `addItems` returning undefined
  // means that nothing was refused.
  const fill = (fits: (sku: Sku) => boolean) => {
    const sku = [...world.catalogue.products.values()]
      .flatMap(({ kind, skus }) => (kind === "set" ? [] : skus))
      .find((candidate) => candidate.stock > 0 && fits(candidate)) as Sku;
    const basket = world.baskets.of(session.customerId)[0] ?? world.baskets.create(session.customerId);
    expect(world.baskets.addItems(basket, [{ productId: sku.id, quantity: 1 }])).toBeUndefined();
    return { basket, sku };
  };
  return { app, world, session, ask, text, fill };
}

const home = {
  first_name: "Inés",
  last_name: "Robles",
  phone: "55 1234 5678",
  postal_code: "06700",
  state_code: "roma norte",
  address1: "Calle Orquídea",
  c_outerNumber: "12",
};
/**
 * The number passes the Luhn check with a sum of 30. Ending it in 2 instead makes 31, which is the
 * wrong number used in the cases of refused payments.
 */
const card = {
  payment: "",
  number: "4111 1111 1111 1111",
  expiration: "12/40",
  holder: "Inés Robles",
  cvv: "123",
};

test("a guest's bag becomes an order, which nobody else can open", async () => {
  const { app, world, session, ask, text, fill } = visit();
  const { basket, sku } = fill(({ price }) => price > 500);
  // `sku` is the world's live object, so the number has to be read before the order lowers it.
  const stock = sku.stock;
  // Asking for the payment step without an address leads back to the address step. Each step sent
  // after that opens the next one.
  expect(await text(`${BEGIN}-Begin?paso=pago`)).toContain("¿A dónde lo enviamos?");
  expect((await ask(`${BEGIN}-Address`, home)).headers.get("location")).toContain("paso=entrega");
  expect((await ask(`${BEGIN}-Delivery`, { method: "standard" })).headers.get("location")).toContain(
    "paso=pago",
  );

  // The guest's session brings no address for mail, so the form supplies it, and the confirmation
  // page has to repeat it.
  const pay = { ...card, email: "ines@correo.test" };
  const { next } = await (await ask(`${BEGIN}-PlaceOrder`, pay)).json();
  expect(next).toContain("confirmar");
  expect(await text(next)).toContain("ines@correo.test");
  expect(world.orders.of(session.customerId)).toHaveLength(1);
  // Placing the order uses up the basket and takes one unit from stock.
  expect(world.baskets.get(basket.id, session.customerId)).toBeUndefined();
  expect(sku.stock).toBe(stock - 1);

  // The second guest belongs to the same world, so the order does exist and the 404 comes from the
  // session not being its owner's.
  const cookie = `${SESSION_COOKIE}=${world.sessions.openGuest("other").token}`;
  expect((await app.request(next, { headers: { cookie } })).status).toBe(404);
});

// A refusal names either a general `error` or the `field` to correct; an expired date is reported
// at the number. `toMatchObject` compares only the keys given here, so answers may hold more.
test.each([
  [
    { ...card, number: "4000 0000 0000 0002" },
    { error: "Tu banco rechazó el pago. Intenta con otra tarjeta." },
  ],
  [{ ...card, number: "4111 1111 1111 1112" }, { field: "number" }],
  [
    { ...card, expiration: "01/20" },
    { field: "number", message: "La tarjeta está vencida." },
  ],
  [{ ...card, cvv: "" }, { field: "cvv" }],
  [{ ...card, payment: "bank-of-somebody-else" }, { error: "Esa forma de pago ya no está disponible." }],
])("%j is answered with %j and leaves the bag", async (form, answer) => {
  const { ask, session, fill, world } = visit("bruno@marvosa.test");
  fill(() => true);
  // Sends the id of the customer's first saved address instead of typing one, so that the payment
  // is what gets refused.
  await ask(`${BEGIN}-Address`, {
    address: world.people.all.get(session.customerId)?.addresses[0]?.address_id ?? "",
  });
  expect(await (await ask(`${BEGIN}-PlaceOrder`, form)).json()).toMatchObject(answer);
  expect(world.baskets.of(session.customerId)[0]?.lines.length).toBeGreaterThan(0);
});

test("the pages' script learns where a sent form leads, and that the session has ended", async () => {
  const { app, world, session, fill } = visit();
  fill(() => true);
  // Asking for JSON turns the redirect into an object with `next`, which a script can follow by
  // itself.
  const headers = { cookie: `${SESSION_COOKIE}=${session.token}`, accept: "application/json" };
  const send = () =>
    app.request(`${BEGIN}-Address`, { method: "POST", body: new URLSearchParams(home), headers });
  expect(await (await send()).json()).toEqual({ next: `${BEGIN}-Begin?paso=entrega` });
  // The same cookie is sent again afterwards, so the 401 is due to the expired session alone.
  world.sessions.expireAll();
  expect((await send()).status).toBe(401);
});

test("the shop's refusals appear where the app looks for them", async () => {
  const { text, fill } = visit();
  fill(() => true);
  // Blanks between tags are removed because the pattern below expects each element directly inside
  // the one before.
  const page = (await text(`${BEGIN}-Begin`)).replace(/>\s+</g, "><");
  expect(page).toMatch(
    /id="checkout-main"><div class="row"><div class="l-checkout-content col-sm-7"><div class="b-alert m-error error-message-alert"[^>]*><p>/,
  );
});

test("a changed password leads to the account page and counts from then on", async () => {
  const { world, ask } = visit("ana@marvosa.test");
  const change = (current: string, password: string) =>
    ask("/editprofileapp", { current, password, again: password });
  // Status 200 means that the form is shown again; only an accepted change redirects. A wrong
  // current password and a weak new one are tried first, and neither may block the valid change.
  expect((await change("wrong", "Nueva#2028")).status).toBe(200);
  expect((await change(PASSWORD, "weak")).status).toBe(200);
  expect((await change(PASSWORD, "Nueva#2028")).headers.get("location")).toBe("/cuenta");
  expect(world.sessions.login("ana@marvosa.test", "Nueva#2028")).toBeDefined();
});

test("names are shown as they are written, not run", async () => {
  const { world, session, text } = visit("ana@marvosa.test");
  const person = world.people.all.get(session.customerId);
  // Written straight into the world, past any check of a form, so the test covers the escaping at
  // output.
  if (person) person.firstName = "<img src=x onerror=alert(1)>";
  const page = await text("/cuenta");
  expect(page).toContain("Hola, &lt;img");
  expect(page).not.toContain("<img src=x");
});

test.each(["hideHeader=true", "SourceClient=MobileApp"])(
  "with %s a page has no header and footer",
  async (cookie) => {
    const { text } = visit();
    const frame = /<header|<footer/;
    // The page is first fetched without the cookie to prove that the frame is there; otherwise the
    // second check could pass on a page that never had one.
    expect(await text("/walletapp")).toMatch(frame);
    expect(await text("/walletapp", cookie)).not.toMatch(frame);
  },
);

// Unknown and empty codes get status 200 with `error: true`, so a form has to read the body rather
// than the status.
test.each([
  ["06000", 200, { error: false, nombreEstado: "CIUDAD DE MÉXICO", nombreMunicipio: "CUAUHTÉMOC" }],
  ["66050", 200, { nombreMunicipio: "GRAL. ESCOBEDO" }],
  ["00000", 200, { error: true }],
  ["", 200, { error: true }],
])("the postal code %p is answered with %i %j", async (code, status, answer) => {
  const { ask } = visit();
  const response = await ask(`${BEGIN}AddressServices-GetAddressByZipCode?zipCode=${code}&ajax=true`);
  expect(response.status).toBe(status);
  expect(await response.json()).toMatchObject(answer);
});

// The plain host opens without credentials, while the dev, staging and stage hosts ask for them. A
// wrong password is refused just like a missing one.
test.each([
  ["http://localhost:4780/", "", 200],
  ["http://dev.localhost:4780/", "", 401],
  ["http://staging.localhost:4780/", "storefront:wrong", 401],
  ["http://staging.localhost:4780/", "storefront:sandbox", 200],
  ["http://stage.localhost:4780/", "storefront:sandbox", 200],
])("%s opened with %p gives %i", async (url, pair, status) => {
  const { app } = createSandbox("http://localhost:4780");
  const headers: Record<string, string> = pair ? { authorization: `Basic ${btoa(pair)}` } : {};
  expect((await app.request(url, { headers })).status).toBe(status);
});
