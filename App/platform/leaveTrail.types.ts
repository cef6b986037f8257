/** Puts the place where the person is into the browser's history, before what follows takes its entry there. */
export type LeaveTrail = () => void;
