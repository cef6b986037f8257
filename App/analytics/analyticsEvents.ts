/*
 * Turns taps, views, cart changes and checkout steps into named events for the analytics service,
 * and repeats screen views and added products to Meta. Callers pass products, bag lines or basket
 * lines; the imported formatters reshape them into items, and the helpers below the object wrap
 * these with price, currency or promotion fields. The object keeps no state of its own: what is
 * sent depends on the arguments alone, and the tracking switch is passed on to the two services.
 */
import { analytics } from "@platform/analytics";
import { metaSdk } from "@platform/metaSdk";
import { AnalyticsScreenNames } from "./AnalyticsScreenNames";
import {
  type AnalyticsBagLine,
  type AnalyticsBasketLine,
  type AnalyticsProduct,
  formatProductItemForAnalytics,
  getProductName,
  mapProductToAnalyticsItem,
  NOT_APPLICABLE,
} from "./formatProductItemForAnalytics";

type Params = Record<string, unknown>;
/**
 * Null and undefined are both accepted, so callers can pass optional record fields on as they are.
 */
type Text = string | null | undefined;
type Price = number | null | undefined;
type Promotion = { id?: Text; name?: Text };
type Banner = { id?: Text; name?: Text; location?: Text };

const CURRENCY = "mxn";

/** Everything the app tells its analytics. Callers needn't wait: no operation fails. */
export const analyticsEvents = {
  setUserIdProperty: (id?: string) => analytics.setUserProperty("user_Id", id),
  setGuestIdProperty: (id?: string) => analytics.setUserProperty("guest_Id", id),

  /** Whether the user may be tracked; until then Meta hears nothing. */
  setEnabled(isEnabled: boolean) {
    // Both services get the switch in the same call; leaving one out would let them disagree about
    // the user's choice.
    void analytics.setEnabled(isEnabled);
    metaSdk.setEnabled(isEnabled);
  },

  logAppOpen: () => analytics.logEvent("app_open"),

  logScreenView({ screenName }: { screenName: Text }) {
    const screen = screenName?.toLowerCase();
    void analytics.logEvent("screen_view", { screen_name: screen });
    // Without a screen name Meta gets an empty text, while the event above carries undefined.
    metaSdk.logEvent("ViewedContent", { screen: screen ?? "" });
  },

  logInteraction,

  async logProductClick(
    product: AnalyticsProduct,
    screenName: Text,
    promotion?: Promotion | null,
    salesPrice?: Price,
    listPrice?: Price,
  ) {
    // Awaited so that "interaccion" is logged ahead of the select event that follows. A product
    // without a name gives an empty label.
    await logInteraction(getProductName(product) ?? "", screenName);
    const promoted = promotionParams(product, promotion, salesPrice, listPrice);
    // A click is logged either as a promotion or as a plain item, not as both.
    if (promoted) return analytics.logEvent("select_promotion", promoted);
    return analytics.logEvent("select_item", {
      items: [formatProductItemForAnalytics.forProduct(product)],
      content_type: NOT_APPLICABLE,
      item_list_id: NOT_APPLICABLE,
      item_list_name: NOT_APPLICABLE,
    });
  },

  logViewItem(
    product: AnalyticsProduct,
    promotion?: Promotion | null,
    salesPrice?: Price,
    listPrice?: Price,
  ) {
    // The same test as for a click, so equal arguments put the view and the click of a product in
    // the same group.
    const promoted = promotionParams(product, promotion, salesPrice, listPrice);
    if (promoted) return analytics.logEvent("view_promotion", promoted);
    return analytics.logEvent("view_item", {
      items: [mapProductToAnalyticsItem(product)],
      currency: CURRENCY,
      value: product.price ?? 0,
    });
  },

  logViewItemList(listName: Text, screenName: Text, products: readonly AnalyticsProduct[]) {
    void analytics.logEvent("view_item_list", {
      item_list_name: listName,
      screen_name: screenName?.toLowerCase(),
      items: products.map(mapProductToAnalyticsItem),
    });
  },

  logViewSearchResults(term: Text, count: number, screenName: Text) {
    void analytics.logEvent("view_search_results", {
      search_term: term?.toLowerCase(),
      results_number: count,
      screen_name: screenName?.toLowerCase(),
    });
  },

  logAddToCart(product: AnalyticsProduct) {
    void analytics.logEvent("add_to_cart", cartParams(product));
    // Meta hears of added products but not of removed ones.
    metaSdk.logEvent("AddedToCart", { product: product.id ?? "" });
  },

  logRemoveFromCart(product: AnalyticsProduct) {
    void analytics.logEvent("remove_from_cart", cartParams(product));
  },

  logViewCart(
    lines: readonly AnalyticsBagLine[],
    detailsById: Readonly<Record<string, AnalyticsProduct | undefined>>,
    total: number,
  ) {
    const items = lines.flatMap((line) => {
      const details = detailsById[line.productId];
      return details ? formatProductItemForAnalytics.forBagProductItem(line, details) : [];
    });
    // The value is the caller's total, not a sum of the items, so a line dropped above can still
    // be counted in it.
    void analytics.logEvent("view_cart", { items, value: total, currency: CURRENCY });
  },

  logAddShippingInfo(shippingTier: string, lines: readonly AnalyticsBasketLine[]) {
    void analytics.logEvent("add_shipping_info", { shipping_tier: shippingTier, ...basketParams(lines) });
  },

  logAddPaymentInfo(paymentType: string, lines: readonly AnalyticsBasketLine[]) {
    void analytics.logEvent("add_payment_info", { payment_type: paymentType, ...basketParams(lines) });
  },

  // This one returns the call's result, so a caller can wait for it; the two address events below
  // discard theirs and return undefined.
  logAddToCartError: (params: Params) => analytics.logEvent("add_to_cart_error", params),
  logAddBillingAddress: (params: Params) => void analytics.logEvent("add_billing_address", params),
  logAddShippingAddress: (params: Params) => void analytics.logEvent("add_shipping_address", params),

  logBannerView: ({ id, name, location }: Banner) =>
    analytics.logEvent("banner_impression", {
      banner_Id: id,
      banner_Name: name,
      screen_name: bannerScreen(location),
    }),

  // Takes id, location and name in that order, unlike the view event with its named fields. All
  // three have the same type, so the compiler won't notice a swap.
  logBannerClick: (bannerId: Text, location: Text, bannerName: Text) =>
    analytics.logEvent("banner_click", {
      banner_Id: bannerId,
      banner_Name: bannerName,
      interaction_name: "click banner",
      screen_name: bannerScreen(location),
    }),

  logLogin() {
    void analytics.logEvent("login", { interaction_name: "iniciar sesion", method: "email" });
  },

  logSignUp() {
    void analytics.logEvent("sign_up", { interaction_name: "crear cuenta", method: "email" });
  },

  logInAppReviewSuccess: () => analytics.logEvent("in_app_review_success"),

  /** The service takes texts and numbers: an error object would arrive empty. */
  logInAppReviewError: (error: unknown) =>
    analytics.logEvent("in_app_review_error", { error: error instanceof Error ? error.message : error }),

  // For events without a method of their own. Name and parameters go out unchanged, with no
  // lower-casing.
  logEvent: (name: string, params?: Params) => void analytics.logEvent(name, params),
};

/**
 * A function declaration is hoisted, which lets the object above list it as a property while the
 * module loads. The extra parameters are spread last, so one with the same key replaces the label
 * or the screen name.
 */
function logInteraction(label: Text, screenName: Text, extra?: Params) {
  return analytics.logEvent("interaccion", {
    interaction_name: label?.toLowerCase(),
    screen_name: screenName?.toLowerCase(),
    ...extra,
  });
}

/** A product counts as promoted when it has a promotion or is on sale. */
function promotionParams(
  product: AnalyticsProduct,
  promotion: Promotion | null | undefined,
  salesPrice: Price,
  listPrice: Price,
) {
  // Both prices must be present and above zero in practice, since 0, null and undefined end the
  // chain. 700 against 900 is a sale; 900 against 900, or 700 without a list price, isn't.
  const isOnSale = Boolean(salesPrice && listPrice && salesPrice < listPrice);
  if (!promotion && !isOnSale) return undefined;
  // A sale without a promotion gets "no aplica" as id and name. A promotion that lacks an id sends
  // undefined instead, because the choice depends on the promotion and not on its fields.
  return {
    creative_name: NOT_APPLICABLE,
    creative_slot: NOT_APPLICABLE,
    items: [formatProductItemForAnalytics.forProduct(product)],
    location_id: NOT_APPLICABLE,
    promotion_id: promotion ? promotion.id : NOT_APPLICABLE,
    promotion_name: promotion ? promotion.name : NOT_APPLICABLE,
  };
}

/**
 * Shared by adding and removing, so both events describe a product alike. As a constant it isn't
 * hoisted; that works because the methods above read it only when they are called.
 */
const cartParams = (product: AnalyticsProduct) => ({
  value: product.price,
  currency: CURRENCY,
  items: [mapProductToAnalyticsItem(product)],
});

function basketParams(lines: readonly AnalyticsBasketLine[]) {
  const infos = lines.map(formatProductItemForAnalytics.forBasketItem);
  return {
    items: infos.map(({ item }) => item),
    currency: infos[0]?.customItem.currency,
    value: infos[0]?.customItem.value,
  };
}

/**
 * Only the exact text "home" is translated to the app's screen name; other locations, null
 * included, pass through with their case kept.
 */
const bannerScreen = (location: Text) => (location === "home" ? AnalyticsScreenNames.Home : location);
