import { openSecureStore } from "./secureStore";

/** Keeps what a user signs in with. */
export const openCredentialStore = openSecureStore;
