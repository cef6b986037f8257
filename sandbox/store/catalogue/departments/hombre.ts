/*
 * Supplies the menswear department as a three-level tree: the department splits into clothing and
 * accessories, and these split into the subcategories that hold the goods. Text written at the top
 * is about garments, so the accessories branch brings its own praise and details, while the brands
 * at the top have no replacement below. The object is assembled once at load time from literals
 * and the shared palettes in colours.ts. index.ts puts it second in the menu, after mujer, and the
 * position there, not anything in this object, decides that order.
 */
import { palettes } from "../colours.ts";
import type { Branch } from "./branch.ts";

/**
 * Accesorios restates praise and details since washing advice and fabric praise would not fit a
 * briefcase. Its details leave out Cuidado and Temporada, add Incluye, and list other places under
 * "Hecho en"; the literal keeps both blocks separate and merges nothing. The sizes value is the
 * name of a scale, not a list: jeans and bermudas use "waist", shirts and coats "clothes", and
 * socks have none. Names and styles are independent lists, not pairs by index: the shirts have
 * three names and four styles, sharing the single price range [590, 1890]. "Hecho en" is quoted
 * because the key contains a space.
 */
export const hombre: Branch = {
  id: "hombre",
  name: "HOMBRE",
  brands: ["Don Abrego", "Norvik Hale", "Tramontal", "Cordelio", "Ruvalto"],
  praise: [
    "Un básico bien hecho: costuras reforzadas y un ajuste que no aprieta.",
    "Se ve formal, se siente como tu prenda favorita de fin de semana.",
    "Tela que respira, no se arruga y resiste el ritmo de todos los días.",
  ],
  details: {
    Cuidado: ["Lavar a máquina en frío", "No usar secadora", "Tintorería"],
    Temporada: ["Todo el año", "Primavera-verano", "Otoño-invierno"],
    "Hecho en": ["México", "Turquía", "Portugal"],
  },
  children: [
    {
      name: "Ropa",
      children: [
        {
          name: "Camisas",
          goods: [
            {
              drawing: "necktie",
              names: ["Camisa de vestir", "Camisa a rayas", "Camisa slim fit"],
              styles: ["de algodón", "con corbata", "sin planchado", "de algodón egipcio"],
              price: [590, 1890],
              colours: palettes.classic,
              sizes: "clothes",
            },
          ],
        },
        {
          name: "Playeras",
          goods: [
            {
              drawing: "t-shirt",
              names: ["Playera cuello redondo", "Playera clásica", "Playera con franja"],
              styles: ["de algodón", "de algodón pima", "de lino"],
              price: [190, 690],
              colours: palettes.classic,
              sizes: "clothes",
            },
          ],
        },
        {
          name: "Jeans",
          goods: [
            {
              drawing: "jeans",
              names: ["Jeans slim", "Jeans rectos", "Jeans relajados"],
              styles: ["clásicos", "con elastano", "de mezclilla japonesa"],
              price: [690, 1990],
              colours: palettes.denim,
              sizes: "waist",
            },
          ],
        },
        {
          name: "Bermudas",
          goods: [
            {
              drawing: "shorts",
              names: ["Bermuda", "Traje de baño corto"],
              styles: ["de algodón", "con jareta", "de secado rápido"],
              price: [390, 890],
              colours: palettes.summer,
              sizes: "waist",
            },
          ],
        },
        {
          name: "Sacos y abrigos",
          goods: [
            {
              drawing: "coat",
              names: ["Saco sport", "Abrigo recto"],
              styles: ["de gabardina", "de paño", "de lana"],
              price: [1990, 6490],
              colours: palettes.leather,
              sizes: "clothes",
            },
          ],
        },
        {
          name: "Ropa interior y calcetines",
          goods: [
            {
              drawing: "briefs",
              names: ["Trusa", "Trusa deportiva"],
              styles: ["de algodón", "de bambú"],
              price: [140, 320],
              colours: palettes.classic,
              sizes: "clothes",
            },
            {
              drawing: "socks",
              names: ["Calcetines casuales", "Calcetines deportivos"],
              styles: ["de algodón", "de lana merino"],
              price: [80, 260],
              colours: palettes.classic,
            },
          ],
        },
      ],
    },
    {
      name: "Accesorios",
      praise: [
        "Sobrio, resistente y mejor con los años.",
        "El detalle que termina el traje sin robarle la atención.",
      ],
      details: {
        Incluye: ["Bolsa de tela", "Caja de regalo"],
        "Hecho en": ["León, Guanajuato", "México"],
      },
      children: [
        {
          name: "Gorras y sombreros",
          goods: [
            {
              drawing: "billed-cap",
              names: ["Gorra"],
              styles: ["ajustable", "de algodón", "de gamuza"],
              price: [240, 690],
              colours: palettes.classic,
            },
            {
              drawing: "top-hat",
              names: ["Sombrero de copa"],
              styles: ["de fieltro", "de lana"],
              price: [990, 1890],
              colours: palettes.classic,
            },
          ],
        },
        {
          name: "Portafolios",
          goods: [
            {
              drawing: "briefcase",
              names: ["Portafolio", "Maletín para laptop"],
              styles: ["de lona", "con broche", "de piel"],
              price: [890, 3990],
              colours: palettes.leather,
            },
          ],
        },
        {
          name: "Lentes",
          goods: [
            {
              drawing: "sunglasses",
              names: ["Lentes de sol Faro", "Lentes de sol Ruta"],
              styles: ["clásicos", "polarizados"],
              price: [590, 2290],
              colours: palettes.metal,
            },
          ],
        },
      ],
    },
  ],
};
