/*
 * Asks a lookup address from the build's environment for the newest version and the store's link,
 * and compares as on the phone.
 */
import { compareToCurrent } from "./appVersion.current";
import type { LookUpVersion } from "./appVersion.types";
import { fetchWithTimeout } from "./fetchWithTimeout";

export { currentVersion, readableVersion } from "./appVersion.current";

export const lookUpVersion: LookUpVersion = async () => {
  const response = await fetchWithTimeout(process.env.EXPO_PUBLIC_APP_STORE_LOOKUP ?? "");
  // `fetch` resolves for a 404 or 500 too, whose body needn't be JSON.
  if (!response.ok) throw new Error(`The version lookup answered ${response.status}.`);
  const { latestVersion, storeUrl } = await response.json();
  return compareToCurrent(latestVersion, storeUrl);
};
