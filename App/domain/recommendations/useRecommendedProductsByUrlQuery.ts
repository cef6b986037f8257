import { useQuery } from "@tanstack/react-query";
import { syte } from "../clients/syte";

const FIVE_MINUTES = 300_000;

/** Products that look like those on a picture. */
export const useRecommendedProductsByUrlQuery = (imageUrl: string) =>
  useQuery({
    queryKey: ["recommendedProducts", imageUrl],
    queryFn: async () =>
      syte.getProductsFromOffers(await syte.getVisualSearchOffersByImageLink({ imageUrl })),
    enabled: Boolean(imageUrl),
    // Each product that is opened has such a list: kept for a day, they would pile up.
    gcTime: FIVE_MINUTES,
  });
