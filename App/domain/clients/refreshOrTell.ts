import { hideError } from "@lib/ToastHelper";
import { forAsker } from "./forAsker";
import { tellFailure } from "./tellFailure";

/** For a refresh by hand: what was there stays, so nothing else would show that it failed. */
export function refreshOrTell(refetch: () => Promise<{ isRefetchError: boolean; error: unknown }>) {
  hideError();
  return forAsker(async () => {
    const { isRefetchError, error } = await refetch();
    if (isRefetchError) throw error;
  }).catch(tellFailure);
}
