/** The body of a request that sends a picture's bytes, given as Base64. */
export type PictureBody = (base64: string) => unknown;
