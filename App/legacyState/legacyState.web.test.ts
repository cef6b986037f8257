/*
 * Drives the real store and its effects against a sandbox of the shop, and checks state, storage,
 * toasts and requests. The tests share one store, so `beforeEach` opens a new sandbox and clears
 * the stored data, which also ends the former session. A test dispatches an action, then waits
 * with `until` for a state or with `called` for a callback. The restart tests build a second store
 * from the same storage.
 */
import { SecureEntries } from "@domain/checkout/secureEntries";
import { clearStoredData } from "@domain/session";
import { openSecureStore } from "@platform/secureStore";
import { AsyncStorageKeys, setAsyncStorageItem, storage } from "@storage";
import Toast from "react-native-toast-message";
import { leftOut } from "../../scripts/jest/leftOut";
import { openSandbox, type Sandbox } from "../../scripts/jest/sandbox";
import { signIn, signInGuest } from "../../scripts/jest/signIn";
import { store } from ".";
import BagCreators, { BagSelectors } from "./bag";
import CheckoutCreators, { CheckoutSelectors } from "./checkout";
import CustomerCreators, { CustomerSelectors } from "./customer";
import { GetMapAddressSelectors, latlngRequest, mapAddressRequest } from "./map";
import { setHomeContentSlotHiddenAt } from "./nonPersistent";
import PaymentInstrumentsCreators, { PaymentInstrumentsSelectors } from "./paymentInstruments";
import type { StoreState } from "./reducer";

/**
 * The sandbox customer's current password, which the password test must give before it may set
 * another.
 */
const PASSWORD = "Marvosa#2027";
const NUMBER = "4111111111111111";
const CVV = "739";
/**
 * The month is a name here, while the customer's list is expected to show it as the number 3.
 */
const card = { cardHolderName: "Ana Torres", cardNumber: NUMBER, expMonth: "March", expYear: "2031" };
const address = { firstName: "Ana", lastName: "Torres", address1: "Cedros 118", postalCode: "06170" };

const entries = openSecureStore();
/**
 * The spy has no implementation of its own: calls are recorded and still reach the real `show`.
 */
const toasts = jest.spyOn(Toast, "show");
let sandbox: Sandbox;
let addresses: string[];

beforeEach(async () => {
  sandbox = openSandbox();
  const send = globalThis.fetch;
  addresses = [];
  globalThis.fetch = (input, init) => {
    // A `Request` gives one full `url`, whether the caller passed a text, a URL object or a
    // request.
    const request = new Request(input, init);
    addresses.push(request.url);
    return send(request);
  };
  await clearStoredData();
  // Comes last, so that toasts raised while clearing don't count in the test.
  toasts.mockClear();
});

/** Waits for the store to come to a state. */
const until = (isReached: (state: StoreState) => unknown) =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (!isReached(store.getState())) return;
      // Unsubscribes before resolving, so later changes of the state don't run the check again.
      stop();
      resolve();
    };
    const stop = store.subscribe(look);
    // Looks at once, since the state may be reached already and no further action might come.
    // `stop` must be assigned by then, because `look` uses it.
    look();
  });

/** A basket with two products of middling price, which the checkout works on. */
function fillBasket(customerId: string) {
  const { baskets, catalogue } = sandbox.world;
  // Takes at most one sku of a product, and none of products with promotions or withdrawn ones, so
  // that no reduction enters the totals.
  const skus = [...catalogue.products.values()].flatMap((product) =>
    product.promotions.length || product.withdrawn ? [] : product.skus.slice(0, 1),
  );
  // The bounds are exclusive: a stock of 3 or a price of exactly 200 or 500 is left out.
  const items = skus.filter((sku) => sku.stock > 3 && sku.price > 200 && sku.price < 500).slice(0, 2);
  const basket = baskets.create(customerId);
  baskets.addItems(
    basket,
    items.map(({ id }) => ({ productId: id, quantity: 1 })),
  );
  // Stored under the app's own key, so the checkout works on this basket.
  setAsyncStorageItem(AsyncStorageKeys.basketId, basket.id);
  return basket;
}

/**
 * Gives a callback and a promise that resolves once the callback has run, to await the `onSuccess`
 * or `onError` of a request.
 */
const called = () => {
  let call = () => {};
  // The executor runs at once, so `call` is already the resolver when the pair is returned.
  const done = new Promise<void>((resolve) => {
    call = resolve;
  });
  return [call, done] as const;
};

test("a checkout from the address to the paid order", async () => {
  const { customerId } = await signIn(sandbox);
  fillBasket(customerId);

  const [addressSaved, afterAddress] = called();
  const values = { ...address, billingAddressSame: true };
  store.dispatch(CheckoutCreators.saveDeliveryAddressRequest(values, addressSaved));
  await afterAddress;
  expect(CheckoutSelectors.getDeliveryAddress(store.getState())).toMatchObject(address);
  expect(CheckoutSelectors.isBillingAddressSame(store.getState())).toBe(true);
  // The array must match in length too: two products, both with details added to them.
  expect(store.getState().bag.data).toMatchObject({
    productItems: [{ details: { allImages: expect.any(Array) } }, { details: { id: expect.any(String) } }],
  });

  store.dispatch(CheckoutCreators.getDeliveryMethodsRequest());
  await until((state) => CheckoutSelectors.getDeliveryMethods(state).length);
  store.dispatch(CheckoutCreators.saveDeliveryMethodRequest("standard"));
  // Waits for the method's name, because the request itself carried nothing but the id.
  await until((state) => "name" in CheckoutSelectors.getDeliveryMethod(state));

  const [cardSaved, afterCard] = called();
  const payment = { ...card, cvv: CVV };
  store.dispatch(CheckoutCreators.savePaymentMethodRequest("credit-debit-card", payment, cardSaved));
  await afterCard;
  const kept = await entries.get(SecureEntries.guestCreditCard);
  // The payment went in with a security code, yet the kept card equals `card`, which has none.
  expect(JSON.parse(kept ?? "")).toEqual(card);
  expect(CheckoutSelectors.getPaymentMethod(store.getState())).toMatchObject({
    paymentCard: { numberLastDigits: "1111" },
  });
  // The bag is written to local storage after a change. The address proves that the writing took
  // place, so the missing card fields below mean something.
  const written = JSON.stringify({ ...localStorage });
  expect(written).toContain("Cedros 118");
  for (const secret of [NUMBER, "paymentCard", "cvv"]) expect(written).not.toContain(secret);

  const [paid, afterOrder] = called();
  store.dispatch(CheckoutCreators.saveOrderAsAGuestRequest(CVV, paid));
  // Dropped while the first order runs. If it replaced the first one instead, `paid` would not be
  // called and the test would hang.
  store.dispatch(CheckoutCreators.saveOrderAsAGuestRequest(CVV)); // an impatient second tap
  await afterOrder;
  expect(store.getState().checkout.deliveryMethods).toEqual([]);
  // The guest's card is kept just until the order is paid.
  expect(await entries.get(SecureEntries.guestCreditCard)).toBeUndefined();

  store.dispatch(CheckoutCreators.getOrderRequest());
  await until((state) => !CheckoutSelectors.isFetching(state));
  expect(store.getState().checkout.order).toMatchObject({ status: "new", order_total: expect.any(Number) });
  expect(addresses.join()).not.toMatch(`${NUMBER}|=${CVV}`);
});

// A row holds the trouble put on the requests and the way to open the session. The third row has
// no trouble beyond the wrong code that all rows send first.
test.each<[string, object, (sandbox: Sandbox) => Promise<{ customerId: string }>]>([
  ["a customer's answers get lost", { lose: true }, signIn],
  ["a customer's requests arrive twice", { repeat: true }, signIn],
  ["a guest mistypes the security code", {}, signInGuest],
])("an order is placed and paid once though %s", async (_, trouble, openSession) => {
  const { customerId } = await openSession(sandbox);
  const basket = fillBasket(customerId);
  const { orders } = sandbox.world;
  // The sandbox may already hold orders of this customer, so the test compares counts and doesn't
  // expect exactly one.
  const before = orders.of(customerId).length;
  const [addressSaved, afterAddress] = called();
  const values = { ...address, billingAddressSame: true };
  store.dispatch(CheckoutCreators.saveDeliveryAddressRequest(values, addressSaved));
  await afterAddress;
  const [cardSaved, afterCard] = called();
  // The first answer to saving the card gets lost, yet the basket must end up with a single
  // instrument.
  sandbox.faults.add({ service: "proxy", only: "/payment_instruments", lose: true, times: 1 });
  store.dispatch(CheckoutCreators.savePaymentMethodRequest("credit-debit-card", card, cardSaved));
  await afterCard;
  expect(basket.paymentInstruments).toHaveLength(1);

  sandbox.faults.add({ service: "proxy", only: "/orders", ...trouble, times: 1 });
  // The order is placed but its payment fails on the code. This leaves an unpaid order for the
  // second try to pick up.
  store.dispatch(CheckoutCreators.saveOrderAsAGuestRequest("no code"));
  await until((state) => !CheckoutSelectors.isSavingOrder(state));
  expect(toasts.mock.calls).toEqual([[expect.objectContaining({ text1: "Error saving order" })]]);

  const [paid, afterOrder] = called();
  sandbox.faults.add({ service: "proxy", only: "/payment_instruments", ...trouble, times: 1 });
  store.dispatch(CheckoutCreators.saveOrderAsAGuestRequest(CVV, paid));
  await afterOrder;
  // Two attempts make one order: the second pays the order left by the first and doesn't place
  // another.
  expect(orders.of(customerId)).toHaveLength(before + 1);
  expect(orders.of(customerId)[0]?.status).toBe("new");
  // Still the one toast of the failed attempt, so the second try raised no error.
  expect(toasts).toHaveBeenCalledTimes(1);
});

test("a gift card is added once, then replaced", async () => {
  const { customerId } = await signIn(sandbox);
  const basket = fillBasket(customerId);
  const [addressSaved, afterAddress] = called();
  store.dispatch(CheckoutCreators.saveDeliveryAddressRequest(address, addressSaved));
  await afterAddress;

  for (const _time of ["first", "second"]) {
    const [saved, afterGift] = called();
    // Undefined in the first round. In the second it is the id that the first round saved, which
    // tells the step to replace that gift card.
    const paymentInstrumentId = CheckoutSelectors.getPaymentMethod(store.getState())?.paymentInstrumentId;
    const values = { code: "REGALO-1500", paymentInstrumentId };
    store.dispatch(CheckoutCreators.savePaymentMethodRequest("gift-card", values, saved));
    await afterGift;
  }
  // Adding in both rounds would give 2 here.
  expect(basket.paymentInstruments).toHaveLength(1);
});

test("a total that comes as a text is an amount", async () => {
  const { customerId } = await signIn(sandbox);
  const basket = fillBasket(customerId);
  sandbox.faults.add({ service: "proxy", spoil: leftOut() });
  const [saved, afterAddress] = called();
  store.dispatch(CheckoutCreators.saveDeliveryAddressRequest(address, saved));
  await afterAddress;
  const { total } = sandbox.world.baskets.totals(basket);
  // `toBe` compares strictly, so a total left as a text would fail even with the same digits.
  expect(BagSelectors.getKnownTotal(store.getState())).toBe(total);
});

test("an unknown way to pay fails without a request", async () => {
  const [failed, afterFailure] = called();
  // The third argument is `onSuccess`, left out here; the fourth is `onError`.
  store.dispatch(CheckoutCreators.savePaymentMethodRequest("cheque", {}, undefined, failed));
  await afterFailure;
  // No address was noted, so the step was refused before anything went out.
  expect(addresses).toEqual([]);
  expect(toasts).toHaveBeenCalledWith(expect.objectContaining({ text1: "Error saving payment method" }));
});

// The creators merely build actions, so nothing is dispatched while the table is set up.
test.each([
  ["Error fetching delivery methods", CheckoutCreators.getDeliveryMethodsRequest()],
  ["Error saving delivery address", CheckoutCreators.saveDeliveryAddressRequest(address)],
  ["Error saving billing address", CheckoutCreators.saveBillingAddressRequest(address)],
  ["Error selecting delivery method", CheckoutCreators.saveDeliveryMethodRequest("standard")],
  ["Error saving payment method", CheckoutCreators.savePaymentMethodRequest("gift-card", { code: "A" })],
  ["Error saving order", CheckoutCreators.saveOrderRequest(CVV)],
  ["Error saving order", CheckoutCreators.saveOrderAsAGuestRequest(CVV)],
])("%s: a step that fails ends and says so", async (text1, request) => {
  // Finds any flag of the checkout state that is exactly true, so the rows needn't name the flag
  // of their own step.
  const isBusy = ({ checkout }: StoreState) => Object.values(checkout).includes(true);
  const { customerId } = await signIn(sandbox);
  fillBasket(customerId);
  sandbox.faults.add({ service: "proxy", status: 503 });
  store.dispatch(request);
  // The reducer raises the flag during the dispatch. Without this check a request that did nothing
  // would pass the wait below at once.
  expect(isBusy(store.getState())).toBe(true);
  await until((state) => !isBusy(state));
  // Comparing the whole list of calls also rules out a second toast for the same failure.
  expect(toasts.mock.calls).toEqual([[expect.objectContaining({ type: "error", text1 })]]);
});

test("a password is changed with the session's own token, also when that has run out", async () => {
  const { customerId } = await signIn(sandbox);
  // Makes the session's tokens run out before the first request, so both changes below have to
  // cope with that.
  sandbox.world.sessions.expireAll();
  const change = (currentPassword: string) =>
    store.dispatch(
      CustomerCreators.patchPasswordRequest({ customerId, currentPassword, newPassword: "Otra#2028" }),
    );

  change("wrong");
  await until((state) => CustomerSelectors.getError(state));
  // The shop's own message reaches the state, not the fixed text that stands in when there is
  // none.
  expect(CustomerSelectors.getError(store.getState())).toBe("La contraseña actual no es correcta.");
  expect(toasts).toHaveBeenCalledWith(expect.objectContaining({ type: "error" }));

  change(PASSWORD);
  // The dispatch has set `fetching` to true already, so this waits for the new answer and doesn't
  // stop at the old state.
  await until((state) => !CustomerSelectors.getFetching(state));
  expect(CustomerSelectors.getError(store.getState())).toBeNull();
  // Looks at the sandbox's own record, since the state alone would only show that the app believes
  // in the change.
  expect(sandbox.world.people.all.get(customerId)?.password).toBe("Otra#2028");
});

test("a new card shows in the customer's list", async () => {
  const { customerId } = await signIn(sandbox, "bruno");
  store.dispatch(CustomerCreators.getCustomerRequest({ customerId }));
  // Adding a card takes the customer's id from the state, so the record has to be there first.
  await until(CustomerSelectors.getCustomer);

  const [saved, afterCard] = called();
  store.dispatch(PaymentInstrumentsCreators.postPaymentInstrumentRequest(card, saved));
  await afterCard;
  // The callback doesn't wait for the list, which is loaded by a request of its own.
  await until((state) => PaymentInstrumentsSelectors.isFetching(state) === false);
  // "March" has become 3, and of the sixteen digits the last four remain readable.
  expect(PaymentInstrumentsSelectors.getPaymentInstruments(store.getState())).toContainEqual(
    expect.objectContaining({
      paymentCard: expect.objectContaining({ cardType: "Visa", expMonth: 3, cardNumber: "************1111" }),
    }),
  );
});

/** The store as the next start makes it. */
function restart() {
  let restarted!: typeof import(".");
  // Gives the modules a registry of their own, so `require` builds a new store from the storage as
  // it is now. The callback runs at once, which is why `restarted` is set when it is read.
  jest.isolateModules(() => {
    restarted = require(".");
  });
  return restarted.store.getState();
}

test("after a restart the bag is still there, and nothing else", () => {
  store.dispatch(BagCreators.getBagSuccess({ orderTotal: 499 }));
  // A change outside the bag, to show that this part starts empty again.
  store.dispatch(setHomeContentSlotHiddenAt(1));
  const { bag, nonPersistent } = restart();
  expect(bag).toMatchObject({ data: { orderTotal: 499 }, fetching: false });
  expect(nonPersistent).toEqual({});
});

// A row holds the stored text and the bag expected from it. The bag is a text within the record,
// hence the doubled quoting. A kept `fetching: true` comes back as it was, while a record cut off
// in the middle gives the initial bag.
test.each<[string, string, object]>([
  [
    "what an earlier version kept",
    String.raw`{"bag":"{\"data\":{\"orderTotal\":499},\"fetching\":true,\"addToBagFetching\":false,\"error\":null,\"saving\":false,\"removing\":false}","_persist":"{\"version\":-1,\"rehydrated\":true}"}`,
    { data: { orderTotal: 499 }, fetching: true },
  ],
  [
    "an empty bag after a broken entry",
    String.raw`{"bag":"{\"data\":`,
    { data: { items: [] }, fetching: false },
  ],
])("a start finds %s", (_, entry, bag) => {
  storage.set("persist:root", entry);
  expect(restart().bag).toMatchObject(bag);
});

test("the cards and payers that an earlier version kept go with the next start", () => {
  const paymentInstruments = [
    { paymentMethodId: "Paypal", cPayPalEmail: "ana@marvosa.test", paymentCard: {} },
  ];
  storage.set("persist:root", JSON.stringify({ bag: JSON.stringify({ data: { paymentInstruments } }) }));
  // No action is dispatched: the start itself must write the bag again without the payers and
  // cards.
  restart();
  // Compares the exact text, so a field left behind with an empty value would fail as well.
  expect(storage.getString("persist:root")).toBe(
    JSON.stringify({
      bag: JSON.stringify({ data: { paymentInstruments: [{ paymentMethodId: "Paypal" }] } }),
    }),
  );
});

test.each(["a device", "a device without room"])(
  "nothing of a shopper outlives the session on %s",
  async (device) => {
    const { customerId } = await signIn(sandbox);
    fillBasket(customerId);
    const [saved, afterAddress] = called();
    store.dispatch(CheckoutCreators.saveDeliveryAddressRequest(address, saved));
    await afterAddress;
    // Fills every secure entry, also those that this test's checkout wouldn't write, so a
    // forgotten one shows up below.
    for (const key of Object.values(SecureEntries)) await entries.set(key, "of the former shopper");
    // Not awaited on purpose: the session ends while this request is under way, and the end must
    // win over its answer.
    store.dispatch(CustomerCreators.getCustomerRequest({ customerId })); // its answer comes too late
    if (device.endsWith("room")) {
      jest.spyOn(console, "error").mockImplementation(() => {});
      // Writing fails from here on, as on a full device. Overwriting the old bag with an empty one
      // can't work then, so it has to be removed.
      jest.spyOn(Storage.prototype, "setItem").mockImplementation(() => {
        throw new DOMException("Full", "QuotaExceededError");
      });
    }

    await clearStoredData();

    // Leaves the late answer time to arrive, in case it would still fill the state.
    await new Promise((resolve) => setTimeout(resolve, 50));
    const kept = await Promise.all(Object.values(SecureEntries).map(entries.get));
    expect(kept.filter(Boolean)).toEqual([]);
    // Searches the whole state and all of local storage for traces of the address, the name and
    // the e-mail address.
    expect(JSON.stringify([store.getState(), { ...localStorage }])).not.toMatch(/Cedros|Torres|ana@/);
    jest.restoreAllMocks();
  },
);

test("an effect that breaks stops neither the others nor its own next run", async () => {
  // The report about the broken effect comes out as a console warning here, so the spy both counts
  // it and keeps it off the output.
  const reported = jest.spyOn(console, "warn").mockImplementation(() => {});
  const { customerId } = await signIn(sandbox);
  fillBasket(customerId);
  const [breaks, afterBreak] = called();
  store.dispatch(
    CheckoutCreators.saveBillingAddressRequest(address, () => {
      // Releases the test before throwing, since nothing after the throw would run.
      breaks();
      throw new Error("The screen is gone");
    }),
  );
  await afterBreak;
  expect(reported).toHaveBeenCalledTimes(1);
  reported.mockRestore();

  const [saved, afterAddress] = called();
  // The same type of action as the one that broke: its watcher must still be listening. An error
  // that got past the guard would end the root effect and with it all the watchers.
  store.dispatch(CheckoutCreators.saveBillingAddressRequest(address, saved));
  await afterAddress;
});

test("while a map is dragged only its last point counts", async () => {
  const { getMapAddress, getLatLng, isFetching, getError } = GetMapAddressSelectors;
  // Three points dispatched without a pause, so the first two lookups are given up for the third.
  const points = [19.3, 19.4, 19.43].map((latitude) => ({ latitude, longitude: -99.13 }));
  // A set keeps distinct values, so repeated notifications with the same result count once.
  const seen = new Set<unknown>();
  const stop = store.subscribe(() => seen.add(getMapAddress(store.getState())));
  for (const point of points) store.dispatch(mapAddressRequest(point));
  await until((state) => !isFetching(state));
  stop();
  // Null while the lookup runs, then a single result. An answer to an earlier point would add a
  // second object.
  expect([...seen]).toEqual([null, { results: expect.any(Array) }]);

  store.dispatch(latlngRequest({ address: "Reforma 222 & Génova #3" }));
  await until((state) => !isFetching(state));
  // Shows the encoding: a space becomes "+", "&" becomes "%26" and "#" becomes "%23". Unencoded,
  // the "&" would end the address and the "#" would cut off the rest of the query.
  expect(addresses.at(-1)).toContain("?address=Reforma+222+%26+G%C3%A9nova+%233&region=mx");
  expect(getLatLng(store.getState())).not.toBeNull();

  // Replaces `fetch` altogether, so this refusal reaches neither the sandbox nor the list of
  // addresses.
  globalThis.fetch = async () => new Response(JSON.stringify({ status: "INVALID_REQUEST" }), { status: 400 });
  store.dispatch(latlngRequest({ address: "Reforma" }));
  await until(getError);
  // A failed search for an address clears the point found before, but leaves the result of the
  // other lookup alone.
  expect(getLatLng(store.getState())).toBeNull();
  expect(getMapAddress(store.getState())).not.toBeNull();
});
