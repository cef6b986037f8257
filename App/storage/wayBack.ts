import { AsyncStorageKeys, getAsyncStorageNumber, setAsyncStorageItem } from "./keyValue";

const newest = () => getAsyncStorageNumber(AsyncStorageKeys.wayBack) ?? 0;

/** Another page of the browser may have closed it: this one is about to start anew then. */
let own = newest();

/** The number of the way back that is open. A browser's history also has those of people who have left. */
export const wayBack = () => own;

/** Nobody goes back to where somebody has been until now. */
export function closeWayBack() {
  own = newest() + 1;
  setAsyncStorageItem(AsyncStorageKeys.wayBack, own);
}
