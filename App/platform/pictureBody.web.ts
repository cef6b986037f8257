/*
 * Turns Base64 into plain bytes: `atob` gives one character, 0 to 255, for each.
 */
import type { PictureBody } from "./pictureBody.types";

export const pictureBody: PictureBody = (base64) => {
  const binary = atob(base64);
  const bytes = new Uint8Array(binary.length);
  for (let index = 0; index < binary.length; index++) bytes[index] = binary.charCodeAt(index);
  return bytes;
};
