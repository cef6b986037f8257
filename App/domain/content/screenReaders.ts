import {
  getValueFromRemoteScreen,
  useGetRemoteScreenQuery,
  useGetRemoteScreenWithoutReduxQuery,
} from "./remoteScreens";

type PhoneNumbers = { customerSupport?: string };
type OrdersParams = { itemsLoadedPerInteraction?: number };
type HomeSettings = { showContentSlot?: boolean };
type PredictiveSearch = { hideProductSuggestionsKeywords?: string[] };

export function useConfigScreenRemote() {
  const { data, isLoading } = useGetRemoteScreenWithoutReduxQuery({ screenName: "Config" });
  return {
    isLoading,
    phoneNumbers: getValueFromRemoteScreen<PhoneNumbers>("phoneNumbers", data),
    ordersParams: getValueFromRemoteScreen<OrdersParams>("ordersParams", data),
    home: getValueFromRemoteScreen<HomeSettings>("home", data),
    predictiveSearch: getValueFromRemoteScreen<PredictiveSearch>("predictiveSearch", data),
  };
}

export type ContentSlotSchedule = { startDate?: string; endDate?: string; hiddenTimeInSeconds?: number };

/** The home screen's bottom slot, which "Config" schedules; "Promotions" schedules the category screens'. */
export function usePromotionsScreenRemote() {
  const query = useGetRemoteScreenWithoutReduxQuery({ screenName: "Config" });
  return { ...query, contentSlot: getValueFromRemoteScreen<ContentSlotSchedule>("contentSlot", query.data) };
}

export type BagConfiguration = {
  enableMergingBaskets?: boolean;
  selectApproachForDuplicates?: "Add" | "Use current basket" | "Use saved basket";
};

/** `title` and `subtitle` are translation keys. */
export type BagHelpRow = {
  title: string;
  subtitle: string;
  iconName: string;
  contentSlug: string;
  screenName: string;
};

/** `text` is a translation key. */
export type CustomerServiceRow = {
  type?: "primary" | "secondary" | "title" | "phone";
  text: string;
  textColor?: string;
  iconName?: "delivery-package" | "shield" | "mobile-phone";
  marginBottom?: number;
};

export function useShoppingCartScreenRemote() {
  const query = useGetRemoteScreenWithoutReduxQuery({ screenName: "ShoppingCart" });
  const read = <Value>(field: string) => getValueFromRemoteScreen<Value>(field, query.data);
  return {
    ...query,
    configuration: read<BagConfiguration>("configuration"),
    helpContent: read<{ items?: BagHelpRow[] }>("helpContent"),
    customerServiceContent: read<{ items?: CustomerServiceRow[] }>("customerServiceContent"),
  };
}

/** `whatsappMessage` is a translation key. */
export type MoreOptionsConfiguration = {
  useWhatsapp?: boolean;
  phoneNumber?: string;
  whatsappNumber?: string;
  whatsappMessage?: string;
};

export function useMoreOptionsScreenRemote() {
  const query = useGetRemoteScreenWithoutReduxQuery({ screenName: "MoreOptions" });
  const configuration = getValueFromRemoteScreen<MoreOptionsConfiguration>("configuration", query.data);
  return { ...query, configuration };
}

export function useCreditLoginScreenRemote() {
  const query = useGetRemoteScreenWithoutReduxQuery({ screenName: "CreditLogin" });
  const configuration = getValueFromRemoteScreen<{ heroImage?: string }>("configuration", query.data);
  return { ...query, configuration };
}

export type VoucherItem = { id: string; name: string; image: string; url: string };

/** Texts but for the path are translation keys. */
export type HelpList = {
  title: string;
  description: string;
  data?: { label?: string; remoteComponentPath: string }[];
};

export function useHelpScreenRemote() {
  const query = useGetRemoteScreenQuery({ screenName: "Help" });
  return { ...query, helpList: getValueFromRemoteScreen<HelpList>("helpList", query.data) };
}

export function useVoucherScreenRemote() {
  const query = useGetRemoteScreenWithoutReduxQuery({ screenName: "Voucher" });
  return { ...query, vouchers: getValueFromRemoteScreen<VoucherItem[]>("vouchers", query.data) };
}

type CardTier = "vanta" | "orbel" | "marvosa";
/** Addresses of pictures. */
export type CardPictures = { [Name in `${CardTier}Card${"Background" | "Icon"}`]?: string };

export function useCreditDashboardScreenRemote(screenName = "CreditDashboard") {
  const { data, isLoading } = useGetRemoteScreenWithoutReduxQuery({ screenName });
  return {
    isLoading,
    contentSlot: getValueFromRemoteScreen<{ noCardsImage?: string }>("contentSlot", data) ?? undefined,
    marvosaCards: getValueFromRemoteScreen<CardPictures>("marvosaCards", data) ?? undefined,
    phoneNumbers: getValueFromRemoteScreen<{ activateCard?: string }>("phoneNumbers", data) ?? undefined,
  };
}

/** What a template gives style classes of its own. */
type ListPart =
  | "background"
  | "productCount"
  | "filter"
  | "sort"
  | "productImageBackground"
  | "brandName"
  | "lineName"
  | "productName"
  | "price";

type ScreenPart =
  | "imageCarousel"
  | "brandName"
  | "lineName"
  | "productName"
  | "priceContainer"
  | "price"
  | "availability"
  | "addButton";

type ScreenTemplate = { [Part in ScreenPart]?: string } & {
  hideSimilarProduct?: boolean;
  hidePromotions?: boolean;
  hideAverageDeliveryTime?: boolean;
  /** `size` is the picture's diameter. */
  swatch?: { row?: string; label?: string; value?: string; size?: number };
  infoAccordion?: {
    sectionTitle?: string;
    specLabel?: string;
    webviewTagStyle?: { fontFamily?: string };
  };
};

/** How the products of some categories and brands are shown, in lists (`plp`) and alone (`pdp`). */
export type DisplayTemplate = {
  category_ids?: string[];
  brands?: string[];
  templateBannerLocation?: string;
  plp?: { [Part in ListPart]?: string } & { hideSimilarProduct?: boolean };
  pdp?: ScreenTemplate;
};

export function useTemplatesScreenRemote(screenName = "Templates") {
  const { data, isLoading } = useGetRemoteScreenWithoutReduxQuery({ screenName });
  // The first template that fits a product wins, so their order counts.
  const chanel = getValueFromRemoteScreen<DisplayTemplate>("chanel", data);
  const sample = getValueFromRemoteScreen<DisplayTemplate>("sample", data);
  return { isLoading, templates: { ...(chanel && { chanel }), ...(sample && { sample }) } };
}
