/*
 * Checks the content server through its HTTP routes, as the app would call them. One sandbox
 * serves all the tests, and its world gives them the catalogue, the clock and the switch for
 * faults. The helpers add the access key, unwrap screen fields and verify signatures; the tests
 * use them for access, start-up, signed code, banners and texts.
 */
import { createPublicKey, verify } from "node:crypto";
import { createSandbox } from "../../server.ts";
import { contentFaults } from "./signedCode.ts";

const { app, world } = createSandbox("http://localhost:4780");

/**
 * Joins the key with "&" if the path already has a query and with "?" if not: "/remote-config"
 * becomes "/api/remote-config?key=…". The body is parsed whatever the status, so refusals must be
 * JSON too.
 */
async function ask(path: string, key = process.env.EXPO_PUBLIC_CONTENT_KEY_PRODUCTION) {
  const response = await app.request(`/api${path}${path.includes("?") ? "&" : "?"}key=${key}`);
  return { status: response.status, body: await response.json() };
}

/**
 * A field's value is itself a JSON string within the JSON body, hence the second parse.
 */
async function field(screen: string, name: string) {
  const { body } = await ask(`/remote-screen?name=${screen}&platform=ios`);
  return JSON.parse(body.config[name].value);
}

/**
 * The modulus is configured in hex, but a JWK takes it in base64url.
 */
const publicKey = createPublicKey({
  format: "jwk",
  key: {
    kty: "RSA",
    n: Buffer.from(process.env.EXPO_PUBLIC_COMPONENT_PUBLIC_KEY ?? "", "hex").toString("base64url"),
    e: "AQAB",
  },
});
type Signed = { code: string; revision: number; signature: string };
/**
 * The signature covers revision, subject length, subject and code, each on a new line. For
 * revision 3 of "Components/ActionSheet" the text begins with "3", "22" and the path. The length
 * counts bytes, not characters, and fixes where the subject ends and the code begins.
 */
const isGenuine = (subject: string, { code, revision, signature }: Signed) =>
  verify(
    "sha256",
    Buffer.from(`${revision}\n${Buffer.byteLength(subject)}\n${subject}\n${code}`),
    publicKey,
    Buffer.from(signature, "hex"),
  );

test("only the keys of the app's environments open it", async () => {
  expect(await ask("/v1/remote-categories", "another")).toMatchObject({ status: 403 });
  // Sent directly, because the helper always adds a key.
  expect((await app.request("/api/v1/remote-categories")).status).toBe(403);
  expect(await ask("/v1/remote-categories", process.env.EXPO_PUBLIC_CONTENT_KEY_STAGE)).toMatchObject({
    status: 200,
  });
});

// The app asks for all of these at once when it starts, and one refusal fails them all.
test.each([
  "/remote-config",
  "/v1_1/remote-banners?device=android",
  "/v1_1/appetizeio-banners?device=iphone",
  "/remote-content?slug=faq",
  ..."ImageSearchOverlay Localization CreditDashboard Promotions ShopCategories ShoppingCart Config Templates UpdateNotification"
    .split(" ")
    .map((name) => `/remote-screen?name=${name}&version=v1&platform=ios`),
  ..."Home/BottomContentSlot CreditPayments/CVVInfoSheet Account/DashboardsContentSlot CreditSection/Benefits/CreditBenefitsHeaderContent CreditSection/Benefits/CardListSection CreditSection/Benefits/CreditBenefitsNavigationContent PDP/ProductContentRemote Points/PointCardSection Account/CustomerServiceSection ActionSheet DesignSystem/Toast MaintenanceContainer CreditSection/CardLost"
    .split(" ")
    .map((path) => `/remote-component?path=Components/${path}&version=v1&platform=ios`),
])("the start-up gets %s", async (path) => {
  expect(await ask(path)).toMatchObject({ status: 200 });
});

test("delivered code is signed for its own place, and a change breaks the signature", async () => {
  const path = "Components/Home/BottomContentSlot";
  const { body: slot } = await ask(`/remote-component?path=${path}`);
  expect(isGenuine(path, slot)).toBe(true);
  // The same code under another path must fail, or code signed for one place could be served in
  // another.
  expect(isGenuine("Components/ActionSheet", slot)).toBe(false);

  contentFaults(world).tamperedComponents = true;
  const { body: tampered } = await ask(`/remote-component?path=${path}`);
  // Switched back before the assertion, so that a failure here doesn't leave the later signature
  // tests with altered code.
  contentFaults(world).tamperedComponents = false;
  expect(isGenuine(path, tampered)).toBe(false);
});

describe("banners", () => {
  type Banner = {
    id: string;
    location: string;
    schedules: { startDate: number; endDate: number }[];
    variants: (Signed & { url: string })[];
  };
  const load = async (path = "/v1_1/remote-banners?device=ios"): Promise<Banner[]> => (await ask(path)).body;
  // Both ends of a schedule count as shown, and one matching schedule is enough.
  const shownAt = (banners: Banner[], location: string, time: number) =>
    banners.filter(
      (banner) =>
        banner.location === location &&
        banner.schedules.some(({ startDate, endDate }) => startDate <= time && time <= endDate),
    );

  test("lead to categories that exist", async () => {
    // Takes the category id out of locations and links: "category-mujer-row-2" and a link with
    // "//plp/mujer/" both give "mujer". Other forms give undefined and are left out below.
    const places = (await load()).flatMap(({ location, variants }) => [
      ...[/^clp\/(.+?)(_000)?$/, /^category-(.+?)(-row-\d+)?$/].map((form) => form.exec(location)?.[1]),
      ...variants.map(({ url }) => /\/\/[pc]lp\/([^/]+)\//.exec(url)?.[1]),
    ]);
    const unknown = places.filter((id) => id && !world.catalogue.categories.has(id));
    // Without this minimum, patterns that no longer match anything would let the test pass with an
    // empty list.
    expect(places.filter(Boolean).length).toBeGreaterThan(30);
    expect(unknown).toEqual([]);
  });

  test("come and go with the days", async () => {
    const banners = await load();
    const now = world.clock.now().getTime();
    const today = shownAt(banners, "home", now).map(({ id }) => id);
    const later = shownAt(banners, "home", now + 3 * 86_400_000).map(({ id }) => id);
    expect(today.length).toBeGreaterThanOrEqual(8);
    // Three days on, this banner must be the only new one. Banners that have ended by then are not
    // looked at.
    expect(later.filter((id) => !today.includes(id))).toEqual(["home-codigo-marvosa10"]);
  });

  test("with code of their own are signed by their id", async () => {
    const signed = (await load()).filter(({ variants }) => variants[0]?.signature);
    // The loop below would pass on an empty list.
    expect(signed.length).toBeGreaterThan(0);
    for (const { id, variants } of signed) {
      expect(variants.every((variant) => isGenuine(`banner/${id}`, variant))).toBe(true);
    }
  });

  test("that are drafts show in a preview only", async () => {
    // The location "*" is what tells a draft here.
    const everywhere = ({ location }: Banner) => location === "*";
    expect((await load()).some(everywhere)).toBe(false);
    expect((await load("/v1_2/appetizeio-banners?published=false")).some(everywhere)).toBe(true);
  });
});

test("the questions are readable once their tags are gone", async () => {
  const { body } = await ask("/remote-content?slug=faq");
  // The tags have to go before the parse, as the text is JSON only without them. Everything from a
  // "<" to the next ">" is dropped.
  const { askedQuestions } = JSON.parse(body.code.replace(/<[^>]+>/g, ""));
  expect(askedQuestions[0].data[0]).toEqual({ q: expect.any(String), a: expect.any(String) });
});

test("a page that nobody wrote has no id", async () => {
  expect(await ask("/remote-content?slug=product-none")).toEqual({ status: 200, body: {} });
});

test("the Spanish texts say tú", async () => {
  const { resources } = await field("Localization", "Localization");
  // "Su" can also mean his or her, so it counts only before the listed nouns. "Revise su bolsa" is
  // caught, "Revisa tu bolsa" is not.
  const formal =
    /\b(usted|inténtelo|introduzca|rellene|seleccione|revise|llame|vuelva)\b|\bsu (bolsa|compra|contraseña|pedido|regalo|sesión|solicitud|tarjeta)\b|está seguro|no puede eliminar/i;
  expect(Object.entries<string>(resources.es).filter(([, text]) => formal.test(text))).toEqual([]);
});

test("every text and button has the same hotline", async () => {
  const places = ["Localization", "Config", "CreditDashboard", "MoreOptions"];
  const answers = await Promise.all(places.map((name) => ask(`/remote-screen?name=${name}&platform=ios`)));
  const content = JSON.stringify(answers.map(({ body }) => body));
  // Any run of 10 to 13 digits counts, so an unrelated number of that length, such as a time in
  // milliseconds, would fail the comparison too. So would the hotline without its "+".
  const numbers = content.match(/\+?\b\d{10,13}\b/g);
  expect(numbers?.length).toBeGreaterThan(10);
  expect(new Set(numbers)).toEqual(new Set(["+525556278672"]));
  // What the app's own texts call it.
  expect(content).not.toContain("5000 1100");
});

test("the texts that only the server has are delivered in both languages", async () => {
  const { resources } = await field("Localization", "Localization");
  const [{ benefitsNavigationList }] = await field("CreditBenefitsNavigation", "benefitsData");
  const { data: topics } = await field("Help", "helpList");
  const { versions } = await field("UpdateNotification", "configuration");
  // Gathers the keys that the delivered screens refer to, along with three fixed ones. Of the
  // benefits only the vanta tier is read, and of the versions only the first.
  const keys = [
    "update",
    "mainMenuPhoneNumber",
    "credit.secondaryCards.emptyTitle",
    ...topics.map(({ label }: { label: string }) => label),
    ...benefitsNavigationList["card-benefit-vanta"].navigationItems.map(
      ({ title }: { title: string }) => title,
    ),
    ...versions[0].releaseNotes.map(({ title }: { title: string }) => title),
  ];
  for (const language of ["es", "en"]) {
    // An empty text counts as missing, and a failure lists the keys concerned.
    expect(keys.filter((key) => !resources[language][key])).toEqual([]);
  }
});
