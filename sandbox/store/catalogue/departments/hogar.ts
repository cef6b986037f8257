/*
 * Builds the home department as a nested tree: furniture, decoration and kitchen split into
 * subcategories that hold the goods, while bathroom and cleaning holds its goods directly. Code
 * that walks it therefore has to handle goods at either depth. Brands, praise and details are
 * stated once at the top and are not replaced further down. Colours are read from the shared
 * palettes at load time, and one good takes just part of a palette, so this module depends on the
 * order of entries in colours.ts as well as on their names. index.ts places the result after kids.
 */
import { palettes } from "../colours.ts";
import type { Branch } from "./branch.ts";

/**
 * The chairs use palettes.leather.slice(0, 3), which takes the entries at indexes 0, 1 and 2 and
 * returns a new list, leaving the shared palette whole for other goods. The choice is by position:
 * reordering that palette changes the chair colours, and a palette of two entries would give two
 * without an error. The candle passes palettes.home as tints where the sofa, bed and teapot pass
 * it as colours, so the key matters as well as the palette. Beds name a size scale through sizes,
 * while pans and pots write their measure in styles, such as "de 24 cm".
 */
export const hogar: Branch = {
  id: "hogar",
  name: "HOGAR",
  brands: ["Nidalia", "Ocote & Lino", "Barro Claro", "Telar Norte"],
  praise: [
    "Líneas sencillas y materiales nobles para una casa en la que se vive.",
    "De esas compras que se agradecen todos los días.",
    "Fácil de limpiar, difícil de estropear.",
  ],
  details: {
    Cuidado: ["Limpiar con un paño húmedo", "Limpiar con un paño seco"],
    Garantía: ["1 año", "3 años", "5 años"],
    "Hecho en": ["México", "Portugal"],
  },
  children: [
    {
      name: "Muebles",
      children: [
        {
          name: "Salas",
          goods: [
            {
              drawing: "couch-and-lamp",
              names: ["Sofá de 2 plazas", "Sofá cama", "Love seat"],
              styles: ["en lino", "con lámpara de piso", "en terciopelo"],
              price: [8900, 32900],
              colours: palettes.home,
            },
          ],
        },
        {
          name: "Recámaras",
          goods: [
            {
              drawing: "bed",
              names: ["Cama con cabecera", "Cama baja"],
              styles: ["laqueada", "tapizada", "de madera oscura"],
              price: [4900, 14900],
              colours: palettes.home,
              sizes: "beds",
            },
          ],
        },
        {
          name: "Sillas",
          goods: [
            {
              drawing: "chair",
              names: ["Silla de comedor", "Silla auxiliar"],
              styles: ["de madera", "de madera maciza"],
              price: [890, 2490],
              colours: palettes.leather.slice(0, 3),
            },
          ],
        },
      ],
    },
    {
      name: "Decoración",
      children: [
        {
          name: "Cuadros y espejos",
          goods: [
            {
              drawing: "framed-picture",
              names: ["Cuadro decorativo"],
              styles: ["Valle", "Colinas", "Amanecer"],
              price: [390, 1890],
            },
            {
              drawing: "mirror",
              names: ["Espejo de pared"],
              styles: ["ovalado", "barroco"],
              price: [890, 2490],
            },
          ],
        },
        {
          name: "Velas y aromas",
          goods: [
            {
              drawing: "candle",
              names: ["Vela aromática"],
              styles: ["de vainilla", "de copal", "de higo"],
              price: [140, 490],
              tints: palettes.home,
            },
          ],
        },
        {
          name: "Jarrones y plantas",
          goods: [
            {
              drawing: "amphora",
              names: ["Jarrón"],
              styles: ["de barro", "con greca", "de colección"],
              price: [390, 1690],
            },
            {
              drawing: "potted-plant",
              names: ["Planta en maceta"],
              styles: ["chica", "mediana", "grande"],
              price: [190, 690],
            },
          ],
        },
        {
          name: "Iluminación",
          goods: [
            {
              drawing: "light-bulb",
              names: ["Foco LED"],
              styles: ["cálido", "inteligente"],
              price: [60, 290],
            },
            {
              drawing: "red-paper-lantern",
              names: ["Lámpara de papel"],
              styles: ["ovalada", "alargada"],
              price: [240, 390],
              colours: palettes.home,
            },
          ],
        },
      ],
    },
    {
      name: "Cocina",
      children: [
        {
          name: "Sartenes y ollas",
          goods: [
            {
              drawing: "cooking",
              names: ["Sartén antiadherente"],
              styles: ["de 20 cm", "de 24 cm", "de 28 cm"],
              price: [290, 790],
            },
            {
              drawing: "pot-of-food",
              names: ["Olla"],
              styles: ["de 3 litros", "de 6 litros"],
              price: [490, 1290],
            },
            { drawing: "shallow-pan-of-food", names: ["Paellera"], styles: ["de hierro"], price: [990, 990] },
          ],
        },
        {
          name: "Cuchillos y cubiertos",
          goods: [
            {
              drawing: "kitchen-knife",
              names: ["Cuchillo de chef", "Cuchillo de cocina"],
              styles: ["de acero", "forjado"],
              price: [240, 1490],
            },
            {
              drawing: "fork-and-knife",
              names: ["Juego de cubiertos"],
              styles: ["de 16 piezas", "de 24 piezas"],
              price: [590, 1290],
            },
          ],
        },
        {
          name: "Vajillas y cristalería",
          goods: [
            {
              drawing: "fork-and-knife-with-plate",
              names: ["Vajilla"],
              styles: ["para 4 personas", "para 6 personas"],
              price: [990, 2490],
            },
            {
              drawing: "wine-glass",
              names: ["Juego de copas"],
              styles: ["para vino tinto", "de cristal"],
              price: [390, 1290],
            },
            { drawing: "beer-mug", names: ["Tarro cervecero"], styles: ["de 500 ml"], price: [140, 140] },
            {
              drawing: "cocktail-glass",
              names: ["Copa martinera"],
              styles: ["clásica"],
              price: [190, 190],
            },
          ],
        },
        {
          name: "Café y té",
          goods: [
            {
              drawing: "teapot",
              names: ["Tetera"],
              styles: ["de cerámica", "con infusor", "esmaltada"],
              price: [290, 890],
              colours: palettes.home,
            },
            {
              drawing: "hot-beverage",
              names: ["Taza"],
              styles: ["esmaltada", "con plato"],
              price: [120, 340],
              colours: palettes.home,
            },
          ],
        },
      ],
    },
    {
      name: "Baño y limpieza",
      goods: [
        {
          drawing: "bathtub",
          names: ["Tina"],
          styles: ["de patas", "de hierro fundido"],
          price: [12900, 24900],
        },
        { drawing: "shower", names: ["Regadera"], styles: ["ahorradora", "tipo lluvia"], price: [390, 1490] },
        {
          drawing: "bucket",
          names: ["Cubeta"],
          styles: ["plegable"],
          price: [90, 90],
          colours: palettes.kids,
        },
        { drawing: "broom", names: ["Escoba"], styles: ["de mijo"], price: [80, 80] },
      ],
    },
  ],
};
