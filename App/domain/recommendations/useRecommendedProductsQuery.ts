import { judge } from "@lib/pure/shapes";
import { useQuery } from "@tanstack/react-query";
import { recommendations } from "../clients/SyteConnector";
import { syte } from "../clients/syte";

/** What the shop recommends on this device. Other seeds alone don't ask anew: they count once the answer is old. */
export const useRecommendedProductsQuery = (sessionSkus: string[], userId: string) =>
  useQuery({
    queryKey: ["recommendedProducts", userId],
    async queryFn() {
      const { status, data } = await syte.getRecommendations({ sessionSkus, userId });
      return (status === 200 && judge(data, recommendations).results) || null;
    },
    enabled: Boolean(userId) && sessionSkus.length > 0,
    meta: { keepOnDevice: true },
  });
