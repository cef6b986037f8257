import { getEnvironmentValues } from "@config/appConfig";

/** The app's attestation token, for every server client. Attestation is off, so nothing sets it yet. */
export const appCheck: { token?: string } = {};

type HttpClient = { setHeaders(headers: Record<string, string>): unknown };

export function generateAppCheckHeader<Client extends HttpClient>(client: Client) {
  const { enforced } = getEnvironmentValues().appCheck;
  if (enforced) {
    client.setHeaders({
      "X-Firebase-AppCheck-Enforced": String(enforced),
      "X-Firebase-AppCheck": appCheck.token ?? "",
    });
  }
  return client;
}
