import { createEventEmitter } from "./pure/createEventEmitter";

/** Lets the clients tell the app's screens about server errors without knowing them. */
export const serverErrorEventEmitter = createEventEmitter<"INTERNAL_SERVER_ERROR">();
