/*
 * Asks the shop's promotions API for the given ids and caches the checked answer.
 */
import AppConfig from "@config/appConfig";
import { judge, listOf, record, text } from "@lib/pure/shapes";
import { useQuery } from "@tanstack/react-query";
import { sfccClient } from "../clients/sfccClient";

const promotions = record({}, { data: listOf(record({ id: text }, { calloutMsg: text })) });

async function loadPromotions(ids: string[]) {
  const { organization, siteId } = AppConfig.getEnvironmentValues().scapi;
  const path = `/pricing/shopper-promotions/v1/organizations/${organization}/promotions`;
  // Each id is encoded on its own, so the commas between them stay separators.
  const { status, data } = await sfccClient.get(
    `${path}?siteId=${siteId}&ids=${ids.map(encodeURIComponent).join(",")}`,
  );
  // A query function must not return undefined, so an answer without data, or with another status
  // than 200, gives null.
  return (status === 200 && judge(data, promotions).data) || null;
}

export const usePromotionsProductsQuery = (ids: string[]) =>
  useQuery({
    queryKey: ["promotions"],
    queryFn: () => loadPromotions(ids),
    enabled: ids.length > 0,
    meta: { keepOnDevice: true },
  });
