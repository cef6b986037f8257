/*
 * Keeps in the store when the bottom content slot was closed. The root reducer carries this slice
 * over the end of a session.
 */
import { createSlice } from "./createSlice";

export type NonPersistentState = {
  /** When the shopper closed the bottom content slot. */
  home_content_slot_hidden_at?: number;
};

/**
 * Starts without a time, so the selector gives undefined until one is set.
 */
export const INITIAL_STATE: NonPersistentState = {};

export const nonPersistentSlice = createSlice(
  INITIAL_STATE,
  (on) => ({
    setHomeContentSlotHiddenAt: on(
      (payload?: number) => ({ payload }),
      ({ payload }) => ({ home_content_slot_hidden_at: payload }),
    ),
  }),
  "nonPersistent",
);

/**
 * Called without a time, it sets the field back to undefined.
 */
export const { setHomeContentSlotHiddenAt } = nonPersistentSlice.creators;

export const NonPersistentSelectors = {
  getHomeContentSlotHiddenAt: ({ nonPersistent }: { nonPersistent: NonPersistentState }) =>
    nonPersistent.home_content_slot_hidden_at,
};
