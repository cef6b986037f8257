/*
 * Holds the house-brand department as one plain object: a tree of categories whose goods carry a
 * drawing key, names, styles and a low-to-high price pair. Its one run-time dependency is the
 * shared palettes, read while the module loads, so colours.ts has to be evaluated first. index.ts
 * then puts the object at the end of the departments list. A palette edited in colours.ts reaches
 * the goods that refer to it without a change here.
 */
import { palettes } from "../colours.ts";
import type { Branch } from "./branch.ts";

/**
 * Two categories need care when walking this tree. "Venta a colaboradores" carries hidden: true,
 * which is plain data: the entry and its goods remain in children, so a reader has to test the
 * flag itself. "Hilos, estambres & más" has a name but neither goods nor children, so both must be
 * treated as optional. A good with a single style repeats its price to keep the pair's shape, as
 * in [60, 60] for the tulip.
 */
export const casamarvosa: Branch = {
  id: "casamarvosa",
  name: "CASA MARVOSA",
  brands: ["Casa Marvosa"],
  praise: [
    "Nuestra marca: diseño propio, precio justo y garantía de la casa.",
    "Una selección de la casa para regalar bien sin pensarlo tanto.",
  ],
  details: {
    Garantía: ["Satisfacción Marvosa: te devolvemos tu dinero"],
    "Hecho en": ["México"],
  },
  children: [
    {
      name: "Viaje",
      goods: [
        {
          drawing: "luggage",
          names: ["Maleta rígida"],
          styles: ["de cabina", "mediana", "grande"],
          price: [1490, 3490],
          colours: palettes.classic,
        },
      ],
    },
    {
      name: "Regalos y flores",
      goods: [
        {
          drawing: "bouquet",
          names: ["Ramo de flores"],
          styles: ["de temporada", "de lujo"],
          price: [490, 1290],
        },
        {
          drawing: "tulip",
          names: ["Tulipán"],
          styles: ["de temporada"],
          price: [60, 60],
          colours: palettes.lips,
        },
        { drawing: "basket", names: ["Canasta para regalo"], styles: ["chica", "grande"], price: [190, 490] },
        { drawing: "wrapped-gift", names: ["Tarjeta de regalo"], styles: ["en caja"], price: [500, 500] },
      ],
    },
    {
      name: "Papelería",
      goods: [
        {
          drawing: "fountain-pen",
          names: ["Pluma fuente"],
          styles: ["clásica", "lacada"],
          price: [290, 1290],
          colours: palettes.classic,
        },
        {
          drawing: "notebook-with-decorative-cover",
          names: ["Libreta"],
          styles: ["de bolsillo", "ilustrada"],
          price: [90, 240],
          tints: palettes.everyday,
        },
      ],
    },
    {
      name: "Costura y tejido",
      goods: [
        {
          drawing: "yarn",
          names: ["Estambre"],
          styles: ["de algodón", "de lana"],
          price: [60, 190],
          colours: palettes.everyday,
        },
        {
          drawing: "thread",
          names: ["Hilo"],
          styles: ["de costura"],
          price: [30, 30],
          colours: palettes.everyday,
        },
      ],
    },
    {
      name: "Venta a colaboradores",
      hidden: true,
      goods: [{ drawing: "mate", names: ["Mate"], styles: ["de aniversario"], price: [190, 190] }],
    },
    { name: "Hilos, estambres & más" },
  ],
};
