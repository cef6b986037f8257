import { sha256 } from "./sha256";

/** Tells in a signed block that a SHA-256 hash follows. */
const SHA256_FOLLOWS = "3031300d060960864801650304020105000420";

const isHexadecimal = (text: string) => /^[\da-f]+$/i.test(text);

/**
 * Tells whether the holder of an RSA key signed a text (RSASSA-PKCS1-v1_5 with SHA-256, as OpenSSL does it). The key's
 * modulus and signatures are in hexadecimal, the exponent is 65537.
 *
 * A phone's engine has no cryptography of its own and is slow with large numbers: the signatures of elliptic curves take
 * it 50 times as long to check as these, and a division 50 times as long as a multiplication.
 */
export function signatureCheck(publicKey: string) {
  if (!isHexadecimal(publicKey)) return () => false;
  const key = publicKey.replace(/^(00)+/, ""); // the sign, as OpenSSL prints it
  const modulus = BigInt(`0x${key}`);

  // Dividing by the modulus is multiplying by its inverse, give or take one.
  const shift = BigInt(key.length * 8);
  const inverse = (1n << shift) / modulus;
  const reduce = (value: bigint) => {
    const rest = value - ((value * inverse) >> shift) * modulus;
    return rest < modulus ? rest : rest - modulus;
  };

  return (signature: string, text: string) => {
    if (signature.length !== key.length || !isHexadecimal(signature)) return false;
    const sealed = BigInt(`0x${signature}`);
    if (sealed >= modulus) return false;
    let opened = sealed;
    for (let bit = 0; bit < 16; bit++) opened = reduce(opened * opened);
    opened = reduce(opened * sealed);

    // The whole block is compared, nothing in it is read: what else it could hold can't matter.
    const block = `00${SHA256_FOLLOWS}${sha256(text)}`.padStart(key.length - 4, "f");
    return opened === BigInt(`0x1${block}`);
  };
}
