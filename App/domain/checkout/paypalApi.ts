/*
 * Talks to PayPal's REST API by POST, to get a token, create an order and capture its payment. The
 * calls share `post`, which signs each request with the client's id and secret, so the order calls
 * need no token first. Capturing needs the `id` that creating the order gave. A refusal resolves
 * to undefined, while a network failure or timeout rejects, so callers have both to handle.
 */
import { settings } from "@config/settings";
import { basicAuthorization } from "@lib/pure/basicAuthorization";
import { fetchWithTimeout } from "@platform/fetchWithTimeout";

const { paypalApi: origin, paypalClientId: username, paypalClientSecret: password } = settings;

/** The answer's body, or nothing when PayPal refuses. */
async function post<Answer>(
  path: string,
  body?: string,
  type = "application/json",
): Promise<Answer | undefined> {
  // Without credentials no request goes out, and callers see the same undefined as for a refusal.
  if (!username || !password) return undefined;
  const headers = {
    accept: "application/json",
    "accept-language": "en_US",
    "cache-control": "no-cache",
    "content-type": type,
    authorization: basicAuthorization({ username, password }),
  };
  const answer = await fetchWithTimeout(`${origin}${path}`, { method: "POST", headers, body }, 10_000);
  return answer.ok ? answer.json() : undefined;
}

export type PaypalPurchase = { productItems: object[]; amount: object };

export const paypalApi = {
  getPaypalToken: () =>
    post<{ access_token?: string }>(
      "/v1/oauth2/token?grant_type=client_credentials",
      "grant_type=client_credentials",
      "application/x-www-form-urlencoded",
    ),

  postCreatePaypalOrder: ({ productItems, amount }: PaypalPurchase) =>
    post<{ id?: string }>(
      "/v2/checkout/orders",
      JSON.stringify({
        intent: "CAPTURE",
        purchase_units: [{ items: productItems, amount }],
        application_context: { return_url: settings.paypalReturnUrl, cancel_url: settings.paypalCancelUrl },
      }),
    ),

  // The capture has no body: the order's id in the path says it all.
  postCapturePaypalOrder: ({ orderId }: { orderId: string }) =>
    post<object>(`/v2/checkout/orders/${encodeURIComponent(orderId)}/capture`),
};
