/*
 * Walks the table of departments from the top down and fills a map of categories and a list of
 * products. `add` registers a branch, then its children, then its goods, handing brands, praise
 * and details down to those below. `stock` makes one product for each pair of name and style, and
 * makeOne draws the rest of its plan for makeProduct. One random generator serves the whole walk,
 * and ids count the products made so far, so the order of branches, goods and draws matters: a
 * change early on alters what comes after it.
 */
import { createRandom, type Random } from "../random.ts";
import type { Category, Product } from "../types.ts";
import type { Branch, Goods } from "./departments/branch.ts";
import { departments } from "./departments/index.ts";
import { makeProduct, tens } from "./product.ts";
import { slug } from "./text.ts";

const DAY = 86_400_000;

/** What a branch hands down to those below it. */
type Above = Pick<Branch, "brands" | "praise" | "details"> & { category?: Category; department: string };

/** Turns the table of departments into categories and the products on their shelves. */
export function fillShelves(origin: string, now: Date) {
  const random = createRandom(27);
  const categories = new Map<string, Category>();
  const products: Product[] = [];

  // Returns the id, which the parent keeps in `children`. A top-level branch has to bring its own
  // `id`, as there is no parent to build it from.
  function add(branch: Branch, above: Above): string {
    const parent = above.category;
    const id = branch.id ?? `${parent?.id}-${slug(branch.name)}`;
    const category: Category = {
      id,
      name: branch.name,
      ...(parent && { parentId: parent.id }),
      level: ((parent?.level ?? 0) + 1) as Category["level"],
      children: [],
      image: `${origin}/pictures/category/${id}.png?w=480`,
      showInMenu: !branch.hidden,
    };
    categories.set(id, category);
    // What the branch names itself replaces what came from above. The department is empty at the
    // top, becomes the branch's name on the second level and is kept further down.
    const here = { ...above, ...branch, category, department: parent ? above.department || branch.name : "" };
    category.children = (branch.children ?? []).map((child) => add(child, here));
    for (const goods of branch.goods ?? []) stock(goods, here);
    return id;
  }

  function stock(goods: Goods, here: Above) {
    for (const name of goods.names) {
      for (const [index, style] of goods.styles.entries()) {
        // The first product gets 1040001370. Ids stay below those of the samples, which start at
        // 1090000010, for up to 36,496 products.
        const id = String(1_040_000_000 + (products.length + 1) * 1370);
        // Spreads the styles over the price range: three get 0, 0.5 and 1, a single one 0.
        const share = goods.styles.length > 1 ? index / (goods.styles.length - 1) : 0;
        const scene = goods.scenes?.[products.length % goods.scenes.length];
        const product = makeOne(random, now, goods, here, id, `${name} ${style}`, share);
        // The scene is put in after the variants are made, so they don't name it as their colour.
        products.push(scene ? { ...product, colours: [scene] } : product);
      }
    }
  }

  const topLevel = departments.map((branch) => add(branch, { department: "" }));
  return { categories, products, topLevel };
}

function makeOne(
  random: Random,
  now: Date,
  goods: Goods,
  { brands = [], praise = [], details = {}, category, department }: Above,
  id: string,
  name: string,
  share: number,
): Product {
  const brand = random.pick(goods.brands ?? brands);
  const [from, to] = goods.price;
  // A range of 500 to 1500 with a share of 0.5 gives 1000, varied by up to 7 per cent either way,
  // which priceTag turns into 890, 990 or 1090.
  const price = priceTag(from === to ? from : (from + (to - from) * share) * (0.93 + random.next() * 0.14));
  const discount = random.chance(0.3) ? random.whole(1, 5) * 10 : 0;
  const age = random.whole(1, 400);
  // One draw decides both ends: below 0.03 all stock is 0, above 0.985 the product is a backorder
  // or preorder. So no product is both.
  const fate = random.next();
  const colours = goods.colours && some(random, goods.colours, goods.sizes ? 1 : 2);
  const showsUnits = !goods.colours && !goods.sizes && random.chance(0.06);

  const draw = () => {
    if (fate < 0.03) return 0;
    if (showsUnits) return random.whole(1, 5);
    const luck = random.next();
    return luck < 0.08 ? 0 : luck < 0.18 ? random.whole(1, 5) : random.whole(6, 60);
  };
  const specifications = Object.entries(details).map(([label, values]) => ({
    label,
    value: random.pick(values),
  }));
  const line = random.chance(0.3) ? random.pick(lines) : "";
  const model = `${slug(brand).slice(0, 2).toUpperCase()}-${random.whole(1000, 9999)}`;

  return makeProduct({
    id,
    name,
    brand,
    line,
    model,
    department: department || brand,
    categoryId: category?.id ?? "",
    drawing: goods.drawing,
    price,
    discount,
    colours,
    tint: goods.tints && random.pick(goods.tints),
    scale: goods.sizes,
    stock: draw,
    ...(fate > 0.985 && {
      state: fate > 0.992 ? "preorder" : "backorder",
      inStockDate: day(now, random.whole(12, 60)),
    }),
    pictures: random.whole(3, 5),
    ...(random.chance(0.02) && { videoId: String(random.whole(700_000_000, 899_999_999)) }),
    ...descriptions(random.pick(praise), specifications),
    specifications: [
      { group: "Características", rows: specifications },
      {
        group: "Información general",
        rows: [
          { label: "Marca", value: brand },
          { label: "Modelo", value: model },
        ],
      },
    ],
    badge: badgeFor(random, age, discount),
    promotions: promotionsFor(random, goods, brand, (price * (100 - discount)) / 100),
    showsUnits,
    rank: random.whole(1_000, 999_999),
    createdAt: day(now, -age),
  });
}

const lines = ["Esenciales", "Colección Oasis", "Serie Norte", "Edición Atelier"];

export const day = (now: Date, days: number) => new Date(now.getTime() + days * DAY).toISOString();

/** Prices that a shop would print: 140, 690, 1290, 12490. */
function priceTag(amount: number) {
  // Rounds to a step, then takes off 10: 160 becomes 140, 1320 becomes 1290 and 12400 becomes
  // 12490.
  if (amount < 100) return tens(amount);
  const step = amount < 500 ? 50 : amount < 10_000 ? 100 : 500;
  return Math.round(amount / step) * step - 10;
}

/** Neighbours in a palette, so that every product has other colours in front. */
function some<T>(random: Random, list: T[], atLeast: number): T[] {
  // Starts anywhere and wraps round: from index 3 of five, three items are those at 3, 4 and 0.
  // The list's length caps the count.
  const start = random.whole(0, list.length - 1);
  const count = Math.min(list.length, random.whole(atLeast, 4));
  return [...list.slice(start), ...list.slice(0, start)].slice(0, count);
}

export function descriptions(praise: string, rows: { label: string; value: string }[]) {
  const points = rows.map(({ label, value }) => `<li>${label}: ${value}</li>`).join("");
  // Without rows this stays empty, so that no bare list is written.
  const list = points && `<ul>${points}</ul>`;
  return { shortDescription: praise, longDescription: `<p>${praise}</p>${list}` };
}

/**
 * The first rule that fits wins, so a new product on sale says "Nuevo". If none fits, there is no
 * badge.
 */
function badgeFor(random: Random, age: number, discount: number) {
  if (age < 30) return { text: "Nuevo", colour: "#1B6E3C" };
  if (discount >= 40) return { text: "Venta especial", colour: "#A90D0F" };
  if (random.chance(0.05)) return { text: "Exclusivo en línea", colour: "#5A3E9B" };
  if (random.chance(0.05)) return { text: "Sustentable", colour: "#4F6B1E" };
}

/**
 * `price` is what remains after the discount: 5500 less 10 per cent is 4950 and misses the limit
 * of 5000.
 */
function promotionsFor(random: Random, { drawing, sizes }: Goods, brand: string, price: number) {
  const ids: string[] = [];
  if (sizes === "content" && brand === "Floriane Dusk") ids.push("regalo-fragancia");
  if (drawing === "tent") ids.push("regalo-campamento");
  if (random.chance(0.07)) ids.push("segunda-pieza");
  if (random.chance(0.04)) ids.push("venta-nocturna");
  if (price >= 5000) ids.push("meses-sin-intereses", "doble-puntos");
  return [...ids, "envio-gratis"];
}
