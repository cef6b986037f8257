/*
 * Serves the shop's pictures as PNG, plus one ready-made animation read from disk. Most routes
 * only translate their path into a recipe, and `answer` settles the width, has the picture drawn
 * and sends it. A path that leads to no recipe, or a recipe that yields no picture, ends as 404.
 * Category pictures and banners take their goods from the catalogue through `goodsOf`.
 */
import { readFile } from "node:fs/promises";
import { type Context, Hono } from "hono";
import { pictureOf, type Recipe } from "../pictures/album.ts";
import { grounds, posters } from "../pictures/posters.ts";
import type { Banner, Prop } from "../pictures/types.ts";
import { type ColourId, colours } from "../store/catalogue/colours.ts";
import type { World } from "../store/types.ts";

const WIDTHS = { smallest: 16, usual: 600, largest: 1600 };
const DAY = 86_400;

/** Every picture of the shop, drawn at the width asked for with "w". */
export function pictureServer(world: World) {
  const answer = async (context: Context, recipe: Recipe | undefined) => {
    // A missing, unreadable or zero width is falsy here and becomes 600. Others are then held
    // between 16 and 1600, so 90000 is drawn at 1600.
    const asked = Math.round(Number(context.req.query("w"))) || WIDTHS.usual;
    const width = Math.min(WIDTHS.largest, Math.max(WIDTHS.smallest, asked));
    const png = recipe && (await pictureOf(recipe, width));
    if (!png) return context.notFound();
    return context.body(new Uint8Array(png), 200, {
      "content-type": "image/png",
      "cache-control": `public, max-age=${DAY}`,
    });
  };

  return new Hono()
    .get("/animated/season.gif", async (context) =>
      context.body(await readFile(`${import.meta.dirname}/../pictures/season.gif`), 200, {
        "content-type": "image/gif",
      }),
    )
    .get("/product/:drawing/:colour/:number{[1-9][0-9]?\\.png}", (context) => {
      const { drawing, colour, number } = context.req.param();
      // Object.hasOwn keeps inherited names such as "constructor" from passing as colours.
      const known = colour === "base" || Object.hasOwn(colours, colour);
      // Runs before `known` is used, hence the `?.` for an unknown colour. "base" leaves the
      // colour out.
      const prop: Prop = colour === "base" ? [drawing] : [drawing, colours[colour as ColourId]?.hex];
      return answer(
        context,
        known ? { kind: "product", prop, number: Number.parseInt(number, 10) } : undefined,
      );
    })
    .get("/category/:file{.+\\.png}", (context) => {
      // Only the foremost kind is shown; a category without goods gives undefined and so 404.
      const [prop] = goodsOf(world, named(context));
      return answer(context, prop && { kind: "category", prop });
    })
    .get("/banner/:file{.+\\.png}", (context) => {
      const banner = bannerOf(world, named(context));
      return answer(context, banner && { kind: "banner", banner });
    })
    .get("/store/:file{.+\\.png}", (context) => answer(context, { kind: "store", id: named(context) }))
    .get("/card/:file{.+\\.png}", (context) => answer(context, { kind: "card", name: named(context) }))
    .get("/swatch/:file{[0-9a-fA-F]{6}\\.png}", (context) =>
      answer(context, { kind: "swatch", hex: `#${named(context)}` }),
    );
}

const named = (context: Context) => (context.req.param("file") ?? "").replace(/\.png$/, "");

/** What a category sells, one of each kind, the foremost first. */
function goodsOf({ catalogue }: World, categoryId: string) {
  // Keyed by drawing, so the first product of a kind in catalogue order supplies the colour and
  // later ones are skipped.
  const goods = new Map<string, Prop>();
  // A Set visits members added while it is being looped over, so this loop reaches children of
  // children at any depth. A category met twice isn't added again.
  const within = new Set([categoryId]);
  for (const id of within)
    for (const child of catalogue.categories.get(id)?.children ?? []) within.add(child);
  // The names taken out here hide the `categoryId` parameter and the imported `colours` inside the
  // loop.
  for (const { categoryId, drawing, colours } of catalogue.products.values()) {
    if (within.has(categoryId) && !goods.has(drawing)) goods.set(drawing, [drawing, colours[0]?.hex]);
  }
  return [...goods.values()];
}

/** A poster by its name, or a banner made for a category: "clp-mujer" for its page, "plp-mujer" for its list. */
export function bannerOf(world: World, name: string): Banner | undefined {
  // Posters come first, so one would win over a category banner of the same name.
  if (Object.hasOwn(posters, name)) return posters[name];
  // Only the first hyphen divides: "plp-a-b" means page "plp" and id "a-b".
  const [, page, id = ""] = /^(clp|plp)-(.+)$/.exec(name) ?? [];
  const category = world.catalogue.categories.get(id);
  if (!category) return;
  // The names of the first level are in capitals.
  const title = category.name.replace(/\p{Lu}{2,}/gu, (word) => word.charAt(0) + word.slice(1).toLowerCase());
  // The ground depends only on the id, so a category keeps it between requests. The codes of "ab"
  // sum to 195; among four grounds that would pick index 3.
  const ground = grounds[[...id].reduce((sum, sign) => sum + sign.charCodeAt(0), 0) % grounds.length] ?? "";
  const props = goodsOf(world, id);
  return page === "clp"
    ? {
        shape: "wide",
        ground,
        brow: "Selección Marvosa",
        title: [title],
        call: "Ver todo",
        props: props.slice(0, 2),
      }
    : { shape: "strip", ground, title: [title], text: "Novedades de la semana", props: props.slice(0, 1) };
}
