/*
 * Looks up a postal code at the storefront and offers the answer as a query. The hook stays idle
 * until it has a code, and `lookUp` builds the address and headers from the current environment.
 * With `gcTime` at 0, an answer is dropped as soon as no component uses it.
 */
import { CMSAppEnvironments, getEnvironmentValues } from "@config/appConfig";
import { basicAuthorization } from "@lib/pure/basicAuthorization";
import { fetchWithTimeout } from "@platform/fetchWithTimeout";
import { useQuery } from "@tanstack/react-query";
import type { Colonia } from "./normalizeAddressByZipCode";

export type ZipCodeLookupResult = {
  /** The storefront doesn't know the code. */
  error?: boolean;
  listaColonias?: Colonia[];
  nombreEstado?: string;
  nombreMunicipio?: string;
};

/** The place of a postal code, as the storefront knows it. */
export const useGetAddressByZipCode = (zipCode?: string) =>
  useQuery({
    queryKey: ["getAddressByZipCode", zipCode],
    // The fallback satisfies the type: with no code the query is disabled and doesn't run by
    // itself.
    queryFn: () => lookUp(zipCode ?? ""),
    enabled: Boolean(zipCode),
    gcTime: 0,
  });

async function lookUp(zipCode: string): Promise<ZipCodeLookupResult> {
  const { urls, env, storefront } = getEnvironmentValues();
  const query = new URLSearchParams({ zipCode, ajax: "true" });
  // Spreading `false` adds nothing, so in that one environment the request goes without
  // `Authorization`.
  const headers = {
    "Content-Type": "application/json",
    Accept: "application/json",
    ...(env !== CMSAppEnvironments.staging_marvosa && { Authorization: basicAuthorization(storefront) }),
  };
  const url = `${urls.checkoutAddressServices}?${query}`;
  const response = await fetchWithTimeout(url, { headers });
  // Throwing makes the query fail, which keeps a failed request apart from an unknown code, told
  // by `error` in the answer.
  if (!response.ok) throw new Error(`The storefront answered ${response.status}`);
  return response.json();
}
