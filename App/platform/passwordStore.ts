import { openSecureStore } from "./secureStore";

/** Keeps the password that a user signs in with. */
export const openPasswordStore = openSecureStore;
