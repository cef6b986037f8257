/*
 * Loads one order together with its type and store, and divides its lines into sections for the
 * screen. The order is fetched first, because the details are worked out from its shipments. The
 * sections are made anew from the query's data at each render, so they follow a refetch.
 */
import { useQuery } from "@tanstack/react-query";
import { useTranslation } from "react-i18next";
import { ocapi } from "../clients/ocapi";
import type { ShopOrder, ShopProductItem } from "../clients/ocapi.types";
import { getOrderDetails, type OrderDetails } from "./getOrderDetails";

export type OrderRecord = ShopOrder & OrderDetails;

/** The lines of one parcel, or those that no parcel names: these have neither title nor page. */
export type OrderSection = { index: number; title?: string; trackingUrl?: string; data: ShopProductItem[] };

type Parcel = NonNullable<ShopOrder["c_trackingData"]>[number];

export function useOrderDetails(orderNumber?: string) {
  const { t } = useTranslation();
  const query = useQuery({
    queryKey: ["order_details", orderNumber],
    queryFn: () => fetchOrder(orderNumber ?? ""),
    enabled: Boolean(orderNumber),
    gcTime: 1000,
    staleTime: 1000,
  });
  const order = query.data;
  // Before the order has come there is still one section, with no lines, and the count is 0. The
  // count is of lines, not of pieces.
  return {
    order,
    sectionData: sectionsOf(order, t("account.orderDetails.trackingCode")),
    countItems: order?.product_items?.length ?? 0,
    isLoading: query.isLoading,
    isError: query.isError,
    refetch: query.refetch,
  };
}

async function fetchOrder(orderNumber: string): Promise<OrderRecord> {
  const order = await ocapi.getOrder({ orderNumber });
  // The order is spread last, so its own fields win over details of the same name. A failed order
  // fails the query.
  return { ...(await getOrderDetails(order)), ...order };
}

function sectionsOf(order: ShopOrder | undefined, title: string): OrderSection[] {
  const lines = order?.product_items ?? [];
  const parcels = order?.c_trackingData ?? [];
  // A parcel refers to products by text, so the id is made text before the strict comparison.
  const holds = ({ products }: Parcel, { product_id }: ShopProductItem) =>
    products?.some(({ ref }) => ref === String(product_id));
  const sections = parcels.map((parcel, index) => ({
    index,
    title,
    trackingUrl: parcel.trackingUrl,
    data: lines.filter((line) => holds(parcel, line)),
  }));
  // A product that two parcels name shows in both sections; only one that none names is left for
  // the last.
  const rest = lines.filter((line) => !parcels.some((parcel) => holds(parcel, line)));
  // The last section is there even when empty. With two parcels it has index 2.
  return [...sections, { index: parcels.length, data: rest }];
}
