/**
 * Shared by both kinds of face, so that their shadows match in a stack.
 */
export const cardShadow =
  "shadow-black shadow-offset-[0px]/[0px] shadow-opacity-44 shadow-radius-[5px] elevation-4";
