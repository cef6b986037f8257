/*
 * Plays the shop in memory with delayed answers. Calls for the bag, addresses and delivery method
 * change module-level records, so changes last until the module is loaded again, and all clients
 * made here share them. The answers carry copies of those records. The create function lays some
 * of these calls over a real client, translating arguments and results to that client's shape.
 */
import type { Answer } from "@domain/clients/answer";
import { delay } from "@lib/pure/promises";
import { type ShopArguments, type ShopClient, ShopRestApi } from "./ShopRestApi";

type Account = { email: string; password: string; token: string; name: string; avatar?: string };
type AddressForm = Record<
  "fullName" | "phone" | "streetAddress" | "aptSuiteFloor" | "city" | "state" | "zip",
  string
>;

/** Read here, not with the other settings: those are part of every build. */
const accounts: Account[] = JSON.parse(process.env.EXPO_PUBLIC_FIXTURE_ACCOUNTS || "[]");
const pictures = `${process.env.EXPO_PUBLIC_SANDBOX}/pictures`;

/**
 * Calls change only the items and totalItems; the sums stay as written: 39.98 + 15.25 - 12 =
 * 43.23.
 */
const bag = {
  totalItems: 2,
  estimatedTotal: 43.23,
  orderSummary: { subTotal: 39.98, shipping: 15.25, coupon: 12, totalBeforeTax: 43.23, totalSaving: 24 },
  items: [
    {
      id: "LJ7K2M9QXA",
      src: `${pictures}/product/coat/base/1.png?w=400`,
      name: "Leather jacket",
      description: "Soft leather with a full lining",
      salePrice: 199,
      originalPrice: 200,
      colorName: "Red",
      colorImage: `${pictures}/swatch/b3261e.png`,
      size: "Extra large",
      sizeAbbreviation: "XL",
      quantity: 1,
    },
    {
      id: "PS4T8W1RZB",
      src: `${pictures}/product/t-shirt/base/1.png?w=400`,
      name: "Polo shirt",
      description: "Cotton piqué",
      salePrice: 19.99,
      originalPrice: 29.99,
      colorName: "Blue",
      colorImage: `${pictures}/swatch/1f4e9e.png`,
      size: "Medium",
      sizeAbbreviation: "M",
      quantity: 1,
    },
  ],
};

const deliveryMethods = [
  { method: "cheapest", title: "Ground Delivery", dayRange: "3-4", date: "March 18, 2020", amount: 9.45 },
  { method: "standard", title: "Express Delivery", dayRange: "1-2", date: "March 17, 2020", amount: 15.25 },
  { method: "fastest", title: "Overnight Delivery", dayRange: "1", date: "March 16, 2020", amount: 25.55 },
];

/**
 * The name is optional because choosing an unknown method sets it to undefined.
 */
const deliveryMethod: { name?: string; dateRange: string; amount: number; currencySymbol: string } = {
  name: "Ground Delivery",
  dateRange: "Mar 20 - Mar 24",
  amount: 9.45,
  currencySymbol: "$",
};

/**
 * The bag's 43.23 plus 1.75 tax gives 44.98. This record is fixed and doesn't follow changes to
 * the bag.
 */
const order = {
  total: 44.98,
  totalItems: 2,
  orderDetail: { subTotal: 39.98, shipping: 15.25, coupon: 12, tax: 1.75, totalSaving: 24, total: 44.98 },
};

/**
 * Having undefined in the value type makes the compiler insist on a fallback for unknown kinds.
 */
const payments: Record<string, { image: number; title: string; subTitle?: string } | undefined> = {
  "credit-debit-card": {
    image: require("@images/test_visa.png"),
    title: "Visa - 1234",
    subTitle: "exp. Jan 2022",
  },
  "gift-card": { image: require("@images/ic_gift.png"), title: "Gift Card" },
  "apple-pay": { image: require("@images/ic_apple_pay.png"), title: "Apple Pay" },
  paypal: { image: require("@images/ic_paypal.png"), title: "PayPal" },
};

/**
 * Two separate records, filled in place by saveAddress, so billing and delivery don't overwrite
 * each other.
 */
const [billing, delivery] = [{}, {}];

/** The answer after a while, as a copy: its readers can't change the fixtures. */
async function answer<Data>(milliseconds: number, data?: Data) {
  await delay(milliseconds);
  // Without data the copy is skipped: JSON.stringify(undefined) gives undefined, which JSON.parse
  // can't read. The round trip also drops fields that are undefined.
  return { ok: true, data: data && (JSON.parse(JSON.stringify(data)) as Data) };
}

/**
 * Adds up quantities, not lines: raising one of the two starting items to 3 gives 4. Has to run
 * after each change to the items, or totalItems goes stale.
 */
function countBag() {
  bag.totalItems = bag.items.reduce((count, { quantity }) => count + quantity, 0);
  return answer(250, bag);
}

/**
 * Object.assign writes into the given record and returns it, so saving and answering are one step;
 * a second save replaces the first.
 */
const saveAddress = (record: object, form: AddressForm) =>
  answer(
    500,
    Object.assign(record, {
      name: form.fullName,
      phone: form.phone,
      address: `${form.streetAddress} ${form.aptSuiteFloor}, ${form.city}, ${form.state}, ${form.zip}`,
    }),
  );

const authentication = {
  async login(email?: string, password?: string) {
    await delay(500);
    // Both values must match exactly. With no accounts configured the list is empty and each login
    // is refused.
    const account = accounts.find((known) => known.email === email && known.password === password);
    if (!account) return { ok: false };
    const { token, name, avatar } = account;
    return { ok: true, token, data: { name, email, avatar } };
  },
};

const bagCalls = {
  get: () => answer(250, bag),
  // An unknown id removes nothing and still answers with the bag.
  removeItem(id?: string) {
    bag.items = bag.items.filter((item) => item.id !== id);
    return countBag();
  },
  // An omitted quantity means 1. A quantity of 0 keeps the line in the bag but adds nothing to the
  // count.
  saveItem(id?: string, quantity = 1) {
    for (const item of bag.items) if (item.id === id) item.quantity = quantity;
    return countBag();
  },
};

const checkout = {
  getDeliveryMethods: () => answer(500, deliveryMethods),
  getOrder: () => answer(500, order),
  saveBillingAddress: (form: AddressForm) => saveAddress(billing, form),
  saveDeliveryAddress: (form: AddressForm) => saveAddress(delivery, form),
  saveContactInfo: <Data>(data: Data) => answer(500, data),
  saveDeliveryMethod(method: string) {
    // An unknown method leaves no name, and the copy in the answer then lacks that field.
    deliveryMethod.name = deliveryMethods.find((known) => known.method === method)?.title;
    return answer(500, deliveryMethod);
  },
  saveOrder: () => answer(500),
  // An unknown kind answers with an empty object, still ok.
  savePaymentMethod: (kind: string) => answer(500, payments[kind] ?? {}),
};

/**
 * The fixtures answer without headers, which the client's answer type requires; this adds an empty
 * set.
 */
const withHeaders = async (result: Promise<Omit<Answer, "headers">>): Promise<Answer> => ({
  headers: {},
  ...(await result),
});

/** The shop in memory, for screens without a server. The client answers from it as far as it goes. */
export const fixtureApi = {
  authentication,
  bag: bagCalls,
  checkout,
  // The real client is spread first so that the entries below replace its operations; the other
  // operations still go to the server.
  create: (): ShopClient => ({
    ...ShopRestApi.create(),
    postLogin: ({ username, password }: ShopArguments) =>
      withHeaders(authentication.login(username, password)),
    getBag: () => withHeaders(bagCalls.get()),
    delBagItem: ({ itemId }) => withHeaders(bagCalls.removeItem(itemId)),
    patchBagItem: ({ itemId, quantity }) => withHeaders(bagCalls.saveItem(itemId, quantity)),
    getOrder: () => withHeaders(checkout.getOrder()),
    // Renames the fixture fields to those of the shop API: the first method becomes id "cheapest",
    // name "Ground Delivery", description "3-4" and price 9.45.
    async getShippingMethods() {
      const { ok, data = [] } = await checkout.getDeliveryMethods();
      const methods = data.map(({ method, title, dayRange, amount }) => ({
        id: method,
        name: title,
        description: dayRange,
        price: amount,
      }));
      return { ok, data: { applicable_shipping_methods: methods }, headers: {} };
    },
  }),
};
