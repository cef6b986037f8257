import { settings } from "@config/settings";
import { ed25519 } from "@noble/curves/ed25519.js";
import { hexToBytes } from "@noble/curves/utils.js";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";

export type Delivery = {
  /** The place that the code was signed for: a component's path, or "banner/" and the banner's id. */
  subject: string;
  /** Empty where the content server leaves the place to the app. */
  code: string;
  signature?: string;
};

/** The last one of each subject: drawing again doesn't check again. */
const verdicts = new Map<string, Delivery & { isGenuine: boolean }>();

/** Undefined before `checkSignature` has seen exactly this delivery. */
export function knownVerdict({ subject, code, signature }: Delivery) {
  if (!code) return false;
  const known = verdicts.get(subject);
  if (known?.code === code && known.signature === signature) return known.isGenuine;
}

/** Whether the holder of the signing key published this code for this place. Takes a phone some 50 ms. */
export function checkSignature(delivery: Delivery) {
  const known = knownVerdict(delivery);
  if (known !== undefined) return known;
  const isGenuine = verify(delivery);
  verdicts.set(delivery.subject, { ...delivery, isGenuine });
  if (!isGenuine) notifyCrashMonitor(new Error(`Delivered code for "${delivery.subject}" was refused.`));
  return isGenuine;
}

function verify({ subject, code, signature = "" }: Delivery) {
  // Its table of multiples pays off after dozens of checks, and would first stop a phone for half a second.
  ed25519.Point.BASE.precompute(1);
  try {
    const text = new TextEncoder().encode(`${subject}\n${code}`);
    return ed25519.verify(hexToBytes(signature), text, hexToBytes(settings.componentPublicKey));
  } catch {
    return false; // not a signature at all
  }
}
