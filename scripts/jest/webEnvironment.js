const { TestEnvironment } = require("jest-environment-jsdom");

/** Requests go through Node's fetch, which a test can lead to a sandbox in the same process. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    const { fetch, Request, Response, Headers, AbortController, AbortSignal, structuredClone } = globalThis;
    const { TextEncoder, TextDecoder, ReadableStream, WritableStream, TransformStream } = globalThis;
    Object.assign(this.global, {
      fetch,
      Request,
      Response,
      Headers,
      AbortController,
      AbortSignal,
      structuredClone,
    });
    Object.assign(this.global, { TextEncoder, TextDecoder, ReadableStream, WritableStream, TransformStream });
    delete this.global.XMLHttpRequest; // else axios takes it
  }
};
