import type { LeaveTrail } from "./leaveTrail.types";

/** With the same state as before: the navigation knows its entries by it, and opens this one by its address. */
export const leaveTrail: LeaveTrail = () => window.history.pushState(window.history.state, "");
