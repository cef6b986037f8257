/*
 * Drives the app's own checkout against a sandbox shop, without its input screens: the mutations
 * are called through one rendered hook, and the review section and the confirmation are rendered
 * to see what the shopper is told. The order of calls matters, from the addresses through delivery
 * and payment to the order and its payment. Faults put into the sandbox show what happens when
 * answers are lost, incomplete or refusals. Results are checked in the sandbox's world, the Redux
 * store, the secure store and the toasts.
 */
import "@locales/i18n";
import { ReviewOrderSection } from "@components/Checkout/Review/ReviewOrderSection";
import { type CurrentOrder, useSaveOrderPaymentInstrument } from "@domain/checkout/order";
import {
  useGetPaypalTokenMutation,
  usePostCapturePaypalOrderMutation,
  usePostPaypalOrderMutation,
} from "@domain/checkout/payPal";
import { SecureEntries } from "@domain/checkout/secureEntries";
import type { ShopOrder } from "@domain/clients/ocapi.types";
import { queryClient } from "@domain/queryClient";
import { clearStoredData } from "@domain/session";
import { store } from "@legacyState";
import { CheckoutSelectors } from "@legacyState/checkout";
import {
  useGetShippingMethodsMutation,
  usePostCreateOrderMutation,
  usePutBillingAddressMutation,
  usePutDeliveryAddressMutation,
  usePutShippingMethodMutation,
  useSavePaymentMethodMutation,
} from "@legacyState/checkoutMutations";
import { formatCurrency } from "@lib/pure/amounts/formatCurrency";
import i18n from "@locales/i18n";
import { PrimaryStack } from "@navigation/stacks/PrimaryStack";
import { openSecureStore } from "@platform/secureStore";
import { NavigationContainer } from "@react-navigation/native";
import { linking } from "@routes/linking/linking";
import { navigationRef } from "@routes/RootNavigation";
import { AsyncStorageKeys, getAsyncStorageItem, setAsyncStorageItem } from "@storage";
import { act, fireEvent, render, renderHook, screen, waitFor } from "@testing-library/react";
import Toast from "react-native-toast-message";
import { AppProviders } from "../../../scripts/jest/AppProviders";
import { leftOut } from "../../../scripts/jest/leftOut";
import { openSandbox, type Sandbox } from "../../../scripts/jest/sandbox";
import { signIn, signInGuest } from "../../../scripts/jest/signIn";

/**
 * Kept as constants because the first test searches the stored data for these very digits.
 */
const NUMBER = "4111111111111111";
const CVV = "739";
const card = {
  method: "credit-debit-card",
  cardHolderName: "Ana Torres",
  cardNumber: NUMBER,
  expMonth: "August",
  expYear: "2031",
  cvv: CVV,
} as const;
const address = {
  firstName: "Ana",
  lastName: "Torres",
  address1: "Cedros 118",
  address2: "4B",
  city: "Ciudad de México",
  stateCode: "Roma Norte",
  postalCode: "06170",
  countryCode: "MX",
  phone: "5512345678",
  email: "ana@marvosa.test",
};

const entries = openSecureStore();
const toasts = jest.spyOn(Toast, "show");
let sandbox: Sandbox;
let sent: { method: string; url: string; body: string }[];

beforeEach(async () => {
  sandbox = openSandbox();
  // Read after openSandbox, so the recorder wraps whichever fetch is in place by then.
  const send = globalThis.fetch;
  sent = [];
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    // A body can be read only once. The clone is read for the record, and the request itself goes
    // on with its body intact.
    sent.push({ method: request.method, url: request.url, body: await request.clone().text() });
    return send(request);
  };
  await clearStoredData();
  // The spy is shared by the whole module, so without this the toasts of an earlier test would
  // count in the next.
  toasts.mockClear();
});

/** Its product's pictures begin with another colour. */
const BLUE_DRESS = "109000001008";

/** Two products of middling price in the shopper's basket. */
function fillBasket(customerId: string, ...more: string[]) {
  const { baskets, catalogue } = sandbox.world;
  // Takes the first variant of each product that is neither withdrawn nor part of a promotion,
  // which keeps discounts out of the sums.
  const skus = [...catalogue.products.values()].flatMap((product) =>
    product.promotions.length || product.withdrawn ? [] : product.skus.slice(0, 1),
  );
  // Fills up to two lines: with BLUE_DRESS given, 2 - 1 leaves one to pick. Give at most two ids,
  // since a negative end would make slice count from the back and take far more.
  const items = skus
    .filter((sku) => sku.stock > 3 && sku.price > 300 && sku.price < 500)
    .slice(0, 2 - more.length);
  const basket = baskets.create(customerId);
  baskets.addItems(
    basket,
    [...more, ...items.map(({ id }) => id)].map((productId) => ({ productId, quantity: 1 })),
  );
  // Ties the app to the basket that was made directly in the sandbox.
  setAsyncStorageItem(AsyncStorageKeys.basketId, basket.id);
  return basket;
}

/**
 * The hooks share one component and its providers. Read step.current anew for each call, as every
 * render replaces it.
 */
const operations = () =>
  renderHook(
    () => ({
      deliveryAddress: usePutDeliveryAddressMutation(),
      billingAddress: usePutBillingAddressMutation(),
      methods: useGetShippingMethodsMutation(),
      method: usePutShippingMethodMutation(),
      payment: useSavePaymentMethodMutation(),
      order: usePostCreateOrderMutation(),
      pay: useSaveOrderPaymentInstrument(),
      paypalToken: useGetPaypalTokenMutation(),
      paypalOrder: usePostPaypalOrderMutation(),
      paypalCapture: usePostCapturePaypalOrderMutation(),
    }),
    { wrapper: AppProviders },
  ).result;

/** What the last step before the order tells. */
function review() {
  // Renders afresh for each call and reads at once, so it shows what the state holds already.
  // Unmounting keeps the copies from piling up in the document.
  const { container, unmount } = render(<ReviewOrderSection />, { wrapper: AppProviders });
  const text = container.textContent ?? "";
  unmount();
  return text;
}

async function openLink() {
  // The address has to be set before the container mounts, because linking takes the first screen
  // from it.
  window.history.replaceState(null, "", "/action/CheckoutConfirmation");
  render(
    <NavigationContainer ref={navigationRef} linking={linking}>
      <PrimaryStack />
    </NavigationContainer>,
    { wrapper: AppProviders },
  );
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
}

const inFront = () => navigationRef.getCurrentRoute();

test("a guest's checkout from the addresses to the paid order, which the confirmation shows", async () => {
  const { customerId } = await signInGuest(sandbox);
  const basket = fillBasket(customerId, BLUE_DRESS);
  const step = operations();
  // The sandbox has a basket, but the app's state hasn't received it yet. The review must cope
  // with that: zero items, and no sum that turns into NaN.
  expect(review()).toMatch(/^View Order Details0 item(?!.*NaN)/);
  await act(() => step.current.deliveryAddress.mutateAsync(address));
  // The address was sent in the last request but one. It has no billingAddressSame, so the billing
  // address needs the step of its own that follows.
  expect(sent.at(-2)?.url ?? "").toContain("use_as_billing=false");
  await act(() => step.current.billingAddress.mutateAsync(address));
  expect(CheckoutSelectors.isBillingAddressSame(store.getState())).toBe(false);

  await act(() => step.current.methods.mutateAsync());
  // The second method is chosen so that a checkout which merely kept the first would fail.
  const [, second] = CheckoutSelectors.getDeliveryMethods(store.getState());
  await act(() => step.current.method.mutateAsync({ id: second?.id ?? "" }));
  expect(CheckoutSelectors.getDeliveryMethod(store.getState())).toMatchObject({ name: second?.name });

  await act(() => step.current.payment.mutateAsync(card));
  // If no card was stored, parsing the empty text throws, so the check can't pass for want of an
  // entry.
  expect(JSON.parse((await entries.get(SecureEntries.guestCreditCard)) ?? "")).not.toHaveProperty("cvv");
  expect(CheckoutSelectors.getPaymentMethod(store.getState())).toMatchObject({
    paymentCard: { numberLastDigits: "1111", cardType: "Visa" },
  });

  // The sandbox works out the sum itself. The payment request and the review must both arrive at
  // it.
  const { total: due } = sandbox.world.baskets.totals(basket);
  const payment = sent.findLast(({ url }) => url.endsWith("/payment_instruments"));
  expect(JSON.parse(payment?.body ?? "")).toMatchObject({ amount: due });
  const total = `Total estimado${formatCurrency(due)}`;
  for (const text of [
    "2 items",
    "Ana Torres+525512345678",
    "Cedros 118, 4B Ciudad de México, Roma Norte 06170, MX",
    second?.name,
    "Visa - 1111",
    total,
  ]) {
    expect(review()).toContain(text);
  }

  const order = await act(() => step.current.order.mutateAsync());
  // The ordered basket must not stay the current one, or the shopper would go on filling it.
  expect(getAsyncStorageItem(AsyncStorageKeys.basketId)).not.toBe(basket.id);
  expect(store.getState().bag.data).toEqual({});
  const { orderNo, paymentInstruments, orderTotal } = order as CurrentOrder;
  // Ordering and paying are separate calls. Paying needs the order's number and the id of its
  // payment instrument, and it gets the card with its CVV again, since the stored copy has none.
  await act(() =>
    step.current.pay.mutateAsync({
      ...card,
      expiryMonth: 8,
      expiryYear: 2031,
      cardType: "Visa",
      orderNumber: orderNo,
      orderPaymentInstrumentId: paymentInstruments?.[0]?.paymentInstrumentId ?? "",
      amount: orderTotal,
    }),
  );
  expect(sandbox.world.orders.get(orderNo)?.document.status).toBe("new");
  expect(toasts).not.toHaveBeenCalled();

  // From here on only what the checkout has stored links the confirmation to the order: the
  // address carries no number.
  await openLink();
  await screen.findByText(`Order No. ${orderNo}`);
  fireEvent.click(screen.getByRole("button", { name: "View & Trace Order" }));
  const sheet = await screen.findByRole("dialog", { name: "Order Details" });
  for (const text of [...(order?.items ?? []).map(({ name }) => name ?? ""), second?.name ?? ""]) {
    await waitFor(() => expect(sheet.textContent).toContain(text));
  }
  // The dress has pictures in several colours and another colour comes first, so a sheet that took
  // the first picture would fail here.
  expect(sheet.querySelector("img")?.src).toContain("/dress/marino/");
  expect(sheet.textContent).toContain("Cedros 118, Ciudad de México, Roma Norte 06170, MX");

  // The open sheet can hide the screen behind it from queries by role; "hidden" finds the button
  // all the same.
  fireEvent.click(screen.getByRole("button", { name: "Continue Shopping", hidden: true }));
  await waitFor(() => expect(inFront()).toMatchObject({ name: "PLP", params: { query: "new" } }));
  // Home has to lie below the product list, and the bag's tab must show the bag and no longer the
  // confirmation.
  act(() => navigationRef.goBack());
  expect(inFront()?.name).toBe("Home");
  act(() => navigationRef.navigate("Main", { screen: "BagNavigation" }));
  await waitFor(() => expect(inFront()?.name).toBe("Bag"));

  const written = JSON.stringify({ ...localStorage });
  // Ids and signatures hold any digits somewhere inside.
  for (const secret of [NUMBER, CVV, "1111", orderNo]) {
    // The digits count only when no hexadecimal digit touches them: "1111" in quotes is found,
    // "a1111f" inside an id is not.
    expect(written).not.toMatch(new RegExp(`(?<![\\da-f])${secret}(?![\\da-f])`));
  }
  expect(sent.map(({ url }) => url).join()).not.toMatch(`${NUMBER}|=${CVV}`);
});

test("the confirmation shows what was ordered though the shop gives its lines no ids", async () => {
  const { customerId } = await signIn(sandbox);
  const [order] = sandbox.world.orders.of(customerId) as ShopOrder[];
  // Storing the number of an existing order stands in for a whole checkout.
  await entries.set(SecureEntries.orderNumber, order?.order_no ?? "");
  sandbox.faults.add({ service: "proxy", spoil: leftOut("item_id", "product_id", "quantity") });
  await openLink();
  fireEvent.click(await screen.findByRole("button", { name: "View & Trace Order" }));
  const sheet = await screen.findByRole("dialog", { name: "Order Details" });
  const names = order?.product_items?.map(({ product_name = "" }) => product_name) ?? [];
  // Makes sure that the loop below has something to check, as an empty list would pass unnoticed.
  expect(names).toHaveLength(2);
  for (const name of names) await waitFor(() => expect(sheet.textContent).toContain(name));
  expect(sheet.textContent).not.toMatch(/NaN|undefined/);
});

test("without an order the link to its confirmation leads home, and the bag shows the bag", async () => {
  await signInGuest(sandbox);
  await openLink();
  await waitFor(() => expect(inFront()?.name).toBe("Home"));
  act(() => navigationRef.navigate("Main", { screen: "BagNavigation" }));
  await waitFor(() => expect(inFront()?.name).toBe("Bag"));
});

/**
 * Only the next matching request is hit. The shop still carries it out, and just the answer goes
 * missing, so the app can't tell at first whether it worked.
 */
const lose = (only: string) => sandbox.faults.add({ service: "proxy", only, lose: true, times: 1 });

test("a customer's payment or order whose answer is lost isn't made twice", async () => {
  const { customerId } = await signIn(sandbox);
  const basket = fillBasket(customerId);
  const step = operations();
  // With billingAddressSame the one call covers both addresses, so the billing step is left out.
  await act(() => step.current.deliveryAddress.mutateAsync({ ...address, billingAddressSame: true }));

  lose("/payment_instruments");
  // The call must succeed although its answer is lost, and leave one instrument. Sending the same
  // gift card again still leaves one.
  await act(() => step.current.payment.mutateAsync({ method: "gift-card", code: "REGALO-1500" }));
  expect(basket.paymentInstruments).toHaveLength(1);
  await act(() => step.current.payment.mutateAsync({ method: "gift-card", code: "REGALO-1500" }));
  expect(basket.paymentInstruments).toHaveLength(1); // replaced

  const saved = sandbox.world.people.all
    .get(customerId)
    ?.paymentInstruments.find((one) => one.payment_method_id === "CREDIT_CARD");
  const customerPaymentInstrumentId = saved?.payment_instrument_id ?? "";
  // A saved card is named by its id alone, with no number. It joins the gift card, which makes two
  // instruments.
  const byCard = { method: "credit-debit-card", customerPaymentInstrumentId } as const;
  await act(() => step.current.payment.mutateAsync(byCard));
  expect(basket.paymentInstruments).toHaveLength(2);

  lose("/orders");
  const order = await act(() => step.current.order.mutateAsync());
  // The number must be recovered and stored despite the lost answer, since the confirmation
  // depends on it.
  expect(await entries.get(SecureEntries.orderNumber)).toBe(order?.orderNo);
  expect(sandbox.world.orders.of(customerId)[0]?.order_no).toBe(order?.orderNo);

  const { orderNo, paymentInstruments } = order as CurrentOrder;
  const [{ paymentInstrumentId = "" } = {}] = paymentInstruments ?? [];
  const payment = { orderNumber: orderNo, orderPaymentInstrumentId: paymentInstrumentId, cvv: CVV };
  // The same ending of the path now catches the payment of the order instead of the basket's.
  lose("/payment_instruments");
  await act(() => step.current.pay.mutateAsync({ ...payment, customerPaymentInstrumentId }));
  expect(sandbox.world.orders.get(orderNo)?.document.status).toBe("new");
  expect(toasts).not.toHaveBeenCalled();
});

test("a guest whose order may have been made isn't told that it failed", async () => {
  const { customerId } = await signInGuest(sandbox);
  fillBasket(customerId);
  const step = operations();
  await act(() => step.current.deliveryAddress.mutateAsync({ ...address, billingAddressSame: true }));
  await act(() => step.current.payment.mutateAsync(card));
  lose("/orders");
  // The rejection is swallowed so that the checks can run. The shop has one order, and the single
  // toast is the note about a checkout that is gone, not "Error saving order".
  await act(() => step.current.order.mutateAsync().catch(() => {}));
  expect(sandbox.world.orders.of(customerId)).toHaveLength(1);
  expect(toasts.mock.calls.map(([toast]) => toast.text1)).toEqual([i18n.t("checkout.gone.note")]);
});

test("a step that the shop refuses says so and leaves the bag as it is", async () => {
  const { customerId } = await signInGuest(sandbox);
  const earlier = { payment_instrument_id: "earlier", payment_method_id: "CREDIT_CARD" };
  fillBasket(customerId).paymentInstruments.push(earlier); // no sign that the refused one was added
  const step = operations();
  // Compared with toBe at the end: the bag must be the very same object, not just an equal one.
  const before = store.getState().bag.data;
  const told = () => toasts.mock.calls.map(([toast]) => toast.text1);

  // Each catch lets the next step run, so the toasts of all three gather in order.
  await act(() => step.current.method.mutateAsync({ id: "by-balloon" }).catch(() => {}));
  await act(() => step.current.payment.mutateAsync({ ...card, expYear: "2020" }).catch(() => {}));
  await act(() => step.current.order.mutateAsync().catch(() => {}));
  // Three refused steps give four messages, because the expired card is told twice: by its reason
  // and by the step that failed.
  expect(told()).toEqual([
    "Error selecting delivery method",
    "Card is already expired",
    "Error saving payment method",
    "Error saving order",
  ]);
  expect(store.getState().bag.data).toBe(before);
  expect(await entries.get(SecureEntries.guestCreditCard)).toBeUndefined();
  expect(await entries.get(SecureEntries.orderNumber)).toBeUndefined();
});

test("PayPal's token and order lie in the secure store and go with the session; a refused capture names no payer", async () => {
  await signInGuest(sandbox);
  const step = operations();
  const amount = { currency_code: "MXN", value: "100.00" };
  const token = await act(() => step.current.paypalToken.mutateAsync());
  const order = await act(() => step.current.paypalOrder.mutateAsync({ productItems: [], amount }));
  expect(await entries.get(SecureEntries.paypalToken)).toBe(token?.access_token);
  expect(await entries.get(SecureEntries.paypalOrderId)).toBe(order?.id);

  // No order has this id. The call resolves all the same, so the cache is what shows that nobody
  // was taken for the payer; the real id then fills it.
  await act(() => step.current.paypalCapture.mutateAsync({ orderId: "../of-nobody" }));
  expect(queryClient.getQueryData(["currentPaypalUser"])).toBeUndefined();
  await act(() => step.current.paypalCapture.mutateAsync({ orderId: order?.id ?? "" }));
  expect(queryClient.getQueryData(["currentPaypalUser"])).toMatchObject({ status: "COMPLETED" });

  // Ending the session has to reach the secure store too, not only the ordinary storage.
  await clearStoredData();
  expect(await entries.get(SecureEntries.paypalToken)).toBeUndefined();
});
