/*
 * Gives the food and drink department as self-contained data: it imports nothing at run time,
 * since its goods use no palettes and the Branch import is erased. General brands, praise and
 * details stand at the top, and categories that differ carry their own brands or details beside
 * their goods. The tree has a single level of categories, and index.ts lists the object just
 * before the house brand.
 */
import type { Branch } from "./branch.ts";

/**
 * Wines and spirits have their own details because the general ones suit food: their block leaves
 * out Conservación, adds Contenido and an age notice, and gives Origen a different list. Nothing
 * in this literal merges the two blocks, so an entry wanted in both has to be written in both. The
 * sweets category does this with brands, repeating "La Alacena de Inés" from the top so that its
 * list is complete by itself. Bakery and cheeses set neither key. A new alcoholic good belongs
 * under the wines category, where the Aviso text is.
 */
export const gourmet: Branch = {
  id: "gourmet",
  name: "GOURMET",
  brands: ["La Alacena de Inés", "Molino Quieto"],
  praise: [
    "Lotes pequeños, ingredientes de temporada y nada que no puedas pronunciar.",
    "Listo para regalar, aunque cuesta trabajo no abrirlo antes.",
  ],
  details: {
    Conservación: ["Lugar fresco y seco", "Refrigerar después de abrir"],
    Origen: ["Chiapas", "Valle de Guadalupe", "Oaxaca", "Querétaro"],
  },
  children: [
    {
      name: "Vinos y licores",
      brands: ["Viña Torcaza", "Cavas del Mezquite"],
      details: {
        Contenido: ["750 ml"],
        Origen: ["Valle de Guadalupe", "Parras, Coahuila", "Querétaro"],
        Aviso: ["Venta exclusiva a mayores de 18 años"],
      },
      goods: [
        {
          drawing: "bottle-with-popping-cork",
          names: ["Vino espumoso"],
          styles: ["brut", "rosado", "gran reserva"],
          price: [290, 1290],
        },
        {
          drawing: "wine-glass",
          names: ["Vino tinto"],
          styles: ["joven", "crianza", "reserva"],
          price: [240, 1890],
        },
        { drawing: "tumbler-glass", names: ["Whisky"], styles: ["de maíz criollo"], price: [1290, 1290] },
      ],
    },
    {
      name: "Chocolates y dulces",
      brands: ["Cacao Bonanza", "La Alacena de Inés"],
      goods: [
        {
          drawing: "chocolate-bar",
          names: ["Chocolate"],
          styles: ["con leche", "amargo 70%", "con chile"],
          price: [60, 140],
        },
        { drawing: "candy", names: ["Caramelos"], styles: ["surtidos", "de tamarindo"], price: [50, 90] },
        { drawing: "lollipop", names: ["Paleta de caramelo"], styles: ["gigante"], price: [40, 40] },
        {
          drawing: "honey-pot",
          names: ["Miel de abeja"],
          styles: ["de azahar", "melipona"],
          price: [140, 490],
        },
      ],
    },
    {
      name: "Panadería y pastelería",
      goods: [
        {
          drawing: "cookie",
          names: ["Galletas"],
          styles: ["con chispas", "de avena con chocolate"],
          price: [90, 160],
        },
        {
          drawing: "birthday-cake",
          names: ["Pastel de cumpleaños"],
          styles: ["de vainilla"],
          price: [590, 590],
        },
        { drawing: "croissant", names: ["Croissants"], styles: ["de mantequilla"], price: [120, 120] },
        { drawing: "cupcake", names: ["Panquecitos"], styles: ["decorados"], price: [190, 190] },
      ],
    },
    {
      name: "Quesos y conservas",
      goods: [
        { drawing: "cheese-wedge", names: ["Queso"], styles: ["semicurado", "añejo"], price: [160, 390] },
        { drawing: "olive", names: ["Aceitunas"], styles: ["rellenas"], price: [90, 90] },
        { drawing: "canned-food", names: ["Tomates en conserva"], styles: ["enteros"], price: [60, 60] },
      ],
    },
  ],
};
