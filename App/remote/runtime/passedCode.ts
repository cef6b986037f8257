import { settings } from "@config/settings";
import { sha256 } from "@lib/sha256";
import { whenIdle } from "@lib/whenIdle";
import { inTime } from "@platform/inTime";
import { openSecureStore } from "@platform/secureStore";
import type { Delivery } from "./signature";

const KEY = "passed-code";
/** As many as fit into an entry of an iPhone's key store. */
const MOST = 30;
const LONGEST_WAIT = 1000;

const store = openSecureStore();

/**
 * The hashes of deliveries whose signature was found good, also at earlier starts: a hash takes a hundredth of the
 * time. They stand in the secure store, where only the app can write, unlike the deliveries themselves.
 */
const passed = new Set<string>();

let restoring: Promise<void> | undefined;

/** Reads what passed at earlier starts, once. Without it everything is checked anew. */
export function restorePassed() {
  restoring ??= restore().catch(() => {});
  return restoring;
}

async function restore() {
  const kept = await inTime(LONGEST_WAIT, () => store.get(KEY));
  for (const hash of kept?.split(" ") ?? []) passed.add(hash);
}

/** With the key, so that nothing outlives its change; as a list, so that no part passes for another. */
const hashOf = ({ subject, code, revision, signature }: Delivery) =>
  sha256(JSON.stringify([settings.componentPublicKey, subject, revision, signature, code]));

export const hasPassed = (delivery: Delivery) => passed.size > 0 && passed.has(hashOf(delivery));

export function rememberPassed(delivery: Delivery) {
  passed.add(hashOf(delivery));
  store.set(KEY, [...passed].slice(-MOST).join(" ")).catch(() => {}); // it is checked again next time
}

/** Runs a check when it is known what passed before, and when it holds up nothing. Returns what calls it off. */
export function whenCheckable(check: () => void) {
  let isOff = false;
  let callOff = () => {
    isOff = true;
  };
  void restorePassed().then(() => {
    if (!isOff) callOff = whenIdle(check);
  });
  return () => callOff();
}
