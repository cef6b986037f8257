/*
 * Describes how a session request moves through its states. The three transitions are plain
 * functions from state to state, exported beside the slice, whose handlers pass them the current
 * state and the action.
 */
import type { ShopSession } from "./answers/mapSessionResponse";
import { createSlice } from "./createSlice";

export type SessionState = { session: ShopSession | null; fetching: boolean | null; error: unknown };

/**
 * `fetching` is null until the first request, then true or false.
 */
export const INITIAL_STATE: SessionState = { session: null, fetching: null, error: null };

/**
 * Clears the last error but keeps the session, so a renewal doesn't take away the one in use.
 */
export const request = (state: SessionState): SessionState => ({ ...state, fetching: true, error: null });
export const success = (state: SessionState, { session }: { session: ShopSession }): SessionState => ({
  ...state,
  fetching: false,
  error: null,
  session,
});
/**
 * The earlier session stays here too; a failure changes just the flag and the error.
 */
export const failure = (state: SessionState, { error }: { error?: unknown }): SessionState => ({
  ...state,
  fetching: false,
  error,
});

/** Not part of the store: its request only opens a session of the shop API for the storefront's pages. */
const slice = createSlice(INITIAL_STATE, (on) => ({
  postSessionRequest: on(
    (params?: { other?: { key: string; value: string }[] }) => ({ params }),
    (_, state) => request(state),
  ),
  postSessionSuccess: on(
    (session: ShopSession) => ({ session }),
    (action, state) => success(state, action),
  ),
  postSessionFailure: on(
    (error?: unknown) => ({ error }),
    (action, state) => failure(state, action),
  ),
}));

export const SessionTypes = slice.types;
export const SessionCreators = slice.creators;
export const reducer = slice.reducer;
export default SessionCreators;
