import { settings } from "@config/settings";
import { ed25519 } from "@noble/curves/ed25519.js";
import { hexToBytes } from "@noble/curves/utils.js";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { getAsyncStorageNumber, setAsyncStorageItem } from "@storage/keyValue";
import { hasPassed, rememberPassed } from "./passedCode";

export type Delivery = {
  /** The place that the code was signed for: a component's path, or "banner/" and the banner's id. */
  subject: string;
  /** Empty where the content server leaves the place to the app. */
  code: string;
  /** Grows with each publication for the subject. */
  revision?: number;
  signature?: string;
};

/** The last one of each subject: drawing again doesn't check again. */
const verdicts = new Map<string, Delivery & { isGenuine: boolean }>();

/** Undefined before `checkSignature` has seen exactly this delivery, now or at an earlier start. */
export function knownVerdict(delivery: Delivery) {
  const { subject, code, revision, signature } = delivery;
  if (!code) return false;
  const known = verdicts.get(subject);
  const isSame = known?.code === code && known.revision === revision && known.signature === signature;
  if (isSame) return known.isGenuine;
  if (hasPassed(delivery)) return judge(delivery, true);
}

/**
 * Whether the holder of the signing key published this code for this place, and nothing newer that this device has
 * seen: what was wrong with old code is known. Takes a phone a quarter of a second, once for each delivery.
 */
export function checkSignature(delivery: Delivery) {
  const known = knownVerdict(delivery);
  if (known !== undefined) return known;
  const isGenuine = judge(delivery, verify(delivery));
  if (isGenuine) rememberPassed(delivery);
  return isGenuine;
}

function judge(delivery: Delivery, isSigned: boolean) {
  const isGenuine = isSigned && isNewest(delivery);
  verdicts.set(delivery.subject, { ...delivery, isGenuine });
  if (!isGenuine) notifyCrashMonitor(new Error(`Delivered code for "${delivery.subject}" was refused.`));
  return isGenuine;
}

const bytesOf = (text: string) => new TextEncoder().encode(text);

function isNewest({ subject, revision = 0 }: Delivery) {
  const key = `component-revision/${subject}`;
  const newest = getAsyncStorageNumber(key) ?? 0;
  if (revision > newest) setAsyncStorageItem(key, revision);
  return revision >= newest;
}

function verify({ subject, code, revision, signature = "" }: Delivery) {
  if (!Number.isSafeInteger(revision)) return false;
  // Its table of multiples pays off after dozens of checks, and would first stop a phone for half a second.
  ed25519.Point.BASE.precompute(1);
  try {
    // With the subject's length, nothing of it can pass for code, nor the other way round.
    const text = `${revision}\n${bytesOf(subject).length}\n${subject}\n${code}`;
    return ed25519.verify(hexToBytes(signature), bytesOf(text), hexToBytes(settings.componentPublicKey));
  } catch {
    return false; // not a signature at all
  }
}
