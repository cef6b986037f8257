import type { LeaveTrail } from "./leaveTrail.types";

/** A phone has no history. */
export const leaveTrail: LeaveTrail = () => {};
