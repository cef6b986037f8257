import BagCreators, { type Basket } from "@legacyState/bag";
import type { StoreState } from "@legacyState/reducer";
import { noop } from "@lib/noop";
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { AsyncStorageKeys, getAsyncStorageItemBoolean } from "@storage";
import { queryOptions, useMutation, useQuery } from "@tanstack/react-query";
import { useStore } from "react-redux";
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
import { useCardMutation } from "../paymentInstruments/usePaymentInstruments";
import type { OcapiProductDetails } from "../product/mapOcapiProduct";
import { queryClient } from "../queryClient";
import { forgetGuestCard } from "./guestCard";
import { type MappedBasket, mapBasketResponse } from "./mapBasketResponse";
import { readSecureEntry, SecureEntries, writeSecureEntry } from "./secureEntries";
import { ownBasketId } from "./useBasketStep";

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

const currentOrder = queryOptions({
  queryKey: ["currentOrder"],
  queryFn: async () => {
    const orderNumber = await storedOrderNumber();
    return orderNumber ? toOrder(await ocapi.getOrder({ orderNumber })) : null;
  },
});

/** Of the last order that the app's own checkout made. */
export const storedOrderNumber = () => readSecureEntry(SecureEntries.orderNumber);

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

/** Makes an order of the basket; it is paid by the step that follows. */
export function usePostCreateOrderMutation() {
  const store = useStore<StoreState>();
  return useMutation({
    mutationFn: async () => {
      const answer = await forAsker(() => placeOrder(store.getState().bag.data));
      writeSecureEntry(SecureEntries.orderNumber, answer.order_no);
      return forAsker(() => toOrder(answer));
    },
    async onSuccess(order) {
      await queryClient.cancelQueries(currentOrder); // an answer on its way is of an older order
      queryClient.setQueryData(currentOrder.queryKey, order);
      store.dispatch(BagCreators.getBagSuccess({}));
      forgetOrderedBasket();
      void refreshBag().catch(noop); // the bag itself shows what failed
    },
    onError(failure) {
      if (failure.message === BASKET_GONE) ToastHelper.info(i18n.t("checkout.gone.note"));
      else tellAsker(failure, "Error saving order");
    },
  });
}

/** The message of a failure after which there may be an order: a guest's can't be looked up. */
const BASKET_GONE = "The basket is gone, and no order of it was found";

/** The order may be there though the answer got lost. Then the basket is gone. */
async function placeOrder(bag: Basket | undefined) {
  const basketId = ownBasketId();
  let isGone = false;
  try {
    return await sendChange(
      () => ocapi.postCreateOrder({ basketId }),
      async () => {
        isGone = await ocapi.getBag({ basketId }).then(() => false, isNotFound);
        return isGone && bag ? findOrderOf(bag) : undefined;
      },
    );
  } catch (cause) {
    throw isGone ? new Error(BASKET_GONE, { cause }) : cause;
  }
}

export type OrderPayment = {
  orderNumber: string;
  /** Of the created order. */
  orderPaymentInstrumentId: string;
  amount?: number;
  cvv: string;
  /** A customer's saved card; a guest gives the whole card. */
  customerPaymentInstrumentId?: string;
} & Omit<CardPaymentRecord, "customParams">;

/** Pays the created order: with the saved card of a customer, or a guest's own. */
export const useSaveOrderPaymentInstrument = () =>
  useCardMutation({
    async mutationFn({ customerPaymentInstrumentId = "", ...payment }: OrderPayment) {
      if (!getAsyncStorageItemBoolean(AsyncStorageKeys.isGuest)) {
        return ocapi.patchOrderPaymentInstrument({ ...payment, customerPaymentInstrumentId });
      }
      const paid = await ocapi.patchOrderPaymentInstrumentAsAGuest(payment);
      void forgetGuestCard(); // it was kept for this
      return paid;
    },
  });

export const useGetCustomerOrderHistoryMutation = () =>
  useMutation({
    mutationFn: (query: { customerId: string; [parameter: string]: unknown }) =>
      ocapi.getCustomerOrderHistory(query),
  });
