import type { PictureBody } from "./pictureBody.types";

/** The native side decodes it: in JavaScript a large photo would stop the app for seconds. */
export const pictureBody: PictureBody = (base64) => ({ base64 });
