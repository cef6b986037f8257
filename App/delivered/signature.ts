import { settings } from "@config/settings";
import { signatureCheck } from "@lib/pure/signatureCheck";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import { getAsyncStorageNumber, setAsyncStorageItem } from "@storage/keyValue";

export type Delivery = {
  /** The place that the code was signed for: a component's path, or "banner/" and the banner's id. */
  subject: string;
  /** Empty where the content server leaves the place to the app; signed where it has taken code back. */
  code: string;
  /** Grows with each publication for the subject. */
  revision?: number;
  signature?: string;
};

const isSignedText = signatureCheck(settings.componentPublicKey);

/** The last one of each subject: drawing again doesn't check again. */
const verdicts = new Map<string, Delivery & { isGenuine: boolean }>();

/**
 * Whether the holder of the signing key published this code for this place, and nothing newer that this device has
 * seen: what was wrong with old code is known.
 */
export function checkSignature(delivery: Delivery) {
  const { subject, code, revision, signature } = delivery;
  if (!code && !signature) return false;
  const known = verdicts.get(subject);
  const isSame = known?.code === code && known.revision === revision && known.signature === signature;
  if (isSame) return known.isGenuine;

  const isAccepted = isSigned(delivery) && isNewest(delivery);
  const isGenuine = isAccepted && code !== "";
  verdicts.set(subject, { ...delivery, isGenuine });
  if (!isAccepted) notifyCrashMonitor(new Error(`Delivered code for "${subject}" was refused.`));
  return isGenuine;
}

function isSigned({ subject, code, revision, signature = "" }: Delivery) {
  if (!Number.isSafeInteger(revision)) return false;
  // With the subject's length, nothing of it can pass for code, nor the other way round.
  const length = new TextEncoder().encode(subject).length;
  return isSignedText(signature, `${revision}\n${length}\n${subject}\n${code}`);
}

function isNewest({ subject, revision = 0 }: Delivery) {
  const key = `component-revision/${subject}`;
  const newest = getAsyncStorageNumber(key) ?? 0;
  if (revision > newest) setAsyncStorageItem(key, revision);
  return revision >= newest;
}
