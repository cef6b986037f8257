import { createEventEmitter } from "@lib/pure/createEventEmitter";

/** The logo in home's header tells the screen below that it was pressed. */
export const logoPress = createEventEmitter<"press">();
