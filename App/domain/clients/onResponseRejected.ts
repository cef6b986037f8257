import axios, { type InternalAxiosRequestConfig, isAxiosError } from "axios";
import { storedBearer, withBearer } from "./bearer";
import { unauthorizedHandler } from "./unauthorized";

/** Through a client without an answer step, so that it is never sent a third time. */
function repeat(request: InternalAxiosRequestConfig) {
  const client = axios.create();
  client.interceptors.request.use(withBearer);
  return client.request(request);
}

/** Answer step of the clients that share the session: a refused token is renewed, the request sent once more. */
export async function onResponseRejected(failure: unknown) {
  const renewSession = unauthorizedHandler();
  const refused = isAxiosError(failure) && failure.response?.status === 401 ? failure.config : undefined;
  if (!refused || !renewSession) throw failure;

  const sent = refused.headers.get("authorization");
  const stored = await storedBearer();
  const isRenewed = sent && stored && sent !== stored; // another request has seen to it meanwhile
  if (!isRenewed) await renewSession();
  return repeat(refused);
}
