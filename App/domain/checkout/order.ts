import { noop } from "@lib/pure/noop";
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { queryOptions, useMutation, useQuery } from "@tanstack/react-query";
import { appendProductDetailsToBag } from "../bag/appendProductDetailsToBag";
import { forgetOrderedBasket } from "../bag/forgetOrderedBasket";
import { refreshBag } from "../bag/refreshBag";
import { forAsker, tellAsker } from "../clients/forAsker";
import { ocapi } from "../clients/ocapi";
import type { ShopOrder } from "../clients/ocapi.types";
import type { CardPaymentRecord } from "../clients/ocapiBodies";
import { sendChange } from "../clients/sendChange";
import { isNotFound } from "../clients/shopFailures";
import { findOrderOf } from "../orders/findOrderOf";
import { useCardMutation } from "../paymentInstruments/useCardMutation";
import type { OcapiProductDetails } from "../product/mapOcapiProduct";
import { queryClient } from "../queryClient";
import { forgetGuestCard } from "./guestCard";
import { type MappedBasket, mapBasketResponse } from "./mapBasketResponse";
import { type OwnBasket, ownBasketId } from "./ownBasket";
import { readSecureEntry, SecureEntries, writeSecureEntry } from "./secureEntries";

type MappedLine = NonNullable<MappedBasket["items"]>[number];
export type OrderLine = MappedLine &
  Required<Pick<MappedLine, "quantity">> & { details?: Partial<OcapiProductDetails> };
export type CurrentOrder = Omit<MappedBasket, "items"> & { orderNo: string; items?: OrderLine[] };

const noItems: OrderLine[] = [];

/** One record for an order just made and for one read later, whether or not its products can be shown. */
async function toOrder(answer: ShopOrder): Promise<CurrentOrder> {
  const order = { ...mapBasketResponse(answer), orderNo: answer.order_no } as CurrentOrder;
  await appendProductDetailsToBag({ productItems: order.items }).catch(noop);
  return order;
}

/** Of the last order that the app's own checkout made. */
export const storedOrderNumber = () => readSecureEntry(SecureEntries.orderNumber);

export async function loadLastOrder() {
  const orderNumber = await storedOrderNumber();
  return orderNumber ? ocapi.getOrder({ orderNumber }) : undefined;
}

const currentOrder = queryOptions({
  queryKey: ["currentOrder"],
  queryFn: async () => {
    const answer = await loadLastOrder();
    return answer ? toOrder(answer) : null;
  },
});

/** Asks for the order again, however new it is. */
export const useGetOrder = () =>
  useMutation({
    mutationFn: async () =>
      (await storedOrderNumber()) ? queryClient.fetchQuery({ ...currentOrder, staleTime: 0 }) : null,
  });

export function useCurrentOrder() {
  const { data, isFetching } = useQuery(currentOrder);
  return { isFetching, order: data ?? undefined, items: data?.items ?? noItems };
}

/** Makes an order of the shopper's basket, which was last seen as `bag`. It is paid by the step that follows. */
export async function placeOrder(bag: OwnBasket | undefined) {
  const answer = await orderOf(ownBasketId(), bag);
  writeSecureEntry(SecureEntries.orderNumber, answer.order_no);
  const order = await forAsker(() => toOrder(answer));
  await queryClient.cancelQueries(currentOrder); // an answer on its way is of an older order
  queryClient.setQueryData(currentOrder.queryKey, order);
  return order;
}

let placed: { basketId: string; answer: Promise<ShopOrder> } | undefined;

/** A second tap, or the next try to pay, means the order that is there or on its way. */
function orderOf(basketId: string, bag: OwnBasket | undefined) {
  if (placed?.basketId === basketId) return placed.answer;
  const answer = forAsker(() => orderOnce(basketId, bag));
  placed = { basketId, answer };
  answer.catch(() => {
    if (placed?.answer === answer) placed = undefined;
  });
  return answer;
}

/** The message of a failure after which there may be an order: a guest's can't be looked up. */
const BASKET_GONE = "The basket is gone, and no order of it was found";

/** The order may be there though the answer got lost. Then the basket is gone. */
async function orderOnce(basketId: string, bag: OwnBasket | undefined) {
  let isGone = false;
  try {
    return await sendChange(
      () => ocapi.postCreateOrder({ basketId }),
      async () => {
        isGone = await ocapi.getBag({ basketId }).then(() => false, isNotFound);
        return isGone && bag?.basketId === basketId ? findOrderOf(bag) : undefined;
      },
    );
  } catch (cause) {
    throw isGone ? new Error(BASKET_GONE, { cause }) : cause;
  }
}

export function tellOrderFailure(failure: unknown) {
  if (failure instanceof Error && failure.message === BASKET_GONE) {
    ToastHelper.info(i18n.t("checkout.gone.note"));
  } else tellAsker(failure, "Error saving order");
}

/** Gives the shopper the next bag. */
export function leaveOrderedBasket() {
  placed = undefined;
  forgetOrderedBasket();
  void refreshBag().catch(noop); // the bag itself shows what failed
}

export type OrderPayment = {
  orderNumber: string;
  /** Of the created order. */
  orderPaymentInstrumentId: string;
  amount?: number;
  cvv: string;
  /** A customer's saved card, in place of a whole one. */
  customerPaymentInstrumentId?: string;
} & Omit<CardPaymentRecord, "customParams">;

const paidStates = ["new", "open", "completed"];

/** Pays the created order, once: its payment may be done though the answer got lost. */
export async function payOrder({ customerPaymentInstrumentId, ...payment }: OrderPayment) {
  const paid = await sendChange<object>(
    () =>
      customerPaymentInstrumentId
        ? ocapi.patchOrderPaymentInstrument({ ...payment, customerPaymentInstrumentId })
        : ocapi.patchOrderPaymentInstrumentAsAGuest(payment),
    async () => {
      const order = await ocapi.getOrder(payment);
      return paidStates.includes(order.status ?? "") ? order : undefined;
    },
  );
  void forgetGuestCard(); // it was kept for this
  return paid;
}

export const useSaveOrderPaymentInstrument = () => useCardMutation({ mutationFn: payOrder });

export const useGetCustomerOrderHistoryMutation = () =>
  useMutation({
    mutationFn: (query: { customerId: string; [parameter: string]: unknown }) =>
      ocapi.getCustomerOrderHistory(query),
  });
