/**
 * The older state of shop and checkout. What still feeds or reads it: the steps of a checkout of the app's own, the
 * saved payment cards, the map screens and the content slot of home and categories. Nothing new goes here: what a
 * server knows belongs to the queries of `domain/`.
 */

import { removeSecureEntry, SecureEntries } from "@domain/checkout/secureEntries";
import { onSessionEnd } from "@domain/session";
import { getAsyncStorageItem, removeAsyncStorageItem, setAsyncStorageItem } from "@storage";
import { parseStored } from "@storage/storedObject";
import { applyMiddleware, legacy_createStore as createStore } from "redux";
import createSagaMiddleware from "redux-saga";
import type { BagState } from "./bag";
import { root } from "./effects/root";
import { reducer, SESSION_ENDED } from "./reducer";

/** The bag alone outlives a restart: a text within a record, as earlier versions wrote it and may read it again. */
const KEPT = "persist:root";

function keptBag() {
  const { bag } = parseStored<{ bag?: string }>(getAsyncStorageItem(KEPT)) ?? {};
  return parseStored<BagState>(bag);
}

const payers = ["paymentCard", "cPayPalEmail"];

/** It is written in the clear, so the payment cards and payers in it stay behind. */
function keepBag(bag: BagState) {
  const text = JSON.stringify(bag, (field, value) => (payers.includes(field) ? undefined : value));
  setAsyncStorageItem(KEPT, { bag: text });
}

const effects = createSagaMiddleware();

export const store = createStore(reducer, { bag: keptBag() }, applyMiddleware(effects));
effects.run(root);

let kept: BagState | undefined;
function keepChanges() {
  const { bag } = store.getState();
  if (bag !== kept) keepBag(bag);
  kept = bag;
}
keepChanges(); // also at once: earlier versions wrote cards and payers, too
store.subscribe(keepChanges);

export type AppDispatch = typeof store.dispatch;

onSessionEnd(() => {
  removeAsyncStorageItem(KEPT); // first: on a device without room nothing can be written over it
  store.dispatch({ type: SESSION_ENDED });
  return Promise.all(Object.values(SecureEntries).map(removeSecureEntry));
});
