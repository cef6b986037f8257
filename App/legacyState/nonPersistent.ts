import { createSlice } from "./createSlice";

export type NonPersistentState = {
  /** When the shopper closed the bottom content slot. */
  home_content_slot_hidden_at?: number;
};

export const INITIAL_STATE: NonPersistentState = {};

export const nonPersistentSlice = createSlice("nonPersistent", INITIAL_STATE, {
  setHomeContentSlotHiddenAt: (time?: number) => ({ home_content_slot_hidden_at: time }),
});

export const { setHomeContentSlotHiddenAt } = nonPersistentSlice.actions;

export const NonPersistentSelectors = {
  getHomeContentSlotHiddenAt: ({ nonPersistent }: { nonPersistent: NonPersistentState }) =>
    nonPersistent.home_content_slot_hidden_at,
};
