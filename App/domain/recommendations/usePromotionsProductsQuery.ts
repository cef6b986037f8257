import AppConfig from "@config/appConfig";
import { useQuery } from "@tanstack/react-query";
import { sfccClient } from "../clients/sfccClient";

type Promotions = { data?: { id: string; calloutMsg?: string }[] };

async function loadPromotions(ids: string[]) {
  const { organization, siteId } = AppConfig.getEnvironmentValues().scapi;
  const path = `/pricing/shopper-promotions/v1/organizations/${organization}/promotions`;
  const { status, data } = await sfccClient.get<Promotions>(
    `${path}?siteId=${siteId}&ids=${ids.map(encodeURIComponent).join(",")}`,
  );
  return (status === 200 && data.data) || null;
}

export const usePromotionsProductsQuery = (ids: string[]) =>
  useQuery({ queryKey: ["promotions"], queryFn: () => loadPromotions(ids), enabled: ids.length > 0 });
