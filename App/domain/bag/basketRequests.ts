/*
 * Talks to the commerce platform's basket endpoints and passes what comes back through a shape.
 * One function works on a basket by path steps, the other looks up a customer's first one; both
 * get their address from the same builder.
 */
import AppConfig from "@config/appConfig";
import { judge, listOf, record } from "@lib/pure/shapes";
import { sfccClient } from "../clients/sfccClient";
import { isNotFound } from "../clients/shopFailures";
import { basketShape } from "./Basket";

const baskets = record({}, { baskets: listOf(basketShape) });

function address(api: string, steps: string[]) {
  const { organization, siteId } = AppConfig.getEnvironmentValues().scapi;
  // Each step is encoded on its own, so a slash inside an id can't open another path segment:
  // "a/b" becomes a%2Fb.
  const path = [organization, ...steps].map(encodeURIComponent).join("/");
  return `${api}/v1/organizations/${path}?siteId=${siteId}`;
}

/** The path goes on after "baskets" with these steps. Nothing, when the answer has no body. */
export async function requestBasket(
  method: "GET" | "POST" | "PATCH" | "DELETE",
  steps: string[],
  data?: unknown,
) {
  const url = address("/checkout/shopper-baskets", ["baskets", ...steps]);
  const answer = await sfccClient.request<unknown>({ method, url, data });
  return answer.data ? judge(answer.data, basketShape) : undefined;
}

export async function requestFirstBasketOf(customerId: string) {
  const url = address("/customer/shopper-customers", ["customers", customerId, "baskets"]);
  try {
    const { data } = await sfccClient.get<unknown>(url);
    // A missing or empty list gives undefined too.
    return judge(data, baskets).baskets?.[0];
  } catch (failure) {
    if (isNotFound(failure)) return undefined; // a customer whom the platform doesn't know has none
    throw failure;
  }
}
