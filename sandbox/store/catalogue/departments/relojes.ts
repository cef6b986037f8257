/*
 * Defines the watch and clock department as a constant, shallow tree: brands, praise and details
 * at the root, then categories that list their goods directly. Colours come from the shared
 * palettes where an entry names them, and no entry names a size scale.
 */
import { palettes } from "../colours.ts";
import type { Branch } from "./branch.ts";

/**
 * Both wristwatch categories share the drawing "watch" and differ in names, styles, palette and
 * price range. Diameters such as "28 mm" are styles here, so they are not declared as sizes to
 * choose. The stopwatch and the mantelpiece clock name no colours. Price pairs run from low to
 * high, as in [1890, 12900].
 */
export const relojes: Branch = {
  id: "relojes",
  name: "RELOJES",
  brands: ["Horvane", "Tictalia", "Merid 19", "Aldwick & Sohn"],
  praise: [
    "Precisión que se escucha: un tic tac suave y una carátula fácil de leer.",
    "Un clásico que pasa de generación en generación.",
  ],
  details: {
    Incluye: ["Estuche", "Estuche y pila de repuesto"],
    "Hecho en": ["Suiza", "Japón", "México"],
    Garantía: ["2 años", "5 años"],
  },
  children: [
    {
      name: "Relojes para mujer",
      goods: [
        {
          drawing: "watch",
          names: ["Reloj Alba", "Reloj Nácar"],
          styles: ["28 mm", "32 mm", "de cuarzo"],
          price: [1290, 5990],
          colours: palettes.metal,
        },
      ],
    },
    {
      name: "Relojes para hombre",
      goods: [
        {
          drawing: "watch",
          names: ["Reloj Capitán", "Reloj Meridiano"],
          styles: ["40 mm", "de cuarzo", "automático"],
          price: [1890, 12900],
          colours: palettes.classic,
        },
      ],
    },
    {
      name: "Cronómetros",
      goods: [
        {
          drawing: "stopwatch",
          names: ["Cronómetro"],
          styles: ["de bolsillo", "profesional"],
          price: [390, 890],
        },
      ],
    },
    {
      name: "Relojes de mesa",
      goods: [
        {
          drawing: "alarm-clock",
          names: ["Reloj despertador"],
          styles: ["de campana", "luminoso", "retro"],
          price: [240, 690],
          colours: palettes.kids,
        },
        {
          drawing: "mantelpiece-clock",
          names: ["Reloj de chimenea"],
          styles: ["de nogal", "de caoba"],
          price: [1890, 3990],
        },
        {
          drawing: "timer-clock",
          names: ["Reloj temporizador"],
          styles: ["magnético", "de cocina"],
          price: [160, 290],
          colours: palettes.kids,
        },
      ],
    },
  ],
};
