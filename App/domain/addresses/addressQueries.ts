import type { AddressCommand } from "@lib/address/addressForm";
import { generateUUID } from "@lib/generateUUID";
import { ToastHelper } from "@lib/ToastHelper";
import i18n from "@locales/i18n";
import { useMutation, useQuery } from "@tanstack/react-query";
import { ocapi } from "../clients/ocapi";
import { tellFault } from "../clients/tellFault";
import { queryClient } from "../queryClient";

/** Without the customer: the list goes with the session. */
const ADDRESSES = [["addressesKey"]];

type AddressList = { customerId: string; start: number; count: number };

export const useGetAddresses = (list: AddressList) =>
  useQuery({
    queryKey: ADDRESSES,
    queryFn: () => ocapi.getCustomerAddresses(list).catch(tellAndFail),
    enabled: Boolean(list.customerId),
    staleTime: Number.POSITIVE_INFINITY, // until a change
  });

export const usePostAddress = () =>
  useAddressMutation(
    ({ addressLabel = generateUUID(), ...address }: AddressCommand) =>
      ocapi.postCustomerAddress({ addressLabel, ...address }),
    "addressBook.successMessage.added",
    tellRefusal,
  );

type AddressChange = Pick<AddressCommand, "customerId"> & Partial<AddressCommand> & { addressName: string };

export const useEditAddress = () =>
  useAddressMutation(
    (change: AddressChange) => ocapi.patchCustomerAddress(change),
    "addressBook.successMessage.updated",
    (failure) => tellFault(failure),
  );

export const useDeleteAddress = () =>
  useAddressMutation(
    (address: { customerId: string; addressName: string }) => ocapi.deleteCustomerAddress(address),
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
    onError,
  });
}

const tellRefusal = (failure: unknown) => tellFault(failure, "Something went wrong");

function tellAndFail(failure: unknown): never {
  tellRefusal(failure);
  throw failure;
}
