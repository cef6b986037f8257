/*
 * Turns the chosen values into one request to the storefront and returns the product from its
 * answer, checked against the shape that `applyVariation` reads. Outside the production
 * environments the request also carries basic authorization.
 */
import { getEnvironmentValues, ProductionEnvironments } from "@config/appConfig";
import { basicAuthorization } from "@lib/pure/basicAuthorization";
import { judge } from "@lib/pure/shapes";
import { fetchWithTimeout } from "@platform/fetchWithTimeout";
import type { Product, SelectedValues } from "../Product";
import { type VariationAnswer, variationAnswer } from "./applyVariation";

/** Asks the storefront for the product as it is with these values: its prices, its stock, its pictures. */
export async function askVariation(product: Product, selected: SelectedValues): Promise<VariationAnswer> {
  const { urls, env, storefront } = getEnvironmentValues();
  const masterId = product.master?.masterId ?? "";
  const query = new URLSearchParams({ pid: masterId, quantity: "1" });
  for (const [type, { value }] of Object.entries(selected)) {
    // For master 100, size M is sent as dwvar_100_size=M; a choice without a value is sent empty.
    query.append(`dwvar_${masterId}_${type}`, value ?? "");
  }
  const response = await fetchWithTimeout(`${urls.productVariation}?${query}`, {
    headers: {
      "Content-Type": "application/json",
      Accept: "application/json",
      ...(!ProductionEnvironments.includes(env) && { Authorization: basicAuthorization(storefront) }),
    },
  });
  // Fetch resolves for error statuses too, so this has to come before the body is read as a
  // product.
  if (!response.ok) throw new Error(`The storefront answered ${response.status}`);
  return judge(await response.json(), variationAnswer).product;
}
