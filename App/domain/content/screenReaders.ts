/*
 * Reads the delivered screens into typed values, one hook for each screen or part of one. A hook
 * asks for its screen by name, then hands the answer to `getValueFromRemoteScreen` field by field,
 * each with the shape that it must have. The shapes are also the source of the exported types, so
 * the check at run time and the type can't drift apart. Hooks that name the same screen share one
 * request through the query cache. A field is missing until the screen has loaded, and callers
 * have to cope with that.
 */
import {
  flag,
  listOf,
  number,
  oneOf,
  record,
  type Shape,
  type Shaped,
  text,
  textOrNone,
} from "@lib/pure/shapes";
import {
  getValueFromRemoteScreen,
  useGetRemoteScreenQuery,
  useGetRemoteScreenWithoutReduxQuery,
} from "./screenSettings";

/**
 * Each entry inside these records is optional, so a record that is there may still lack the value
 * a caller wants.
 */
const config = {
  phoneNumbers: record({}, { customerSupport: text }),
  ordersParams: record({}, { itemsLoadedPerInteraction: number }),
  home: record({}, { showContentSlot: flag }),
  predictiveSearch: record({}, { hideProductSuggestionsKeywords: listOf(text) }),
};

/**
 * A field is `null` while the screen loads, and also when its text is empty or no JSON.
 * `isLoading` tells the first case from the others.
 */
export function useConfigScreenRemote() {
  const { data, isLoading } = useGetRemoteScreenWithoutReduxQuery({ screenName: "Config" });
  return {
    isLoading,
    phoneNumbers: getValueFromRemoteScreen("phoneNumbers", data, config.phoneNumbers),
    ordersParams: getValueFromRemoteScreen("ordersParams", data, config.ordersParams),
    home: getValueFromRemoteScreen("home", data, config.home),
    predictiveSearch: getValueFromRemoteScreen("predictiveSearch", data, config.predictiveSearch),
  };
}

/**
 * The dates are texts here, unlike those of a banner's schedule, which are numbers. They have to
 * be parsed before they are compared with a moment.
 */
const contentSlotSchedule = record({}, { startDate: text, endDate: text, hiddenTimeInSeconds: number });
export type ContentSlotSchedule = Shaped<typeof contentSlotSchedule>;

/** The home screen's bottom slot, which "Config" schedules; "Promotions" schedules the category screens'. */
export function usePromotionsScreenRemote(screenName = "Config") {
  const query = useGetRemoteScreenWithoutReduxQuery({ screenName });
  return { ...query, contentSlot: getValueFromRemoteScreen("contentSlot", query.data, contentSlotSchedule) };
}

/**
 * The three approaches are matched as written, spaces and capitals included, so the delivered
 * content and the code that branches on them have to change together.
 */
const bagConfiguration = record(
  {},
  {
    enableMergingBaskets: flag,
    selectApproachForDuplicates: oneOf("Add", "Use current basket", "Use saved basket"),
  },
);
export type BagConfiguration = Shaped<typeof bagConfiguration>;

/** `title` and `subtitle` are translation keys. */
const bagHelpRow = record({
  title: text,
  subtitle: textOrNone,
  iconName: textOrNone,
  contentSlug: textOrNone,
  screenName: textOrNone,
});
export type BagHelpRow = Shaped<typeof bagHelpRow>;

/** `text` is a translation key. */
const customerServiceRow = record(
  { text },
  {
    type: text,
    textColor: text,
    iconName: oneOf("delivery-package", "shield", "mobile-phone"),
    marginBottom: number,
  },
);
export type CustomerServiceRow = Shaped<typeof customerServiceRow>;

/**
 * The three values are read one by one from a single answer, so one that is missing leaves the
 * other two usable.
 */
export function useShoppingCartScreenRemote() {
  const query = useGetRemoteScreenWithoutReduxQuery({ screenName: "ShoppingCart" });
  // Ties the reader to this screen's answer, while `Value` follows from the shape, so each field
  // keeps its own type.
  const read = <Value>(field: string, shape: Shape<Value>) =>
    getValueFromRemoteScreen(field, query.data, shape);
  // The query's own fields come first, so a value named below would win over one of the same name.
  return {
    ...query,
    configuration: read("configuration", bagConfiguration),
    helpContent: read("helpContent", record({}, { items: listOf(bagHelpRow) })),
    customerServiceContent: read("customerServiceContent", record({}, { items: listOf(customerServiceRow) })),
  };
}

/** `whatsappMessage` is a translation key. */
const moreOptions = record(
  {},
  { useWhatsapp: flag, phoneNumber: text, whatsappNumber: text, whatsappMessage: text },
);
export type MoreOptionsConfiguration = Shaped<typeof moreOptions>;

export function useMoreOptionsScreenRemote() {
  const query = useGetRemoteScreenWithoutReduxQuery({ screenName: "MoreOptions" });
  // Several screens have a field called `configuration`, each with another shape. Screen name and
  // shape belong together, and swapping one alone would read the wrong thing.
  const configuration = getValueFromRemoteScreen("configuration", query.data, moreOptions);
  return { ...query, configuration };
}

export function useCreditLoginScreenRemote() {
  const query = useGetRemoteScreenWithoutReduxQuery({ screenName: "CreditLogin" });
  const configuration = getValueFromRemoteScreen(
    "configuration",
    query.data,
    record({}, { heroImage: text }),
  );
  return { ...query, configuration };
}

const voucher = record({ name: textOrNone, image: textOrNone, url: textOrNone }, { id: text });
export type VoucherItem = Shaped<typeof voucher>;

/** Texts but for the path are translation keys. */
const helpList = record(
  { title: textOrNone, description: textOrNone },
  { data: listOf(record({ remoteComponentPath: text }, { label: text })) },
);
export type HelpList = Shaped<typeof helpList>;

export function useHelpScreenRemote() {
  const query = useGetRemoteScreenQuery({ screenName: "Help" });
  return { ...query, helpList: getValueFromRemoteScreen("helpList", query.data, helpList) };
}

export function useVoucherScreenRemote() {
  const query = useGetRemoteScreenWithoutReduxQuery({ screenName: "Voucher" });
  // The field is itself a list, not a record with `items` as in the shopping cart, so the whole
  // value is `null` when it is missing.
  return { ...query, vouchers: getValueFromRemoteScreen("vouchers", query.data, listOf(voucher)) };
}

/** Addresses of pictures. */
const cardPictures = record(
  {},
  {
    vantaCardBackground: text,
    vantaCardIcon: text,
    orbelCardBackground: text,
    orbelCardIcon: text,
    marvosaCardBackground: text,
    marvosaCardIcon: text,
  },
);
export type CardPictures = Shaped<typeof cardPictures>;

export function useCreditDashboardScreenRemote(screenName = "CreditDashboard") {
  const { data, isLoading } = useGetRemoteScreenWithoutReduxQuery({ screenName });
  // Turns the `null` of a missing field into `undefined`. Default values in a destructuring or a
  // parameter list apply to `undefined` only and would let `null` through.
  const read = <Value>(field: string, shape: Shape<Value>) =>
    getValueFromRemoteScreen(field, data, shape) ?? undefined;
  return {
    isLoading,
    contentSlot: read("contentSlot", record({}, { noCardsImage: text })),
    marvosaCards: read("marvosaCards", cardPictures),
    phoneNumbers: read("phoneNumbers", record({}, { activateCard: text })),
  };
}

/** The style classes that a template gives to the parts of a list and of a product. */
const listParts = {
  background: text,
  productCount: text,
  filter: text,
  sort: text,
  productImageBackground: text,
  brandName: text,
  lineName: text,
  productName: text,
  price: text,
};
/**
 * Kept apart from the parts of a list though names such as `brandName` and `price` recur, since
 * one template may style the same part differently in the two places.
 */
const screenParts = {
  imageCarousel: text,
  brandName: text,
  lineName: text,
  productName: text,
  priceContainer: text,
  price: text,
  availability: text,
  addButton: text,
};

/** How the products of some categories and brands are shown, in lists (`plp`) and alone (`pdp`). */
const displayTemplate = record(
  {},
  {
    category_ids: listOf(text),
    brands: listOf(text),
    templateBannerLocation: text,
    plp: record({}, { ...listParts, hideSimilarProduct: flag }),
    pdp: record(
      {},
      {
        ...screenParts,
        hideSimilarProduct: flag,
        hidePromotions: flag,
        hideAverageDeliveryTime: flag,
        /** `size` is the picture's diameter. */
        swatch: record({}, { row: text, label: text, value: text, size: number }),
        infoAccordion: record(
          {},
          { sectionTitle: text, specLabel: text, webviewTagStyle: record({}, { fontFamily: text }) },
        ),
      },
    ),
  },
);
/**
 * `hideSimilarProduct` exists in both `plp` and `pdp`, and the two are independent: setting it for
 * lists says nothing about the product's own page.
 */
export type DisplayTemplate = Shaped<typeof displayTemplate>;

export function useTemplatesScreenRemote(screenName = "Templates") {
  const { data, isLoading } = useGetRemoteScreenWithoutReduxQuery({ screenName });
  // The first template that fits a product wins, so their order counts.
  const chanel = getValueFromRemoteScreen("chanel", data, displayTemplate);
  // Another template needs its own line here and a place in the object below, as the hook reads
  // these two names and no others.
  const sample = getValueFromRemoteScreen("sample", data, displayTemplate);
  // Spreading `null` adds nothing, so a missing template leaves no key behind. With `chanel` empty
  // and `sample` holding `{"brands":["A"]}` the result is `{ sample: { brands: ["A"] } }`. Keys
  // keep the order in which they are added, which puts `chanel` before `sample` when both are
  // there.
  return { isLoading, templates: { ...(chanel && { chanel }), ...(sample && { sample }) } };
}
