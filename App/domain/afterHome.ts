import { startsAtHome } from "@lib/links/startsAtHome";
import { whenQuiet } from "./whenQuiet";

let home: Promise<void> | undefined;

/**
 * In a browser, for scripts that home can do without: once it has its pictures, which would share a slow network with
 * them. Who starts elsewhere needs them at once.
 */
export function afterHome() {
  home ??= startsAtHome() ? whenQuiet() : Promise.resolve();
  return home;
}
