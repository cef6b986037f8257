import { useQuery } from "@tanstack/react-query";
import { ocapi } from "../clients/ocapi";
import type { ShopList, ShopStore } from "../clients/ocapi.types";

export type StoreSearchResult = ShopList<ShopStore>;

type StoreSearch = { latitude?: number; longitude?: number; count?: number; start?: number };

const storeKeys = {
  /** Who asks for some of the stores there doesn't get, or leave behind, the answer of who asks for all. */
  near: ({ latitude, longitude, ...part }: StoreSearch) =>
    ["stores", latitude, longitude, ...(part.count || part.start ? [part] : [])] as const,
  one: (id?: string) => ["store", id] as const,
};

/** The stores around a point, the nearest first. */
export function useStores({ latitude, longitude, count, start }: StoreSearch) {
  return useQuery<StoreSearchResult>({
    queryKey: storeKeys.near({ latitude, longitude, count, start }),
    queryFn: () => ocapi.getStores({ latitude, longitude, start, count: count ?? 100 }),
    meta: { keepOnDevice: true },
    retry: false,
    refetchOnMount: false,
  });
}

export function useStoreDetails(id?: string) {
  return useQuery({
    queryKey: storeKeys.one(id),
    queryFn: () => ocapi.getStoreDetail(id ?? ""),
    meta: { keepOnDevice: true },
    enabled: Boolean(id),
  });
}
