/*
 * Holds the jewellery department as one constant tree of plain data, with no logic beyond taking
 * part of a shared palette. Brands, praise and details sit at the root, and below it each category
 * lists its goods directly, with no further level. An entry in goods pairs a drawing with names,
 * styles and a price range, and may add colours and a size scale.
 */
import { palettes } from "../colours.ts";
import type { Branch } from "./branch.ts";

/**
 * Prices are pairs of lowest and highest, so a piece with a single price repeats it, as in [790,
 * 790]. Rings take the first three metal colours through slice, which returns a new array and
 * leaves the shared palette whole for the other departments. They are also the only goods here
 * that name a size scale; the hamsa, the nazar and the crown name neither colours nor sizes.
 */
export const joyeria: Branch = {
  id: "joyeria",
  name: "JOYERÍA",
  brands: ["Lumbrera", "Aurelina", "Perla Quieta", "Platería Ixtla"],
  praise: [
    "Cada pieza se pule a mano en Taxco y llega en su estuche de terciopelo.",
    "Brilla lo justo: para todos los días y para los que no se olvidan.",
  ],
  details: {
    Acabado: ["Pulido", "Satinado"],
    "Hecho en": ["Taxco, Guerrero", "Guadalajara, Jalisco"],
    Incluye: ["Estuche de terciopelo", "Certificado de autenticidad"],
  },
  children: [
    {
      name: "Anillos",
      goods: [
        {
          drawing: "ring",
          names: ["Anillo solitario", "Anillo de compromiso", "Anillo de aniversario"],
          styles: ["con topacio", "con zafiro", "con diamante azul"],
          price: [690, 18900],
          colours: palettes.metal.slice(0, 3),
          sizes: "rings",
        },
      ],
    },
    {
      name: "Pulseras y collares",
      goods: [
        {
          drawing: "prayer-beads",
          names: ["Pulsera de cuentas", "Collar de cuentas"],
          styles: ["con borla", "de vidrio", "de cristal"],
          price: [290, 2490],
          colours: palettes.leather,
        },
      ],
    },
    {
      name: "Dijes y piedras",
      goods: [
        {
          drawing: "gem-stone",
          names: ["Dije Diamante", "Piedra tallada"],
          styles: ["de 1 quilate", "de 2 quilates", "de 3 quilates"],
          price: [890, 6990],
          colours: palettes.summer,
        },
        { drawing: "hamsa", names: ["Dije Mano de Fátima"], styles: ["esmaltado"], price: [790, 790] },
        { drawing: "nazar-amulet", names: ["Dije Ojo turco"], styles: ["de vidrio"], price: [390, 390] },
      ],
    },
    {
      name: "Coronas",
      goods: [
        {
          drawing: "crown",
          names: ["Corona de quinceañera"],
          styles: ["clásica", "con cristales", "de gala"],
          price: [890, 3490],
        },
      ],
    },
  ],
};
