/*
 * Reads, saves and deletes a customer's means of payment, with one cached list for each customer.
 * Saving and deleting change that list directly after the shop has answered, and the reading hook
 * shows the result. A save whose outcome stayed unknown is remembered outside the hooks, so that
 * the next attempt first looks whether it was done after all.
 */
import { ocapi } from "@domain/clients/ocapi";
import type { CustomerPaymentInstrument, ShopList } from "@domain/clients/ocapi.types";
import { sendChange } from "@domain/clients/sendChange";
import { sendRemoval } from "@domain/clients/sendRemoval";
import { faultOf } from "@domain/clients/shopFailures";
import { tellFailure } from "@domain/clients/tellFailure";
import { queryClient } from "@domain/queryClient";
import { ToastHelper } from "@lib/ToastHelper";
import { AsyncStorageKeys, useAsyncStorageString } from "@storage";
import { queryOptions, useMutation, useQuery } from "@tanstack/react-query";
import { useCardMutation } from "./useCardMutation";

type Instruments = ShopList<CustomerPaymentInstrument> | null;

/** With the customer: an answer that comes after a change of session is nothing for the next one. */
const keyOf = (customerId?: string) => ["paymentInstruments", customerId];

const instrumentsOf = (customerId?: string) =>
  queryOptions<Instruments>({
    queryKey: keyOf(customerId),
    // A query may not resolve to undefined, so the absence of a customer is null.
    queryFn: () => (customerId ? ocapi.getCustomerPaymentInstrument(customerId) : null),
  });

/** What the customer can pay with; null without a customer. */
export function usePaymentInstrument() {
  const [customerId] = useAsyncStorageString(AsyncStorageKeys.customerId);
  return useQuery(instrumentsOf(customerId));
}

/** Asks for the list again, however new it is. */
export const useGetPaymentInstrumentMutation = (onSuccess: (list: Instruments) => void) =>
  useMutation({
    // With no time of freshness the cached list is never good enough. The answer goes into the
    // same entry that the reading hook shows.
    mutationFn: (customerId: string) =>
      queryClient.fetchQuery({ ...instrumentsOf(customerId), staleTime: 0 }),
    onSuccess,
  });

type NewInstrument = {
  customerId: string;
  data: {
    payment_method_id: string;
    payment_card?: { number?: string; expiration_month?: number | string; expiration_year?: number | string };
    c_paypalEmail?: string;
  };
};

export const useSavePaymentInstrumentMutation = () =>
  useCardMutation({
    mutationFn: saveOnce,
    // The saved one is taken out before it is added, so an instrument that the list already had
    // doesn't stand there twice.
    onSuccess: (saved, { customerId }) =>
      changeList(customerId, (instruments) => [...without(saved.payment_instrument_id, instruments), saved]),
    // The shop's own words come first, when the failure carries any; otherwise the general way of
    // telling it is used.
    onError(failure) {
      const reason = faultOf(failure)?.message;
      if (reason) ToastHelper.error(reason);
      else tellFailure(failure);
    },
  });

export const useDeletePaymentInstrumentMutation = () =>
  useMutation({
    mutationFn: (instrument: { customerId: string; paymentInstrumentId: string }) =>
      sendRemoval(() => ocapi.deleteCustomerPaymentInstrument(instrument)),
    onSuccess: (_, { customerId, paymentInstrumentId }) =>
      changeList(customerId, (instruments) => without(paymentInstrumentId, instruments)),
    onError: tellFailure,
  });

/**
 * The ids are missing when no list had been loaded; the search then treats no instrument as known.
 */
type Known = { customerId: string; ids?: string[] };

/** The list before a save that may have been done: neither its answer nor the new list could be had. */
let unclear: Known | undefined;

/**
 * Looks first if this customer's last save is unclear, and sends only when nothing matching turns
 * up. The same search is handed to the sending, for an outcome that has to be looked up.
 */
async function saveOnce(instrument: NewInstrument) {
  const { customerId } = instrument;
  const isUnclear = unclear?.customerId === customerId;
  const list = queryClient.getQueryData<Instruments>(keyOf(customerId));
  // After an unclear save the ids from before it are used again. The cached list may have been
  // reloaded since and contain the very card that is sought, which would then count as old.
  const known = isUnclear
    ? unclear
    : { customerId, ids: list?.data?.map((one) => one.payment_instrument_id) };
  // The mark is set before the shop is asked and removed only after it has answered, whether or
  // not something was found. If the asking throws, the mark stays and the next save begins with
  // this search.
  const find = async () => {
    unclear = known;
    const saved = await findSaved(instrument, known?.ids);
    unclear = undefined;
    return saved;
  };
  // What is found here is returned as the result, and nothing is sent a second time.
  const earlier = isUnclear ? await find() : undefined;
  return earlier ?? sendChange(() => ocapi.savePaymentInstrument(instrument), find);
}

/** The shop has it, though the list hadn't. */
async function findSaved({ customerId, data }: NewInstrument, known: string[] = []) {
  const { data: all = [] } = await ocapi.getCustomerPaymentInstrument(customerId);
  // The shop's list is compared by the last digits: a number that ends in 1234 is matched by
  // "1234". For an instrument without a card these fields are undefined on both sides, and the
  // method and the e-mail decide.
  return all.find(
    (one) =>
      !known.includes(one.payment_instrument_id) &&
      one.payment_method_id === data.payment_method_id &&
      one.c_paypalEmail === data.c_paypalEmail &&
      one.payment_card?.number_last_digits === data.payment_card?.number?.slice(-4) &&
      one.payment_card?.expiration_month === data.payment_card?.expiration_month &&
      one.payment_card?.expiration_year === data.payment_card?.expiration_year,
  );
}

const without = (id: string, instruments: CustomerPaymentInstrument[]) =>
  instruments.filter((one) => one.payment_instrument_id !== id);

/** Makes the list right at once, also when the shop can't be asked again. An answer on its way is older. */
async function changeList(
  customerId: string,
  change: (instruments: CustomerPaymentInstrument[]) => CustomerPaymentInstrument[],
) {
  const queryKey = keyOf(customerId);
  // Must come before the change: a reading still under way could otherwise put its older list over
  // the new one.
  await queryClient.cancelQueries({ queryKey });
  // A list that was never loaded, or is null, stays as it is: one made of the change alone would
  // pass for the whole.
  queryClient.setQueryData<Instruments>(
    queryKey,
    (list) => list && { ...list, data: change(list.data ?? []) },
  );
}
