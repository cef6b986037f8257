import { createEventEmitter } from "@lib/pure/createEventEmitter";

/** The share button in a product's header tells the screen in front that it was pressed. */
export const sharePress = createEventEmitter<"press">();
