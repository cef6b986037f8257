import { generateUUID } from "@lib/pure/generateUUID";
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { useMutation, useQuery } from "@tanstack/react-query";
import { forAsker } from "../clients/forAsker";
import { ocapi } from "../clients/ocapi";
import { sendChange } from "../clients/sendChange";
import { sendRemoval } from "../clients/sendRemoval";
import { isNotFound } from "../clients/shopFailures";
import { tellFault } from "../clients/tellFault";
import { queryClient } from "../queryClient";
import type { AddressCommand } from "./addressForm";

/** Without the customer: the list goes with the session. */
const ADDRESSES = [["addressesKey"]];

type AddressList = { customerId: string; start: number; count: number };

export const useGetAddresses = (list: AddressList) =>
  useQuery({
    queryKey: ADDRESSES,
    queryFn: () => forAsker(() => ocapi.getCustomerAddresses(list)).catch(tellAndFail),
    enabled: Boolean(list.customerId),
    staleTime: Number.POSITIVE_INFINITY, // until a change
  });

/** Asks for the list again when a change has failed: it may have been done all the same. */
export const refreshAddresses = () =>
  queryClient.refetchQueries({ queryKey: ADDRESSES, stale: true }, { cancelRefetch: false });

export const usePostAddress = () =>
  useAddressMutation(
    ({ addressLabel = generateUUID(), ...address }: AddressCommand) =>
      sendChange(
        () => ocapi.postCustomerAddress({ addressLabel, ...address }),
        // It is there already when the answer was lost, maybe as it was before the form was changed.
        () => ocapi.patchCustomerAddress({ ...address, addressName: addressLabel }),
      ),
    "addressBook.successMessage.added",
    tellRefusal,
  );

type AddressChange = Pick<AddressCommand, "customerId"> & Partial<AddressCommand> & { addressName: string };

export const useEditAddress = () =>
  useAddressMutation(
    (change: AddressChange) => {
      const send = () => ocapi.patchCustomerAddress(change);
      return sendChange(send, send); // twice is the same as once
    },
    "addressBook.successMessage.updated",
    (failure) => tellFault(failure),
  );

export const useDeleteAddress = () =>
  useAddressMutation(
    (address: { customerId: string; addressName: string }) =>
      sendRemoval(() => ocapi.deleteCustomerAddress(address)),
    "addressBook.successMessage.removed",
    tellRefusal,
  );

function useAddressMutation<Command>(
  mutationFn: (command: Command) => Promise<unknown>,
  successKey: string,
  onError: (failure: unknown) => void,
) {
  return useMutation({
    mutationFn,
    onSuccess: () => {
      ToastHelper.success(i18n.t(successKey));
      void queryClient.invalidateQueries({ queryKey: ADDRESSES }); // whoever waits for the change needs no list
    },
    onError(failure) {
      onError(failure);
      // What was removed elsewhere must go at once. After any other failure the list may wait for a better moment.
      const refetchType = isNotFound(failure) ? "active" : "none";
      void queryClient.invalidateQueries({ queryKey: ADDRESSES, refetchType });
    },
  });
}

const tellRefusal = (failure: unknown) => tellFault(failure, i18n.t("generic_error"));

function tellAndFail(failure: unknown): never {
  tellRefusal(failure);
  throw failure;
}
