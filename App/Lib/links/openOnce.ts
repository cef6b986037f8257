import { openAddress } from "./openAddress";

const DOUBLE_TAP_MS = 400;

let last = { url: "", time: 0 };

/** Hands the address to the system. Of two quick presses the second is for what the first has opened. */
export async function handOverOnce<Outcome>(url: string, handOver: (url: string) => Promise<Outcome>) {
  const time = Date.now();
  const isRepeated = url === last.url && time - last.time < DOUBLE_TAP_MS;
  last = { url, time };
  return isRepeated ? undefined : handOver(url);
}

/** Opens it outside the app. */
export const openOnce = (url: string) => handOverOnce(url, openAddress);
