import type { InOnePage } from "./inOnePage.types";

/** Pages that came over an open line have no locks. */
export const inOnePage: InOnePage = async (name, work) =>
  navigator.locks ? navigator.locks.request(name, work) : work();
