import { Buffer } from "buffer";

/** Components that the content server delivers may count on it, as some libraries do. */
globalThis.Buffer ??= Buffer as unknown as typeof globalThis.Buffer;
