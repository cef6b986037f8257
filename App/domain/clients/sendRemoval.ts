import { sendChange } from "./sendChange";
import { isNotFound } from "./shopFailures";

/** Removes what may be gone already: removed elsewhere, or by this very request when its answer was lost. */
export function sendRemoval(remove: () => Promise<unknown>) {
  const attempt = async () => {
    try {
      await remove();
    } catch (failure) {
      if (!isNotFound(failure)) throw failure;
    }
    return true;
  };
  return sendChange(attempt, attempt);
}
