/*
 * Lists the customer's addresses and lets them be added, edited, made primary or removed. The
 * customer id from the session feeds the query and the changes made from the list. The three
 * mutations live here and are handed to the form through route params, so this screen stays their
 * owner and shows its loader while one is pending. Removal from a card passes through a sheet
 * first; removal from the form arrives already confirmed.
 */
import { AnalyticsScreenNames } from "@analytics";
import { AddAddressLink } from "@components/Address/AddAddressLink";
import { AddressItem } from "@components/Address/AddressItem";
import { ConfirmRemoveAddressSheet } from "@components/Address/ConfirmRemoveAddressSheet";
import { EmptyAddress } from "@components/Address/EmptyAddress";
import { WarningSheet } from "@components/Address/WarningSheet";
import { LoaderContainerComponent } from "@components/DesignSystem/LoaderContainerComponent/LoaderContainerComponent";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import type { PageSheetHandle } from "@components/DesignSystem/PageSheet/PageSheet";
import {
  refreshAddresses,
  useDeleteAddress,
  useEditAddress,
  useGetAddresses,
  usePostAddress,
} from "@domain/addresses/addressQueries";
import type { CustomerAddress } from "@domain/clients/ocapi.types";
import { useUserInfo } from "@domain/session";
import { useRefreshOnFocus } from "@domain/useRefreshOnFocus";
import { useLogScreenAnalytics } from "@hooks/useLogScreenAnalytics";
import { tailwind } from "@lib/pure/tailwind";
import { Routes } from "@routes/RootNavigation";
import type { ScreenProps } from "@routes/routeParams";
import { useRef, useState } from "react";
import { FlatList, View } from "react-native";

/** The customer's delivery addresses. */
export function AddressBookContainer({ navigation }: ScreenProps<"AddressBook">) {
  useLogScreenAnalytics(AnalyticsScreenNames.AddresssBook);
  const confirmSheet = useRef<PageSheetHandle>(null);
  const warningSheet = useRef<PageSheetHandle>(null);
  // The address that the confirm sheet asks about. All cards share one sheet, so this has to be
  // set before it opens.
  const [removalTarget, setRemovalTarget] = useState("");

  const user = useUserInfo();
  // Empty until the user is known. The handlers below send nothing then, and once loading has
  // ended it counts as a failure.
  const customerId = user.userInfo?.customerId ?? "";
  const addresses = useGetAddresses({ customerId, start: 0, count: 10 });
  const post = usePostAddress();
  const edit = useEditAddress();
  const remove = useDeleteAddress();
  // Also brings in an address that the shop kept although its answer was lost.
  useRefreshOnFocus(refreshAddresses);

  // Hands over mutateAsync rather than mutate: the form awaits the promise, and stays open with
  // its values if it rejects.
  const handleAddAddress = () =>
    navigation.navigate(Routes.AddNewOrEditAddress, { type: "addNew", handleSubmit: post.mutateAsync });

  const handleEditAddress = (address: CustomerAddress) =>
    navigation.navigate(Routes.AddNewOrEditAddress, {
      type: "edit",
      address,
      // addressName comes after the spread, so the change goes to the address that was opened
      // whatever the command holds.
      handleEdit: (command) => edit.mutateAsync({ ...command, addressName: address.address_id }),
      // Goes straight to the deletion, since the form has asked in a sheet of its own.
      handleRemove: () => handleConfirmRemove(address.address_id),
    });

  const handlePrimaryAddressToggle = ({ address_id, preferred }: CustomerAddress) => {
    // Sends the opposite of the current flag; a missing one counts as false and becomes true.
    if (customerId) edit.mutate({ customerId, preferred: !preferred, addressName: address_id });
  };

  const handleRemoveAddress = ({ address_id, preferred }: CustomerAddress) => {
    // A primary address ends here with a warning: no target is set and no question asked.
    if (preferred) return warningSheet.current?.open();
    setRemovalTarget(address_id);
    confirmSheet.current?.open();
  };

  const handleConfirmRemove = (addressName: string) => {
    if (customerId) remove.mutate({ customerId, addressName });
  };

  // isFetching covers refreshes as well as the first load, so the loader also shows while a list
  // is already there.
  const isLoading = user.isLoading || addresses.isFetching;
  const isChanging = post.isPending || edit.isPending || remove.isPending;
  // Loading is checked first, because an id that is still empty then means nothing yet. A retry
  // asks for whichever is lacking: the user without an id, otherwise the addresses.
  const hasFailed = !isLoading && (!customerId || addresses.isError);
  // The fallback never shows as an empty book: the list below is drawn only once addresses.data
  // exists, so EmptyAddress means that the shop has answered.
  const list = addresses.data?.data ?? [];

  return (
    <LoaderContainerComponent
      loading={isLoading || isChanging}
      variant="small"
      containerClassName="bg-background"
    >
      {hasFailed ? (
        <LoadFailure onRetry={customerId ? addresses.refetch : user.refetch} />
      ) : (
        addresses.data && (
          <FlatList
            data={list}
            keyExtractor={({ address_id }) => address_id}
            renderItem={({ item }) => (
              <AddressItem
                firstName={item.first_name}
                secondName={item.c_firstName2}
                lastName={item.last_name}
                mothersLastName={item.c_lastName2}
                phone={item.phone}
                cologne={item.state_code}
                zip={item.postal_code}
                street={item.address1}
                outside={item.c_outerNumber}
                inside={item.c_innerNumber}
                municipality={item.c_municipality}
                stateOrCity={item.city}
                isPrimaryAddress={item.preferred}
                onPrimaryAddressToggle={() => handlePrimaryAddressToggle(item)}
                onRemoveAddress={() => handleRemoveAddress(item)}
                onEditAddress={() => handleEditAddress(item)}
              />
            )}
            ItemSeparatorComponent={Gap}
            ListHeaderComponent={
              list.length > 0 ? (
                <AddAddressLink onPress={handleAddAddress} containerClassName="mb-4" />
              ) : undefined
            }
            ListEmptyComponent={<EmptyAddress onPress={handleAddAddress} />}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={tailwind`column grow px-4 pb-[30px] pt-6`}
          />
        )
      )}
      <ConfirmRemoveAddressSheet
        ref={confirmSheet}
        onRemove={() => {
          // Starts the deletion without waiting; the sheet closes at once and the loader takes
          // over through remove.isPending.
          handleConfirmRemove(removalTarget);
          confirmSheet.current?.close();
        }}
        onCancel={() => confirmSheet.current?.close()}
      />
      <WarningSheet ref={warningSheet} onConfirm={() => warningSheet.current?.close()} />
    </LoaderContainerComponent>
  );
}

/**
 * Defined outside the component, it is the same component type at each render, so the separators
 * aren't mounted anew. It may stand below its use because it is read only when the screen renders.
 */
const Gap = () => <View style={tailwind`h-4`} />;
