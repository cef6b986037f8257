/*
 * Serves four routes on a Hono app: two that find things on a picture, one feed of similar
 * products and one list of recommendations. The picture routes store nothing between calls: each
 * object they answer carries an offers address whose query holds the thing and its colour, and the
 * feed works from those two values. Feed and recommendations both rank through lookalikes, which
 * reads the catalogue of the world that was passed in. The recommendations then drop repeated
 * looks across seeds, while the feed answers the ranking as it is.
 */
import { type Context, Hono } from "hono";
import { difference, toneOfHex } from "../pictures/colours.ts";
import { readPhoto } from "../pictures/photo.ts";
import { availabilityOf, picture, pricesOf, skusOf } from "../store/catalogue/facts.ts";
import type { Colour, Product, World } from "../store/types.ts";

/** What people wear, from top to toe, and where it is on a photo of one. */
const outfit = [
  { thing: "top", drawings: /shirt|clothes|coat|dress|kimono|sari/, center: [0.5, 0.34], half: [0.24, 0.17] },
  { thing: "legs", drawings: /jeans|shorts/, center: [0.5, 0.66], half: [0.18, 0.15] },
  { thing: "feet", drawings: /shoe|boot|sandal/, center: [0.5, 0.9], half: [0.17, 0.08] },
] as const;

/**
 * Subtracting shares leaves floating-point noise, so corners are cut to three decimals; toFixed
 * gives text, hence the Number around it.
 */
const rounded = (share: number) => Number(share.toFixed(3));

/**
 * Caps a feed, a catalogue search and the number of ranks that are read from each seed's list.
 */
const MOST = 40;
const RECOMMENDED = 12;
const PICTURE = 600;

/** Finds things on a picture, and for each of them a feed of products that look like it. */
export function visualSearchServer(world: World) {
  const app = new Hono();

  // Must be registered before the routes, or Hono would not run it for them. The account is
  // checked before the signature, so a request with neither gets 400, not 403.
  app.use(async (context, next) => {
    // The feeds' addresses come out of an answer and are asked for as they are.
    if (context.req.path.endsWith("/feed")) return next();
    const { account_id = "", sig = "" } = context.req.query();
    if (!/^\d+$/.test(account_id)) return context.json({ error: "invalid account_id" }, 400);
    return /^[0-9a-f]{24}$/.test(sig) ? next() : context.json({ error: "invalid signature" }, 403);
  });

  // Turns a centre and half sizes, all shares of the picture, into two corners. The "top" has
  // centre 0.5, 0.34 and half 0.24, 0.17, which gives b0 [0.26, 0.17] and b1 [0.74, 0.51].
  // URLSearchParams escapes the "#" of a colour, which would otherwise cut the query short.
  const object = (
    thing: string,
    colour: string,
    [x, y]: readonly [number, number],
    [w, h]: readonly [number, number],
  ) => ({
    offers: `${world.origin}/visual/v1.1/feed?${new URLSearchParams({ thing, colour })}`,
    catalog: "general",
    center: [x, y],
    b0: [x - w, y - h].map(rounded),
    b1: [x + w, y + h].map(rounded),
  });

  app.post("/offers/bb", async (context) => {
    if (context.req.query("payload_type") !== "image_bin")
      return context.json({ error: "invalid payload_type" }, 400);
    // A photo that was read is a function from a point to the colour there; bytes that can't be
    // read give an empty list, not an error.
    const photo = await readPhoto(new Uint8Array(await context.req.arrayBuffer()));
    const found = photo
      ? outfit.map(({ thing, center, half }) => object(thing, photo(center), center, half))
      : [];
    return context.json({ image: found });
  });

  app.get("/offers/bb", (context) => {
    const address = context.req.query("imageUrl");
    if (!address) return context.json({ error: "missing imageUrl" }, 400);
    // An address with /pictures/product/handbag/rojo/1.png gives "handbag" and "rojo". Without a
    // match both stay undefined, and the answer holds no object.
    const [, drawing, colourId] = /\/pictures\/product\/([^/]+)\/([^/]+)\//.exec(address) ?? [];
    const shown = [...world.catalogue.products.values()].filter((product) => product.drawing === drawing);
    // A colour that no product of this drawing has becomes an empty text further on, and the feed
    // then ranks without a colour.
    const colour = shown.flatMap((product) => product.colours).find(({ id }) => id === colourId);
    const found =
      drawing && shown.length > 0 ? [object(drawing, colour?.hex ?? "", [0.5, 0.5], [0.36, 0.33])] : [];
    return context.json({ [address]: found });
  });

  app.get("/feed", (context) => {
    const { thing = "", colour = "" } = context.req.query();
    const found = lookalikes(world, thing, colour);
    return context.json({
      result: true,
      data: { currency_tla: "MXN", ads: found.map((one) => adOf(world, one)) },
    });
  });

  app.post("/personalization", async (context) => {
    const skus = await sessionSkus(context);
    if (!skus) return context.json({ error: "missing user_uuid or session_skus" }, 400);
    // Seeds that are no products drop out here, but they still count as search texts for
    // suggestionsFor.
    const seen = skus.flatMap((id) => world.catalogue.find(id)?.product ?? []);
    const like = skus.map((sku) => suggestionsFor(world, sku));
    // The best match for each seed, then the second best, and so on; in the end what everybody likes.
    const ranks = Array.from({ length: MOST }, (_, rank) => like.flatMap((list) => list[rank] ?? []));
    // Many products share a drawing: none that looks like another here, or like one that was seen.
    const lookOf = (product: Product) => picture(world, product, PICTURE);
    // Starting with the looks already seen keeps the seeds themselves out of the answer, though
    // lookalikes may return them.
    const looks = new Set(seen.map(lookOf));
    // The filter adds to looks as it goes, so order decides: the first product with a look stays
    // and later ones fall out. It runs before the cut to RECOMMENDED, so dropped products are
    // replaced by the next in line.
    const fresh = [...ranks.flat(), ...searchFor(world)].filter((product) => {
      const isNew = !looks.has(lookOf(product));
      looks.add(lookOf(product));
      return isNew;
    });
    return context.json({
      results: fresh.slice(0, RECOMMENDED).map((one) => recommendationOf(world, one)),
    });
  });

  return app;
}

async function sessionSkus(context: Context): Promise<string[] | undefined> {
  // A body that isn't JSON becomes undefined and ends in the route's 400 instead of an exception.
  const body = await context.req.json().catch(() => undefined);
  const valid = typeof body?.user_uuid === "string" && Array.isArray(body.session_skus);
  // An empty user_uuid is refused, but an empty list of seeds is accepted and leads to the plain
  // catalogue search alone.
  return valid && body.user_uuid ? body.session_skus.map(String) : undefined;
}

/**
 * A smaller apart is a nearer colour. It is 0 for all colours when none was asked for, and 1 where
 * there is no hex to compare.
 */
type Lookalike = { product: Product; colour: Colour | undefined; apart: number };

/** Fewer looks of a kind than this are followed by what stands near it. */
const ENOUGH = 8;

/** Products that can be had, the likest first, each in its nearest colour. */
function lookalikes({ catalogue }: World, thing: string, hex: string): Lookalike[] {
  // A thing is either a part of the outfit, matched by pattern, or the exact name of a drawing:
  // "feet" takes in "running-shoe", while "handbag" takes only "handbag".
  const worn = outfit.find((part) => part.thing === thing);
  const same = ({ drawing }: Product) => (worn ? worn.drawings.test(drawing) : drawing === thing);
  const all = [...catalogue.products.values()];
  const products = all.filter(canBeHad);

  // Without a valid hex all distances are equal, and as sorting is stable the catalogue's order
  // remains.
  const wanted = /^#[0-9a-f]{6}$/i.test(hex) ? toneOfHex(hex) : undefined;
  const nearest = (product: Product): Lookalike => {
    // The map makes a new array, so the sort below doesn't reorder the product's own colours.
    const colours = product.colours.map((colour) => ({
      product,
      colour,
      apart: !wanted ? 0 : colour.hex ? difference(toneOfHex(colour.hex), wanted) : 1,
    }));
    return (
      colours.sort((one, other) => one.apart - other.apart)[0] ?? { product, colour: undefined, apart: 1 }
    );
  };
  const byColour = (list: Product[]) => list.map(nearest).sort((one, other) => one.apart - other.apart);

  const kind = inOwnColours(byColour(products.filter(same)));
  // With 5 fresh looks of the kind, 3 neighbours are let in; with 8 or more, none.
  const missing = Math.max(0, ENOUGH - kind.fresh.length);
  // Taken from all products, not just those that can be had, so a kind that is sold out still
  // leads to its neighbours.
  const shelves = new Set(all.filter(same).map(({ categoryId }) => categoryId));
  const departments = new Set([...shelves].map(departmentOf));
  const isOnShelf = ({ product }: Lookalike) => Number(shelves.has(product.categoryId));
  const beside = products.filter((one) => !same(one) && departments.has(departmentOf(one.categoryId)));
  // The second sort is stable: products on the same shelf come first, and within each group the
  // nearest colour still leads.
  const nearestFirst = byColour(beside).sort((one, other) => isOnShelf(other) - isOnShelf(one));
  return [...kind.fresh, ...inOwnColours(nearestFirst).fresh.slice(0, missing), ...kind.again].slice(0, MOST);
}

/**
 * An id such as "mujer-zapatos" gives "mujer"; an id without a dash is its own department.
 */
const departmentOf = (categoryId: string) => categoryId.split("-")[0] ?? "";

/** Many products share a drawing: each shows a colour that none before it shows, or else comes again at the end. */
function inOwnColours(found: Lookalike[]) {
  // If two handbags are both nearest in "rojo", the first shows it and the second moves on to
  // another of its colours. A third that has only "rojo" goes to again.
  const shown = new Set<string>();
  const [fresh, again]: [Lookalike[], Lookalike[]] = [[], []];
  for (const one of found) {
    // The nearest colour is tried first, then the rest in the product's order. A product without
    // colours gets a look too, so only the first of its drawing is fresh.
    const looks = [one.colour, ...one.product.colours].map((colour) => ({
      colour,
      look: `${one.product.drawing} ${colour?.id}`,
    }));
    const own = looks.find(({ look }) => !shown.has(look));
    if (own) {
      shown.add(own.look);
      fresh.push({ ...one, colour: own.colour });
    } else again.push(one);
  }
  return { fresh, again };
}

/** Up to this much stands for "no price". */
const NO_PRICE = 5;
/**
 * One and the same sku must have both stock and a price.
 */
const canBeHad = ({ skus, withdrawn }: Product) =>
  !withdrawn && skus.some(({ stock, price }) => stock > 0 && price > NO_PRICE);

/**
 * The filter runs after the limit, so fewer than MOST products may come back.
 */
const searchFor = ({ catalogue }: World, query?: string) =>
  catalogue
    .search({ ...(query && { query }), refinements: {}, offset: 0, limit: MOST })
    .products.filter(canBeHad);

/** Seeds are products, and texts that were searched for. */
function suggestionsFor(world: World, seed: string): Product[] {
  const product = world.catalogue.find(seed)?.product;
  if (!product) return searchFor(world, seed);
  return lookalikes(world, product.drawing, product.colours[0]?.hex ?? "").map((one) => one.product);
}

/**
 * Commas are taken out because adOf joins the callouts with commas.
 */
const callouts = ({ catalogue }: World, product: Product) =>
  product.promotions.flatMap((id) => catalogue.promotions.get(id)?.callout.replaceAll(",", "") ?? []);

const wearers: Record<string, string> = { mujer: "Mujer", hombre: "Hombre", kids: "Niños" };

function adOf(world: World, { product, colour }: Lookalike) {
  const skus = skusOf(world, product);
  const { sales, list } = pricesOf(skus);
  const { type } = availabilityOf(skus);
  const image = picture(world, product, PICTURE, colour?.id);
  // The names cross over: price is the sale price out here, but the list price inside
  // original_data, where sale_price holds the other. Several syte_ fields are JSON text, not
  // arrays.
  return {
    id: product.id,
    brand: product.brand,
    imageUrl: image,
    price: sales.formatted,
    originalPrice: list.formatted,
    floatPrice: sales.value,
    floatOriginalPrice: list.value,
    syte_colors: JSON.stringify(product.colours.map(({ name }) => name)),
    syte_sizes: JSON.stringify(product.sizes.map(({ name }) => name)),
    original_data: {
      title: product.name,
      gender: wearers[departmentOf(product.categoryId)] ?? "Unisex",
      availability: type,
      image_link: image,
      syte_images_to_ctl: JSON.stringify([image]),
      syte_on_sale: JSON.stringify(type !== "outofstock"),
      promotion_id: callouts(world, product).join(","),
      price: list.decimalPrice,
      sale_price: sales.decimalPrice,
    },
  };
}

function recommendationOf(world: World, product: Product) {
  // Unlike in adOf, colours are a lower-case comma list and promotion_id holds ids, not callouts.
  const { sales, list, productPriceDiscount } = pricesOf(skusOf(world, product));
  return {
    original_data: {
      id: product.id,
      title: product.name,
      brand: product.brand,
      image_link: picture(world, product, PICTURE),
      price: list.decimalPrice,
      sale_price: sales.decimalPrice,
      syte_colors: product.colours.map(({ name }) => name.toLowerCase()).join(","),
      promotion_id: product.promotions.join(","),
    },
    sale_badge: productPriceDiscount > 0 ? `-${productPriceDiscount}%` : "undefined",
  };
}
