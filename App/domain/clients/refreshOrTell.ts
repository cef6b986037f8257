import { hideError } from "@lib/ToastHelper";
import { tellFailure } from "./tellFailure";

/** For a refresh by hand: what was there stays, so nothing else would show that it failed. */
export async function refreshOrTell(refetch: () => Promise<{ isRefetchError: boolean }>) {
  hideError();
  const { isRefetchError } = await refetch();
  if (isRefetchError) tellFailure();
}
