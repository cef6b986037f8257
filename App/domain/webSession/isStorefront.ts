import { getEnvironmentValues } from "@config/appConfig";

/** Whether the address is a page of our own storefront: a bank's or a payment service's is none. */
export const isStorefront = (address: string) =>
  originOf(address) === originOf(getEnvironmentValues().urls.storefrontUrl);

const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : undefined);
