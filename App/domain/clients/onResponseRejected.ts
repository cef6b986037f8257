import axios, { isAxiosError } from "axios";
import { storedBearer, withBearer } from "./bearer";
import { unauthorizedHandler } from "./unauthorized";

/** Has no answer step, so what it repeats is never sent a third time. */
const repeater = axios.create();
repeater.interceptors.request.use(withBearer);

/** Answer step of the clients that share the session: a refused token is renewed, the request sent once more. */
export async function onResponseRejected(failure: unknown) {
  const renewSession = unauthorizedHandler();
  const refused = isAxiosError(failure) && failure.response?.status === 401 ? failure.config : undefined;
  if (!refused || !renewSession) throw failure;

  const sent = refused.headers.get("authorization");
  const stored = await storedBearer();
  const isRenewed = sent && stored && sent !== stored; // another request has seen to it meanwhile
  if (!isRenewed) await renewSession();
  return repeater.request(refused);
}
