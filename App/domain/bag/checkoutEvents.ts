import { createEventEmitter } from "@lib/pure/createEventEmitter";

/** The checkout's way to tell the bag what the shop's pages refuse, in their words. */
export const checkoutEvents = createEventEmitter<"refused", string>();
