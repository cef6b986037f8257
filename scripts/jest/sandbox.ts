import { createSandbox } from "../../sandbox/server.ts";

export type Sandbox = ReturnType<typeof openSandbox>;

const noNetwork = globalThis.fetch;

/**
 * A sandbox of the test's own that stands where the network would: the app's requests reach it
 * through fetch and never leave the process. What isn't for the sandbox fails as if offline.
 */
export function openSandbox() {
  const origin = process.env.EXPO_PUBLIC_SANDBOX ?? "";
  const { port } = new URL(origin);
  const sandbox = createSandbox(origin);
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    return new URL(request.url).port === port ? sandbox.app.fetch(request) : noNetwork(request);
  };
  return sandbox;
}
