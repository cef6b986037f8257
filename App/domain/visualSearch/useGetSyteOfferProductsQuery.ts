import { useQuery } from "@tanstack/react-query";
import axios from "axios";
import { mapProductsFromSyte, type OfferProduct } from "../clients/mapProductsFromSyte";

const FIVE_MINUTES = 300_000;
const none: OfferProduct[] = [];

/** The products that look like a thing on a picture. Its address comes with the thing and is complete. */
export function useGetSyteOfferProductsQuery(feedAddress: string) {
  const { data = none, ...query } = useQuery({
    queryKey: ["syte-offer-products", feedAddress],
    queryFn: async () => mapProductsFromSyte(await axios.get(feedAddress, { timeout: 30_000 })),
    enabled: Boolean(feedAddress),
    // Each photo has feeds of its own: kept for a day, they would pile up.
    gcTime: FIVE_MINUTES,
  });
  return { ...query, data };
}
