/*
 * Holds the card benefits of three tiers in one table and derives from it what other code asks
 * for. The table is flattened into a list that gives each benefit its tier, a translation key and
 * a banner location. The navigation list is then built from that flat list, and the text function
 * pairs the same keys with titles in one language. Since the keys come from a single place,
 * navigation and texts can't drift apart.
 */
import type { Section } from "./help.ts";

/**
 * Only the title exists in two languages; the sections are written in Spanish alone.
 */
type Benefit = { es: string; en: string; sections: Section[] };

/**
 * A benefit's position in its tier picks its word, so reordering a tier changes keys and banner
 * locations. The vanta tier uses all six words: a seventh benefit needs a seventh word, or its key
 * would end in "undefined".
 */
const ordinals = ["one", "two", "three", "four", "five", "six"];

/**
 * The amount goes into the text as it is passed, so it brings its own currency sign and separator,
 * as in monthly(6, "$1,500").
 */
const monthly = (months: number, from: string): Benefit => ({
  es: `Hasta ${months} meses sin intereses`,
  en: `Up to ${months} months without interest`,
  sections: [
    { text: `Divide tus compras desde ${from} en mensualidades fijas, en tienda y en la app.` },
    {
      heading: "Cómo aprovecharlo",
      steps: [
        "Elige Tarjeta Marvosa como forma de pago.",
        "Selecciona el número de meses antes de confirmar.",
      ],
    },
    { text: "No participan alimentos, tarjetas de regalo ni servicios." },
  ],
});

const points = (share: string): Benefit => ({
  es: `${share} de tus compras en puntos`,
  en: `${share} of your purchases back in points`,
  sections: [
    {
      text: `Recibe en puntos el ${share} de lo que compras con tu tarjeta. Los ves en la app al día siguiente.`,
    },
    { text: "Cada diez puntos valen un peso en tu próxima compra. Vencen a los dos años." },
  ],
});

const returns = (days: number): Benefit => ({
  es: `${days} días para cambios`,
  en: `${days} days to exchange`,
  sections: [
    {
      text: `Tienes ${days} días para cambiar o devolver lo que pagas con tu tarjeta, en cualquiera de nuestras tiendas.`,
    },
    { text: "Basta con tu tarjeta: encontramos la compra sin ticket." },
  ],
});

/**
 * The same object stands in all three tiers. Flattening spreads it into a new object for each, so
 * the tier and key of one don't overwrite those of another.
 */
const birthday: Benefit = {
  es: "Un regalo en tu cumpleaños",
  en: "A gift on your birthday",
  sections: [
    { text: "Durante el mes de tu cumpleaños, una de tus compras genera el doble de puntos." },
    { text: "Revisa que tu fecha de nacimiento esté al día en el módulo de crédito." },
  ],
};

/** By the key of the tier's section on the benefits screen. */
const tiers: Record<string, { title: string; titleEn: string; benefits: Benefit[] }> = {
  vanta: {
    title: "Beneficios Vanta",
    titleEn: "Vanta benefits",
    benefits: [
      monthly(18, "$2,000"),
      points("8%"),
      returns(90),
      birthday,
      {
        es: "Asesora personal de compras",
        en: "Personal shopper",
        sections: [
          {
            text: "Agenda una cita en tienda o por videollamada. Te esperamos con una selección a tu medida.",
          },
          { text: "Disponible de lunes a sábado, de 11:00 a 19:00." },
        ],
      },
      {
        es: "Preventas exclusivas",
        en: "Exclusive previews",
        sections: [{ text: "Compra un día antes que nadie en cada venta de temporada." }],
      },
    ],
  },
  orbel: {
    title: "Beneficios Orbel",
    titleEn: "Orbel benefits",
    benefits: [monthly(13, "$2,000"), points("5%"), returns(60), birthday],
  },
  marvosa: {
    title: "Beneficios Marvosa",
    titleEn: "Marvosa benefits",
    benefits: [monthly(6, "$1,500"), points("3%"), birthday],
  },
};

/** Every benefit with its translation key and the banner location that makes its page. */
export const benefits = Object.entries(tiers).flatMap(([tier, { benefits }]) =>
  benefits.map((benefit, index) => ({
    ...benefit,
    tier,
    key: `credit.benefits.navigation.${tier}.${ordinals[index]}`,
    bannerLocation: `benefit-${tier}-${ordinals[index]}`,
  })),
);

/**
 * The order within a tier is kept. For orbel, the third item of "card-benefit-orbel" is
 * returns(60), with a title key ending in "orbel.three" and the banner location
 * "benefit-orbel-three".
 */
export const benefitsNavigationList = Object.fromEntries(
  Object.keys(tiers).map((tier) => [
    `card-benefit-${tier}`,
    {
      sectionTitle: `credit.benefits.navigation.${tier}.title`,
      advertisement: `credit.benefits.navigation.advertisement.${tier}`,
      navigationItems: benefits
        .filter((benefit) => benefit.tier === tier)
        .map(({ key, bannerLocation }) => ({ title: key, bannerLocation })),
    },
  ]),
);

export function benefitTexts(language: "es" | "en") {
  const headings = Object.entries(tiers).map(([tier, { title, titleEn }]) => [
    `credit.benefits.navigation.${tier}.title`,
    language === "es" ? title : titleEn,
  ]);
  // With "en", the key ending in "orbel.two" gives "5% of your purchases back in points".
  return Object.fromEntries([...headings, ...benefits.map((benefit) => [benefit.key, benefit[language]])]);
}
