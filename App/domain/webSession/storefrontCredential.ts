import { getEnvironmentValues, ProductionEnvironments } from "@config/appConfig";
import { isStorefront } from "./isStorefront";

/** What a storefront that isn't public asks for; nothing for an address of any other origin. */
export function storefrontCredential(address: string) {
  const { env, storefront } = getEnvironmentValues();
  if (ProductionEnvironments.includes(env)) return undefined;
  return isStorefront(address) ? storefront : undefined;
}
