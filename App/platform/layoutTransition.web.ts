/** Here it would stretch what moves, meanwhile. */
export const layoutTransition = undefined;
