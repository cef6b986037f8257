/*
 * Asks for the stores around the given one and shows a loader, a failure with a retry, or the
 * list. The map opener and the callback pass through unchanged to each item.
 */
import { Loader } from "@components/DesignSystem/Loader/Loader";
import { LoadFailure } from "@components/DesignSystem/LoadFailure/LoadFailure";
import { StoreItem } from "@components/StoreLocator/StoreItem";
import type { OpenLocation } from "@components/StoreLocator/StorePlaceLink";
import { type StoreRecord, useStores } from "@domain/stores";

type NearestStoresProps = {
  store: StoreRecord;
  openLocationInExternalApp: OpenLocation;
  openCallback: () => void;
};

/** The three that are nearest to this one, which the server counts as the first. */
export function NearestStores({ store, ...actions }: NearestStoresProps) {
  const { latitude, longitude, name } = store;
  const { data, isFetching, isError, refetch } = useStores({ latitude, longitude, count: 3, start: 1 });

  // This also covers a retry, so the loader takes the failure's place meanwhile.
  if (isFetching) return <Loader containerClassName="my-6" />;
  // A failed refetch doesn't hide stores that were loaded before.
  if (isError && !data) return <LoadFailure onRetry={() => void refetch()} />;
  return data?.data?.map((near, index) => (
    <StoreItem
      key={near.id ?? index}
      store={near}
      variation="nearest-item"
      currentStoreName={name}
      isSetSearchFromLocation
      {...actions}
    />
  ));
}
