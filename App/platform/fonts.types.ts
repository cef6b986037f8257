/** True once text can be drawn, if need be in the system's own type. */
export type UseFonts = () => boolean;
