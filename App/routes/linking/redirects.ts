import type { RemoteScreen } from "@domain/clients/RemoteConnector";
import { getRedirects, type Redirects } from "@domain/content/redirects";
import { screenQueryKeys } from "@domain/content/screenSettings";
import { queryClient } from "@domain/queryClient";
import { delay } from "@lib/pure/promises";

const PATIENCE = 3000;
const queryKey = screenQueryKeys.getScreen("Redirects");

/** Read from the cache: the app's root keeps the answer there. */
export const currentRedirects = (): Redirects =>
  getRedirects(queryClient.getQueryData<RemoteScreen>(queryKey));

/** The same, after a few seconds' wait for the first answer. Who finds none, nor a request, asks for it. */
export async function arrivingRedirects() {
  const query = queryClient.getQueryCache().find({ queryKey });
  if (query && !query.state.data) {
    await Promise.race([query.fetch().catch(() => {}), delay(PATIENCE)]);
  }
  return currentRedirects();
}
