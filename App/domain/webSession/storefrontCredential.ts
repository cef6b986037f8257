import { getEnvironmentValues, ProductionEnvironments } from "@config/appConfig";

/** What a storefront that isn't public asks for; nothing for an address of any other origin. */
export function storefrontCredential(address: string) {
  const { env, urls, storefront } = getEnvironmentValues();
  if (ProductionEnvironments.includes(env)) return undefined;
  return originOf(address) === originOf(urls.storefrontUrl) ? storefront : undefined;
}

const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : undefined);
