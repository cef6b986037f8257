/*
 * Holds the banners as plain data, looked up by name, together with a list of ground colours. An
 * entry is what a drawing of it needs: a shape, a ground, the title line by line, and sometimes
 * smaller texts and props. The plans of the content server's banners name these keys as their
 * pictures, so a key that changes here has to change there too. The title lines, joined by spaces,
 * also become the name that is spoken for the picture: "Nueva" and "temporada" give "Nueva
 * temporada". A prop without a colour, such as the potted plant, keeps that of its drawing.
 */
import type { Banner } from "./types.ts";

/**
 * A dark square with one name on it and nothing else: sign("Aurelina") has the title ["Aurelina"]
 * and no props, brow, text or call. It has to stand above the table, which calls it while the
 * module loads; as a const it can't be used before its own line has run, and the import would
 * throw.
 */
const sign = (name: string): Banner => ({ shape: "square", ground: "#181818", title: [name] });

/** The banners with words of their own, by the name in their address. */
export const posters: Record<string, Banner> = {
  "home-1": {
    shape: "tall",
    ground: "#dccbb6",
    brow: "Otoño en Marvosa",
    title: ["Nueva", "temporada"],
    call: "Descubrir",
    props: [
      ["coat", "#bf8a4e"],
      ["handbag", "#6b4630"],
      ["womans-boot", "#1e1e22"],
    ],
  },
  "home-2": {
    shape: "wide",
    ground: "#cfd6c8",
    brow: "Hogar",
    title: ["Espacios", "en calma"],
    call: "Conocer más",
    props: [["couch-and-lamp", "#7c8040"], ["potted-plant"]],
  },
  "home-3": {
    shape: "tall",
    ground: "#1f3a33",
    brow: "Edición de noche",
    title: ["Vestidos", "de fiesta"],
    call: "Ver la colección",
    props: [
      ["dress", "#7a1f35"],
      ["high-heeled-shoe", "#d6a84b"],
    ],
  },
  "home-4": {
    shape: "strip",
    ground: "#181818",
    title: ["Hasta 40% de descuento"],
    text: "En marcas seleccionadas",
  },
  "home-5": {
    shape: "wide",
    ground: "#d9d4dd",
    brow: "Audio",
    title: ["Escucha", "lo esencial"],
    call: "Comprar",
    props: [
      ["headphone", "#4a4d55"],
      ["mobile-phone", "#c9cdd2"],
    ],
  },
  "home-6": {
    shape: "tall",
    ground: "#c9d5dc",
    brow: "Deportes",
    title: ["Siempre en", "movimiento"],
    call: "Elige tu par",
    props: [
      ["running-shoe", "#2a6fd6"],
      ["billed-cap", "#f7f5f0"],
    ],
  },
  "home-7": {
    shape: "wide",
    ground: "#ecd3cf",
    brow: "Belleza",
    title: ["El rojo", "perfecto"],
    call: "Encuéntralo",
    props: [
      ["lipstick", "#d2222d"],
      ["scent-bottle", "#efe6d2"],
    ],
  },
  "home-8": {
    shape: "wide",
    ground: "#3a2f2b",
    brow: "Relojería y joyería",
    title: ["Hecho para", "durar"],
    call: "Ver piezas",
    props: [
      ["watch", "#d6a84b"],
      ["ring", "#e0a899"],
    ],
  },
  favorites: {
    shape: "wide",
    ground: "#ecd9d4",
    brow: "Tus favoritos",
    title: ["Guárdalo", "para ti"],
    props: [["handbag", "#d9a5a0"], ["sunglasses"]],
  },
  "image-search": {
    shape: "strip",
    ground: "#dfe3dc",
    title: ["Busca con una foto"],
    text: "Y encuentra piezas parecidas",
  },
  pdp: { shape: "strip", ground: "#f3f2f0", title: ["Envío sin costo"], text: "A todo el país" },
  "credit-login": {
    shape: "wide",
    ground: "#181818",
    brow: "Tarjeta Marvosa",
    title: ["Más de lo", "que te gusta"],
    props: [
      ["shopping-bags", "#d6a84b"],
      ["wrapped-gift", "#b9573a"],
    ],
  },
  "credit-promo-1": {
    shape: "tall",
    ground: "#24424a",
    brow: "Con tu Tarjeta Marvosa",
    title: ["18 meses", "sin intereses"],
    call: "Ver condiciones",
    props: [["flat-screen"], ["headphone", "#c9cdd2"], ["camera"]],
  },
  "credit-promo-2": {
    shape: "wide",
    ground: "#e6d8ca",
    brow: "Solo este mes",
    title: ["Puntos", "dobles"],
    call: "Aprovechar",
    props: [
      ["shopping-bags", "#7a1f35"],
      ["purse", "#d6a84b"],
    ],
  },
  "credit-promo-3": {
    shape: "wide",
    ground: "#cfd6c8",
    brow: "Tu primera compra",
    title: ["10% de", "bonificación"],
    call: "Solicita tu tarjeta",
    props: [["wrapped-gift", "#2e9b57"], ["bouquet"]],
  },
  "credit-points": {
    shape: "strip",
    ground: "#f3e6cf",
    title: ["Tus puntos valen"],
    text: "Diez puntos, un peso",
    props: [["shopping-bags", "#d6a84b"]],
  },
  "voucher-marvosa10": {
    shape: "wide",
    ground: "#7a1f35",
    brow: "Código MARVOSA10",
    title: ["10% en toda", "tu bolsa"],
    props: [["shopping-bags", "#efe6d2"]],
  },
  "voucher-estrena500": {
    shape: "wide",
    ground: "#efe6d2",
    brow: "Código ESTRENA500",
    title: ["$500 para", "estrenar"],
    props: [["wrapped-gift", "#7a1f35"]],
  },
  "coupon-marvosa10": {
    shape: "coupon",
    ground: "#7a1f35",
    title: ["10% en toda tu bolsa"],
    text: "Código MARVOSA10",
    props: [["shopping-bags", "#efe6d2"]],
  },
  "coupon-estrena500": {
    shape: "coupon",
    ground: "#efe6d2",
    title: ["$500 para estrenar"],
    text: "Código ESTRENA500",
    props: [["wrapped-gift", "#7a1f35"]],
  },
  // For the texts of the app's content components.
  "backdrop-hero": { shape: "hero", ground: "#1f3a33", title: [], props: [["dress", "#7a1f35"]] },
  "backdrop-hero-light": { shape: "hero", ground: "#dccbb6", title: [], props: [["coat", "#bf8a4e"]] },
  "backdrop-square": { shape: "square", ground: "#3a2f2b", title: [], props: [["ring", "#d6a84b"]] },
  "backdrop-beauty": { shape: "square", ground: "#5a2430", title: [], props: [["scent-bottle", "#7a1f35"]] },
  "backdrop-wide": { shape: "wide", ground: "#24424a", title: [], props: [["shopping-bags", "#d6a84b"]] },
  "sign-1": sign("Aurelina"),
  "sign-2": sign("Pasolino"),
  "sign-3": sign("Lumbrera"),
  "sign-4": sign("Halcyra"),
  "sign-5": sign("Ruvalto"),
  "sign-6": sign("Cordelio"),
};

/** Grounds for the banners of categories. */
export const grounds = ["#dccbb6", "#cfd6c8", "#c9d5dc", "#ecd3cf", "#d9d4dd", "#e4dccd", "#d8dfd9"];
