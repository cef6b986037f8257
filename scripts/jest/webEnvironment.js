const { TestEnvironment } = require("jest-environment-jsdom");

/** Requests are Node's own, so that a sandbox in the same process understands them. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    const { Request, Response, Headers, AbortController, AbortSignal, structuredClone } = globalThis;
    const { TextEncoder, TextDecoder, ReadableStream, WritableStream, TransformStream } = globalThis;
    Object.assign(this.global, {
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
