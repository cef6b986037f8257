/*
 * Describes the children's department as a constant tree whose branches differ in depth. A node
 * holds either goods or further children, never both: babies and back to school list goods at
 * once, while clothing and toys split into subcategories first. Brands, praise and details stand
 * at the root, and the clothing branch carries praise and details of its own. Goods draw their
 * colours from one shared palette or name none.
 */
import { palettes } from "../colours.ts";
import type { Branch } from "./branch.ts";

/**
 * Keep each price pair in ascending order, with the same number twice for a single price, as in
 * [490, 490] for the unicorn. The scale "kids" belongs to the dress, the T-shirt and the shorts;
 * the ballet shoes come in colours but name no scale. The puzzle is the one entry that lists its
 * palette under tints and not under colours, which keeps colour from being declared as a choice
 * for it. The clothing branch's details have no Garantía or Edad, unlike those at the root, so a
 * change to the root's lists does not touch the lists written there.
 */
export const kids: Branch = {
  id: "kids",
  name: "KIDS",
  brands: ["Pim Pom Lún", "Tololo", "Chapulito", "Marmotín"],
  praise: [
    "Aguanta saltos, meriendas y hasta un primo más chico.",
    "Pensado por papás que también recogen el cuarto.",
  ],
  details: {
    Garantía: ["6 meses", "1 año"],
    Edad: ["De 2 a 4 años", "De 3 a 6 años", "De 6 a 10 años"],
    "Hecho en": ["México", "España"],
  },
  children: [
    {
      name: "Ropa infantil",
      praise: [
        "Colores alegres, telas suaves y cero etiquetas que piquen.",
        "Se lava, se seca y vuelve al recreo como nueva.",
      ],
      details: {
        Cuidado: ["Lavar a máquina en frío"],
        "Hecho en": ["México", "España"],
      },
      children: [
        {
          name: "Niñas",
          goods: [
            {
              drawing: "dress",
              names: ["Vestido infantil"],
              styles: ["de algodón", "con cinturón", "de fiesta"],
              price: [390, 990],
              colours: palettes.kids,
              sizes: "kids",
            },
            {
              drawing: "ballet-shoes",
              names: ["Zapatillas de ballet"],
              styles: ["para principiantes", "de satén"],
              price: [290, 590],
              colours: palettes.kids,
            },
          ],
        },
        {
          name: "Niños",
          goods: [
            {
              drawing: "t-shirt",
              names: ["Playera infantil"],
              styles: ["de manga corta", "con franja", "de algodón orgánico"],
              price: [140, 290],
              colours: palettes.kids,
              sizes: "kids",
            },
            {
              drawing: "shorts",
              names: ["Shorts infantiles"],
              styles: ["de algodón", "con resorte"],
              price: [190, 320],
              colours: palettes.kids,
              sizes: "kids",
            },
          ],
        },
      ],
    },
    {
      name: "Bebés",
      goods: [
        {
          drawing: "baby-bottle",
          names: ["Biberón"],
          styles: ["anticólicos", "de vidrio", "térmico"],
          price: [140, 420],
        },
      ],
    },
    {
      name: "Juguetes",
      children: [
        {
          name: "Peluches y muñecas",
          goods: [
            {
              drawing: "teddy-bear",
              names: ["Oso de peluche"],
              styles: ["chico", "mediano", "gigante"],
              price: [290, 1290],
            },
            { drawing: "unicorn", names: ["Unicornio de peluche"], styles: ["arcoíris"], price: [490, 490] },
            { drawing: "nesting-dolls", names: ["Matrioska"], styles: ["de 5 piezas"], price: [590, 590] },
          ],
        },
        {
          name: "Vehículos",
          goods: [
            {
              drawing: "automobile",
              names: ["Auto de fricción"],
              styles: ["familiar", "con luces"],
              price: [190, 390],
              colours: palettes.kids,
            },
            {
              drawing: "racing-car",
              names: ["Auto de carreras"],
              styles: ["a escala", "a control remoto"],
              price: [390, 1190],
            },
            {
              drawing: "sport-utility-vehicle",
              names: ["Camioneta todoterreno"],
              styles: ["a control remoto"],
              price: [890, 890],
            },
            { drawing: "locomotive", names: ["Locomotora"], styles: ["con sonido"], price: [1290, 1290] },
            { drawing: "rocket", names: ["Cohete espacial"], styles: ["desmontable"], price: [490, 490] },
          ],
        },
        {
          name: "Juegos y aire libre",
          goods: [
            {
              drawing: "puzzle-piece",
              names: ["Rompecabezas"],
              styles: ["de 100 piezas", "de 500 piezas", "de 1000 piezas"],
              price: [140, 390],
              tints: palettes.kids,
            },
            { drawing: "t-rex", names: ["Tiranosaurio"], styles: ["con sonido"], price: [490, 490] },
            { drawing: "sauropod", names: ["Braquiosaurio"], styles: ["articulado"], price: [390, 390] },
            { drawing: "kite", names: ["Papalote"], styles: ["clásico", "acrobático"], price: [140, 390] },
            { drawing: "yo-yo", names: ["Yoyo"], styles: ["profesional"], price: [160, 160] },
            {
              drawing: "water-pistol",
              names: ["Pistola de agua"],
              styles: ["compacta", "de largo alcance"],
              price: [120, 340],
            },
            {
              drawing: "kick-scooter",
              names: ["Patín del diablo"],
              styles: ["plegable", "reforzado"],
              price: [890, 1690],
              colours: palettes.kids,
            },
          ],
        },
        {
          name: "Arte y creatividad",
          goods: [
            { drawing: "crayon", names: ["Crayones"], styles: ["jumbo", "lavables"], price: [60, 140] },
            {
              drawing: "artist-palette",
              names: ["Set de acuarelas"],
              styles: ["escolar"],
              price: [190, 190],
            },
          ],
        },
      ],
    },
    {
      name: "Regreso a clases",
      goods: [
        {
          drawing: "backpack",
          names: ["Mochila escolar"],
          styles: ["preescolar", "con bolsillo frontal", "ergonómica"],
          price: [390, 1290],
          colours: palettes.kids,
        },
      ],
    },
  ],
};
