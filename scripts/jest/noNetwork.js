/** Nothing leaves a test: a sandbox that runs on this machine must not answer it. */
globalThis.fetch = async (input) => {
  throw new TypeError(`No network in tests: ${input.url ?? input}`);
};
