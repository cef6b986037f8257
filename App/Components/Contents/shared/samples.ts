/*
 * Holds fixed texts, links and picture addresses, the latter read from the settings when the
 * module loads. `as const` makes all of it readonly and keeps the literal types.
 */
import { settings } from "@config/settings";

/** What the members without content of their own show. */
export const samples = {
  season: { caption: "Spring 23", title: "Joy of Life" },
  holiday: {
    caption: "Holiday 23",
    title: "El brillo de\nla temporada",
    body: "Joyería, bolsas y fragancias elegidas para celebrar, y para regalar lo que de verdad se queda contigo.",
  },
  card: {
    title: "TARJETA MARVOSA",
    body: "Get Double points on all your purchases ",
    cta: "See terms and conditions",
  },
  pictures: {
    poster: settings.samplePoster,
    animation: settings.sampleAnimation,
    mediumBanner: settings.sampleMediumBanner,
    shortBanner: settings.sampleShortBanner,
  },
  links: {
    shop: { url: "com.qzv.plenora://shop/123" },
    bags: { url: "com.qzv.plenora://plp/102005/Crossbody Bolsas" },
  },
} as const;

/**
 * The handler takes an object with a `url`, so an entry of `samples.links` can be passed as it is.
 */
export type SampleProps = { onPress?: (link: { url: string }) => void };
