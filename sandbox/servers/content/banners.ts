/*
 * Builds the list of banners that the app gets from the content server. Plans are written by
 * location, each with a picture or a piece of code; they are then flattened, filtered by state and
 * turned into entries with dates, a link and one variant. Pictures are given as addresses with
 * their size, code as a signed module. The plans are made anew on each call, because links and
 * names come from the world.
 */
import { HEIGHTS } from "../../pictures/banners.ts";
import type { World } from "../../store/types.ts";
import { bannerOf } from "../pictures.ts";
import { benefits } from "./benefits.ts";
import { articleCode, productsRowCode, shortcutsCode } from "./components.ts";
import type { Day } from "./screens.ts";
import { signedCode } from "./signedCode.ts";

/**
 * One banner as it is written down below; `remoteBanners` fills in what is left out and adds the
 * location and the slot.
 */
type Plan = {
  /** Unique: also the banner's id. */
  name: string;
  /**
   * A name known to `bannerOf`. Several plans may share one, as "home-4" does.
   */
  picture?: string;
  /**
   * Source of a module to show. A plan without it gets an empty module.
   */
  code?: string;
  /**
   * Where a tap leads; left out, it becomes an empty string.
   */
  url?: string;
  /** Days since the sandbox's first. */
  from?: number;
  /**
   * Counted like `from`. Left out, the two are -30 and 365. On the home page one voucher ends on
   * day 2, when the next begins.
   */
  until?: number;
  /** Only a preview shows what isn't published. */
  state?: "draft" | "archived";
};

/**
 * Ends in one slash because the paths added to it begin with another, which together make the
 * usual "://".
 */
const APP = "com.qzv.plenora:/";

/** How the name of a banner begins that stands in place of its list's subcategories. */
const HIDES_SUBCATEGORIES = "plp-ov";

/**
 * Ids of categories, in the order of the shortcuts on the home page.
 */
const MENU = ["mujer", "hombre", "calzado", "belleza", "hogar", "electronica", "deportes", "kids"];

/** By location, in the order of their slots. */
function plans(world: World): Record<string, Plan[]> {
  // The name is part of the path, so it is encoded: a space becomes "%20". A category that the
  // catalogue doesn't know goes by its id.
  const list = (id: string) =>
    `${APP}/plp/${id}/${encodeURIComponent(world.catalogue.categories.get(id)?.name ?? id)}`;
  // Leads to the category's own list, where `header` leads to its first child.
  const category = (id: string): Plan => ({ name: `clp-${id}`, picture: `clp-${id}`, url: list(id) });
  /** Above a category's list: leads to the first one within it. */
  const header = (id: string, name = `plp-${id}`): Plan => ({
    name,
    picture: `plp-${id}`,
    url: list(world.catalogue.categories.get(id)?.children[0] ?? id),
  });

  // A key is the location, and the place in its array becomes the slot, so moving a line moves the
  // banner.
  return {
    home: [
      { name: "home-nueva-temporada", picture: "home-1", url: list("mujer") },
      { name: "home-departamentos", code: shortcutsCode(MENU.map((id) => shortcut(world, id, list(id)))) },
      { name: "home-rebajas", picture: "home-4", url: list("disenadores") },
      {
        name: "home-vestidos-de-fiesta",
        picture: "home-3",
        url: list("mujer-ropa-vestidos-vestidos-de-noche"),
      },
      { name: "home-estrena", picture: "voucher-estrena500", url: `${APP}/bag`, from: -20, until: 2 },
      { name: "home-codigo-marvosa10", picture: "voucher-marvosa10", url: `${APP}/bag`, from: 2, until: 5 },
      { name: "home-audio", picture: "home-5", url: list("electronica-audio") },
      { name: "home-vistos", code: productsRowCode({ component: "RecentlyViewedProducts" }) },
      { name: "home-espacios", picture: "home-2", url: `${APP}/clp/hogar/Hogar` },
      { name: "home-tarjeta", picture: "credit-promo-3", url: `${APP}/credit/resume` },
      { name: "home-tenis", picture: "home-6", url: list("calzado-tenis") },
      { name: "home-recomendados", code: productsRowCode({ component: "RecommendationsCarousel" }) },
      { name: "home-labios", picture: "home-7", url: list("belleza-maquillaje-labios") },
      { name: "home-relojes", picture: "home-8", url: list("relojes") },
    ],
    "clp/hogar": ["hogar-muebles-salas", "hogar-decoracion", "hogar-cocina", "hogar"].map(category),
    "clp/disenadores": ["119021", "disenadores-orsetti-vane", "disenadores-isaura-belcourt"].map(category),
    "clp/mujer_000": ["mujer-ropa-vestidos", "mujer-bolsas", "mujer-ropa-abrigos-y-sacos", "mujer"].map(
      category,
    ),

    "category-mujer-ropa": [header("mujer-ropa")],
    "category-mujer-ropa-row-3": [{ ...category("mujer-bolsas"), name: "row-mujer-bolsas" }],
    "category-mujer-ropa-row-8": [
      { name: "row-puntos-dobles", picture: "credit-promo-2", url: `${APP}/credit/resume` },
    ],
    "category-mujer-bolsas": [header("mujer-bolsas")],
    "category-hombre-ropa": [header("hombre-ropa")],
    "category-calzado-tenis": [header("calzado-tenis")],
    "category-belleza-fragancias": [header("belleza-fragancias", `${HIDES_SUBCATEGORIES}-fragancias`)],
    "template-maison-valdrenne": [
      { name: "template-maison-valdrenne", picture: "plp-119021", url: list("119021") },
    ],

    plp: [{ name: "plp-rebajas", picture: "home-4", url: list("disenadores") }],
    pdp: [
      { name: "pdp-envio", picture: "pdp", url: `${APP}/content/shipping` },
      {
        name: "pdp-parecidos",
        code: productsRowCode({ component: "RecommendationsCarousel", props: { type: "pdp" } }),
      },
    ],
    favorites: [{ name: "favorites", picture: "favorites", url: list("mujer-bolsas") }],
    "image-search": [{ name: "image-search", picture: "image-search" }],

    "credit-promo": [
      {
        name: "credit-18-meses",
        picture: "credit-promo-1",
        url: `${APP}/link?url=${world.origin}/promociones-bancarias.html`,
      },
      { name: "credit-puntos-dobles", picture: "credit-promo-2", url: list("calzado") },
      { name: "credit-solicita", picture: "credit-promo-3", url: `${world.origin}/issuer/request-card` },
    ],
    "credit-card-point": [{ name: "credit-points", picture: "credit-points", url: list("mujer") }],
    ...Object.fromEntries(
      benefits.map(({ bannerLocation, es, sections }) => [
        bannerLocation,
        [{ name: bannerLocation, code: articleCode({ title: es, sections, scrolls: false }) }],
      ]),
    ),

    "*": [
      { name: "aviso-de-inventario", picture: "home-4", state: "draft" },
      { name: "aviso-de-aniversario", picture: "home-4", state: "archived" },
    ],
  };
}

/**
 * Puts the name in sentence case, whatever it was: "BOLSAS" becomes "Bolsas". Capitals after the
 * first letter are lost.
 */
const shortcut = ({ catalogue, origin }: World, id: string, url: string) => {
  const name = catalogue.categories.get(id)?.name ?? id;
  return {
    name: name.charAt(0) + name.slice(1).toLowerCase(),
    image: `${origin}/pictures/category/${id}.png?w=216`,
    url,
  };
};

/**
 * In pixels. It goes both into the address and into the size, which have to agree.
 */
const WIDTH = 1080;

/** With its size, so that the app can keep its place free. */
function pictureNamed(world: World, name?: string) {
  // No name, or one that isn't found, gives an empty image and no size at all.
  const banner = name && bannerOf(world, name);
  if (!banner) return { image: "" };
  return {
    image: `${world.origin}/pictures/banner/${name}.png?w=${WIDTH}`,
    imageWidth: WIDTH,
    imageHeight: Math.round((WIDTH * HEIGHTS[banner.shape]) / 100),
  };
}

/** What a screen reader says in place of the picture. */
const spokenName = (world: World, picture = "") => bannerOf(world, picture)?.title.join(" ");

/**
 * A module that does nothing, so that a variant has `code` even when its banner is only a picture.
 */
const NO_CODE = 'define([],function(){"use strict";});';

/**
 * Each flag lets in one state, and neither implies the other.
 */
export type Preview = { drafts?: boolean; archived?: boolean };

/**
 * Slots are given before the filter and `order` after it, so a hidden plan leaves a gap in the
 * slots but none in the order. Dates aren't compared here: a banner whose time is over is still
 * listed, with its schedule. The name is normally the title in words, but one that hides
 * subcategories keeps its own, as its beginning carries the meaning.
 */
export function remoteBanners(world: World, day: Day, { drafts, archived }: Preview = {}) {
  // Without a state a plan is always shown. A draft needs `drafts`, anything else `archived`; a
  // flag left out counts as no.
  const shown = ({ state }: Plan) => !state || (state === "draft" ? drafts : archived);
  return Object.entries(plans(world))
    .flatMap(([location, plans]) => plans.map((plan, slot) => ({ location, slot, ...plan })))
    .filter(shown)
    .map(({ name, location, slot, picture, code, url = "", from = -30, until = 365 }, order) => ({
      id: name,
      name: name.startsWith(HIDES_SUBCATEGORIES) ? name : (spokenName(world, picture) ?? name),
      location,
      order,
      updatedAt: day(from),
      schedules: [{ startDate: day(from), endDate: day(until), slot }],
      variants: [
        {
          ...pictureNamed(world, picture),
          video: "",
          url,
          addBottomMargin: false,
          ...(code ? signedCode(world, `banner/${name}`, code) : { code: NO_CODE }),
        },
      ],
    }));
}
