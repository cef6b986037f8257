/*
 * Makes fixed products under ids from sampleIds, so that a special case can be looked up at a
 * known id. Each goes through the local `make`, which fills in shared fields and hands the plan to
 * makeProduct. Where a plan isn't enough, the finished product is changed afterwards: dress and
 * handbag get other prices per variant, set and bundle another `kind`. The plans hold no random
 * values, and `now` goes only into dates. The set names its members by id, so those products have
 * to be in the same catalogue.
 */
import type { Colour, Product } from "../types.ts";
import { colours, palettes } from "./colours.ts";
import { makeProduct, type Plan } from "./product.ts";
import { sampleIds } from "./sampleIds.ts";
import { day, descriptions } from "./shelves.ts";

/**
 * Takes no notice of colour or size: each call gives 40. It serves the plans whose stock isn't the
 * point.
 */
const plenty = () => 40;

/**
 * Ranks from 10 to 180 lie below the 1,000 at which shelves.ts starts to draw its own, so these
 * products lead a list sorted by rank. Those with 400,000 or more land among the shelves'
 * products.
 */
export function sampleProducts(now: Date): Product[] {
  // The plan is spread last, so that what it names replaces a default. Its type leaves out `id`,
  // which comes from sampleIds. The model ends in the last four digits of the id: 1090000010 gives
  // MV-0010. With no rows, `descriptions` writes the praise without a list.
  const make = (id: keyof typeof sampleIds, plan: Omit<Plan, "id">, praise: string) =>
    makeProduct({
      id: sampleIds[id],
      createdAt: day(now, -90),
      model: `MV-${sampleIds[id].slice(-4)}`,
      ...descriptions(praise, []),
      specifications: [{ group: "Información general", rows: [{ label: "Marca", value: plan.brand }] }],
      ...plan,
    });

  // Kept in a constant because its variants get their prices after makeProduct has built them. The
  // clothes scale has no `step`, so sizes don't differ in price by themselves.
  const dress = make(
    "master",
    {
      name: "Vestido midi Alborada",
      brand: "Lirio Alto",
      line: "Colección Oasis",
      department: "Ropa",
      categoryId: "mujer-ropa-vestidos-vestidos-casuales",
      drawing: "dress",
      price: 1290,
      colours: [colours.coral, colours.marino, colours.marfil],
      scale: "clothes",
      // Goes by size alone: G is out in all three colours, XG is down to 2, and XCH, CH and M have
      // 24.
      stock: (size) => (size === "G" ? 0 : size === "XG" ? 2 : 24),
      badge: { text: "Más vendido", colour: "#8A5A00" },
      rank: 10,
    },
    "El vestido de las fotos en el jardín: ligero, con bolsas y una falda que gira.",
  );
  // Changes the variants in place, which has to happen before the search builds its index. XG
  // sells at 1192, 80 per cent of its own list price of 1490. The others sell at 1032, 80 per cent
  // of the planned 1290, and keep the list price they were made with.
  for (const sku of dress.skus) {
    Object.assign(sku, sku.size === "XG" ? { listPrice: 1490, price: 1192 } : { price: 1032 });
  }

  const handbag = make(
    "colourOnly",
    {
      name: "Bolsa de mano Siena",
      brand: "Calixa",
      department: "Bolsas",
      categoryId: "mujer-bolsas-bolsas-de-mano",
      drawing: "handbag",
      price: 1890,
      colours: [colours.camel, colours.negro, colours.vino, colours["verde-botella"]],
      stock: plenty,
      rank: 20,
    },
    "Piel suave, asa corta y espacio justo para lo que sí usas.",
  );
  // Reduces one colour, to about half of the planned 1890. The search goes by the lowest price
  // among the variants, so the whole handbag falls into the band 500-1000.
  for (const sku of handbag.skus) {
    if (sku.colour === "verde-botella") sku.price = 949;
  }

  // Set and bundle are spread into new objects, so that the fields after the spread win. The set's
  // price of 0 doesn't hide it: the search takes the lowest price of its members, here the fan's
  // 490 against 949 and 1032. The lipstick takes the entries 12 to 29 of `colours`, which makes
  // the 18 that its text promises; a shorter or reordered table would change them.
  return [
    dress,
    handbag,
    make(
      "oneVariant",
      {
        name: "Reloj Meridiano 38",
        brand: "Horvane",
        department: "Relojes para hombre",
        categoryId: "relojes-relojes-para-hombre",
        drawing: "watch",
        price: 3490,
        colours: [colours.marino],
        stock: plenty,
        rank: 30,
      },
      "Carátula limpia, correa de piel y cuerda para 42 horas.",
    ),
    make(
      "plain",
      {
        name: "Abanico de sándalo",
        brand: "Velmira",
        department: "Accesorios",
        categoryId: "mujer-accesorios-paraguas-y-abanicos",
        drawing: "folding-hand-fan",
        price: 490,
        stock: plenty,
        rank: 400_000,
      },
      "Calado a mano, con un aroma que dura años.",
    ),
    make(
      "soldOut",
      {
        name: "Carrusel musical",
        brand: "Tololo",
        department: "Juguetes",
        categoryId: "kids-juguetes-peluches-y-munecas",
        drawing: "carousel-horse",
        price: 990,
        // Sold out in full, yet still listed: the search drops products for being withdrawn or
        // free, not for their stock.
        stock: () => 0,
        rank: 50,
      },
      "Gira despacio al ritmo de seis canciones de cuna.",
    ),
    make(
      "preorder",
      {
        name: "Consola Halcyra Nova",
        brand: "Halcyra",
        department: "Videojuegos",
        categoryId: "electronica-videojuegos",
        drawing: "video-game",
        price: 12490,
        stock: plenty,
        state: "preorder",
        inStockDate: day(now, 30),
        badge: { text: "Preventa", colour: "#0B5CAD" },
        promotions: ["meses-sin-intereses", "envio-gratis"],
        rank: 60,
      },
      "La nueva generación llega el próximo mes. Aparta la tuya.",
    ),
    make(
      "backorder",
      {
        name: "Sofá Ocaso a la medida",
        brand: "Nidalia",
        department: "Muebles",
        categoryId: "hogar-muebles-salas",
        drawing: "couch-and-lamp",
        price: 18990,
        discount: 10,
        // The plan states the backorder itself; it isn't worked out from a stock of 0.
        stock: () => 8,
        state: "backorder",
        inStockDate: day(now, 45),
        promotions: ["meses-sin-intereses", "envio-gratis"],
        rank: 70,
      },
      "Se fabrica cuando lo pides: tú eliges la tela y nosotros el resto.",
    ),
    make(
      "threeLeft",
      {
        name: "Cámara instantánea Retro",
        brand: "Auriox",
        department: "Fotografía",
        categoryId: "electronica-fotografia",
        drawing: "camera-with-flash",
        price: 2490,
        // The low stock doesn't set `showsUnits`; the plan has to name both.
        stock: () => 3,
        showsUnits: true,
        rank: 80,
      },
      "Dispara, sacude y regala la foto en el momento.",
    ),
    {
      ...make(
        "set",
        {
          name: "Look para boda de día",
          brand: "Lirio Alto",
          department: "Ropa",
          categoryId: "mujer-ropa-vestidos-vestidos-de-noche",
          drawing: "shopping-bags",
          price: 0,
          stock: plenty,
          rank: 90,
        },
        "Vestido, bolsa y abanico elegidos por nuestras estilistas.",
      ),
      kind: "set",
      skus: [],
      members: [sampleIds.plain, sampleIds.master, sampleIds.colourOnly],
    },
    make(
      "manyPictures",
      {
        name: "Tenis Vuelo 3",
        brand: "Zancadia",
        department: "Tenis",
        categoryId: "calzado-tenis-tenis-para-mujer",
        drawing: "running-shoe",
        price: 2190,
        discount: 30,
        colours: palettes.sport.slice(0, 3),
        scale: "womensShoes",
        stock: plenty,
        pictures: 15,
        videoId: "824804225",
        rank: 100,
      },
      "Espuma que devuelve energía en cada paso. Míralos desde todos los ángulos.",
    ),
    make(
      "hiddenPrice",
      {
        name: "Bolsas de regalo",
        brand: "Casa Marvosa",
        department: "Regalos y flores",
        categoryId: "casamarvosa-regalos-y-flores",
        drawing: "shopping-bags",
        price: 5,
        stock: plenty,
        rank: 500_000,
      },
      "Pídelas en caja al recoger tu compra.",
    ),
    make(
      "manyColours",
      {
        name: "Labial Arcoíris",
        brand: "Matizza",
        department: "Maquillaje",
        categoryId: "belleza-maquillaje-labios",
        drawing: "lipstick",
        price: 290,
        colours: (Object.values(colours) as Colour[]).slice(12, 30),
        stock: plenty,
        rank: 120,
      },
      "Dieciocho tonos, del clásico al más atrevido.",
    ),
    make(
      "withGift",
      {
        name: "Eau de parfum Bruma",
        brand: "Floriane Dusk",
        department: "Fragancias",
        categoryId: "belleza-fragancias-perfumes-para-mujer",
        drawing: "scent-bottle",
        price: 1490,
        tint: colours.lila,
        stock: plenty,
        promotions: ["regalo-fragancia"],
        rank: 130,
      },
      "Violeta, sal marina y madera clara.",
    ),
    // A gift that isn't sold costs nothing, which also keeps it out of every list.
    make(
      "giftOnly",
      {
        name: "Neceser de viaje",
        brand: "Floriane Dusk",
        department: "Fragancias",
        categoryId: "belleza-fragancias-perfumes-para-mujer",
        drawing: "clutch-bag",
        price: 0,
        stock: plenty,
      },
      "Regalo en la compra de tu fragancia.",
    ),
    make(
      "giftWithSizes",
      {
        name: "Playera de aniversario",
        brand: "Casa Marvosa",
        department: "Regalos y flores",
        categoryId: "casamarvosa-regalos-y-flores",
        drawing: "t-shirt",
        price: 0,
        scale: "clothes",
        // XCH is gone and the other four sizes have 30. The price of 0 keeps this gift out of the
        // search too.
        stock: (size) => (size === "XCH" ? 0 : 30),
      },
      "Regalo de la casa por nuestros 80 años.",
    ),
    make(
      "giftAlsoSold",
      {
        name: "Vela de viaje",
        brand: "Ocote & Lino",
        department: "Decoración",
        categoryId: "hogar-decoracion-velas-y-aromas",
        drawing: "candle",
        price: 190,
        stock: plenty,
        rank: 600_000,
      },
      "Cera de soya que cabe en la maleta.",
    ),
    {
      ...make(
        "bundle",
        {
          name: "Kit de costura completo",
          brand: "Casa Marvosa",
          department: "Costura y tejido",
          categoryId: "casamarvosa-costura-y-tejido",
          drawing: "toolbox",
          price: 490,
          stock: plenty,
          rank: 170,
        },
        "Hilos, agujas, tijeras y cinta en un solo estuche.",
      ),
      kind: "bundle",
    },
    make(
      "onlyHit",
      {
        name: "Telescopio Órbita 90",
        brand: "Kelvanix",
        department: "Fotografía",
        categoryId: "electronica-fotografia",
        drawing: "telescope",
        price: 4990,
        stock: plenty,
        rank: 180,
      },
      "Los anillos de Saturno desde la azotea.",
    ),
    make(
      "withdrawn",
      {
        name: "Radio de bulbos",
        brand: "Ondular",
        department: "Audio",
        categoryId: "electronica-audio-bocinas-y-radios",
        drawing: "radio",
        price: 1890,
        stock: plenty,
        withdrawn: true,
      },
      "Una edición que ya no fabricamos.",
    ),
  ];
}
