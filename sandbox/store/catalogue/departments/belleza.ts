/*
 * Describes the beauty department as a tree of plain data, with no logic of its own. Brands,
 * praise and details at the top serve as defaults for the categories below, by the rule stated in
 * branch.ts, and a category that needs others states its own. Fragancias does so for praise,
 * Cuidado de la piel for praise and details, and Dr. Lumen for its brand. Goods hang only on
 * categories without children, which the catalogue test demands of each product's shelf; Cabello y
 * afeitado holds its goods directly for that reason.
 */
import { palettes } from "../colours.ts";
import type { Branch } from "./branch.ts";

/**
 * Order the styles by price, since the first takes the low end and the last the high end: a
 * cremoso lipstick starts at 190 and one de larga duración reaches 590. Names and styles are
 * combined, so two names and four styles make eight lipsticks, and each style has to read well
 * after each name. Goods with a single style give the same price twice, such as the mirror at 690.
 * Use colours where the shopper chooses one, as for lipstick, and tints where a product merely
 * shows one, as for creams. Only the perfumes come in sizes, by content.
 */
export const belleza: Branch = {
  id: "belleza",
  name: "BELLEZA",
  brands: ["Matizza", "Floriane Dusk", "Botica Serena", "Aguamielita"],
  praise: [
    "El favorito de nuestras maquillistas para todos los días.",
    "Nunca probado en animales y en empaque que se recicla completo.",
  ],
  details: {
    Certificación: ["Libre de crueldad", "Vegano"],
    "Hecho en": ["México", "Francia", "Corea del Sur"],
  },
  children: [
    {
      name: "Maquillaje",
      children: [
        {
          name: "Labios",
          goods: [
            {
              drawing: "lipstick",
              names: ["Labial", "Bálsamo con color"],
              styles: ["cremoso", "satinado", "mate", "de larga duración"],
              price: [190, 590],
              colours: palettes.lips,
            },
          ],
        },
        {
          name: "Uñas",
          goods: [
            {
              drawing: "nail-polish",
              names: ["Esmalte de uñas"],
              styles: ["clásico", "de secado rápido", "efecto gel"],
              price: [90, 240],
            },
          ],
        },
        {
          name: "Brochas y espejos",
          goods: [
            {
              drawing: "paintbrush",
              names: ["Brocha de maquillaje"],
              styles: ["para rubor", "para sombras", "para base"],
              price: [140, 390],
              tints: palettes.lips,
            },
            { drawing: "mirror", names: ["Espejo de tocador"], styles: ["dorado"], price: [690, 690] },
          ],
        },
      ],
    },
    {
      name: "Fragancias",
      praise: [
        "Abre fresco, se queda cerca y todavía se nota al día siguiente.",
        "Un aroma que cuenta una tarde completa: luz, jardín y lluvia.",
      ],
      children: [
        {
          name: "Perfumes para mujer",
          goods: [
            {
              drawing: "scent-bottle",
              names: ["Eau de toilette", "Eau de parfum"],
              styles: ["Azahar", "Bugambilia", "Noche de Jacaranda"],
              price: [790, 1890],
              tints: palettes.summer,
              sizes: "content",
            },
          ],
        },
        {
          name: "Perfumes para hombre",
          goods: [
            {
              drawing: "scent-bottle",
              names: ["Colonia"],
              styles: ["Vetiver", "Cedro y sal", "Tabaco dulce"],
              price: [690, 1690],
              tints: palettes.classic,
              sizes: "content",
            },
          ],
        },
      ],
    },
    {
      name: "Cuidado de la piel",
      praise: [
        "Fórmula vegana con ingredientes mexicanos: nopal, cacao y agave.",
        "Se absorbe en segundos y deja la piel suave todo el día.",
      ],
      details: {
        "Tipo de piel": ["Todo tipo de piel", "Seca", "Mixta a grasa", "Sensible"],
        "Libre de": ["Parabenos", "Siliconas", "Alcohol"],
        "Hecho en": ["México", "Francia", "Corea del Sur"],
      },
      children: [
        {
          name: "Cremas",
          goods: [
            {
              drawing: "jar",
              names: ["Crema facial", "Crema de noche"],
              styles: ["hidratante", "con vitamina C", "con retinol"],
              price: [290, 1290],
              tints: palettes.summer,
            },
            {
              drawing: "lotion-bottle",
              names: ["Crema corporal"],
              styles: ["de avena", "de coco", "de cacao"],
              price: [140, 390],
              tints: palettes.lips,
            },
          ],
        },
        {
          name: "Jabones y baño",
          goods: [
            {
              drawing: "soap",
              names: ["Jabón artesanal"],
              styles: ["de glicerina", "hidratante", "exfoliante"],
              price: [60, 160],
              tints: palettes.summer,
            },
            {
              drawing: "bubbles",
              names: ["Burbujas para tina"],
              styles: ["de algodón de azúcar"],
              price: [190, 190],
            },
            { drawing: "sponge", names: ["Esponja de baño"], styles: ["natural"], price: [80, 80] },
          ],
        },
        {
          // A dot in an id is legal in the shop, and the content server writes it in another way.
          id: "belleza-dr.lumen",
          name: "Dr. Lumen",
          brands: ["Dr. Lumen"],
          goods: [
            {
              drawing: "dropper-bottle",
              names: ["Sérum"],
              styles: ["de niacinamida", "de ácido hialurónico", "de péptidos"],
              price: [490, 1190],
              tints: palettes.summer,
            },
          ],
        },
      ],
    },
    {
      name: "Cabello y afeitado",
      goods: [
        {
          drawing: "hair-pick",
          names: ["Peine"],
          styles: ["para rizos", "antiestático"],
          price: [60, 190],
          colours: palettes.everyday,
        },
        { drawing: "razor", names: ["Rastrillo"], styles: ["clásico", "de precisión"], price: [90, 240] },
        {
          drawing: "toothbrush",
          names: ["Cepillo dental"],
          styles: ["suave", "de cerdas finas"],
          price: [30, 90],
          colours: palettes.kids,
        },
      ],
    },
  ],
};
