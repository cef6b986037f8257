/**
 * What a hosted preview session wrote for the app before it started: texts under "isAppetize", "env" and
 * others. A normal install has none.
 */
export type ReadPreviewPreferences = () => Promise<Record<string, string>>;
