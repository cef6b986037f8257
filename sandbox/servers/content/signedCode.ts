import { sign } from "node:crypto";
import { readFileSync } from "node:fs";
import type { World } from "../../store/types.ts";

/** The sandbox's own: EXPO_PUBLIC_COMPONENT_PUBLIC_KEY in `.env` belongs to it. */
const signingKey = readFileSync(`${import.meta.dirname}/signingKey.pem`);

export type ContentFaults = {
  /** Delivered code is changed after it was signed. */
  tamperedComponents: boolean;
};

const faults = new WeakMap<World, ContentFaults>();

export function contentFaults(world: World): ContentFaults {
  const known = faults.get(world);
  if (known) return known;
  const none = { tamperedComponents: false };
  faults.set(world, none);
  return none;
}

export type SignedCode = { code: string; revision: number; signature: string };

/**
 * The signature (RSASSA-PKCS1-v1_5 with SHA-256, in hexadecimal) covers four things in UTF-8, with a line feed between
 * them: the revision, the subject's length in bytes, the subject and the code. The subject is the component's path, or
 * "banner/" and the banner's id, so that signed code can't be moved to another place. The revision is a whole number
 * that grows with each publication for the subject: a phone that has seen a newer one refuses the older. Code that is
 * taken back is followed by an empty one, signed with the next revision.
 */
export function signedCode(world: World, subject: string, code: string, revision = 1): SignedCode {
  const text = [revision, Buffer.byteLength(subject), subject, code].join("\n");
  const signature = sign("sha256", Buffer.from(text), signingKey).toString("hex");
  return { code: contentFaults(world).tamperedComponents ? `${code}\n` : code, revision, signature };
}
