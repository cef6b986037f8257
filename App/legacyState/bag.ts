/*
 * Holds the shopper's basket with the flags of the requests that work on it, and derives from it
 * what the screens show. A request action raises its flags, and the success or failure that
 * follows lowers them. The selectors take a state with a bag in it and read the basket under data.
 * Those that build new objects go through fromBasket, which hands out the same result until the
 * basket changes.
 */
import type { Adjustment, OwnBasket } from "@domain/checkout/ownBasket";
import { createSlice, nothing } from "./createSlice";

export type BagState = {
  data: OwnBasket | undefined;
  fetching: boolean;
  addToBagFetching: boolean;
  error: unknown;
  saving: boolean;
  removing: boolean;
  cEnableWebCheckout?: boolean;
};

/**
 * Has none of the fields that the selectors below read, so a fresh bag counts 0 items and its
 * estimated total is NaN.
 */
const noBasket = { totalItems: 0, estimatedTotal: 0, orderSummary: {}, items: [], coupons: [] };

const INITIAL_STATE: BagState = {
  data: noBasket as OwnBasket,
  fetching: false,
  addToBagFetching: false,
  error: null,
  saving: false,
  removing: false,
};

const withData = (data?: OwnBasket) => ({ data });
const withError = (error?: unknown) => ({ error });
const withParams = (params?: object) => ({ params });

/**
 * Each entry pairs what an action carries with the changes it makes; other fields stay as they
 * are. A saved item's basket isn't stored, only the flag falls, whereas the basket after a removal
 * takes the place of the old one.
 */
const slice = createSlice(INITIAL_STATE, (on) => ({
  getBagRequest: on(nothing, { fetching: true }),
  getBagSuccess: on(withData, ({ data }) => ({ fetching: false, data })),
  getBagFailure: on(withError, ({ error }) => ({ fetching: false, error })),
  getAllCustomerBagsRequest: on(withParams, { fetching: true, error: null }),
  getAllCustomerBagsSuccess: on(withData, ({ data }) => ({ fetching: false, error: null, data })),
  getAllCustomerBagsFailure: on(withError, ({ error }) => ({ fetching: false, error })),
  postCreateBagRequest: on(withParams, { fetching: true }),
  postCreateBagFromRefRequest: on(withParams, { fetching: true }),
  postCreateBagSuccess: on(nothing, { fetching: false, error: null }),
  postCreateBagFailure: on(withError, ({ error }) => ({ fetching: false, error })),
  postAddToBagRequest: on(withParams, { fetching: true, addToBagFetching: true }),
  postAddToBagSuccess: on(nothing, { fetching: false, addToBagFetching: false, error: null }),
  postAddToBagFailure: on(withError, ({ error }) => ({ fetching: false, addToBagFetching: false, error })),
  saveItemRequest: on((params?: object, handlers?: object) => ({ params, handlers }), { saving: true }),
  saveItemSuccess: on(withData, { saving: false }),
  saveItemFailure: on(nothing, { saving: false }),
  removeItemRequest: on(withParams, { removing: true }),
  removeItemSuccess: on(withData, ({ data }) => ({ removing: false, data })),
  removeItemFailure: on(nothing, { removing: false }),
  emptyBag: on(nothing, INITIAL_STATE),
}));

export const BagTypes = slice.types;
export const BagCreators = slice.creators;
export const bagReducer = slice.reducer;
export default BagCreators;

type State = { bag: BagState };

/**
 * One shared object, so that a basket without a shipping method gives the same reference at each
 * read.
 */
const nowhere = {};

/** Derived once for each basket: a new record at every call would draw its readers again and again. */
function fromBasket<Result>(derive: (basket: OwnBasket) => Result) {
  let last: { basket: OwnBasket | undefined; result: Result } | undefined;
  return ({ bag: { data } }: State) => {
    // Baskets are compared by identity, so an equal one in a new object is derived again. The
    // check for last itself is needed for the first call, when an undefined basket would otherwise
    // pass for one already seen.
    if (!last || last.basket !== data) last = { basket: data, result: derive(data ?? {}) };
    return last.result;
  };
}

const sum = (adjustments: Adjustment[] = []) =>
  adjustments.reduce((total, { price }) => total + (price ?? 0), 0);

function totalSavingOf({ orderPriceAdjustments, productItems = [] }: OwnBasket) {
  // Savings on the lines count only beside adjustments of the order: a line with -10 alone gives
  // 0.
  if (!orderPriceAdjustments) return 0;
  const onLines = productItems.flatMap(({ priceAdjustments }) => priceAdjustments ?? []);
  // Adjustments that lower the price are negative: -50 and -25 on the order with -10 and -5 on
  // lines sum up to -90, a saving of 90.
  return Math.abs(sum(orderPriceAdjustments) + sum(onLines));
}

/**
 * An adjustment without a matching coupon stays as it is; with one, the coupon's fields win over
 * those of the same name.
 */
const couponsOf = ({ orderPriceAdjustments, couponItems }: OwnBasket) =>
  (orderPriceAdjustments ?? []).map((adjustment) => ({
    ...adjustment,
    ...couponItems?.find(({ code }) => code === adjustment.couponCode),
  }));

/** Not a number while the basket has no totals. */
const estimatedTotalOf = ({ bag: { data } }: State) =>
  (data?.orderTotal ?? data?.productTotal ?? Number.NaN) + (data?.merchandizeTotalTax ?? 0);

export const BagSelectors = {
  getItemsQuantityCount: ({ bag: { data } }: State) =>
    (data?.productItems ?? []).reduce((count, { quantity }) => count + (quantity ?? 0), 0),
  getShippingMethod: ({ bag: { data } }: State) => data?.shipments?.[0]?.shippingMethod ?? nowhere,
  getOrderSummary: fromBasket((basket) => ({
    subTotal: basket.productSubTotal,
    shipping: basket.shippingTotal,
    totalBeforeTax: (basket.productTotal ?? Number.NaN) - (basket.merchandizeTotalTax ?? Number.NaN),
    totalTax: basket.taxTotal ?? basket.merchandizeTotalTax,
    totalSaving: totalSavingOf(basket),
    coupons: couponsOf(basket),
  })),
  getCoupons: fromBasket((basket) => (basket.couponItems ? couponsOf(basket) : [])),
  getEstimatedTotal: estimatedTotalOf,
  /** What the shop charges, or nothing: the order's total has the taxes in it already. */
  getKnownTotal: (state: State) => {
    // An orderTotal is taken as it stands. Without one the estimate adds the tax of the goods: a
    // productTotal of 80 and a tax of 5 give 85. With neither total it is NaN, which the next line
    // turns into undefined.
    const total = state.bag.data?.orderTotal ?? estimatedTotalOf(state);
    return Number.isFinite(total) ? total : undefined;
  },
  isWebCheckout: ({ bag }: State) => bag.cEnableWebCheckout ?? false,
};
