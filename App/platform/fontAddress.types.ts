/** Where a page inside the app finds one of the app's own font files. */
export type FontAddress = (family: string, extension: string) => string;
