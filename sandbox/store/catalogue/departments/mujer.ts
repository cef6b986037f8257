/*
 * Lays out the women's department as a constant tree with three main branches: clothing, bags and
 * accessories. Clothing goes deepest, for instance from Ropa through Vestidos to Vestidos
 * casuales, while coats and underwear stop one level earlier. Goods appear only at the ends of the
 * tree, each entry combining names and styles with a price range and a palette. Bags and
 * accessories bring their own praise and details, whereas clothing has none and leaves only those
 * at the root, which speak of fit, washing and fabric.
 */
import { palettes } from "../colours.ts";
import type { Branch } from "./branch.ts";

/**
 * A drawing says which picture is shown and not what the product is called: the blazer uses
 * "lab-coat", the draped dress "sari". The same drawing may serve several entries, as "dress" does
 * for casual dresses from 690 to 1890 and evening ones from 1890 to 5490, each with its own
 * palette. Jeans and shorts use the scale "trousers", the other clothes "clothes", and socks name
 * none, like the bags and accessories. Since picture() in facts.ts puts the drawing into the
 * address, a new entry needs a drawing for which pictures are served.
 */
export const mujer: Branch = {
  id: "mujer",
  name: "MUJER",
  brands: ["Abrelia", "Calixa", "Lirio Alto", "Oleandra", "Quirela", "Velmira", "Jacinta Olmar"],
  praise: [
    "Una pieza ligera que te acompaña de la oficina a la cena sin perder la forma.",
    "Corte favorecedor y acabados hechos a mano en un taller familiar de Puebla.",
    "Pensada para combinar con todo lo que ya tienes en el clóset.",
    "Textura suave, caída perfecta y un color que no se apaga con los lavados.",
  ],
  details: {
    Ajuste: ["Regular", "Relajado", "Entallado"],
    Cuidado: ["Lavar a máquina en frío", "Lavar a mano", "Tintorería"],
    "Hecho en": ["México", "Portugal", "Perú"],
  },
  children: [
    {
      name: "Ropa",
      children: [
        {
          name: "Vestidos",
          children: [
            {
              name: "Vestidos casuales",
              goods: [
                {
                  drawing: "dress",
                  names: [
                    "Vestido midi",
                    "Vestido de tirantes",
                    "Vestido corto",
                    "Vestido acampanado",
                    "Vestido de verano",
                  ],
                  styles: ["de algodón", "de popelina", "con cinturón", "de lino", "con vuelo"],
                  price: [690, 1890],
                  colours: palettes.everyday,
                  sizes: "clothes",
                },
              ],
            },
            {
              name: "Vestidos de noche",
              goods: [
                {
                  drawing: "dress",
                  names: ["Vestido de cóctel", "Vestido de fiesta", "Vestido de noche", "Vestido de gala"],
                  styles: ["con cinturón", "de crepé", "satinado", "de tafetán"],
                  price: [1890, 5490],
                  colours: palettes.evening,
                  sizes: "clothes",
                },
                {
                  drawing: "sari",
                  names: ["Vestido drapeado"],
                  styles: ["de manga corta", "con vivos dorados", "de seda"],
                  price: [2490, 4990],
                  colours: palettes.evening,
                  sizes: "clothes",
                },
              ],
            },
          ],
        },
        {
          name: "Blusas y playeras",
          children: [
            {
              name: "Blusas",
              goods: [
                {
                  drawing: "womans-clothes",
                  names: [
                    "Blusa cuello V",
                    "Blusa clásica",
                    "Blusa de manga corta",
                    "Blusa holgada",
                    "Blusa ligera",
                  ],
                  styles: ["de algodón", "de viscosa", "de gasa", "de lino", "de seda"],
                  price: [390, 1590],
                  colours: palettes.summer,
                  sizes: "clothes",
                },
              ],
            },
            {
              name: "Playeras",
              goods: [
                {
                  drawing: "t-shirt",
                  names: ["Playera básica", "Playera oversize", "Playera con franja"],
                  styles: ["de algodón", "de algodón orgánico", "de algodón pima", "de lino"],
                  price: [190, 590],
                  colours: palettes.everyday,
                  sizes: "clothes",
                },
              ],
            },
            {
              name: "Kimonos",
              goods: [
                {
                  drawing: "kimono",
                  names: ["Kimono corto", "Kimono ligero"],
                  styles: ["estampado", "con cinturón", "de seda"],
                  price: [890, 2490],
                  colours: palettes.summer,
                  sizes: "clothes",
                },
              ],
            },
          ],
        },
        {
          name: "Jeans y shorts",
          children: [
            {
              name: "Jeans",
              goods: [
                {
                  drawing: "jeans",
                  names: [
                    "Jeans de pierna recta",
                    "Jeans clásicos",
                    "Jeans mom fit",
                    "Jeans relajados",
                    "Jeans boyfriend",
                  ],
                  styles: ["tiro medio", "tiro alto", "con elastano", "con dobladillo"],
                  price: [690, 1690],
                  colours: palettes.denim,
                  sizes: "trousers",
                },
              ],
            },
            {
              name: "Shorts",
              goods: [
                {
                  drawing: "shorts",
                  names: ["Shorts", "Bermudas", "Shorts paperbag"],
                  styles: ["de algodón", "de playa", "con jareta", "de lino"],
                  price: [290, 890],
                  colours: palettes.summer,
                  sizes: "trousers",
                },
              ],
            },
          ],
        },
        {
          name: "Abrigos y sacos",
          goods: [
            {
              drawing: "coat",
              names: ["Abrigo clásico", "Abrigo corto", "Chaquetón", "Saco recto"],
              styles: ["con botones", "de paño", "de lana", "de cachemira"],
              price: [1690, 6990],
              colours: palettes.leather,
              sizes: "clothes",
            },
            {
              drawing: "lab-coat",
              names: ["Blazer"],
              styles: ["de lino", "entallado", "oversize"],
              price: [1290, 2890],
              colours: palettes.classic,
              sizes: "clothes",
            },
          ],
        },
        {
          name: "Trajes de baño",
          children: [
            {
              name: "Bikinis",
              goods: [
                {
                  drawing: "bikini",
                  names: ["Bikini clásico", "Bikini con varilla", "Bikini de tirantes", "Bikini balconette"],
                  styles: ["con lunares", "de secado rápido", "con moños", "reversible"],
                  price: [490, 1290],
                  colours: palettes.summer,
                  sizes: "clothes",
                },
              ],
            },
            {
              name: "Trajes completos",
              goods: [
                {
                  drawing: "one-piece-swimsuit",
                  names: ["Traje de baño completo", "Traje de baño moldeador", "Traje de baño deportivo"],
                  styles: ["con franjas", "de secado rápido", "con escote en la espalda", "con copas"],
                  price: [690, 1890],
                  colours: palettes.summer,
                  sizes: "clothes",
                },
              ],
            },
          ],
        },
        {
          name: "Ropa interior y calcetas",
          goods: [
            {
              drawing: "briefs",
              names: ["Pantaleta de corte alto", "Pantaleta clásica"],
              styles: ["de algodón", "sin costuras"],
              price: [120, 290],
              colours: palettes.everyday,
              sizes: "clothes",
            },
            {
              drawing: "socks",
              names: ["Calcetas largas", "Calcetas deportivas"],
              styles: ["de algodón", "con rayas", "de lana"],
              price: [90, 240],
              colours: palettes.everyday,
            },
          ],
        },
      ],
    },
    {
      name: "Bolsas",
      praise: [
        "Cabe lo de todos los días y todavía le sobra espacio.",
        "Hecha en León por manos que llevan tres generaciones cosiendo piel.",
        "Se ve igual de bien en la oficina que en una boda.",
      ],
      details: {
        Cierre: ["Magnético", "De cremallera", "De broche"],
        Interior: ["Forro de tela con cierre", "Tres compartimentos", "Bolsillo para celular"],
        "Hecho en": ["León, Guanajuato", "Italia", "México"],
      },
      children: [
        {
          name: "Bolsas de mano",
          goods: [
            {
              drawing: "handbag",
              names: [
                "Bolsa satchel",
                "Bolsa trapecio",
                "Bolsa de mano",
                "Bolsa para oficina",
                "Bolsa de doctor",
              ],
              styles: ["mini", "con asa corta", "bicolor", "con herrajes forrados", "de piel"],
              price: [890, 4990],
              colours: palettes.leather,
            },
          ],
        },
        {
          name: "Clutch y cosmetiqueras",
          goods: [
            {
              drawing: "clutch-bag",
              names: ["Bolsa clutch", "Bolsa de noche", "Cosmetiquera", "Bolsa de fiesta"],
              styles: ["compacta", "con cierre", "acolchada", "satinada"],
              price: [390, 1690],
              colours: palettes.evening,
            },
          ],
        },
        {
          name: "Monederos",
          goods: [
            {
              drawing: "purse",
              names: ["Monedero", "Monedero de broche", "Cartera con broche"],
              styles: ["mini", "con forro", "de terciopelo", "de piel"],
              price: [190, 890],
              colours: palettes.everyday,
            },
          ],
        },
        {
          name: "Mochilas",
          goods: [
            {
              drawing: "backpack",
              names: ["Mochila urbana", "Mochila mini", "Mochila para laptop"],
              styles: ["ligera", "con bolsillo frontal", "repelente al agua", "de piel"],
              price: [690, 2490],
              colours: palettes.everyday,
            },
          ],
        },
      ],
    },
    {
      name: "Accesorios",
      praise: [
        "El detalle que termina el look y que siempre te preguntan dónde compraste.",
        "Un buen regalo, incluso para ti.",
      ],
      details: {
        Incluye: ["Bolsa de tela", "Caja de regalo"],
        Temporada: ["Todo el año", "Primavera-verano", "Otoño-invierno"],
        "Hecho en": ["México", "Italia", "España"],
      },
      children: [
        {
          name: "Lentes",
          goods: [
            {
              drawing: "sunglasses",
              names: [
                "Lentes de sol Marea",
                "Lentes de sol Duna",
                "Lentes de sol Brisa",
                "Lentes de sol Alba",
              ],
              styles: ["clásicos", "ligeros", "polarizados", "de edición limitada"],
              price: [490, 2990],
              colours: palettes.metal,
            },
            {
              drawing: "glasses",
              names: ["Lentes de sol de pasta"],
              styles: ["ligeros", "de acetato", "polarizados"],
              price: [890, 2490],
              colours: palettes.classic,
            },
          ],
        },
        {
          name: "Bufandas y guantes",
          goods: [
            {
              drawing: "scarf",
              names: ["Bufanda", "Chalina", "Pashmina"],
              styles: ["tejida", "con flecos", "larga", "de lana", "de cachemira"],
              price: [290, 1490],
              colours: palettes.evening,
            },
            {
              drawing: "gloves",
              names: ["Guantes"],
              styles: ["tejidos", "para pantalla táctil", "de piel"],
              price: [240, 990],
              colours: palettes.leather,
            },
          ],
        },
        {
          name: "Sombreros",
          goods: [
            {
              drawing: "womans-hat",
              names: ["Sombrero de playa", "Sombrero para jardín", "Pamela"],
              styles: ["de palma", "con moño", "de ala ancha", "plegable"],
              price: [390, 1290],
              colours: palettes.leather,
            },
          ],
        },
        {
          name: "Paraguas y abanicos",
          goods: [
            {
              drawing: "umbrella",
              names: ["Paraguas"],
              styles: ["automático", "reforzado", "con mango de madera"],
              price: [290, 790],
              colours: palettes.classic,
            },
            {
              drawing: "closed-umbrella",
              names: ["Paraguas de bastón"],
              styles: ["liso", "de golf"],
              price: [240, 490],
              colours: palettes.everyday,
            },
            {
              drawing: "folding-hand-fan",
              names: ["Abanico"],
              styles: ["de bambú", "pintado a mano"],
              price: [180, 690],
              colours: palettes.evening,
            },
          ],
        },
        {
          name: "Cabello",
          goods: [
            {
              drawing: "ribbon",
              names: ["Moño para cabello", "Broche con moño"],
              styles: ["de listón", "de terciopelo", "de seda"],
              price: [90, 390],
              colours: palettes.everyday,
            },
          ],
        },
      ],
    },
  ],
};
