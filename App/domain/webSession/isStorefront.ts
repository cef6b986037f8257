import AppConfig, { getEnvironmentValues } from "@config/appConfig";

/** Whether the address is a page of our own storefront: a bank's or a payment service's is none. */
export const isStorefront = (address: string) =>
  originOf(address) === originOf(getEnvironmentValues().urls.storefrontUrl);

/** Whether it is a page of ours in any environment: some have the terms and the store list of another. */
export function isOurPage(address: string) {
  const origin = originOf(address);
  const ours = [getEnvironmentValues().urls.storefrontUrl, ...AppConfig.universalLinksProtocols];
  return origin !== undefined && ours.some((storefront) => originOf(storefront) === origin);
}

const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : undefined);
