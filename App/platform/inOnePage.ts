import type { InOnePage } from "./inOnePage.types";

/** On a phone the app runs once. */
export const inOnePage: InOnePage = (_name, work) => work();
