/*
 * Holds the shop's colours and groups them into palettes for the departments. A table of names and
 * hex values is turned into colour objects keyed by id, and the palettes pick from these by id. A
 * colour in several palettes is therefore the same object in each, and a change to its table row
 * reaches all of them.
 */
import type { Colour } from "../types.ts";

/**
 * The satisfies check demands a name and a hex value in each row without widening the keys to
 * string, which ColourId depends on. Ids and names may differ: celeste is shown as Azul cielo.
 */
const table = {
  blanco: ["Blanco", "#F7F5F0"],
  marfil: ["Marfil", "#EFE6D2"],
  beige: ["Beige", "#D9C3A0"],
  camel: ["Camel", "#BF8A4E"],
  cafe: ["Café", "#6B4630"],
  chocolate: ["Chocolate", "#43291C"],
  negro: ["Negro", "#1E1E22"],
  grafito: ["Grafito", "#4A4D55"],
  gris: ["Gris", "#9A9DA3"],
  plata: ["Plata", "#C9CDD2"],
  dorado: ["Dorado", "#D6A84B"],
  "oro-rosa": ["Oro rosa", "#E0A899"],
  rojo: ["Rojo", "#D2222D"],
  vino: ["Vino", "#7A1F35"],
  coral: ["Coral", "#F2735A"],
  terracota: ["Terracota", "#B9573A"],
  naranja: ["Naranja", "#EE7B22"],
  mostaza: ["Mostaza", "#D49A1E"],
  amarillo: ["Amarillo", "#F5CB3A"],
  oliva: ["Oliva", "#7C8040"],
  verde: ["Verde", "#2E9B57"],
  "verde-botella": ["Verde botella oscuro", "#1D5340"],
  menta: ["Menta", "#9FDCC4"],
  turquesa: ["Turquesa", "#22AFB3"],
  celeste: ["Azul cielo", "#8DC4EE"],
  azul: ["Azul", "#2A6FD6"],
  marino: ["Azul marino", "#1F2F57"],
  lila: ["Lila", "#BFA3E3"],
  morado: ["Morado", "#7B45B5"],
  "palo-rosa": ["Palo de rosa", "#D9A5A0"],
  rosa: ["Rosa", "#F09AB8"],
  fucsia: ["Fucsia", "#DB2B84"],
} as const satisfies Record<string, readonly [name: string, hex: string]>;

/**
 * The union of the table's keys, so a misspelt id in a palette fails to compile.
 */
export type ColourId = keyof typeof table;

/** Every colour of the shop by its id, which also stands in the addresses of product pictures. */
export const colours = Object.fromEntries(
  Object.entries(table).map(([id, [name, hex]]) => [id, { id, name, hex }]),
) as Record<ColourId, Colour>;

/**
 * Keeps the order in which the ids are given.
 */
const palette = (...ids: ColourId[]) => ids.map((id) => colours[id]);

/**
 * Departments refer to these lists directly and don't copy them, so changing one in place would
 * affect each group of goods that uses it.
 */
export const palettes = {
  everyday: palette("azul", "rosa", "verde", "negro", "coral", "marfil", "turquesa", "mostaza", "lila"),
  evening: palette("vino", "negro", "marino", "verde-botella", "dorado", "morado", "rojo"),
  summer: palette("amarillo", "turquesa", "coral", "menta", "fucsia", "celeste", "blanco", "naranja"),
  classic: palette("marino", "gris", "blanco", "celeste", "negro", "vino", "oliva"),
  denim: palette("azul", "marino", "celeste", "negro", "gris"),
  leather: palette("camel", "negro", "cafe", "vino", "beige", "marino", "verde-botella", "rojo"),
  metal: palette("plata", "dorado", "oro-rosa", "negro"),
  kids: palette("rojo", "amarillo", "celeste", "verde", "naranja", "rosa", "morado"),
  sport: palette("azul", "negro", "rojo", "verde", "naranja", "gris", "fucsia"),
  home: palette("gris", "beige", "terracota", "oliva", "marino", "blanco", "mostaza", "palo-rosa"),
  devices: palette("grafito", "plata", "azul", "blanco", "lila"),
  landscapes: palette(
    "coral",
    "turquesa",
    "lila",
    "dorado",
    "blanco",
    "menta",
    "camel",
    "celeste",
    "palo-rosa",
    "naranja",
    "beige",
    "rosa",
    "mostaza",
  ),
  lips: palette("rojo", "vino", "coral", "palo-rosa", "fucsia", "terracota", "rosa"),
};
