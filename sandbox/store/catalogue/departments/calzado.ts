/*
 * Describes the shoe department as plain data in three levels: the department, its groups, and the
 * shelves that hold goods. Brands, praise and details are stated once at the top and no category
 * below replaces them, so an edit there concerns all the shoes. Each entry of goods offers a
 * choice of colours and names a size scale, womensShoes or mensShoes, which has to fit the shelf
 * it stands on. The same drawing may serve several shelves, as running-shoe does for women and men
 * with different names and palettes.
 */
import { palettes } from "../colours.ts";
import type { Branch } from "./branch.ts";

/**
 * The catalogue test searches this id for Negro and Rojo between 1000 and 2000 pesos, so renaming
 * it, or changing palettes and prices widely, can break that test. Styles run from the cheapest to
 * the dearest: heels de punta start at 690 and those de charol reach 2290. Each name is combined
 * with each style, so the dress shoes' three names and three styles make nine kinds, and a new
 * style has to agree with all the names beside it, as lisos does with Zapatos.
 */
export const calzado: Branch = {
  id: "calzado",
  name: "CALZADO",
  brands: ["Andariega Sur", "Pasolino", "Zancadia", "Tacumel", "Suela Brava"],
  praise: [
    "Plantilla acolchada y horma cómoda desde el primer paso.",
    "Hecho en León, con costuras que aguantan temporada tras temporada.",
    "Ligero, flexible y listo para caminar toda la ciudad.",
  ],
  details: {
    Plantilla: ["Acolchada", "De memoria", "Removible"],
    Suela: ["Hule antiderrapante", "Cuero", "EVA ligera"],
    "Hecho en": ["León, Guanajuato", "España"],
  },
  children: [
    {
      name: "Zapatos de mujer",
      children: [
        {
          name: "Zapatillas",
          goods: [
            {
              drawing: "high-heeled-shoe",
              names: ["Zapatillas de tacón", "Stilettos"],
              styles: ["de punta", "de gamuza", "de piel", "de charol"],
              price: [690, 2290],
              colours: palettes.evening,
              sizes: "womensShoes",
            },
          ],
        },
        {
          name: "Sandalias",
          goods: [
            {
              drawing: "womans-sandal",
              names: ["Sandalias de tacón"],
              styles: ["destalonadas", "de punta abierta", "de piel"],
              price: [590, 1490],
              colours: palettes.leather,
              sizes: "womensShoes",
            },
            {
              drawing: "thong-sandal",
              names: ["Sandalias de playa"],
              styles: ["lisas", "acolchadas"],
              price: [190, 390],
              colours: palettes.summer,
              sizes: "womensShoes",
            },
          ],
        },
        {
          name: "Flats",
          goods: [
            {
              drawing: "flat-shoe",
              names: ["Flats", "Balerinas"],
              styles: ["de punta", "plegables", "de piel"],
              price: [490, 1290],
              colours: palettes.everyday,
              sizes: "womensShoes",
            },
          ],
        },
        {
          name: "Botas",
          goods: [
            {
              drawing: "womans-boot",
              names: ["Botines", "Botas cortas"],
              styles: ["con cierre", "de gamuza", "de piel"],
              price: [990, 2990],
              colours: palettes.leather,
              sizes: "womensShoes",
            },
          ],
        },
      ],
    },
    {
      name: "Zapatos de hombre",
      children: [
        {
          name: "Zapatos de vestir",
          goods: [
            {
              drawing: "mans-shoe",
              names: ["Zapatos oxford", "Zapatos derby", "Zapatos de agujetas"],
              styles: ["lisos", "con suela de cuero", "de piel de becerro"],
              price: [990, 3290],
              colours: palettes.leather,
              sizes: "mensShoes",
            },
          ],
        },
        {
          name: "Botas y borceguíes",
          goods: [
            {
              drawing: "hiking-boot",
              names: ["Botas de campo", "Borceguíes"],
              styles: ["con agujetas", "impermeables"],
              price: [1290, 2890],
              colours: palettes.leather,
              sizes: "mensShoes",
            },
          ],
        },
      ],
    },
    {
      name: "Tenis",
      children: [
        {
          name: "Tenis para mujer",
          goods: [
            {
              drawing: "running-shoe",
              names: ["Tenis urbanos", "Tenis para correr"],
              styles: ["ligeros", "acolchados", "de malla"],
              price: [890, 2290],
              colours: palettes.everyday,
              sizes: "womensShoes",
            },
          ],
        },
        {
          name: "Tenis para hombre",
          goods: [
            {
              drawing: "running-shoe",
              names: ["Tenis casuales", "Tenis de entrenamiento"],
              styles: ["clásicos", "con amortiguación", "de piel"],
              price: [890, 2490],
              colours: palettes.sport,
              sizes: "mensShoes",
            },
          ],
        },
      ],
    },
  ],
};
