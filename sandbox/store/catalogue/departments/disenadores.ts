/*
 * Lays out the designer department as a tree in which a category stands for one fashion house
 * rather than a kind of product. Praise and details are shared from the top, while the brand is
 * given by the category, so a bag, a lipstick and a perfume can sit together under one house. The
 * palettes are read from colours.ts as the module loads, and index.ts lists the finished object
 * fifth.
 */
import { palettes } from "../colours.ts";
import type { Branch } from "./branch.ts";

/**
 * Unlike its sibling departments shown here, this one has no brands at the top, so a new house
 * added without its own brands would have none anywhere on its path. A house's name appears twice,
 * in name and as the single entry of brands, and both need changing in a rename. The id is ASCII,
 * without the ñ that name keeps. Among the categories just the first has an id, so code reading
 * children can't count on one. The perfume shows that tints and sizes may be used together on a
 * good.
 */
export const disenadores: Branch = {
  id: "disenadores",
  name: "DISEÑADORES",
  praise: [
    "Pieza numerada de la colección de la temporada, con certificado del taller.",
    "Un clásico de la casa, reinterpretado para esta temporada.",
  ],
  details: {
    Colección: ["Otoño-invierno", "Primavera-verano", "Permanente"],
    Incluye: ["Bolsa guardapolvo y certificado", "Caja de la casa"],
    "Hecho en": ["Francia", "Italia"],
  },
  children: [
    {
      // The app's search opens this category by its number.
      id: "119021",
      name: "Maison Valdrenne",
      brands: ["Maison Valdrenne"],
      goods: [
        {
          drawing: "handbag",
          names: ["Bolsa Héloïse"],
          styles: ["mini", "mediana", "grande"],
          price: [38900, 74900],
          colours: palettes.leather,
        },
        {
          drawing: "lipstick",
          names: ["Rouge Nocturne"],
          styles: ["mate", "satinado", "de edición limitada"],
          price: [990, 1490],
          colours: palettes.lips,
        },
        {
          drawing: "scent-bottle",
          names: ["Eau de parfum Opaline"],
          styles: ["ligera", "intensa"],
          price: [2890, 3490],
          tints: palettes.evening,
          sizes: "content",
        },
        {
          drawing: "sunglasses",
          names: ["Lentes Rivoli"],
          styles: ["ovalados", "polarizados"],
          price: [8900, 11900],
          colours: palettes.metal,
        },
      ],
    },
    {
      name: "Orsetti Vane",
      brands: ["Orsetti Vane"],
      goods: [
        {
          drawing: "high-heeled-shoe",
          names: ["Stiletto Aria"],
          styles: ["de charol", "de gamuza", "de satén"],
          price: [12900, 18900],
          colours: palettes.evening,
          sizes: "womensShoes",
        },
        {
          drawing: "clutch-bag",
          names: ["Clutch Notturno"],
          styles: ["de satén", "de terciopelo"],
          price: [9900, 15900],
          colours: palettes.evening,
        },
        {
          drawing: "coat",
          names: ["Abrigo Milano"],
          styles: ["recto", "entallado", "de cachemira"],
          price: [24900, 42900],
          colours: palettes.leather,
          sizes: "clothes",
        },
      ],
    },
    {
      name: "Isaura Belcourt",
      brands: ["Isaura Belcourt"],
      goods: [
        {
          drawing: "dress",
          names: ["Vestido Camelia", "Vestido Gala"],
          styles: ["de organza", "de seda", "cosido a mano"],
          price: [14900, 36900],
          colours: palettes.evening,
          sizes: "clothes",
        },
        {
          drawing: "scarf",
          names: ["Bufanda Camelia"],
          styles: ["de seda", "de cachemira"],
          price: [4900, 6900],
          colours: palettes.evening,
        },
      ],
    },
  ],
};
