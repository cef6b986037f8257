import { createPrivateKey, sign } from "node:crypto";
import type { World } from "../../store/types.ts";

/** The sandbox's own pair: its public half is EXPO_PUBLIC_COMPONENT_PUBLIC_KEY in `.env`. */
const signingKey = createPrivateKey({
  format: "jwk",
  key: {
    kty: "OKP",
    crv: "Ed25519",
    x: "Zaa6MH2ttNk6AFHL-GihqCz84tZmjzVqQblcPN_rqZw",
    d: "Den6plQgyZhoMu0WVP7CZfgzzxOA8DIpT-M3kXxt2l4",
  },
});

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
 * The signature (Ed25519, hexadecimal) covers four things in UTF-8, with a line feed between them: the revision, the
 * subject's length in bytes, the subject and the code. The subject is the component's path, or "banner/" and the
 * banner's id, so that signed code can't be moved to another place. The revision is a whole number that grows with
 * each publication for the subject: a phone that has seen a newer one refuses the older.
 */
export function signedCode(world: World, subject: string, code: string, revision = 1): SignedCode {
  const text = [revision, Buffer.byteLength(subject), subject, code].join("\n");
  const signature = sign(null, Buffer.from(text), signingKey).toString("hex");
  return { code: contentFaults(world).tamperedComponents ? `${code}\n` : code, revision, signature };
}
