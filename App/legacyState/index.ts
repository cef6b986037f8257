/**
 * The older state of shop and checkout. What still feeds or reads it: the operations of a checkout of the app's own,
 * the saved payment cards, the map screens and the content slot of home and categories. Nothing new goes here: what a
 * server knows belongs to the queries of `domain/`.
 */

import { removeSecureEntry, SecureEntries } from "@domain/checkout/secureEntries";
import { onSessionEnd } from "@domain/session";
import { reduxStorage } from "@storage";
import { applyMiddleware, legacy_createStore as createStore } from "redux";
import { createTransform, persistReducer, persistStore } from "redux-persist";
import createSagaMiddleware from "redux-saga";
import type { BagState } from "./bag";
import { root } from "./effects/root";
import { reducer, SESSION_ENDED, type StoreState } from "./reducer";

/** The bag is written to the device in the clear, so the payment cards and payers in it stay behind. */
const withoutPayers = createTransform((bag: BagState): BagState => {
  const paymentInstruments = bag.data?.paymentInstruments?.map(
    ({ paymentCard: _card, cPayPalEmail: _payer, ...rest }) => rest,
  );
  return paymentInstruments ? { ...bag, data: { ...bag.data, paymentInstruments } } : bag;
});

const persisted = persistReducer<StoreState>(
  {
    key: "root",
    storage: reduxStorage,
    whitelist: ["user", "bag", "settings"],
    transforms: [withoutPayers],
  },
  reducer,
);

const effects = createSagaMiddleware();

export const store = createStore(persisted, applyMiddleware(effects));
effects.run(root);

export const persistor = persistStore(store);

export type AppDispatch = typeof store.dispatch;

onSessionEnd(() => {
  store.dispatch({ type: SESSION_ENDED });
  // Removed first: on a device without room nothing can be written over it.
  return Promise.all([
    persistor.purge(),
    persistor.flush(),
    ...Object.values(SecureEntries).map(removeSecureEntry),
  ]);
});
