import { readableVersion } from "@platform/appVersion";
import { updates } from "@platform/updates";

/** The label of the over-the-air update that runs; none while the app runs as it was released. */
export const getOTAVersion = () => updates.label();

export function useOTAVersion() {
  const label = getOTAVersion();
  return { appVersion: label ? `${readableVersion}/${label}` : readableVersion };
}
