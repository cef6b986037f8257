/*
 * Serves baskets, promotions and search suggestions as JSON over the shared world. A middleware
 * first turns the authorization header into a session and asks for a siteId, and the routes build
 * on that session. Routes on one existing basket go through `change`, which looks the basket up
 * for the session's customer, runs an action and answers with the basket or with a problem
 * document. Basket documents pass through shopperForm on their way out, which renames their
 * fields.
 */
import { type Context, Hono } from "hono";
import { createMiddleware } from "hono/factory";
import type { ContentfulStatusCode } from "hono/utils/http-status";
import { basketDocument } from "../store/documents.ts";
import type { Basket, Refusal, Session, World } from "../store/types.ts";

/**
 * Handlers read the session without testing it, since the middleware lets no request through
 * before it is set.
 */
type Env = { Variables: { session: Session } };
/**
 * Taken from the signature of merge, so that the two cannot drift apart.
 */
type MergeMode = Parameters<World["baskets"]["merge"]>[2];

const BASKETS = "/checkout/shopper-baskets/v1/organizations/:organization/baskets";
const CUSTOMERS = "/customer/shopper-customers/v1/organizations/:organization/customers";
const PROMOTIONS = "/pricing/shopper-promotions/v1/organizations/:organization/promotions";
const SUGGESTIONS = "/search/shopper-search/v1/organizations/:organization/search-suggestions";
/**
 * Types are gone at run time, so this list is what a mode from a request body is checked against.
 */
const mergeModes = ["sum_quantities", "saved_quantity", "separate_item"] satisfies MergeMode[];

/** The Shopper APIs: the newer face of the commerce platform, over the same baskets. */
export function shopperServer(world: World) {
  const app = new Hono<Env>();

  const problem = (
    c: Context,
    status: ContentfulStatusCode,
    name: string,
    title: string,
    more: Record<string, unknown> = {},
  ) => {
    const type = `${world.origin}/documentation/error/v1/errors/${name}`;
    // Fields in `more` that are undefined vanish in the JSON, so a refusal without a productId
    // simply shows none.
    return c.json({ title, type, detail: title, statusMessage: title, ...more }, status);
  };
  const refused = (c: Context, { refused: reason, message, productId, available }: Refusal) => {
    if (reason === "not-found") return problem(c, 404, "resource-not-found", message, { productId });
    if (reason === "invalid-coupon") return problem(c, 400, "invalid-coupon-code", message);
    if (reason === "bad-request") return problem(c, 400, "bad-request", message, { productId });
    // The one reason left is "not-available"; the answer then also tells how much is available.
    return problem(c, 400, "product-item-not-available", message, { productId, available });
  };
  const show = (c: Context, basket: Basket) => c.json(shopperForm(basketDocument(world, basket)) as object);

  /** Runs one change on the shopper's own basket and answers with the basket after it. */
  const change =
    (act: (basket: Basket, c: Context<Env>, body: unknown) => Refusal | undefined) =>
    async (c: Context<Env>) => {
      // The customer is taken from the session, not from the request.
      const basket = world.baskets.get(c.req.param("basket") ?? "", c.get("session").customerId);
      if (!basket) return problem(c, 404, "basket-not-found", "La bolsa no existe o es de otro cliente.");
      // A missing or unreadable body becomes undefined, which lets GET and DELETE share this path.
      // Each action that reads the body has to cope with that.
      const refusal = act(basket, c, await c.req.json().catch(() => undefined));
      // An action works on this basket object itself and returns undefined when it went through;
      // the same object is then shown.
      return refusal ? refused(c, refusal) : show(c, basket);
    };

  // Has to stand before the routes, because Hono runs handlers in the order of registration. The
  // session is tested first, so a request that lacks both session and siteId gets 401 and not 400.
  app.use(
    createMiddleware<Env>(async (c, next) => {
      const session = world.sessions.of(c.req.header("authorization"));
      if (!session) return problem(c, 401, "unauthorized", "La sesión expiró o no es válida.");
      if (!c.req.query("siteId")) return problem(c, 400, "bad-request", "Falta el parámetro siteId.");
      c.set("session", session);
      return next();
    }),
  );

  app.post(BASKETS, (c) => show(c, world.baskets.create(c.get("session").customerId)));
  app.post(`${BASKETS}/actions/merge`, async (c) => {
    const { customerId, guest, guestCustomerId } = c.get("session");
    const body = (await c.req.json().catch(() => undefined)) as
      | { productItemMergeMode?: MergeMode }
      | undefined;
    const mode = body?.productItemMergeMode ?? "sum_quantities";
    if (guest) return problem(c, 400, "bad-request", "Inicia sesión para unir tus bolsas.");
    if (!mergeModes.includes(mode)) return problem(c, 400, "bad-request", `No existe el modo ${mode}.`);
    // When the session knows no earlier guest id, merge receives the same customer twice.
    return show(c, world.baskets.merge(guestCustomerId ?? customerId, customerId, mode));
  });
  // An action that does nothing turns the shared path into a plain read, with the same lookup and
  // the same 404.
  app.get(
    `${BASKETS}/:basket`,
    change(() => undefined),
  );
  // A single item is taken like a list of one. Values are only converted here, not checked: a
  // missing quantity reaches addItems as NaN and a missing productId as "".
  app.post(
    `${BASKETS}/:basket/items`,
    change((basket, _c, body) =>
      world.baskets.addItems(
        basket,
        (Array.isArray(body) ? body : [body]).map((item) => ({
          productId: String(item?.productId ?? ""),
          quantity: Number(item?.quantity),
          bonusDiscountLineItemId: item?.bonusDiscountLineItemId,
        })),
      ),
    ),
  );
  // A body without a quantity reaches setQuantity as NaN.
  app.patch(
    `${BASKETS}/:basket/items/:item`,
    change((basket, c, body) =>
      world.baskets.setQuantity(
        basket,
        c.req.param("item") ?? "",
        Number((body as { quantity?: unknown } | undefined)?.quantity),
      ),
    ),
  );
  app.delete(
    `${BASKETS}/:basket/items/:item`,
    change((basket, c) => world.baskets.removeItem(basket, c.req.param("item") ?? "")),
  );
  app.post(
    `${BASKETS}/:basket/coupons`,
    change((basket, _c, body) =>
      world.baskets.addCoupon(basket, String((body as { code?: unknown } | undefined)?.code ?? "")),
    ),
  );
  app.delete(
    `${BASKETS}/:basket/coupons/:coupon`,
    change((basket, c) => world.baskets.removeCoupon(basket, c.req.param("coupon") ?? "")),
  );

  app.get(`${CUSTOMERS}/:customer/baskets`, (c) => {
    const { customerId } = c.get("session");
    if (c.req.param("customer") !== customerId) {
      return problem(c, 404, "customer-not-found", "El cliente no existe o no es el de la sesión.");
    }
    const baskets = world.baskets.of(customerId).map((basket) => shopperForm(basketDocument(world, basket)));
    // The platform leaves the list out when there is none.
    return c.json({ total: baskets.length, baskets: baskets.length ? baskets : undefined });
  });

  app.get(PROMOTIONS, (c) => {
    // The filter drops the empty pieces that stray commas leave: "a,,b" gives two ids.
    const ids = (c.req.query("ids") ?? "").split(",").filter(Boolean);
    if (!ids.length) return problem(c, 400, "bad-request", "Falta el parámetro ids.");
    // Unknown ids are passed over without an error, so total can be smaller than limit: three ids
    // with one unknown give limit 3 and total 2.
    const data = ids.flatMap((id) => {
      const promotion = world.catalogue.promotions.get(id);
      if (!promotion) return [];
      const { name, callout, details } = promotion;
      return [{ id, name, calloutMsg: callout, details, currency: "MXN" }];
    });
    return c.json({ data, limit: ids.length, total: data.length });
  });

  app.get(SUGGESTIONS, (c) => {
    const text = (c.req.query("q") ?? "").trim();
    // Ends up between 1 and 10: 50 becomes 10 and -3 becomes 1, while 0 or a text falls back to 5.
    const limit = Math.min(10, Math.max(1, Number(c.req.query("limit")) || 5));
    // Below three characters no search runs, and the answer carries no suggestion fields at all.
    if (text.length < 3) return c.json({ searchPhrase: text });
    const found = world.catalogue.suggest(text, limit);
    const brands = found.phrases.map((phrase) => ({ phrase, exactMatch: isSame(phrase, text) }));
    const categories = found.categories.map(({ id, name, parentId }) => ({
      id,
      name,
      parentCategoryName: (parentId && world.catalogue.categories.get(parentId)?.name) || "",
    }));
    // The price is that of the first SKU; a product without any is sent with no price field.
    const products = found.products.map(({ id, name, skus }) => ({
      productId: id,
      productName: name,
      currency: "MXN",
      price: skus[0]?.price,
    }));
    return c.json({
      searchPhrase: text,
      brandSuggestions: { suggestedPhrases: brands },
      categorySuggestions: { categories },
      productSuggestions: { products },
    });
  });

  // Stands last to catch what no route has answered. The middleware still runs before it, so an
  // unknown path without a session gets 401.
  app.all("*", (c) => problem(c, 404, "resource-not-found", `No existe ${c.req.method} ${c.req.path}.`));
  return app;
}

/**
 * Case and accents do not count, so "Zapatería" equals "zapateria"; in Spanish ñ remains a letter
 * of its own.
 */
const isSame = (one: string, other: string) => one.localeCompare(other, "es", { sensitivity: "base" }) === 0;

/** The same document with names in camel case; custom fields keep theirs, inner ones are not shown. */
function shopperForm(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(shopperForm);
  if (!value || typeof value !== "object") return value;
  // Runs at every depth: product_items becomes productItems, also within a list. Names with a
  // leading underscore have to be filtered out before the renaming, which would turn _v into V. A
  // c_ field keeps its name, but objects inside it are renamed like the rest.
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !name.startsWith("_"))
      .map(([name, inner]) => [
        name.startsWith("c_") ? name : name.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase()),
        shopperForm(inner),
      ]),
  );
}
