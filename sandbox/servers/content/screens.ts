/*
 * Builds the remote configuration of the app's screens. remoteScreen finds the builder for a name,
 * lets it make the fields from the world and the day function, lays the world's own fields over
 * them and turns each value into JSON text. Content slots and update notices take their dates from
 * the day function, so they hang on the sandbox's first day and not on the moment of the request.
 * Many labels are translation keys, whose wording travels through the Localization screen.
 */
import type { World } from "../../store/types.ts";
import { benefitsNavigationList } from "./benefits.ts";
import { categoryPaths } from "./categories.ts";
import { helpTopics } from "./help.ts";
import { displayTemplates } from "./templates.ts";
import { hotline, resources } from "./texts.ts";

type Fields = Record<string, unknown>;

/** The instant so many days after the sandbox's first day began, in milliseconds. */
export type Day = (offset: number) => number;

/** Screens by name; each field travels as JSON text. */
const screens: Record<string, (world: World, day: Day) => Fields> = {
  Config: (_world, day) => ({
    phoneNumbers: { customerSupport: hotline },
    ordersParams: { itemsLoadedPerInteraction: 4 },
    home: { showContentSlot: true },
    predictiveSearch: { hideProductSuggestionsKeywords: ["regalo", "regalos", "oferta", "ofertas"] },
    contentSlot: openSlot(day, 3600),
  }),

  // Opens and closes on the same dates as the slot in Config, but its hidden time is ten minutes
  // where that one has an hour.
  Promotions: (_world, day) => ({ contentSlot: openSlot(day, 600) }),

  // The third argument of each help row is a slug that remoteContent answers. The texts of the
  // customer service items are translation keys, not words to show.
  ShoppingCart: () => ({
    configuration: { enableMergingBaskets: true, selectApproachForDuplicates: "Add" },
    helpContent: {
      items: [
        helpRow("shippingDelivery", "delivery-package", "shipping", "Envio y entrega"),
        helpRow("paymentPromotions", "card", "payments", "Pagos y promociones"),
        helpRow("returnExchanges", "return-exchange", "returns", "Cambios y devoluciones"),
        helpRow("trackingStatus", "order-tracking", "order-tracking", "Seguimiento de pedidos"),
      ],
    },
    customerServiceContent: {
      items: [
        { text: "bag.customerService.shippingDeliveryMessage", iconName: "delivery-package" },
        { text: "bag.customerService.securePaymentsMessage", iconName: "shield" },
        { text: "bag.customerService.callUs", type: "title", iconName: "mobile-phone", marginBottom: 1 },
        { text: "bag.customerService.phone", type: "phone", marginBottom: 1 },
        { text: "bag.customerService.scheduleMessage", type: "secondary" },
      ],
    },
  }),

  // Each tier adds two pairs, so three tiers give six keys, such as vantaCardBackground and
  // vantaCardIcon. The tier is also part of the picture's file name.
  CreditDashboard: ({ origin }) => ({
    contentSlot: { noCardsImage: `${origin}/pictures/card/none.png` },
    phoneNumbers: { activateCard: hotline },
    marvosaCards: Object.fromEntries(
      ["vanta", "orbel", "marvosa"].flatMap((tier) => [
        [`${tier}CardBackground`, `${origin}/pictures/card/${tier}.png?w=1080`],
        [`${tier}CardIcon`, `${origin}/pictures/card/${tier}-icon.png`],
      ]),
    ),
  }),

  CreditLogin: ({ origin }) => ({
    configuration: { heroImage: `${origin}/pictures/banner/credit-login.png` },
  }),

  CreditBenefitsNavigation: () => ({ benefitsData: [{ benefitsNavigationList }] }),

  CreditSessionDuration: () => ({ contentSlot: { timeoutSeconds: 300, timeoutWarningSeconds: 240 } }),

  MoreOptions: () => ({
    configuration: {
      useWhatsapp: true,
      phoneNumber: hotline,
      whatsappNumber: hotline,
      whatsappMessage: "credit.other.whatsappMessage",
    },
  }),

  // A topic added to helpTopics appears here by itself, and texts.ts gives its key a wording.
  Help: () => ({
    helpList: {
      title: "credit.help.title",
      description: "credit.help.choose",
      data: helpTopics.map(({ key, path }) => ({ label: key, remoteComponentPath: path })),
    },
  }),

  // The id also fixes the picture's name: "marvosa10" asks for coupon-marvosa10.png.
  Voucher: ({ origin }) => ({
    vouchers: [
      { id: "marvosa10", name: "10% en toda tu bolsa" },
      { id: "estrena500", name: "$500 en compras desde $5,000" },
    ].map((voucher) => ({
      ...voucher,
      image: `${origin}/pictures/banner/coupon-${voucher.id}.png`,
      url: "com.qzv.plenora://bag",
    })),
  }),

  Templates: displayTemplates,

  // The keys are whole addresses, origin included, so a link has to be looked up in full and not
  // by its path.
  Redirects: (world) => ({
    categories: Object.fromEntries(
      categoryPaths(world).map(({ category, path }) => [
        `${world.origin}/${path}`,
        { categoryId: category.id, level: category.level, title: category.name },
      ]),
    ),
  }),

  Localization: () => ({ Localization: { resources } }),

  ImageSearchOverlay: (world) => ({ images: picturesToSearch(world) }),

  // The start lies a day before the sandbox's first day, so the notice is already due at the
  // start. Both versions carry the same notes.
  UpdateNotification: (_world, day) => ({
    configuration: {
      versions: ["2.0.0", "3.0.0"].map((id) => ({
        id,
        showStartDateTime: new Date(day(-1)).toISOString(),
        releaseNotes: [
          releaseNote("search", "SearchImage"),
          releaseNote("card", "Card"),
          releaseNote("orders", "Delivery"),
        ],
      })),
    },
  }),

  // The entry has to stay although it adds no fields: without it remoteScreen would return
  // undefined, even if the world held fields for this name.
  ShopCategories: () => ({}),
};

export function remoteScreen(world: World, day: Day, name: string) {
  // Only the table's own names count; an inherited one such as "toString" ends as undefined, which
  // the server answers with 404.
  if (!Object.hasOwn(screens, name)) return;
  // The world's fields win, and they replace a field whole: a contentSlot from there drops the
  // dates built here unless it brings its own.
  const fields = { ...screens[name]?.(world, day), ...world.screens.get(name) };
  return {
    name,
    config: Object.fromEntries(
      Object.entries(fields).map(([field, value]) => [field, { value: JSON.stringify(value) }]),
    ),
  };
}

/**
 * Both ends are counted from the first day's midnight: the slot has been open for seven days by
 * then and closes five days later.
 */
const openSlot = (day: Day, hiddenTimeInSeconds: number) => ({
  startDate: new Date(day(-7)).toISOString(),
  endDate: new Date(day(5)).toISOString(),
  hiddenTimeInSeconds,
});

/**
 * The topic "shippingDelivery" gives the keys bag.options.shippingDelivery and
 * bag.options.shippingDeliveryMessage, so a new topic needs both.
 */
const helpRow = (topic: string, iconName: string, contentSlug: string, screenName: string) => ({
  title: `bag.options.${topic}`,
  subtitle: `bag.options.${topic}Message`,
  iconName,
  contentSlug,
  screenName,
});

/**
 * The topic must be one that texts.ts has under updateScreen.notes, with a title and a description
 * in both languages.
 */
const releaseNote = (topic: string, iconName: string) => ({
  iconName,
  title: `updateScreen.notes.${topic}.title`,
  description: `updateScreen.notes.${topic}.description`,
});

/** One product of each kind of thing, so that the mosaic is colourful. */
function picturesToSearch({ catalogue, origin }: World) {
  // A later product with the same drawing replaces the earlier one but keeps its place in the map.
  // With A and B sharing a shirt and C a lamp, the result is B, then C.
  const drawings = new Map([...catalogue.products.values()].map((product) => [product.drawing, product]));
  // With fewer than nine drawings the list is simply shorter. A product without colours uses
  // "base" in its picture's address.
  return [...drawings.values()].slice(0, 9).map(({ id, drawing, colours }) => ({
    id,
    uri: `${origin}/pictures/product/${drawing}/${colours[0]?.id ?? "base"}/1.png?w=600`,
  }));
}
