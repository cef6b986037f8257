/*
 * Serves the shopper's basket: creating, copying and dropping it, and changing its items and
 * coupons. Each route runs behind `withSession` and reaches an existing basket by the session's
 * customer id, so somebody else's basket is answered like one that does not exist. Most changes
 * pass through `change`, which finds the basket, lets `world.baskets` act on it and answers with
 * the basket or the refusal. The lookup and its 404 are exported for the checkout, which works on
 * the same baskets.
 */
import { type Context, Hono } from "hono";
import { basketDocument } from "../../store/documents.ts";
import type { Basket, Refusal, World } from "../../store/types.ts";
import { asText, bodyOf, fault, type ProxyEnv, refused, withSession } from "./fault.ts";

export const basketNotFound = (c: Context) =>
  fault(c, 404, "BasketNotFoundException", "La bolsa no existe o es de otro cliente.");

/** The basket of the path, when it is the shopper's own. */
export const ownBasket = (world: World, c: Context<ProxyEnv>, id = c.req.param("basket") ?? "") =>
  world.baskets.get(id, c.get("session").customerId);

export function bagService(world: World) {
  const app = new Hono<ProxyEnv>();
  app.use("*", withSession(world));

  const show = (c: Context, basket: Basket) => c.json(basketDocument(world, basket));

  /** Runs one change on the shopper's basket and answers with the basket after it. */
  const change =
    (act: (basket: Basket, c: Context<ProxyEnv>) => Promise<Refusal | undefined> | Refusal | undefined) =>
    async (c: Context<ProxyEnv>) => {
      // The basket is changed in place, so the one shown afterwards is the one handed to `act`. A
      // returned refusal becomes the answer; undefined means success.
      const basket = ownBasket(world, c);
      if (!basket) return basketNotFound(c);
      const refusal = await act(basket, c);
      return refusal ? refused(c, refusal) : show(c, basket);
    };

  app.get("/customers/:id/baskets", (c) => {
    const { customerId } = c.get("session");
    if (c.req.param("id") !== customerId) {
      return fault(c, 404, "CustomerNotFoundException", "El cliente no existe o no es el de la sesión.");
    }
    // The documents are built first, so that `total` is simply their number; there is no paging
    // here.
    const baskets = world.baskets.of(customerId).map((basket) => basketDocument(world, basket));
    return c.json({ _v: "21.2", baskets, total: baskets.length });
  });

  app.post("/baskets", (c) => show(c, world.baskets.create(c.get("session").customerId)));
  app.post("/baskets/reference", async (c) => {
    // This path has no `:basket` part, so the id comes from the body and replaces the default of
    // `ownBasket`.
    const source = ownBasket(world, c, asText((await bodyOf(c)).basket_id));
    if (!source) return basketNotFound(c);
    const copy = world.baskets.create(source.customerId);
    // Just the sku and the quantity are carried over; coupons, addresses and payments stay with
    // the source. Lines tied to a bonus discount are left out, as their id refers to an entry of
    // the source basket.
    const items = source.lines
      .filter((line) => !line.bonusDiscountLineItemId)
      .map((line) => ({ productId: line.skuId, quantity: line.quantity }));
    const refusal = world.baskets.addItems(copy, items);
    if (!refusal) return show(c, copy);
    // The copy was created before its items were tried, so a refusal has to remove it again or an
    // unwanted basket would stay behind.
    world.baskets.drop(copy);
    return refused(c, refusal);
  });
  // A change that does nothing, which reuses the lookup and the 404 of `change` for plain reading.
  app.get(
    "/baskets/:basket",
    change(() => undefined),
  );
  app.delete("/baskets/:basket", (c) => {
    const basket = ownBasket(world, c);
    if (!basket) return basketNotFound(c);
    world.baskets.drop(basket);
    return c.body(null, 204);
  });

  app.post(
    "/baskets/:basket/items",
    change(async (basket, c) => {
      // The body may be one item or a list, so both are brought into a list. Unreadable JSON
      // becomes a single item with an empty product id and the quantity NaN, which is left to
      // `addItems` to judge.
      const sent: unknown = await c.req.json().catch(() => undefined);
      const items = (Array.isArray(sent) ? sent : [sent]).map((item) => ({
        productId: String(item?.product_id ?? ""),
        quantity: Number(item?.quantity),
        bonusDiscountLineItemId: item?.bonus_discount_line_item_id as string | undefined,
      }));
      return world.baskets.addItems(basket, items);
    }),
  );
  app.patch(
    "/baskets/:basket/items/:item",
    change(async (basket, c) =>
      world.baskets.setQuantity(basket, c.req.param("item") ?? "", Number((await bodyOf(c)).quantity)),
    ),
  );
  app.delete(
    "/baskets/:basket/items/:item",
    change((basket, c) => world.baskets.removeItem(basket, c.req.param("item") ?? "")),
  );

  app.post(
    "/baskets/:basket/coupons",
    change(async (basket, c) => world.baskets.addCoupon(basket, asText((await bodyOf(c)).code))),
  );
  app.delete(
    "/baskets/:basket/coupons/:coupon",
    change((basket, c) => world.baskets.removeCoupon(basket, c.req.param("coupon") ?? "")),
  );

  app.get("/baskets/:basket/payment_methods", (c) => {
    // The basket is looked up for ownership alone; the methods do not depend on what is in it.
    if (!ownBasket(world, c)) return basketNotFound(c);
    const methods = {
      CREDIT_CARD: "Tarjeta de crédito o débito",
      MARVOSA_CARD: "Tarjeta Marvosa",
      PayPal: "PayPal",
    };
    return c.json({
      _v: "21.2",
      applicable_payment_methods: Object.entries(methods).map(([id, name]) => ({ id, name })),
    });
  });

  return app;
}
