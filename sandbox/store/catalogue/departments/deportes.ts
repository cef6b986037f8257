/*
 * Describes the sports department as static data, two levels deep: the department's children are
 * categories, and these hold their goods directly with no further nesting. Brands, praise and
 * details are written once at the top, and no category or good below replaces them. Loading the
 * module builds the object once, reading palettes.sport from colours.ts on the way, and index.ts
 * places the result between electronics and gourmet. The Branch import is type-only, so it is
 * erased and adds no run-time dependency on branch.ts.
 */
import { palettes } from "../colours.ts";
import type { Branch } from "./branch.ts";

/**
 * Prices are [lowest, highest] pairs, and the two numbers are equal where a good has one style:
 * the bicycle has three styles and [4490, 18900], the beach volleyball one style and [390, 390].
 * Adding a second style to such a good usually means widening its pair too. Measurements can sit
 * in two places: the running shirt and the karate uniform name a size scale with sizes: "clothes",
 * while balls and boxing gloves put theirs in the style text, such as "n.º 5" or "de 12 oz", and
 * have no sizes key. Goods without colours simply omit the key rather than giving an empty list.
 */
export const deportes: Branch = {
  id: "deportes",
  name: "DEPORTES",
  brands: ["Kumbral", "Veloztli", "Ráfaga 7", "Andesio"],
  praise: [
    "Probado por entrenadores en canchas de todo el país.",
    "Resistente, ligero y listo para el siguiente partido.",
    "Para empezar hoy y no dejarlo en enero.",
  ],
  details: {
    Edad: ["Adultos", "Jóvenes y adultos"],
    Uso: ["Interior", "Exterior", "Interior y exterior"],
    Garantía: ["6 meses", "1 año"],
  },
  children: [
    {
      name: "Balones y pelotas",
      goods: [
        {
          drawing: "soccer-ball",
          names: ["Balón de futbol"],
          styles: ["de entrenamiento", "n.º 5", "profesional"],
          price: [240, 1490],
          colours: palettes.sport,
        },
        {
          drawing: "basketball",
          names: ["Balón de basquetbol"],
          styles: ["n.º 6", "n.º 7"],
          price: [290, 890],
        },
        { drawing: "volleyball", names: ["Balón de voleibol"], styles: ["de playa"], price: [390, 390] },
        {
          drawing: "american-football",
          names: ["Balón de futbol americano"],
          styles: ["oficial"],
          price: [590, 590],
        },
        { drawing: "baseball", names: ["Pelota de beisbol"], styles: ["de piel"], price: [140, 140] },
      ],
    },
    {
      name: "Raqueta",
      goods: [
        {
          drawing: "tennis",
          names: ["Raqueta de tenis"],
          styles: ["júnior", "de grafito"],
          price: [690, 2890],
          colours: palettes.sport,
        },
        { drawing: "badminton", names: ["Raqueta de bádminton"], styles: ["ligera"], price: [390, 390] },
        { drawing: "ping-pong", names: ["Raqueta de ping pong"], styles: ["clásica"], price: [190, 190] },
      ],
    },
    {
      name: "Ciclismo y ruedas",
      goods: [
        {
          drawing: "bicycle",
          names: ["Bicicleta"],
          styles: ["urbana", "de montaña", "de ruta"],
          price: [4490, 18900],
          colours: palettes.sport,
        },
        { drawing: "skateboard", names: ["Patineta"], styles: ["clásica", "longboard"], price: [690, 1890] },
        { drawing: "roller-skate", names: ["Patines"], styles: ["de 4 ruedas"], price: [1290, 1290] },
      ],
    },
    {
      name: "Campismo y aventura",
      goods: [
        {
          drawing: "tent",
          names: ["Casa de campaña"],
          styles: ["para 2 personas", "para 4 personas"],
          price: [1290, 3490],
          colours: palettes.sport,
        },
        { drawing: "flashlight", names: ["Linterna"], styles: ["recargable"], price: [290, 290] },
        { drawing: "compass", names: ["Brújula"], styles: ["de bolsillo"], price: [240, 240] },
        { drawing: "fishing-pole", names: ["Caña de pescar"], styles: ["telescópica"], price: [690, 690] },
      ],
    },
    {
      name: "Natación",
      goods: [
        {
          drawing: "goggles",
          names: ["Goggles"],
          styles: ["antiempañantes", "de competencia"],
          price: [190, 690],
          colours: palettes.sport,
        },
        { drawing: "diving-mask", names: ["Visor con snorkel"], styles: ["panorámico"], price: [490, 490] },
      ],
    },
    {
      name: "Ropa deportiva",
      goods: [
        {
          drawing: "running-shirt",
          names: ["Playera sin mangas"],
          styles: ["de secado rápido", "con reflejantes", "de compresión"],
          price: [240, 690],
          colours: palettes.sport,
          sizes: "clothes",
        },
        {
          drawing: "martial-arts-uniform",
          names: ["Uniforme de karate"],
          styles: ["de algodón"],
          price: [690, 690],
          sizes: "clothes",
        },
        {
          drawing: "boxing-glove",
          names: ["Guantes de box"],
          styles: ["de 12 oz", "de 16 oz"],
          price: [590, 1290],
          colours: palettes.sport,
        },
      ],
    },
  ],
};
