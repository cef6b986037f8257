/*
 * Defines the electronics department as a tree of uneven depth, built once when the module loads.
 * Screens, phones, photography and video games hold goods directly, while computing and audio go
 * down one more level before reaching any, so a reader has to recurse instead of assuming a fixed
 * depth. Brands, praise and details at the top describe the department as a whole, and some goods
 * narrow the brand for themselves. Colours come from the shared palettes in colours.ts, which must
 * be initialised before this object is built. index.ts imports the result and lists it between
 * home and sports.
 */
import { palettes } from "../colours.ts";
import type { Branch } from "./branch.ts";

/**
 * Phones and laptops set brands on the good because a model name belongs to one maker: Nimbo 12 is
 * tied to Kelvanix, and without that line the nearest list would be the department's four brands.
 * A good has one price pair and one styles list for all its names, which is why OLED screens are a
 * separate entry: theirs run from 55" to 77" at [19900, 52900], the others from 43" to 75" at
 * [6490, 21900]. Both entries use the "flat-screen" drawing, so a drawing can't serve as a unique
 * key. Screens use scenes, not colours, for their palette.
 */
export const electronica: Branch = {
  id: "electronica",
  name: "ELECTRÓNICA",
  brands: ["Kelvanix", "Auriox", "Halcyra", "Ondular"],
  praise: [
    "Se configura en dos minutos y se lleva bien con todo lo que ya tienes.",
    "Más rápido, más silencioso y con garantía en todas nuestras tiendas.",
    "Todo lo que necesitas, sin menús complicados.",
  ],
  details: {
    Conectividad: ["Wi-Fi 6 y Bluetooth 5.3", "USB-C", "Bluetooth 5.3"],
    Garantía: ["1 año", "2 años"],
    Incluye: ["Cargador y cable", "Guía rápida", "Cable USB-C"],
  },
  children: [
    {
      name: "Pantallas",
      goods: [
        {
          drawing: "flat-screen",
          names: ["Pantalla LED 4K", "Pantalla QLED 4K"],
          styles: ['de 43"', 'de 50"', 'de 55"', 'de 65"', 'de 75"'],
          price: [6490, 21900],
          scenes: palettes.landscapes,
        },
        {
          drawing: "flat-screen",
          names: ["Pantalla OLED 4K"],
          styles: ['de 55"', 'de 65"', 'de 77"'],
          price: [19900, 52900],
          scenes: palettes.landscapes,
        },
      ],
    },
    {
      name: "Celulares",
      goods: [
        {
          drawing: "mobile-phone",
          names: ["Celular Nimbo 12"],
          styles: ["Lite", "5G", "Pro", "Ultra"],
          price: [3490, 24900],
          colours: palettes.devices,
          sizes: "memory",
          brands: ["Kelvanix"],
        },
        {
          drawing: "mobile-phone",
          names: ["Celular Lince X"],
          styles: ["Mini", "5G", "Pro"],
          price: [2990, 15900],
          colours: palettes.devices,
          sizes: "memory",
          brands: ["Auriox"],
        },
      ],
    },
    {
      name: "Cómputo",
      children: [
        {
          name: "Laptops",
          goods: [
            {
              drawing: "laptop",
              names: ["Laptop Brisa 14"],
              styles: ["para estudiantes", "ultraligera", "para diseño"],
              price: [8990, 27900],
              colours: palettes.devices,
              brands: ["Halcyra"],
            },
            {
              drawing: "laptop",
              names: ["Laptop Cumbre 16"],
              styles: ["para oficina", "para diseño", "para videojuegos"],
              price: [13900, 42900],
              colours: palettes.devices,
              brands: ["Kelvanix"],
            },
          ],
        },
        {
          name: "Equipos de escritorio",
          goods: [
            {
              drawing: "desktop-computer",
              names: ["Computadora todo en uno"],
              styles: ['de 24"', 'de 27"'],
              price: [14900, 24900],
            },
            {
              drawing: "printer",
              names: ["Impresora multifuncional"],
              styles: ["de inyección", "láser"],
              price: [1890, 4490],
            },
          ],
        },
        {
          name: "Teclados y ratones",
          goods: [
            {
              drawing: "keyboard",
              names: ["Teclado"],
              styles: ["compacto", "inalámbrico", "mecánico"],
              price: [390, 1890],
              colours: palettes.devices,
            },
            {
              drawing: "computer-mouse",
              names: ["Ratón"],
              styles: ["inalámbrico", "ergonómico"],
              price: [240, 890],
              colours: palettes.devices,
            },
          ],
        },
      ],
    },
    {
      name: "Audio",
      children: [
        {
          name: "Audífonos",
          goods: [
            {
              drawing: "headphone",
              names: ["Audífonos de diadema", "Audífonos inalámbricos"],
              styles: ["plegables", "con micrófono", "con cancelación de ruido"],
              price: [490, 5490],
              colours: palettes.devices,
            },
          ],
        },
        {
          name: "Bocinas y radios",
          goods: [
            { drawing: "radio", names: ["Radio"], styles: ["portátil", "con Bluetooth"], price: [390, 1290] },
            {
              drawing: "loudspeaker",
              names: ["Bocina"],
              styles: ["compacta", "para fiesta"],
              price: [590, 3490],
            },
          ],
        },
        {
          name: "Micrófonos",
          goods: [
            {
              drawing: "studio-microphone",
              names: ["Micrófono de estudio"],
              styles: ["USB"],
              price: [1890, 1890],
            },
            {
              drawing: "microphone",
              names: ["Micrófono para karaoke"],
              styles: ["inalámbrico"],
              price: [490, 490],
            },
          ],
        },
      ],
    },
    {
      name: "Fotografía",
      goods: [
        {
          drawing: "camera",
          names: ["Cámara compacta"],
          styles: ["de 20 MP", "de 24 MP"],
          price: [4490, 8990],
        },
        {
          drawing: "camera",
          names: ["Cámara sin espejo"],
          styles: ["de 24 MP", "de 33 MP"],
          price: [16900, 34900],
        },
        { drawing: "video-camera", names: ["Videocámara"], styles: ["Full HD", "4K"], price: [4990, 11900] },
      ],
    },
    {
      name: "Videojuegos",
      goods: [
        {
          drawing: "video-game",
          names: ["Control inalámbrico"],
          styles: ["clásico", "profesional"],
          price: [890, 2490],
          colours: palettes.sport,
        },
        { drawing: "joystick", names: ["Palanca arcade"], styles: ["retro"], price: [1290, 1290] },
      ],
    },
  ],
};
