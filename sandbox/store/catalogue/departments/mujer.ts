import { palettes } from "../colours.ts";
import type { Branch } from "./branch.ts";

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
                    "Vestido camisero",
                    "Vestido cruzado",
                    "Vestido de tirantes",
                    "Vestido corto",
                  ],
                  styles: ["de algodón", "con bolsas", "con estampado floral", "de lino", "con bordado"],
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
                  names: ["Vestido largo", "Vestido de cóctel", "Vestido asimétrico", "Vestido sirena"],
                  styles: ["plisado", "con encaje", "satinado", "con lentejuelas"],
                  price: [1890, 5490],
                  colours: palettes.evening,
                  sizes: "clothes",
                },
                {
                  drawing: "sari",
                  names: ["Vestido drapeado"],
                  styles: ["de un hombro", "con cinturón", "de seda"],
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
                    "Blusa campesina",
                    "Blusa de manga corta",
                    "Blusa cropped",
                    "Blusa con nudo",
                  ],
                  styles: ["de algodón", "con olanes", "de gasa", "bordada", "de seda"],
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
                  names: ["Playera básica", "Playera oversize", "Playera a rayas"],
                  styles: ["de algodón", "orgánica", "con bordado", "de lino"],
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
                  names: ["Kimono corto", "Kimono largo"],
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
                    "Jeans skinny",
                    "Jeans mom fit",
                    "Jeans acampanados",
                    "Jeans boyfriend",
                  ],
                  styles: ["tiro medio", "tiro alto", "deslavados", "con bordado"],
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
              names: ["Abrigo largo", "Abrigo corto", "Gabardina", "Saco cruzado"],
              styles: ["con cinturón", "de paño", "de lana", "de cachemira"],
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
                  names: ["Bikini triangular", "Bikini halter", "Bikini bandeau", "Bikini de cintura alta"],
                  styles: ["liso", "con lunares", "con moños", "reversible"],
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
                  styles: ["liso", "a rayas", "con escote en la espalda", "asimétrico"],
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
              names: ["Calcetas largas", "Tines"],
              styles: ["de algodón", "con dibujo", "de lana"],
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
                "Bolsa tote",
                "Bolsa de mano",
                "Bolsa para oficina",
                "Bolsa de doctor",
              ],
              styles: ["mini", "con asa corta", "bicolor", "con herrajes dorados", "de piel"],
              price: [890, 4990],
              colours: palettes.leather,
            },
          ],
        },
        {
          name: "Clutch y sobres",
          goods: [
            {
              drawing: "clutch-bag",
              names: ["Clutch", "Bolsa tipo sobre", "Cosmetiquera", "Bolsa de fiesta"],
              styles: ["compacta", "metálica", "satinada", "con correa"],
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
              styles: ["mini", "bordado", "de terciopelo", "de piel"],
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
              styles: ["ligera", "con cierre oculto", "repelente al agua", "de piel"],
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
                "Lentes de sol cat eye",
                "Lentes de sol redondos",
                "Lentes de sol cuadrados",
                "Lentes de sol oversize",
              ],
              styles: ["clásicos", "degradados", "polarizados", "de edición limitada"],
              price: [490, 2990],
              colours: palettes.metal,
            },
            {
              drawing: "glasses",
              names: ["Armazón oftálmico"],
              styles: ["ligero", "de acetato", "de titanio"],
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
              names: ["Bufanda", "Mascada", "Pashmina"],
              styles: ["tejida", "con flecos", "a cuadros", "de lana", "de cachemira"],
              price: [290, 1490],
              colours: palettes.evening,
            },
            {
              drawing: "gloves",
              names: ["Guantes"],
              styles: ["tejidos", "con pantalla táctil", "de piel"],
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
              styles: ["automático", "reforzado", "transparente"],
              price: [290, 790],
              colours: palettes.classic,
            },
            {
              drawing: "closed-umbrella",
              names: ["Paraguas de bolsillo"],
              styles: ["liso", "con estampado"],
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
