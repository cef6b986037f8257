/*
 * Joins the slices into the store's one reducer and starts them afresh when a session ends.
 */
import { combineReducers, type UnknownAction } from "redux";
import { bagReducer } from "./bag";
import { checkoutReducer } from "./checkout";
import { customerReducer } from "./customer";
import { mapSlice } from "./map";
import { nonPersistentSlice } from "./nonPersistent";
import { paymentInstrumentsReducer } from "./paymentInstruments";

export const SESSION_ENDED = "SESSION_ENDED";

/**
 * These keys are the paths that the selectors read, so renaming one breaks them.
 */
const slices = combineReducers({
  paymentInstruments: paymentInstrumentsReducer,
  bag: bagReducer,
  checkout: checkoutReducer,
  customer: customerReducer,
  map: mapSlice.reducer,
  nonPersistent: nonPersistentSlice.reducer,
});

export type StoreState = ReturnType<typeof slices>;

/** Nothing of a shopper outlives the session: only what has no owner is kept. */
export function reducer(state: Partial<StoreState> | undefined, action: UnknownAction) {
  if (action.type !== SESSION_ENDED) return slices(state, action);
  // Slices left out here get undefined and so return their initial state. With no state yet,
  // `nonPersistent` starts afresh too.
  return slices({ nonPersistent: state?.nonPersistent }, action);
}
